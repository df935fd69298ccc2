namespace Quarn.Qa;

/// <summary>Where a child would put a finger.</summary>
static class Aim
{
    const int GridSteps = 12;
    const float AboveSurface = 0.15f;
    const float DeepSurface = 0.8f; // A floor is a strip, and a thing stays where it is let go within it.

    public static Rect Screen => new(Vector2.Zero, Game.Screen.Size);

    public static Camera Camera => Game.MainCamera ?? throw new RobotException($"{Game.Scenes.Active} has no camera.");

    /// <summary>From fractions of the window, 0 0 being its upper left.</summary>
    public static Vector2 AtFraction(Vector2 fraction) => Game.Screen.FromWindow(fraction * Game.Screen.WindowSize);

    /// <summary>The point nearest the middle of a thing that nothing else covers, else its middle. It may lie off the screen.</summary>
    public static Vector2 AtThing(Node thing)
    {
        if (thing.GetInParents<Canvas>() is { } canvas) return canvas.Camera.WorldToScreen(thing.Position2D);

        var parser = Things.PartsOf<TouchInputParser>(thing).FirstOrDefault(parser => parser.GetActiveArea() is not null);
        var camera = parser?.TargetCamera ?? Camera;
        if (parser?.GetActiveArea() is not { } area) return camera.WorldToScreen(thing.Position2D);

        var middle = camera.WorldToScreen(area.GetWorldCenter());
        var rivals = Receivers.Where(rival => rival != parser && rival.Depth <= parser.Depth && rival.Node != parser.Node).ToList();
        return Grid(area.WorldRect).Where(area.Contains).Select(camera.WorldToScreen)
            .OrderBy(point => Vector2.DistanceSquared(point, middle))
            .FirstOrDefault(point => (Screen.Contains(point) || !Screen.Contains(middle)) && !rivals.Any(rival => Covers(rival, point)), middle);
    }

    /// <summary>A point near the given one where there is nothing but the background.</summary>
    public static Vector2 AtBackground(Vector2 near)
    {
        var receivers = Receivers.Where(receiver => receiver.Node.Get<ScrollingBackground>() is null).ToList();
        var clearOfButtons = Rect.Around(Screen.Center, Screen.Size * new Vector2(0.84f, 0.96f));
        return Grid(clearOfButtons).OrderBy(point => MathF.Abs(point.X - near.X))
            .FirstOrDefault(point => !receivers.Any(receiver => Covers(receiver, point)), near);
    }

    /// <summary>A free spot in the world, just above the target's surface. None when it has no surface.</summary>
    public static Vector2? AboveSurfaceOf(Node target, Node? carried)
    {
        if (Things.PartsOf<Collider>(target).FirstOrDefault() is not { Bounds: var bounds } surface) return null;

        var margin = MathF.Min(bounds.Width / 2f, (carried is null ? 0f : BoxOf(carried).Width / 2f) + 0.1f);
        var seen = Camera.WorldRect;
        var (left, right) = (bounds.Min.X + margin, bounds.Max.X - margin);
        if (bounds.Width > seen.Width / 2f && left < seen.Center.X && seen.Center.X < right)
            (left, right) = (MathF.Max(left, seen.Min.X + 3f), MathF.Min(right, seen.Max.X - 3f));

        var others = Things.All.Where(node => node.ActiveInTree && node != carried && Things.IsLoose(node) && !surface.Node.IsWithin(node))
            .Select(BoxOf).ToList();
        return Enumerable.Range(0, GridSteps + 1).Select(step => SpotAt(float.Lerp(left, right, (float)step / GridSteps)))
            .OrderBy(spot => MathF.Abs(spot.X - (left + right) / 2f))
            .MaxBy(spot => others.Select(box => Vector2.Distance(box.Clamp(spot), spot)).Append(margin).Min());

        Vector2 SpotAt(float x)
        {
            if (bounds.Height > DeepSurface && bounds.Width > seen.Width / 4f) return new(x, bounds.Min.Y + bounds.Height / 3f);

            var top = surface.Raycast(new(x, bounds.Max.Y + 1f), -Vector2.UnitY)?.Point.Y ?? bounds.Max.Y;
            return new(x, top + AboveSurface);
        }
    }

    /// <summary>The hand that is named, or a character's free one.</summary>
    public static Hand? FreeHandOf(Node target) => target.Get<Hand>() ?? target.Get<Character>()?.Arms.VacantHand;

    /// <summary>Where the middle of a thing must be to touch this hand from the outside, and not the other one as well.</summary>
    public static Vector2 Beside(CollisionArea palm, CollisionArea thing, Node target)
    {
        var middle = palm.GetWorldCenter();
        return middle + new Vector2(MathF.CopySign(thing.WorldRect.Width / 2f, middle.X - Things.OwnerOf(target).X), 0f);
    }

    /// <summary>Around a thing, as the depth order sees it.</summary>
    public static Rect BoxOf(Node thing) =>
        (thing.Get<ComponentContainer>()?.DepthSorting.SortArea ?? thing.Get<CollisionArea>())?.WorldRect ?? Rect.Around(thing.Position2D, default);

    static IEnumerable<TouchInputParser> Receivers =>
        TouchParserManager.Instance.AllParsers.Where(parser => parser.GetActiveArea() is { TestType: not AreaTestType.None });

    static bool Covers(TouchInputParser parser, Vector2 point) => parser.PassTouchTest(new(0, point, default, TouchPhase.Began));

    static IEnumerable<Vector2> Grid(Rect over) =>
        from row in Enumerable.Range(0, GridSteps + 1)
        from column in Enumerable.Range(0, GridSteps + 1)
        select over.Min + over.Size * new Vector2(column + 0.5f, GridSteps - row + 0.5f) / (GridSteps + 1);
}
