namespace Quarn.Objects;

/// <summary>
/// A surface that would take a falling thing. Sorts in the order in which it would be met, then from the viewer outward.
/// </summary>
public readonly record struct HitSurface(WorldSurface Surface, Collider Collider, Vector2 Point, bool GoingUp)
    : IComparable<HitSurface>
{
    public int CompareTo(HitSurface other) =>
        Maths.Nearly(Point.Y, other.Point.Y) ? Surface.Node.Z.CompareTo(other.Surface.Node.Z)
        : GoingUp ? Point.Y.CompareTo(other.Point.Y)
        : other.Point.Y.CompareTo(Point.Y);
}

/// <summary>Of all that the search found, picks the first surface that wants the thing and is wide enough for it.</summary>
static class SurfaceChoice
{
    const float MostOverhang = 0.2f; // Of the thing's width: how far its middle may lie beyond an end.

    public static HitSurface? Choose(PlaysetObject thing, ReadOnlySpan<CollisionHit> hits, bool goingUp)
    {
        var countsAs = thing.HasTag(Tag.Redizerar) ? AgeSetting.Adult : AgeSetting.None;
        HitSurface? best = null;
        foreach (var (collider, point) in hits)
        {
            if (collider.Node.Get<WorldSurface>() is not { } surface || !surface.IsAllowedToAttach(thing, countsAs)) continue;

            var candidate = new HitSurface(surface, collider, point, goingUp);
            if ((best is null || candidate.CompareTo(best.Value) < 0) && Fits(thing, candidate)) best = candidate;
        }

        return best is { Surface.SurfaceCollider.Type: SurfaceType.SkiSlope } slope
            ? slope with { Point = thing.WorldCollisionDetector.GetPositionWithTopEdgePositionY(slope.Collider, slope.Point) }
            : best;
    }

    static bool Fits(PlaysetObject thing, HitSurface hit)
    {
        if (hit.Surface.AllowWiderObjects) return true;

        var (node, detector, surface) = (thing.Node, thing.WorldCollisionDetector, hit.Surface.SurfaceCollider);
        using var trial = new Trial(node);
        if (surface.Type != SurfaceType.SkiSlope) node.Position2D = detector.GetClampedPosition(hit.Collider, hit.Point);
        node.LocalAngle = surface.ShouldUseShelfRotation ? thing.GetShelfRotation()
            : surface.ShouldUseStackRotation ? thing.GetStackRotation()
            : thing.SurfaceRotation;

        var (foot, room) = (detector.Footprint, hit.Collider.Bounds);
        return room.Width >= foot.Width
            && MathF.Abs(foot.Center.X - room.Center.X) <= room.Width / 2f + MostOverhang * foot.Width;
    }
}
