using Quarn.Navigation;

namespace Quarn.Comparison;

/// <summary>Asks who answers a finger, on a grid over all that a child sees of a place or another screen.</summary>
static class TouchSurvey
{
    const float Spacing = 12f; // Of the screen's 1080.

    /// <returns>Lines such as "Suburb 340 620" and who answers there, with a tab between them.</returns>
    public static IEnumerable<string> Ask(string place)
    {
        using var start = new Start(place);
        foreach (var sight in LookAround(start.Robot))
            for (var x = Spacing / 2f; x < Game.Screen.Width; x += Spacing)
                for (var y = Spacing / 2f; y < Game.Screen.Height; y += Spacing)
                    yield return FormattableString.Invariant($"{sight} {x:0} {y:0}\t{AnswererAt(new(x, y))}");
    }

    static IEnumerable<string> LookAround(Robot robot)
    {
        if (Game.Scenes.Active.Title == "GlobalMap")
        {
            foreach (var district in DistrictHub.Instance.Districts)
            {
                robot.Play($"map show \"{district.Name}\"");
                yield return district.Name;
            }
        }
        else if (ScrollingBackground.GetInstance() is { Range: var range } background)
        {
            var width = background.View.Width;
            for (var left = range.LeftMostTouchX; left < range.RightMostTouchX; left += width)
            {
                background.SetCameraPosClampedToScene(left + width / 2f, Game.MainCamera!.Node.Y);
                robot.Play("wait 0.1"); // The camera's height follows.
                yield return FormattableString.Invariant($"from {background.View.Min.X:0}");
            }
            robot.Play("shelf open");
            yield return "shelf";
        }
        else
        {
            yield return "all";
        }
    }

    static string AnswererAt(Vector2 point) =>
        string.Join(" and ", TouchParserManager.Instance.WinnersAt(point).Select(winner => NodeAt(point, winner).Path).Order());

    // All views compete for a finger as one.
    static Node NodeAt(Vector2 point, TouchInputParser winner) =>
        winner is OvraUITouchInputParser ? VornUITouchManager.FindClosestRespondingView(point)!.Node : winner.Node;
}
