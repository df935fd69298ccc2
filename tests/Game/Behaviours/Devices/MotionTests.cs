namespace Quarn.Tests;

public sealed class MotionTests
{
    static float Lean(Node node) => MathUtils.NormalizeAngle(node.Angle);

    static (float Least, float Most) RangeOf(TestGame game, Func<float> read, float seconds)
    {
        List<float> values = [];
        for (var step = 0; step < seconds * Clock.StepsPerSecond; step++)
        {
            game.Step();
            values.Add(read());
        }
        return (values.Min(), values.Max());
    }

    [Theory]
    [InlineData("Cat clock", "Tail", 22f)]
    [InlineData("Inn sign", "Board", 7f)]
    [InlineData("Toy big wheel", "Green", 0f)]
    public void Parts_swing_as_far_as_they_are_told(string template, string part, float degrees)
    {
        using var game = PropScene.With($$"""It: { is: "{{template}}", at: [0, -4.5] }""");

        var (least, most) = RangeOf(game, () => Lean(game.Find(part)), seconds: 4f);

        Assert.Equal(-degrees, least, 0.1f);
        Assert.Equal(degrees, most, 0.1f);
    }

    [Theory]
    [InlineData(0.25f, 1f)]
    [InlineData(0.75f, -1f)]
    public void Sway_settles_on_the_side_of_the_musics_beat(float phase, float side)
    {
        using var game = TestGame.In("Sheep: { Sway: { BopAmount: 4 } }");

        Sway.GlobalSwayAlpha = phase;
        game.Step(20);

        Assert.Equal(side * MathF.Sin(1f) * 4f, Lean(game.Find("Sheep")), 0.01f);
    }

    [Fact]
    public void A_bobbing_part_halts_when_its_item_is_off_and_goes_home_when_it_is_disabled()
    {
        using var game = TestGame.In(
            """
            Place: { is: "Play scene", left: -11, right: 11 }
            Lamp: { is: Bobber, at: [0, -5], Item: { Tappable: { State: On } } }
            """,
            """Bobber: { is: "Table lamp", BobSelf: { MyItem: ".", OverrideBobTransform: "Body/Bulb", BobSpeed: 0.5 } }""");
        game.Step(90);
        var bulb = game.Find("Bulb");

        game.Get<Item>("Lamp").Tappable.SwitchState();
        var halted = bulb.LocalY;
        game.Step(30);
        Assert.Equal(halted, bulb.LocalY);
        Assert.NotEqual(0.85f, halted, 0.1f);

        game.Get<BobSelf>("Lamp").On = false;
        Assert.Equal(0.85f, bulb.LocalY, 0.001f);
    }

    [Fact]
    public void The_lighthouse_sweeps_and_the_neon_flickers()
    {
        using var game = PropScene.With("""
            Lighthouse: { is: Lighthouse, at: [0, -4] }
            Neon: { is: "Neon sign", at: [5, 0] }
            """);
        var (beam, tubes) = (game.Find("Beam"), game.Find("Tubes"));

        var (left, right) = RangeOf(game, () => beam.LocalScaleX, seconds: 9f);

        Assert.Equal((-4.5f, 4.5f), (MathF.Round(left, 1), MathF.Round(right, 1)));
        Assert.Equal(0.3f, RangeOf(game, () => beam.Need<Renderer>().Color.A, seconds: 9f).Least, 0.01f);
        Assert.Equal((0f, 1f), RangeOf(game, () => tubes.Active ? 1f : 0f, seconds: 10f));
    }

    [Fact]
    public void The_ghosts_lantern_stays_in_its_hand_and_the_trail_with_the_lantern()
    {
        using var game = PropScene.With("""
            Ghost: { is: "Lantern ghost", at: [0, 0] }
            Trail: { is: "Sparkle trail", follows: "/Ghost/Body/Sheet/Grip", at: [5, 5, 244] }
            """);

        game.WaitUntil("its hand is up", () => game.Get<MeshAnimator>("Sheet").CurrentFrame == 4);

        Assert.Equal(1.36f, game.Find("Grip").LocalY, 0.001f);
        Assert.Equal(0f, Vector3.Distance(game.Find("Grip").Position2D.WithZ(244f), game.Find("Trail").Position), 0.01f);
    }

    [Fact]
    public void A_badge_is_not_mirrored_and_a_cherry_is_not_squashed()
    {
        using var game = PropScene.With("""
            Blower: { is: "Leaf blower", at: [0, -5] }
            Jelly: { is: "Wobbly jelly", at: [4, -5] }
            """);

        game.Robot.Play("drag \"Blower\" world -4 -5\ndown 1 \"Jelly\"\nwait 1");

        Assert.True(game.Find("Blower/Body").Scale.X < 0f && game.Find("Badge").Scale.X > 0f);
        Assert.True(game.Find("Jelly").LocalScaleY < 0.8f);
        Assert.Equal(game.Find("Cherry").Scale.X, game.Find("Cherry").Scale.Y, 0.01f);
    }

    [Fact]
    public void Far_land_goes_along_as_the_place_scrolls_to_its_end()
    {
        using var game = new TestGame();
        game.Robot.Play("goto \"TryDevices\"");
        Assert.Equal(0f, game.Find("Hills").X, 0.01f);

        ScrollingBackground.GetInstance()!.SetCameraPosClampedToScene(100f, 0f);
        game.Step();

        Assert.Equal(12f, game.Find("Hills").X, 0.01f);
    }
}
