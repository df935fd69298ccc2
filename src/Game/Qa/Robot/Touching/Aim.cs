namespace Quarn.Qa;

/// <summary>Where a child would put a finger.</summary>
static class Aim
{
    const int GridSteps = 12;

    public static Rect Screen => new(Vector2.Zero, Game.Screen.Size);

    public static Camera Camera => Game.MainCamera ?? throw new RobotException($"{Game.Scenes.Active} has no camera.");

    /// <summary>The screen point for fractions of the window, (0, 0) being its upper left.</summary>
    public static Vector2 AtFraction(Vector2 fraction) => Game.Screen.FromWindow(fraction * Game.Screen.WindowSize);

    /// <summary>
    /// Scrolls until a spot of the place is in view.
    /// Where the view climbs a hill, one at its foot is seen only from further off.
    /// </summary>
    public static bool TryLookAt(Vector2 spot)
    {
        const float RoomBelow = 0.8f;
        if (ScrollingBackground.GetInstance() is not { } place) return false;

        foreach (var aside in (ReadOnlySpan<float>)[0f, 2f, -2f, 4f, -4f, 6f, -6f, 8f, -8f, 0f])
        {
            place.SetCameraPosClampedToScene(spot.X + aside, Camera.Node.Y);
            Camera.Node.Y += place.HeightToMakeUp;
            if (place.View.Contains(spot) && spot.Y > place.View.Min.Y + RoomBelow) return true;
        }
        return place.View.Contains(spot);
    }

    /// <summary>
    /// The uncovered point nearest the middle of a thing, on its drawing if it can be; else its middle.
    /// It may lie off the screen.
    /// </summary>
    public static Vector2 AtThing(Node thing)
    {
        if (thing.Get<VornView>() is { } view) return ViewGestures.MiddleOf(view);
        if (thing.GetInParents<Canvas>() is { } canvas) return canvas.Camera.WorldToScreen(thing.Position2D);

        var parser = Things.PartsOf<TouchInputParser>(thing).FirstOrDefault(parser => parser.GetActiveArea() is not null);
        var camera = parser?.TargetCamera ?? Camera;
        if (parser?.GetActiveArea() is not { } area) return camera.WorldToScreen(thing.Position2D);

        var middle = camera.WorldToScreen(area.GetWorldCenter());
        var rivals = Receivers.Where(rival => rival.Node != parser.Node && rival.Depth <= parser.Depth).ToList();

        // A fixed thing's own parts are no rivals: a tap on the fridge means its door. A carryable is taken beside its lid.
        if (!Things.CanBeDragged(thing)) rivals.RemoveAll(rival => Things.OwnerOf(rival.Node) == thing);
        return Grid(area.WorldRect).Where(area.Contains).Select(camera.WorldToScreen)
            .Where(point => Screen.Contains(point) || !Screen.Contains(middle))
            .OrderBy(point => !thing.IsDrawnAt(camera.ScreenToWorld(point)))
            .ThenBy(point => Vector2.DistanceSquared(point, middle))
            .FirstOrDefault(point => !rivals.Any(rival => Covers(rival, point)), middle);
    }

    /// <summary>A point near the given one where there is nothing but the background.</summary>
    public static Vector2 AtBackground(Vector2 near)
    {
        var receivers = Receivers.Where(receiver => receiver.Node.Get<ScrollingBackground>() is null).ToList();
        var clearOfButtons = Rect.Around(Screen.Center, Screen.Size * new Vector2(0.84f, 0.96f));
        return Grid(clearOfButtons)
            .OrderBy(point => VornUITouchManager.FindClosestRespondingView(point) is not null) // The season's button.
            .ThenBy(point => MathF.Abs(point.X - near.X))
            .FirstOrDefault(point => !receivers.Any(receiver => Covers(receiver, point)), near);
    }

    /// <summary>The frontmost receiver under a point of the screen.</summary>
    public static TouchInputParser? ReceiverAt(Vector2 point) =>
        Receivers.Where(receiver => Covers(receiver, point)).MinBy(receiver => receiver.Depth);

    /// <summary>The hand that is named, or a character's free one.</summary>
    public static Hand? FreeHandOf(Node target) => target.Get<Hand>() ?? target.Get<Character>()?.Arms.VacantHand;

    /// <summary>Where the middle of a thing must be to touch this hand from the outside, and not the other one as well.</summary>
    public static Vector2 Beside(CollisionArea palm, CollisionArea thing, Node target)
    {
        var middle = palm.GetWorldCenter();
        var owner = Things.OwnerOf(target);
        var outwards = (palm.Node.Parent?.Get<ArmAnimator>()?.Node.X ?? middle.X) - owner.X; // A hand may lie on the lap.
        return middle + new Vector2(MathF.CopySign(thing.WorldRect.Width / 2f, outwards), 0f);
    }

    static IEnumerable<TouchInputParser> Receivers =>
        TouchParserManager.Instance.AllParsers.Where(parser => parser.GetActiveArea() is { TestType: not AreaTestType.None });

    static bool Covers(TouchInputParser parser, Vector2 point) => parser.PassTouchTest(new(0, point, default, TouchPhase.Began))
        || (parser.OverrideCamera is null && parser.IsSeenBeside(Camera.ScreenToWorld(point)));

    static IEnumerable<Vector2> Grid(Rect over) =>
        from row in Enumerable.Range(0, GridSteps + 1)
        from column in Enumerable.Range(0, GridSteps + 1)
        select over.Min + over.Size * new Vector2(column + 0.5f, GridSteps - row + 0.5f) / (GridSteps + 1);
}
