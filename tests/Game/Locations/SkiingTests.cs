using static Quarn.Tests.Household;

namespace Quarn.Tests.Locations;

public sealed class SkiingTests
{
    const string Things = """
        Sledge: { is: "Wooden sledge", at: [3, -5] }
        Rocket: { is: "Rocket sledge", at: [8, -5] }
        Cup: { is: "Red cup", at: [12, -5] }

        """;

    // Down to x 8, up to the lip at x 10, and a run-out from 15 to 20.
    const string Hill = Things + """
        Piste: {
          is: Piste, end: "/Place/Floor", foot: -4
          outline: [[1, 3], [8, -1], [10, 0], [10, -3], [15, -3.8], [20, -4.1], [1, -4.1]]
          events: [
            { StartIndex: 2, EndIndex: 1, ShouldForceObjectToEdgeY: true, ShouldForceSpeed: true, NewSpeed: 360 }
            { StartIndex: 1, EndIndex: 2, ShouldForceSpeed: true, NewSpeed: 0 }
          ]
        }
        """;

    [Theory]
    [InlineData(0f)]
    [InlineData(0.8f)]
    public void A_sledge_keeps_its_lane_flies_off_the_jump_and_ends_on_the_floor(float lane)
    {
        using var home = new Household("", Hill);
        var (piste, sledge) = (home.Play.Get<SkiSlope>("Piste"), Thing("Sledge"));
        home.Do(FormattableString.Invariant($"drag 'Sledge' world 4.5 {1f - lane}"));

        home.Play.WaitUntil("it is on the ramp", () => sledge.Node.X > 8.5f);
        Assert.Equal(-1f + (sledge.Node.X - 8f) / 2f - lane, sledge.Node.Y, 0.1f);
        Assert.Equal(6f, SpeedOf(home, sledge), 0.05f);
        home.Play.WaitUntil("it flies higher than the lip", () => piste.IsAnybodyFlying && sledge.Node.Y > 0.2f - lane);
        home.Play.WaitUntil("the run is over", () => piste.SkierCount == 0 && !sledge.Falling);

        Assert.Null(sledge.Holder);
        Assert.InRange(sledge.Node.X, 19f, 20f);
        home.Do("expect 'Sledge' on 'Floor'; expect 'Sledge' state Node.Angle 0");
    }

    [Fact]
    public void Two_people_on_a_jump_do_not_stand_inside_each_other()
    {
        using var home = new Household(Person("Mina", 14f) + Person("Bruno", 17f), Hill);
        home.Do("drag 'Mina' world 9 -0.6; expect 'Mina' on 'Piste'; drag 'Bruno' world 9 -0.6; wait 1");

        Assert.InRange(Drawn.ShareInView(home["Mina"].FaceAnimator.Node), 0.35f, 1f);
        Assert.InRange(Drawn.ShareInView(home["Bruno"].FaceAnimator.Node), 0.35f, 1f);
    }

    [Theory]
    [InlineData(20)]
    [InlineData(400)]
    public void A_second_sledge_stops_short_of_the_first(int stepsLater)
    {
        using var home = new Household("", Hill);
        var first = Drop(home, "Sledge", 4f, 3f);
        home.Play.Step(stepsLater);
        var second = Drop(home, "Rocket", 4f, 3f);

        home.Play.WaitUntil("both runs are over", () => home.Play.Get<SkiSlope>("Piste").SkierCount == 0);
        Assert.InRange(first.Node.X - second.Node.X, 2f, 4f);
    }

    [Fact]
    public void A_slope_to_the_left_brakes_its_skiers_too()
    {
        using var home = new Household("", Things + """
            Piste: {
              is: Piste, end: "/Place/Floor", foot: -4, outline: [[20, 3], [8, -3.8], [3, -4.1], [20, -4.1]]
              SkiSlope: { SlopeDirection: -1 }
            }
            """);
        var sledge = Drop(home, "Sledge", 16f, 2f);

        home.Play.WaitUntil("it has left the slope", () => !sledge.DepthSorting.IsAttached);
        Assert.InRange(sledge.Node.X, 3.1f, 4f);
    }

    [Fact]
    public void A_burning_rocket_is_five_times_as_fast_also_when_it_is_lit_on_the_way()
    {
        using var home = new Household("", Hill);
        var rocket = Drop(home, "Rocket", 2f, 3f);
        var slow = SpeedOf(home, rocket);
        Assert.Equal(15f * 4f / MathF.Sqrt(65f), slow, 0.05f);

        rocket.Tappable.TurnOn();
        Assert.Equal(5f * slow, SpeedOf(home, rocket), 0.2f);
        rocket.Tappable.TurnOff();
        Assert.Equal(5f * slow, SpeedOf(home, rocket), 0.2f);

        rocket.Tappable.TurnOn();
        Assert.Equal(5f * slow, SpeedOf(home, Drop(home, "Rocket", 2f, 3f)), 0.2f);
    }

    [Theory]
    [InlineData("Cup", 4f)]
    [InlineData("Sledge", 9f)]
    public void A_cup_stays_on_the_slope_and_a_sledge_on_a_rise(string name, float x)
    {
        using var home = new Household("", Hill);
        var thing = Drop(home, name, x, 3f);

        home.Play.Step(60);
        Assert.Equal(x, thing.Node.X, 0.01f);
    }

    [Fact]
    public void Somebody_without_skis_slides_until_a_finger_takes_them()
    {
        using var home = new Household(Person("Otto", 15f), Hill);
        home.Do("drag 'Otto' world 19 -3; wait 1; drag 'Otto' world 5.5 0.6; expect 'Piste' state SkierCount 1");
        home.Do("down 1 'Otto'; move 1 0.5 0.3 0.1");

        Assert.Equal(0, home.Play.Get<SkiSlope>("Piste").SkierCount);
        Assert.Null(home["Otto"].Holder);
    }

    [Fact]
    public void A_chair_goes_round_sounds_at_two_pillars_and_is_found_where_it_was_stopped()
    {
        var points = Enumerable.Range(0, 14).ToList();
        using var home = new Household("", $$"""
            Lift: {
              CollisionArea: { BoxTestRect: [[0, 9], [1, 10]] }
              SkiLift: {
                DepthSorting: { SortingType: Base }, LiftSections: [{{string.Join(", ", points.Select(i => $"P{i}"))}}]
                Gondolas: [["/Chair", 0]], ToggleButtons: "/Lever", PassPillarSound: latch
              }
              children: { {{string.Join(", ", points.Select(i => $"P{i}: {{ is: \"Cable point\", at: [{3 + i}, 4] }}"))}} }
            }
            Chair: { is: "Lift chair", colour: red, under: "/Lift/P0" }
            Lever: { is: "Lift lever", at: [19, -4] }
            """);
        var chair = home.Play.Get<SkiLift>("Lift").Gondolas[0];
        home.Play.Step(120);
        home.Play.WaitUntil("it is on its way back", () => chair.CurrentSection == 0);
        Assert.Equal(5f, SpeedOf(home, chair.CC), 0.01f);

        HashSet<string> heardAt = [];
        for (var step = 0; step < 330; step++)
        {
            home.Play.Step();
            var clunks = AudioManager.AllActiveParams.Where(sound => $"{sound.Clip}" == "latch");
            heardAt.UnionWith(clunks.Select(sound => sound.Emitter!.Name));
        }
        Assert.Equal(["P0", "P12"], heardAt.Order());

        home.Do("wait 2.6; tap 'Lever'");
        var (place, section) = (chair.CC.Node.Position2D, chair.CurrentSection);
        home.Do("restart; goto 'House'; wait 1");
        chair = home.Play.Get<SkiLift>("Lift").Gondolas[0];
        Assert.Equal((place.Rounded, section), (chair.CC.Node.Position2D.Rounded, chair.CurrentSection));
        Assert.Equal($"P{section}", chair.CC.Node.Parent!.Name);
    }

    [Fact]
    public void No_empty_chair_passes_before_somebody_who_rides()
    {
        using var game = new TestGame();
        game.Robot.Play("goto \"SkiSlope\"");
        for (var round = 0; round < 30; round++)
        {
            game.Step(60);
            AssertThatRidersAreInFront(riders: 1);
        }

        // Nor is somebody hidden who gets on while the lift stands.
        game.Robot.Play("tap \"Valley lever\"");
        var rearmost = Chairs()[false].MaxBy(chair => chair.Z)!;
        game.Robot.Play($"drag \"Sanna\" \"{rearmost.Name}\"\nwait 1");
        AssertThatRidersAreInFront(riders: 2);

        ILookup<bool, Node> Chairs() => game.Get<SkiLift>("Lift").Gondolas.Select(gondola => gondola.CC)
            .ToLookup(chair => chair.DepthSorting.AttachedBases.Count > 0, chair => chair.Node);

        void AssertThatRidersAreInFront(int riders)
        {
            var chairs = Chairs();
            Assert.Equal(riders, chairs[true].Count());
            Assert.True(chairs[true].Max(chair => chair.Z) < chairs[false].Min(chair => chair.Z));
        }
    }

    static Item Drop(Household home, string name, float x, float y)
    {
        var thing = Thing(name);
        thing.Detach();
        (thing.Node.Position2D, thing.Node.Angle) = (new(x, y), 0f);
        home.Play.Step();
        thing.BoxCastDown();
        home.Play.WaitUntil("it has landed", () => !thing.Falling);
        return thing;
    }

    static float SpeedOf(Household home, ComponentContainer thing)
    {
        home.Play.Step();
        var before = thing.Node.Position2D;
        home.Play.Step();
        return Vector2.Distance(before, thing.Node.Position2D) * Clock.StepsPerSecond;
    }
}
