namespace Quarn.Qa;

/// <summary>Where a child would let go of a thing to put it on another.</summary>
static class FreeSpot
{
    const int Candidates = 13;
    const float AboveSurface = 0.15f;
    const float DeepSurface = 0.8f;
    const float ScrollingEdge = 3f;

    /// <summary>A point of the world just above the target's surface, as near its middle as there is room.</summary>
    public static Vector2? Above(Node target, Node? carried)
    {
        if (Things.PartsOf<Collider>(target).FirstOrDefault() is not { } surface) return null;

        var halfWidth = carried is null ? 0f : Things.BoxOf(carried).Width / 2f;
        var room = MathF.Min(surface.Bounds.Width / 2f, halfWidth + 0.1f);
        var (left, right) = Stretch(surface.Bounds, room);
        var others = Things.All
            .Where(node => node.ActiveInTree && node != carried && Things.IsLoose(node) && !surface.Node.IsWithin(node))
            .Select(Things.BoxOf)
            .Concat(Hand.AllHands.Where(hand => hand.IsVacant).Select(hand => hand.HandArea!.WorldRect)).ToList();

        return Enumerable.Range(0, Candidates)
            .Select(step => SpotAt(float.Lerp(left, right, step / (Candidates - 1f)), surface))
            .OrderBy(spot => MathF.Abs(spot.X - (left + right) / 2f))
            .MaxBy(spot => others.Select(box => Vector2.Distance(box.Clamp(spot), spot)).Append(room).Min());
    }

    // The stretch of a surface to choose from: of a very wide one, only what can be reached without scrolling.
    static (float Left, float Right) Stretch(Rect surface, float room)
    {
        var left = surface.Min.X + room;
        var right = surface.Max.X - room;
        var seen = Aim.Camera.WorldRect;
        return surface.Width > seen.Width / 2f && left < seen.Center.X && seen.Center.X < right
            ? (MathF.Max(left, seen.Min.X + ScrollingEdge), MathF.Min(right, seen.Max.X - ScrollingEdge))
            : (left, right);
    }

    static Vector2 SpotAt(float x, Collider surface)
    {
        // A floor or a rug is a strip, and a thing stays where it is let go within it.
        var bounds = surface.Bounds;
        var isFloor = bounds.Height > DeepSurface && bounds.Width > Aim.Camera.WorldRect.Width / 4f;
        if (isFloor) return new(x, bounds.Min.Y + bounds.Height / 3f);

        var isRug = surface.Node.Get<WorldSurface>()
            is { Type: SurfaceType.Normal, SurfaceCollider.Reach: 0f, OwnerItem: not null };
        if (isRug) return new(x, bounds.Center.Y);

        var top = surface.Raycast(new(x, bounds.Max.Y + 1f), -Vector2.UnitY)?.Point.Y ?? bounds.Max.Y;
        return new(x, top + AboveSurface);
    }
}
