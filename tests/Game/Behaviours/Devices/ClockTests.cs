/*
 * Sets the game's time through robot commands and reads the clocks back from hand angles and digit
 * frames. All four clocks share one scene text, and each test looks only at those it needs.
 */
namespace Quarn.Tests;

public sealed class ClockTests
{
    const string Clocks = """
        Tower: { is: "Tower clock" }
        Spooky: { is: "Spooky clock", at: [4, 0] }
        Digital: { is: "Digital clock", at: [-4, 0], DigitalClockBehaviour: { TwelveHoursClock: true } }
        Countdown: { is: "Spooky digital clock", at: [-8, 0] }
        """;

    static string Digits(TestGame game, string clock) =>
        string.Concat(game.Find(clock).GetAllInChildren<MeshAnimator>().Select(digit => digit.CurrentIndex));

    static void AssertAngle(float expected, Node hand) => Assert.Equal(0f, Maths.DeltaAngle(expected, hand.LocalAngle), 0.3f);

    [Fact]
    public void The_hands_show_the_time_and_tick_each_second()
    {
        using var game = PropScene.With(Clocks);
        var tick = game.Get<SoundSource>("Tower/Body/Hands");

        game.Robot.Play("clock 15:30:20\nwait 0.5");
        // Hands turn towards negative angles: 15.5 hours at 30 degrees each make -465. The seconds
        // hand stays at -120 half a second later, as it moves in whole ticks.
        AssertAngle(-465f, game.Find("Tower/Body/Hands/Hours"));
        AssertAngle(-182f, game.Find("Tower/Body/Hands/Minutes"));
        AssertAngle(-120f, game.Find("Tower/Body/Hands/Seconds"));

        tick.Stop();
        game.Step(15);
        Assert.False(tick.IsPlaying);
        game.WaitUntil("it ticks", () => tick.IsPlaying, seconds: 0.5f);
    }

    /// <summary>
    /// Only hours after 12 are reduced, so midnight still reads 00.
    /// </summary>
    [Theory]
    [InlineData("13:05:07", "010507")]
    [InlineData("12:59:00", "125900")]
    [InlineData("00:30:00", "003000")]
    public void A_twelve_hour_clock_counts_from_one_in_the_afternoon(string time, string digits)
    {
        using var game = PropScene.With(Clocks);
        game.Robot.Play($"clock {time}\nwait 0.1");
        Assert.Equal(digits, Digits(game, "Digital"));
    }

    [Fact]
    public void Spooky_clocks_run_backwards_all_night_and_past_midnight()
    {
        using var game = PropScene.With(Clocks);
        var minutes = game.Find("Spooky/Body/Hands/Minutes");

        game.Robot.Play("clock 00:00:03\nnight\nwait 2.1");
        Assert.Equal("235954", Digits(game, "Countdown"));
        var before = minutes.LocalAngle;
        game.Step(60);
        // Forward is negative, so 60 degrees more means ten minute marks backwards within 60
        // steps.
        AssertAngle(before + 60f, minutes);

        // By day the clocks must return to the real time, so 15 minutes past is -90 degrees.
        game.Robot.Play("day\nwait 5\nclock 09:15:00\nwait 0.1");
        Assert.Equal("091500", Digits(game, "Countdown"));
        AssertAngle(-90f, minutes);
    }
}
