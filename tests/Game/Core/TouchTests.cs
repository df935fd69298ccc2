/*
 * Drives touch input with reported fingers and checks which receivers hear about them and in what
 * order. Receiver builds a node whose events are written to the shared list heard, and Down, Move
 * and Up report a finger at a world position and then advance the game one step so that the report
 * is handled. The tests compare heard with the expected sequence, which shows missing and surplus
 * events alike. xUnit makes a new instance for each test, so the game and the list start afresh.
 */
namespace Quarn.Tests;

public sealed class TouchTests : IDisposable
{
    static readonly Vector2 Middle = new(960f, 540f);

    readonly TestGame game = TestGame.In("Camera: { Camera: {} }");
    readonly List<string> heard = [];

    static Input Input => Game.World.Input;

    public void Dispose() => game.Dispose();

    // Receivers in the order of their turning on: a name that begins with t is tap-only, and its digit is its depth.
    [Theory]
    [InlineData("a2 b1", "b1")]
    [InlineData("a1 b1", "a1")]
    [InlineData("a2 t1 b3", "a2 t1")]
    [InlineData("t2 a1", "a1")]
    [InlineData("t1 a1", "t1")]
    [InlineData("t2 t1 a3", "t1 a3")]
    public void The_nearest_wins_and_a_tap_only_one_hides_nothing(string receivers, string winners)
    {
        // The digit becomes the depth, and a lower depth is nearer. In "a2 t1 b3", a is the
        // nearest ordinary receiver and shuts out b, while t, nearer still, is picked along with
        // it. At equal depth the earlier one wins, as "a1 b1" and "t1 a1" show.
        foreach (var name in receivers.Split(' ')) Receiver(name, name[1] - '0').IsTapOnly = name[0] == 't';
        Down(1);
        Assert.Equal(winners.Split(' ').Select(name => $"{name} pick"), heard);
    }

    [Fact]
    public void Depth_tests_and_shapes_decide_who_competes()
    {
        Receiver("never", 0).DepthTest = DepthTestType.None;
        var (low, high) = (Receiver("low", 3), Receiver("high", 2));
        // By height the lower node wins: low at 0 beats high at 0.2, although high has the smaller
        // depth.
        low.DepthTest = high.DepthTest = DepthTestType.TransformHeight;
        high.Node.Y = 0.2f;
        // Without an area test this one competes at any point, but its depth of 9 lets it win only
        // at x = 5, where nothing else is hit.
        Receiver("everywhere", 9).CBArea!.TestType = AreaTestType.None;
        // The static event comes after the receiver's own, so each pick leaves two entries.
        TouchInputParser.OnObjectPickStatic += node => heard.Add(node.Name);
        Down(1);
        Down(2, x: 5f);
        Assert.Equal(["low pick", "low", "everywhere pick", "everywhere"], heard);
    }

    [Fact]
    public void A_round_area_loses_to_an_earlier_one_whose_centre_is_nearer()
    {
        var (near, far) = (Receiver("near", 2), Receiver("far", 1));
        near.CBArea!.TestType = far.CBArea!.TestType = AreaTestType.Radius;
        // The touch at 0 is 0.4 from far's centre and right on near's, which outweighs far's
        // smaller depth.
        far.Node.X = 0.4f;
        Down(1);
        Assert.Equal(["near pick"], heard);
    }

    [Fact]
    public void Ten_fingers_each_keep_their_own_thing_and_a_palm_lets_all_go()
    {
        var things = Enumerable.Range(0, 10).Select(i => Receiver($"{i}")).ToArray();
        // The things stand 2 apart, from -9 to 9, so that each finger finds exactly one.
        for (var i = 0; i < 10; i++) things[i].Node.X = 2 * i - 9;
        for (var i = 0; i < 10; i++) Down(i, x: 2 * i - 9);
        heard.Clear();
        // Finger 3 ends up on thing 9, yet only thing 3 may hear of it.
        Move(3, x: 9f);
        Assert.Equal(["3 move"], heard);

        Down(10);
        Down(11);
        // The eleventh finger releases all ten. The twelfth must not force anything a second time.
        Assert.Equal(10, heard.Count(entry => entry.EndsWith("forced")));
        Assert.DoesNotContain(things, thing => thing.IsTouching());
    }

    [Theory]
    [InlineData(3, 0.1f, true)]
    [InlineData(18, 0f, false)]
    [InlineData(3, 0.25f, false)]
    public void Only_a_short_still_touch_is_a_tap(int steps, float way, bool isTap)
    {
        var button = Receiver("a");
        // Both limits are on: 18 steps of holding are too long for a tap, and a way of 0.25 is too
        // far, while 0.1 is still allowed.
        button.PressDisableIfMove = button.PressDisableIfTimer = true;
        Down(1);
        Move(1, way);
        game.Step(steps);
        Up(1, way);
        Assert.Equal(isTap, heard.Contains("a release"));
    }

    [Fact]
    public void Two_fingers_on_one_thing_are_timed_and_measured_apart()
    {
        var thing = Receiver("a");
        thing.AllowedTouches = 2;
        thing.PressDisableIfMove = true;
        Down(1);
        Down(2);
        // The third finger exceeds the two allowed touches and gets no pick.
        Down(3);
        Move(1, 3f);
        // Finger 2 has not moved, so its release counts even though finger 1 has strayed. Finger 1
        // later frees its place without a release.
        Up(2);
        Assert.True(thing.IsTouching());
        Up(1, 3f);
        Assert.False(thing.IsTouching());
        Assert.Equal(["a pick", "a pick", "a move", "a release"], heard);
    }

    [Fact]
    public void Blocked_input_lets_go_but_takes_nothing_new()
    {
        Receiver("held");
        Receiver("other").Node.X = 3f;
        Down(1);
        TouchParserManager.Instance.Block.Lock(this);
        Down(2, 3f);
        // While blocked, the held thing hears no move but does hear its release. Finger 2 came
        // down during the block and stays without a thing even after the unlocking.
        Move(1, 0.3f);
        Up(1);
        TouchParserManager.Instance.Block.Unlock(this);
        Move(2, 3.1f);
        Up(2);
        Assert.Equal(["held pick", "held release"], heard);
    }

    [Fact]
    public void A_locked_receiver_lets_go_first_and_shields_until_its_last_owner_frees_it()
    {
        var front = Receiver("front", 1);
        Receiver("behind", 2);
        Down(1);
        front.SetTouchBusy("oven", true);
        front.SetTouchBusy("hand", true);
        // One owner is still left, so the receiver stays locked: the next touch gives front
        // nothing and does not reach behind either.
        front.SetTouchBusy("oven", false);
        Up(1);
        Down(1);
        Assert.Equal(["front pick", "front forced"], heard);

        // Its finger's end is never seen; the slot must come free all the same.
        TouchParserManager.CleanUp();
        Up(1);
        game.Step();
        front.SetTouchBusy("hand", false);
        Down(2);
        Assert.Equal("front pick", heard[^1]);
        Assert.True(front.IsTouching());
    }

    [Fact]
    public void A_lost_finger_or_a_pause_forces_the_release()
    {
        Receiver("a");
        Down(1);
        TouchParserManager.CleanUp();
        Up(1);
        game.Step();
        Down(1);
        // A pause must end the touch just as the loss of the finger did above.
        game.World.App.SetPaused(true);
        Assert.Equal(["a pick", "a forced", "a pick", "a forced"], heard);
    }

    [Fact]
    public void A_failing_handler_does_not_cost_another_finger_its_turn()
    {
        Receiver("broken").OnPick += (_, _) => throw new InvalidOperationException("Ouch");
        Receiver("sound").Node.X = 3f;
        // No step is taken here, so both fingers are handled in the same step and the exception
        // falls in the middle of it.
        Input.FingerDown(1, Middle);
        Down(2, 3f);
        Assert.Contains("sound pick", heard);
        Assert.Contains("Ouch", Assert.Single(game.TakeErrors()));
    }

    /// <summary>
    /// Adds a receiver at the origin, where its order of creation settles ties. Tests move the node
    /// or change the parser afterwards, before the first touch.
    /// </summary>
    TouchInputParser Receiver(string name, float depth = 1f)
    {
        var node = game.World.CreateNode(name);
        node.Z = depth;
        var parser = node.Add(new TouchInputParser { CBArea = node.Add<CollisionArea>() });
        parser.OnPick += (_, _) => heard.Add($"{name} pick");
        parser.OnMove += (_, _) => heard.Add($"{name} move");
        parser.OnRelease += (_, _) => heard.Add($"{name} release");
        parser.OnForceRelease += (_, _) => heard.Add($"{name} forced");
        return parser;
    }

    void Down(int finger, float x = 0f) => Do(Input.FingerDown, finger, x);

    void Move(int finger, float x) => Do(Input.FingerMoved, finger, x);

    void Up(int finger, float x = 0f) => Do(Input.FingerUp, finger, x);

    /// <summary>
    /// The report alone only queues the finger; the handlers run in the step that follows.
    /// </summary>
    void Do(Action<int, Vector2> report, int finger, float x)
    {
        report(finger, Game.MainCamera!.WorldToScreen(new(x, 0f)));
        game.Step();
    }
}
