/*
 * Checks the usage counters that LocalAppMetrics keeps for launches, sessions and visits to
 * scenes, by pausing a game and by reporting scene loads to it.
 */
namespace Quarn.Tests;

public sealed class UsageTests
{
    [Theory]
    [InlineData(900, 8)]
    [InlineData(901, 9)]
    public void Only_a_long_pause_begins_a_new_session(int seconds, int sessions)
    {
        using var game = new TestGame();
        Game.Preferences.Set(LocalAppMetrics.LaunchesKey, 7);
        GameManager.Instance.StartUp();
        game.Step(7);
        game.World.App.SetPaused(true);
        Game.Time.PassRealTime(seconds);
        game.World.App.SetPaused(false);
        // The stored 7 launches become 8 at StartUp. A pause of 900 seconds leaves the session
        // count at 8, while 901 makes it 9.
        Assert.Equal((8, sessions), (LocalAppMetrics.AppStartCount, LocalAppMetrics.SessionCount));
    }

    [Fact]
    public void Visits_are_counted_and_the_start_screen_is_returned_to_only_from_the_map()
    {
        using var game = new TestGame();
        foreach (var title in new[] { "Start", "Unknown", "Start", "GlobalMap", "Home" })
            LocalAppMetrics.IncrementSceneLoadCount(title);
        Assert.False(LocalAppMetrics.HasReturnedToStartScreen);

        game.Robot.Play("goto \"Start\"");
        Assert.True(LocalAppMetrics.HasReturnedToStartScreen);
        // "Start" is counted twice in the loop and once through the goto, which makes 3.
        Assert.Equal((3, 1), (LocalAppMetrics.GetSceneLoadCount("Start"), LocalAppMetrics.LocationLoadCount));
    }
}
