/*
 * Starts a game, goes to the map and gives tests short ways to its controller, scroller and
 * districts, until Dispose ends the game with it.
 */
namespace Quarn.Tests;

/// <summary>The shipped map, open and at rest.</summary>
public sealed class OnTheMap : IDisposable
{
    public OnTheMap(params (string Name, string Text)[] files)
    {
        Game = new(files);
        Game.Robot.Play("goto \"GlobalMap\"");
    }

    public TestGame Game { get; }

    /// <summary>
    /// Looked up at each call, so it still finds the controller after a test has left the map and
    /// come back.
    /// </summary>
    public GlobeMapController Map => Game.Get<GlobeMapController>("Map");

    public GlobeMapScroller Scroller => Map.Scroller;

    /// <summary>The settings that put a scene into the catalogue.</summary>
    public static string Listed(string title, string folder = "Locations") =>
        $"\"{folder}/{title}\": {{ kind: PlaysetSceneMetadata }}";

    public GlobeDistrict District(int index) => Map.DistrictManager.Districts[index];

    public void JumpTo(float loopedIndex)
    {
        Map.DistrictManager.ScrollToLoopedIndex(loopedIndex, animated: false);
        // Comes after the jump, so that no movement is left to carry the view away from the index.
        Scroller.ResetMovement();
        Game.Step();
    }

    public void ComeToRest() => Game.WaitUntil("the map rests", () => Scroller.IsIdle);

    public void Dispose() => Game.Dispose();
}
