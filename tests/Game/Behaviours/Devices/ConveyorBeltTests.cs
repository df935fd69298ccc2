/*
 * Runs a teddy along a belt made of two level sections joined by a ramp, and checks its speed,
 * path, looping and gear. WithBelt builds the scene with or without loop ends, and the tests then
 * press buttons or cut the power. Positions are read from the teddy's foot, since that is what
 * touches the belt.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class ConveyorBeltTests
{
    /// <summary>
    /// Spliced into the belt's settings by WithBelt; an empty string there gives a belt that ends
    /// instead of looping.
    /// </summary>
    const string Loop = """LoopStartTransform: "Body/Low/Left", LoopEndTransform: "Body/High/Right" """;

    static ConveyorBelt Belt => Things.Find("Line").Need<ConveyorBelt>();

    static Vector2 Foot => new(Thing("Teddy").Node.X, Thing("Teddy").Footprint.Min.Y);

    // Level from x 2 to 10 at y -3, a ramp, and level from x 12 to 15 at y -1.
    static Household WithBelt(string loop) => new("", $$"""
        Line: {
          is: Conveyor, drawing: "Playset/checkout", at: [10, -5]
          ConveyorBelt: {
            Sections: [
              ["Body/Low/Left", "Body/Low/Right", Right, Left, "Body/Low"]
              ["Body/Low/Right", "Body/High/Left", Up, Down]
              ["Body/High/Left", "Body/High/Right", Right, Left, "Body/High"]
            ]
            SpeedUpButtons: "Body/Faster", SpeedDownButtons: "Body/Slower", StopButtons: "Body/Stop", {{loop}}
          }
          children: { Body: { children: {
            Low: { is: "Conveyor section", left: -8, right: 0, height: 2 }
            High: { is: "Conveyor section", left: 2, right: 5, height: 4 }
            Slower: { is: "Speed button", frames: "Playset/led-digit", at: [-1, 1] }
            Stop: { is: "Stop button", frames: "Playset/checkout-till", at: [0, 1] }
            Faster: { is: "Speed button", frames: "Playset/led-digit", at: [1, 1] }
          } } }
        }
        Teddy: { is: Teddy, at: [4, -5] }
        """);

    /// <summary>
    /// The belt starts in gear 1, and each tap moves one gear up or down through 0 into reverse.
    /// Stop goes straight to 0 and a second tap on it does not start the belt again.
    /// </summary>
    [Theory]
    [InlineData("", 1f)]
    [InlineData("Faster", 2.4f)]
    [InlineData("Faster Faster Faster", 6.4f)]
    [InlineData("Faster Slower Slower", 0f)]
    [InlineData("Faster Slower Slower Slower", -1f)]
    [InlineData("Faster Stop Stop", 0f)]
    [InlineData("Stop Slower Slower", -2.4f)]
    public void The_buttons_choose_a_speed_that_is_remembered(string taps, float unitsPerSecond)
    {
        using var home = WithBelt(Loop);
        foreach (var button in taps.Split(' ', StringSplitOptions.RemoveEmptyEntries)) home.Do($"tap 'Line/{button}'");
        // The restart lies between the taps and the measurement, so the speed must come from the
        // saved state.
        home.Do("restart; goto 'House'; drag 'Teddy' world 6 -2.8");
        home.Play.WaitUntil("the teddy has landed", () => !Thing("Teddy").Falling);

        var before = Foot.X;
        home.Play.Step(15);
        // Fifteen steps are a quarter of a second, hence the factor of four.
        Assert.Equal(unitsPerSecond, (Foot.X - before) * 4f, 2);
        Assert.Equal(unitsPerSecond == 0f, Things.Find("Line/Stop").Need<EffectObject>().Tappable.IsOn);
    }

    [Theory]
    [InlineData("Faster", 2)]
    [InlineData("Slower", 4)]
    public void Things_keep_to_the_line_and_come_round_again(string button, int taps)
    {
        using var home = WithBelt(Loop);
        home.Do("drag 'Teddy' world 6 -2.8; wait 1");
        for (var tap = 0; tap < taps; tap++) home.Do($"tap 'Line/{button}'");

        var rounds = 0;
        for (var step = 0; step < 420; step++)
        {
            var before = Foot.X;
            home.Play.Step();
            // The belt is 13 units long, so only the leap from one end to the other can exceed 10
            // in a single step.
            if (MathF.Abs(Foot.X - before) > 10f) rounds++;
            // Describes the belt's surface: -3 up to x 10, -2 in the middle of the ramp at 11, and
            // -1 from x 12 on.
            Assert.Equal(Math.Clamp(Foot.X - 13f, -3f, -1f), Foot.Y, 0.1f);
        }
        Assert.InRange(rounds, 3, 4);
    }

    [Fact]
    public void Without_a_loop_things_stay_at_the_end_also_after_a_restart_on_the_ramp()
    {
        using var home = WithBelt("");
        home.Do("drag 'Teddy' world 9 -2.8");
        home.Play.WaitUntil("the teddy is on the ramp", () => Foot.Y > -2.7f && Foot.X > 10.2f);
        // The second check, a second later, shows that the teddy rests at the end and is not just
        // passing.
        home.Do("restart; goto 'House'; wait 7; expect 'Teddy' at 15 -1; wait 1; expect 'Teddy' at 15 -1");

        Assert.Equal("High", Thing("Teddy").Holder!.Node.Name);
    }

    [Fact]
    public void After_a_power_cut_it_goes_on_slowly_the_same_way_and_a_button_runs_it_without_power()
    {
        using var home = WithBelt(Loop);
        // Stop and two taps down leave gear -2; after the power cut the direction is kept but only
        // gear -1 returns.
        home.Do("tap 'Line/Stop'; tap 'Line/Slower'; tap 'Line/Slower'");
        Belt.TogglePower(false);
        home.Do("wait 0.2; expect 'Line' state Gear 0");
        Belt.TogglePower(true);
        home.Do("expect 'Line' state Gear -1");
        Belt.TogglePower(false);
        home.Do("tap 'Line/Faster'; wait 0.2; expect 'Line' state Gear 1");
    }
}
