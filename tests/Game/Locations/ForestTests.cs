/*
 * Checks the forest's den puzzle and its hooting owl against the clock, at 60 steps a second. The
 * constructor enters as from the map and waits until the place takes touches, so the tests start
 * in a running forest.
 */
namespace Quarn.Tests;

/// <summary>The forest's timings. The robot plays the rest.</summary>
public sealed class ForestTests : IDisposable
{
    readonly TestGame game = new();

    public ForestTests()
    {
        game.Step();
        SceneExit.EnterAsFromMap("Forest");
        game.WaitUntil("the forest is open", () => Game.Scenes.Active.Title == "Forest" && LoadingManager.PlaceTakesTouches);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_third_mushroom_opens_the_den_only_within_five_seconds_of_the_first()
    {
        var den = game.Get<CavePuzzle>("Den");
        void Tap(int mushroom) => den.Mushrooms[mushroom].Button.StatelessTappable.OnTap();
        den.StoneButton.Tappable.TurnOn();

        Tap(0);
        Tap(1);
        game.Step(306);
        Tap(2); // At 5.1 s: too late, and so the first of a new countdown.
        Tap(0);
        Assert.False(den.IsOpen);

        // 294 steps are 4.9 seconds, just inside the limit. The mushrooms now go 2, 0, 1, so their
        // order does not matter.
        game.Step(294);
        Tap(1);
        Assert.True(den.IsOpen);
    }

    [Fact]
    public void The_owl_hoots_by_itself_once_in_each_interval()
    {
        var hoots = 0;
        var interval = game.Get<AutomaticStatelessTap>("Owl").Interval;
        game.Get<EffectObject>("Owl").StatelessTappable.OnTapped += () => hoots++;
        game.WaitUntil("the owl hoots", () => hoots > 0, interval.Y);

        // One step short of the shortest interval, so a second hoot would be too early.
        game.Step((int)(60 * interval.X) - 1);
        Assert.Equal(1, hoots);
    }
}
