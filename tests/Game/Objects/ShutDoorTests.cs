/*
 * Goes through the places of the shipped town and tries to grab what is hidden there. Draggable
 * things that overlap a scene blocker and are hardly in view are probed on a grid over their touch
 * area, and a point counts when the thing's parser is among the winners there. Findings are
 * gathered over all places before the test fails, so one run lists each such thing with its first
 * point.
 */
namespace Quarn.Tests;

public sealed class ShutDoorTests
{
    const int PointsAcross = 12;
    const float HardlySeen = 0.05f;

    /// <summary>Touch areas are larger than what is drawn, and so may stick out beside a door.</summary>
    [Fact]
    public void Nothing_is_pulled_out_through_a_shut_door_anywhere_in_the_town()
    {
        using var game = new TestGame();
        List<string> pulled = [];
        var shutAway = 0;
        foreach (var place in Titles.OfPlaces(TestGame.Shipped))
        {
            game.Robot.Play($"goto \"{place}\"");
            foreach (var thing in Item.AllItemsInScene.Where(IsShutAway).ToList())
            {
                shutAway++;
                if (PointsOf(thing.TouchParser!).Where(point => Wins(thing, point)).ToList() is [var first, ..])
                    pulled.Add($"{place}: {thing.Node.Path} at {first - thing.Node.Position2D} from its foot");
            }
        }
        // Guards against an empty search: if IsShutAway matched next to nothing, the test would
        // pass without having probed much.
        Assert.InRange(shutAway, 50, int.MaxValue);
        Assert.True(pulled.Count == 0, string.Join('\n', pulled));
    }

    static bool IsShutAway(Item thing) =>
        thing is { Drag.Enabled: true, TouchParser: not null, WorldCollisionDetector.GroundCollisionBox: { } body }
        && SceneBlocker.DoesOverlapWithSceneBlockers(body, thing.Node.Z, thing.Node)
        && Drawn.ShareInView(thing.Node) < HardlySeen;

    static bool Wins(Item thing, Vector2 point) =>
        TouchParserManager.Instance.WinnersAt(Game.MainCamera!.WorldToScreen(point)).Contains(thing.TouchParser!);

    /// <summary>On a grid that ends just within the edges.</summary>
    static IEnumerable<Vector2> PointsOf(TouchInputParser parser)
    {
        var area = parser.GetActiveArea()!.WorldRect;
        // Lies 0.01 in from each edge. Dividing by 11 lets the 12 columns run from side to side: i
        // = 13 is column 1 in row 1, or 1/11 of the size each way.
        var inner = Rect.Around(area.Center, area.Size - new Vector2(0.02f));
        for (var i = 0; i < PointsAcross * PointsAcross; i++)
            yield return inner.Min + inner.Size * new Vector2(i % PointsAcross, i / PointsAcross) / (PointsAcross - 1);
    }
}
