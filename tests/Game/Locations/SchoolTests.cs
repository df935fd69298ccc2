/*
 * Tests the school's rocket machine, spark generator, seesaw and food fight, mostly by angles,
 * sounds and counts after a fixed time. The machine is tested in the real school, the others alone
 * in a small scene. AngleOf gives a needle, plank or fan its signed angle, and Second turns
 * seconds into steps. Expected values build on each other: the buttons stay pressed from one level
 * to the next, and the food fights add up.
 */
namespace Quarn.Tests;

public sealed class SchoolTests
{
    const int Second = Clock.StepsPerSecond;

    static TestGame AtSchool()
    {
        var game = new TestGame();
        game.Robot.Play("goto \"School\"");
        return game;
    }

    /// <summary>
    /// Measures from zero so that angles come out signed: a needle turned back reads -16 and not
    /// 344.
    /// </summary>
    static float AngleOf(TestGame game, string path) => Maths.DeltaAngle(0f, game.Find(path).LocalAngle);

    /// <summary>
    /// Keeps only the machine's own sounds and sorts them, so neither other sounds in the school
    /// nor the starting order matter.
    /// </summary>
    static string[] MachineSounds() =>
        [.. AudioManager.AllActiveParams.Select(sound => sound.Clip!.Name).Where(name => name.StartsWith("rocket-")).Order()];

    [Fact]
    public void Each_button_raises_the_gauges_speeds_the_fan_and_changes_the_sound()
    {
        using var game = AtSchool();
        (string Button, float Gauge, float Fan, string[] Sounds)[] levels =
        [
            ("Red button", 28f, 3f, ["rocket-machine-1"]),
            ("Blue button", 6f, 7.5f, ["rocket-machine-1", "rocket-machine-2"]),
            ("Green button", -16f, 14f, ["rocket-machine-1", "rocket-machine-3"]),
        ];
        // The buttons are not released in between, so each row holds for all buttons up to it: the
        // needle goes 28, 6, -16, which is 22 degrees a button.
        foreach (var (button, gauge, fan, sounds) in levels)
        {
            game.Get<SceneLamp>(button).Tappable.SwitchState();
            game.Step(2 * Second + 2);
            // The fan is measured over a single step, so its expected value is in degrees per
            // step.
            var before = AngleOf(game, "Fan");
            game.Step();

            Assert.Equal(fan, Maths.DeltaAngle(before, AngleOf(game, "Fan")), 0.01f);
            // The red needle may be up to 5 degrees off, while the yellow one must stay at 50, the
            // angle where the red one also rests at the end.
            Assert.Equal(gauge, AngleOf(game, "Red needle"), 5f);
            Assert.Equal(50f, AngleOf(game, "Yellow needle"), 0.01f);
            Assert.Equal(sounds, MachineSounds());
        }

        foreach (var level in levels) game.Get<SceneLamp>(level.Button).Tappable.SwitchState();
        game.Step(3 * Second);
        Assert.Equal(50f, AngleOf(game, "Red needle"), 0.01f);
        Assert.Empty(MachineSounds());
    }

    [Fact]
    public void The_generators_needle_sinks_from_where_it_had_got_to()
    {
        using var game = PropScene.With("""Generator: { is: "Spark generator", at: [0, -4.5] }""");
        var toggle = game.Get<Item>("Generator").Tappable;

        toggle.TurnOn();
        game.Step(Second / 2);
        var reached = AngleOf(game, "Needle");
        toggle.TurnOff();
        game.Step(Second / 2);

        Assert.Equal(7f, reached, 5.1f);
        // The needle rests at 62 and has covered half of the way back after half a second. Had it
        // reached 7, it would now be at 34.5; a fall that began from the full deflection would
        // miss this.
        Assert.Equal((reached + 62f) / 2f, AngleOf(game, "Needle"), 0.1f);
    }

    [Theory]
    [InlineData("Bruno", "Pip", 1, 0.58f)]
    [InlineData("Pip", "Samira", -1, 0.58f)]
    [InlineData("Bruno", "Samira", 0, 0.75f)]
    [InlineData("Mina", "Otto", 0, 0.75f)]
    public void The_seesaw_tips_to_the_heavier_rider(string left, string right, int state, float seconds)
    {
        using var game = PropScene.With($$"""
            Seesaw: { is: "Pencil seesaw", at: [0, -4.4] }
            Left: { is: {{left}}, at: [-7, -5] }
            Right: { is: {{right}}, at: [7, -5] }
            """);
        var seesaw = game.Get<Seesaw>("Seesaw");
        // The lighter rider sits down first, so it is the heavier one's arrival that tips the
        // plank over. With equal riders the left one goes first and the second brings the plank
        // back to level.
        var (first, second) = state > 0 ? ("Right", "Left") : ("Left", "Right");

        game.Robot.Play($"drag \"{first}\" \"{first} seat\"\nwait 1.5\ndown 1 \"{second}\"\nmove 1 \"{second} seat\" 0.5\nup 1");
        // Duration is read only while the plank moves, which shows in the seats being disabled.
        game.WaitUntil("the plank moves", () => seesaw.Duration > 0f && !seesaw.LeftSurface.IsEnabled);
        Assert.Equal(seconds, seesaw.Duration, 0.01f);

        game.Step(Second);
        Assert.Equal(20f * state, AngleOf(game, "Plank"), 0.01f);
        // The seat is open again, and the right rider sits upright in the world even on a plank
        // tilted by 20 degrees.
        Assert.True(seesaw.LeftSurface.IsEnabled && Maths.NearlySameAngle(game.Find("Right").Angle, 0f));
    }

    [Fact]
    public void A_food_fight_begins_with_a_tap_ends_by_itself_and_leaves_only_fifty_stains()
    {
        using var game = PropScene.With("""
            Robot: { is: "Lunch robot", at: [0, -4.3] }
            Fight: { is: "Food fight", robot: "/Robot", x: 0, reach: 4 }
            """);
        var (fight, flyer) = (game.Get<FoodLauncher>("Fight"), game.Find("Flying food"));
        // Waits as long as a whole fight, to show that no food flies without a tap.
        game.Step(20 * Second);
        Assert.Equal(0, fight.StainReceiver.StainCount);

        Fight();
        Assert.Equal(fight.Portions, fight.StainReceiver.StainCount);
        Assert.Equal(0, fight.FoodInTheAir);
        var afterTheFirst = Census();

        for (var i = 0; i < 4; i++) Fight();
        // Four more fights must leave no extra nodes or saved records behind, whatever the number
        // of stains.
        Assert.Equal(afterTheFirst, Census());
        Assert.Equal(50, fight.StainReceiver.StainCount);
        Assert.Empty(fight.Node.GetAllInChildren<TouchInputParser>());

        game.Robot.Play("tap \"Robot\"");
        // A smaller Z is nearer to the viewer. The same flying food must be seen on both sides of
        // the robot.
        game.WaitUntil("food flies in front", () => flyer.Z < game.Find("Robot").Z, seconds: 60f);
        game.WaitUntil("food flies behind", () => flyer.Z > game.Find("Robot").Z, seconds: 60f);

        void Fight()
        {
            game.Robot.Play("tap \"Robot\"");
            game.Step(20 * Second);
        }

        // Counts inactive nodes too, so leftovers that are only hidden are found as well.
        static (int Nodes, int Records) Census() => (
            Game.Scenes.Active.Roots.Sum(root => root.Walk(includeInactive: true).Count()),
            OvraSerialization.Instance.ComponentContainersInPlay.Count);
    }
}
