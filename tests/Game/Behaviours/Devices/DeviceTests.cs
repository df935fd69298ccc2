/*
 * Exercises devices that act over time: belts, a beeper, walkie-talkies, a secret, a chime and a
 * cat clock. Tests place things or send taps, step the game by exact amounts and then read
 * positions, playing sounds or recorded events. Many figures are therefore timings, and changing a
 * device's delay or speed changes them.
 */
namespace Quarn.Tests;

public sealed class DeviceTests
{
    const string BeltWithApple = """
        Checkout: { is: Checkout, at: [0, -4.2] }
        Apple: { is: "Red apple", at: [-6, -5] }
        """;

    /// <summary>
    /// Counts playing instances and not just whether there is one, so a hum started twice would be
    /// noticed.
    /// </summary>
    static int Sounding(string clip) => AudioManager.AllActiveParams.Count(sound => sound.IsPlaying && sound.Clip?.Name == clip);

    /// <summary>
    /// The position is set before attaching, so that the item joins the belt at the wanted x and
    /// not where the scene placed it.
    /// </summary>
    static Item PutOnBelt(TestGame game, string name, float x)
    {
        var (item, top) = (game.Get<Item>(name), game.Find("Checkout/Body/Top"));
        item.Node.Position2D = new(x, top.Y);
        item.AttachTo(top);
        return item;
    }

    [Fact]
    public void The_belt_waits_then_carries_and_hums_only_while_it_does()
    {
        using var game = PropScene.With(BeltWithApple);
        var apple = PutOnBelt(game, "Apple", -2f).Node;

        // Half a second in, the apple has neither moved nor made the belt hum, as the belt waits
        // before it starts.
        game.Step(30);
        Assert.Equal((-2f, 0), (apple.X, Sounding("belt-running")));

        game.Step(61);
        Assert.Equal(-1f, apple.X, 0.02f);
        Assert.Equal(1, Sounding("belt-running"));

        // By now the apple has reached its stop at 1.7, and the hum must have ended with the
        // movement.
        game.Step(180);
        Assert.Equal(1.7f, apple.X, 0.02f);
        Assert.Equal(0, Sounding("belt-running"));
    }

    [Fact]
    public void What_has_arrived_does_not_creep_on_at_the_next_visit()
    {
        using var game = new TestGame();
        game.Robot.Play("goto \"TryDevices\"");
        var apple = PutOnBelt(game, "Apple", 5f).Node;
        game.Step(60);
        var arrived = apple.X;

        // The extra second gives the belt time to move the apple if it wrongly took it for a new
        // arrival.
        game.Robot.Play("restart\ngoto \"TryDevices\"\nwait 1");

        Assert.Equal(arrived, game.Find("Apple").X, 0.001f);
    }

    /// <summary>
    /// Both directions run the same four units with start and end swapped, and the trigger area
    /// lies around the middle, so each lap enters and leaves it once.
    /// </summary>
    [Theory]
    [InlineData("Right", 2f, -2f)]
    [InlineData("Left", -2f, 2f)]
    public void A_looping_belt_counts_what_passes_its_trigger_area_in_every_lap(string direction, float end, float start)
    {
        using var game = PropScene.With($$"""
            Checkout: { is: Checkout, at: [0, -4.2], children: { Body: { children: { Belt: {
              to: [{{end}}, 0], direction: {{direction}}, speed: 4
              CollisionArea: { BoxTestRect: [[-0.2, 1.8], [0.2, 3]] }
              CountingBelt: { LoopStartTransform: Start, TriggerArea: "." }
              children: { Start: { at: [{{start}}, 0] } }
            } } } } }
            Apple: { is: "Red apple", at: [-6, -5] }
            """);
        var belt = game.Get<CountingBelt>("Belt");
        var apple = PutOnBelt(game, "Apple", start);

        // Entering, leaving and entering again makes three reports: 1, 0, 1. Taking the apple off
        // inside the area then adds the last 0 and leaves the belt with nothing to carry.
        game.WaitUntil("it is inside for the second time", () => belt.Counts.Count == 3);
        apple.Detach();
        game.Step();

        Assert.Equal([1, 0, 1, 0], belt.Counts);
        Assert.False(belt.IsMoving);
    }

    [Fact]
    public void A_beep_blocks_the_next_for_a_second_and_ends_when_the_beeper_is_put_away()
    {
        using var game = PropScene.With("""
            Gate: { is: "Shop gate", at: [0, -4.3], ItemBeeper: { TouchParserToLockWhileBeeping: "/Bell" } }
            Bell: { is: Doorbell, at: [4, 0] }
            Apple: { is: "Red apple", at: [-6, -5] }
            Milk: { is: Milk, at: [-5, -5] }
            """);
        var (gate, bell, milk) = (game.Get<ItemBeeper>("Gate"), game.Get<TouchInputParser>("Bell"), game.Get<Item>("Milk"));

        gate.Beep(game.Get<Item>("Apple"));
        var steps = 0;
        // Offers the milk after every step until it is accepted, which must take exactly 60 steps.
        // The limit of 100 ends the loop if it never is.
        for (; gate.LastBeepedObject != milk && steps < 100; steps++)
        {
            Assert.True(bell.TouchBusy);
            game.Step();
            gate.Beep(milk);
        }
        Assert.Equal(60, steps);

        // The milk's beep has only just begun, so this puts the gate away in mid beep, and the
        // bell must be released with it.
        gate.Node.Active = false;
        Assert.False(gate.IsBeeping || bell.TouchBusy);
    }

    [Fact]
    public void Both_other_walkie_talkies_answer_once_however_short_their_answer_is()
    {
        using var game = TestGame.In(
            """
            Place: { is: "Play scene", left: -11, right: 11 }
            A: { is: Brief, at: [-2, -5] }, B: { is: Brief, at: [0, -5] }, C: { is: Brief, at: [2, -5] }
            """,
            """Brief: { is: "Walkie-talkie", fps: 60 }""");
        game.Step(60);
        var began = Game.Time.Now;
        List<string> heard = [];
        // Notes each tap with the tenths of a second since the start. A repeated answer within the
        // 180 steps would lengthen the list and fail the comparison.
        foreach (var name in (string[])["A", "B", "C"])
            game.Get<Item>(name).StatelessTappable.OnTapped += () => heard.Add($"{name} {(Game.Time.Now - began) * 10f:0}");

        game.Get<Item>("A").StatelessTappable.OnTap();
        game.Step(180);

        // Sorted because B and C answer at the same moment, in no order that matters.
        Assert.Equal(["A 0", "B 6", "C 6"], heard.Order());
    }

    /// <summary>
    /// Three taps have two pauses between them: 0.2 seconds fit the window of 1.5, but 1.6 do not.
    /// </summary>
    [Theory]
    [InlineData(0.1f, true)]
    [InlineData(0.8f, false)]
    public void A_secret_with_a_time_window_wants_quick_taps(float pause, bool shows)
    {
        using var game = PropScene.With("""
            Fish: { is: "Stone fish", at: [0, -4.3], SecretTap: { TimesToTap: 3, TimeWindow: 1.5 } }
            """);

        // Invariant formatting keeps the decimal point in the script whatever the machine's
        // culture is.
        game.Robot.Play(FormattableString.Invariant($"repeat 3\ntap \"Fish\"\nwait {pause}\nend"));

        Assert.Equal(shows, game.Get<ParticleSystem>("Bubbles").Count > 0);
    }

    [Fact]
    public void The_clock_chimes_once_at_the_full_hour_and_the_set_time_survives_a_restart()
    {
        using var game = PropScene.With("""Chime: { is: "Hour chime" }""");

        // Stops a tenth of a second before the hour; the next wait crosses it.
        game.Robot.Play("date 2026-02-28\nclock 13:59:59\nwait 0.9");
        Assert.Equal(0, Sounding("hour-bell"));
        game.Robot.Play("wait 1");
        Assert.Equal(1, Sounding("hour-bell"));

        game.Robot.Play("restart");
        // The tolerance covers the time that has run on since 14:00.
        Assert.Equal(new DateTime(2026, 2, 28, 14, 0, 0), Game.Time.Local, TimeSpan.FromSeconds(2));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_cat_clock_watches_what_is_dragged_only_at_night(bool isDay)
    {
        using var game = PropScene.With("""
            Clock: { is: "Cat clock", at: [0, 0] }
            Apple: { is: "Red apple", at: [-3, -5] }
            """);
        Sun.SetIsDay(isDay);

        // The finger is never lifted, so the apple is still being dragged, below the clock, when
        // the eyes are read. They are expected lower only at night.
        game.Robot.Play("down 1 \"Apple\"\nmove 1 world 0 -2");

        Assert.Equal(isDay, game.Find("Eyes").LocalY > -0.05f);
    }

    /// <summary>
    /// Records each change that the belt reports, in order, so a test can check the whole sequence
    /// and not only the latest count. The scene text adds it to a node by its class name.
    /// </summary>
    sealed class CountingBelt : MoveToDestinationAnimator
    {
        public List<int> Counts { get; } = [];

        protected override void OnObjectsInsideTriggerAreaChanged(int numOfObjects) => Counts.Add(numOfObjects);
    }
}
