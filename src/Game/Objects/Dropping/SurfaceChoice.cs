namespace Quarn.Objects;

/// <summary>
/// A surface that would take a falling thing. Sorts in the order in which it would be met. Of two at one height, the one under
/// the thing's middle comes first, and then the one nearer the viewer.
/// </summary>
public readonly record struct HitSurface(
    WorldSurface Surface, Collider Collider, Vector2 Point, bool GoingUp, bool IsBeside = false) : IComparable<HitSurface>
{
    public int CompareTo(HitSurface other) =>
        !Maths.Nearly(Point.Y, other.Point.Y) ? (GoingUp ? Point.Y.CompareTo(other.Point.Y) : other.Point.Y.CompareTo(Point.Y))
        : IsBeside != other.IsBeside ? IsBeside.CompareTo(other.IsBeside)
        : Surface.Node.Z.CompareTo(other.Surface.Node.Z);
}

/// <summary>Of all that the search found, picks the first surface that wants the thing and has room for it.</summary>
static class SurfaceChoice
{
    const float MostOverhang = 0.2f; // How far a thing's middle may lie beyond a surface's end, as a share of the thing's width.
    const float WidestOnSeat = 1.25f, WidestPetOnSeat = 2f; // As a share of the seat: a cat on a chair hangs over both ends.
    const float TallestUnderNextBoard = 1.6f; // As a share of the room there.

    public static HitSurface? Choose(PlaysetObject thing, ReadOnlySpan<CollisionHit> hits, bool goingUp)
    {
        HitSurface? best = null;
        foreach (var (collider, point) in hits)
        {
            if (collider.Node.Get<WorldSurface>() is not { } surface) continue;
            if (thing.IsInWater && surface.Type != SurfaceType.Water) continue;

            var offCentre = MathF.Abs(thing.Footprint.Center.X - collider.Bounds.Center.X);
            var candidate = new HitSurface(surface, collider, point, goingUp, IsBeside: offCentre > collider.Bounds.Width / 2f);
            if ((best is null || candidate.CompareTo(best.Value) < 0) && Takes(thing, surface, point)) best = candidate;
        }

        return best;
    }

    /// <summary>Whether the surface accepts the thing and has room. Ask before giving up another surface for it.</summary>
    public static bool Takes(PlaysetObject thing, WorldSurface surface, Vector2 point) =>
        surface.IsAllowedToAttach(thing, thing.HasTag(Tag.StandsLikeAnAdult) ? AgeSetting.Adult : AgeSetting.None)
        && (surface.AllowWiderObjects || Fits(thing, surface.SurfaceCollider, point));

    public static bool IsWideEnough(SurfaceCollider surface, PlaysetObject thing, float footWidth) =>
        footWidth <= surface.Collider.Bounds.Width * (surface.IsSeat ? thing as Item : null) switch
        {
            null => 1f,
            { IsPet: true } => WidestPetOnSeat,
            _ => WidestOnSeat,
        };

    static bool Fits(PlaysetObject thing, SurfaceCollider surface, Vector2 point)
    {
        var node = thing.Node;
        var detector = thing.WorldCollisionDetector;
        using var trial = new Trial(node);
        if (surface.Type != SurfaceType.Slope) node.Position2D = detector.GetClampedPosition(surface.Collider, point);
        node.LocalAngle = surface.ShouldUseShelfRotation ? thing.GetShelfRotation()
            : surface.ShouldUseStackRotation ? thing.GetStackRotation()
            : thing.SurfaceRotation;

        var (foot, room) = (detector.Footprint, surface.Collider.Bounds);
        // A rug reaches forward from its foot, and needs a surface deep enough.
        var wouldHangDown = (foot.Min.Y - node.Y) / 2f > room.Height;
        return !wouldHangDown && IsWideEnough(surface, thing, foot.Width)
            && TopWithLoad(thing) - foot.Min.Y <= HeadroomFor(thing, surface, point)
            && MathF.Abs(foot.Center.X - room.Center.X) <= room.Width / 2f + MostOverhang * foot.Width;
    }

    // What stands at the edge of a board may hide the next one a little, but a chair doesn't fit between cups.
    static float HeadroomFor(PlaysetObject thing, SurfaceCollider surface, Vector2 point) =>
        thing is Item && surface is { Type: SurfaceType.Shelf or SurfaceType.Counter, WorldSurface: { } board }
            ? MathF.Min(surface.Headroom, TallestUnderNextBoard * board.RoomUnderNextBoard(point))
            : surface.Headroom;

    static float TopWithLoad(PlaysetObject thing)
    {
        var top = thing.Footprint.Max.Y;
        foreach (var carried in thing.DepthSorting.AttachedBases)
            if (carried is { Node.ActiveInTree: true, DepthSorting.SortArea: { } area })
                top = MathF.Max(top, area.WorldRect.Max.Y);
        return top;
    }
}
