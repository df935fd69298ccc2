namespace Quarn.Tests;

/// <summary>Finds where a child could not turn day to night.</summary>
static class Sunless
{
    /// <summary>The narrowest picture, a usual one and the widest.</summary>
    static readonly (int Width, int Height)[] windows = [(4, 3), (16, 9), (13, 6)];

    /// <summary>
    /// For each shape of the window, the views of the place in play in which no sun takes a tap.
    /// Indoors, one may be half a view aside.
    /// </summary>
    public static IEnumerable<string> Views(TestGame game)
    {
        var suns = Game.Scenes.FindAll<SkyWheel>().ToList();
        foreach (var (width, height) in windows)
        {
            game.World.Screen.WindowSize = 100f * new Vector2(width, height);
            game.Step(2);
            List<Rect> sunlit = [], dark = [];
            foreach (var view in ViewsOf(game, suns)) (suns.Exists(IsATapAway) ? sunlit : dark).Add(view);
            var sunless = dark.Where(view => !sunlit.Exists(other => MathF.Abs(other.Min.X - view.Min.X) <= FarthestAside(view)))
                .Select(view => MathF.Round(view.Min.X)).ToList();
            if (sunless.Count > 0)
                yield return $"In a window of {width}:{height} no sun takes a tap with the view's left end at "
                    + $"{string.Join(", ", sunless)}.";
        }
    }

    static float FarthestAside(Rect view) => LightRoom.Around(view.Center) == Lamp.Everywhere ? 0f : view.Width / 2f;

    /// <summary>Scrolls through the place, and waits at each view until the sun has come along.</summary>
    static IEnumerable<Rect> ViewsOf(TestGame game, List<SkyWheel> suns)
    {
        var background = ScrollingBackground.GetInstance()!;
        background.MoveIt(1000f);
        do
        {
            float before;
            do
            {
                before = suns.Sum(sun => sun.Node.X);
                game.Step();
            }
            while (suns.Sum(sun => sun.Node.X) != before);
            yield return background.View;
        }
        while (background.MoveIt(-1f) < 0f);
    }

    /// <summary>Whether most of its face is in view and answers a tap. A cable may pass before it.</summary>
    static bool IsATapAway(SkyWheel sun)
    {
        const float Radius = 0.6f;
        Vector2[] face = [default, new(Radius, 0f), new(-Radius, 0f), new(0f, Radius), new(0f, -Radius)];
        return face.Select(sun.SunBody.Node.PointToWorld).Count(spot =>
            ScrollingBackground.GetInstance()!.View.Contains(spot) && Reach.IsInView(sun.SunBody.Node, spot)
            && TouchParserManager.Instance.WinnersAt(Game.MainCamera!.WorldToScreen(spot)).Contains(sun.TouchParser)) >= 4;
    }
}
