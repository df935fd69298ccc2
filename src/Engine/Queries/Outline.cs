/*
 * Does the plane geometry behind the colliders: a point test, a ray test and an upright box swept
 * up or down. Each walks the edges as pairs of corners (j, i), where j starts at the last corner,
 * so that the outline closes by itself. With no corners the loops do nothing and the answer is a
 * miss.
 */
namespace Quarn.Engine;

/// <summary>Queries on a closed polygon, which may wind either way and need not be convex.</summary>
static class Outline
{
    const float SameHeight = 1e-5f;

    public static bool Contains(ReadOnlySpan<Vector2> corners, Vector2 point)
    {
        var inside = false;
        for (int i = 0, j = corners.Length - 1; i < corners.Length; j = i++)
        {
            var (a, b) = (corners[j], corners[i]);
            // Counts the edges to the right of the point; an odd number means inside. A level edge
            // fails the first test, which also keeps the division from zero, and a corner shared
            // by two edges is not counted twice.
            if (a.Y > point.Y != b.Y > point.Y && point.X < a.X + (point.Y - a.Y) / (b.Y - a.Y) * (b.X - a.X)) inside = !inside;
        }
        return inside;
    }

    /// <summary>Infinite when the ray misses.</summary>
    public static float DistanceAlongRay(ReadOnlySpan<Vector2> corners, Vector2 origin, Vector2 direction)
    {
        var nearest = float.PositiveInfinity;
        for (int i = 0, j = corners.Length - 1; i < corners.Length; j = i++)
        {
            var (toEdge, edge) = (corners[j] - origin, corners[i] - corners[j]);
            var slant = Vector2.Cross(direction, edge);
            if (slant == 0f) continue;

            // Solves origin + direction * distance = corner + edge * along. From (0, 0) towards
            // (1, 0), the edge (2, -1) to (2, 1) has slant 2, distance 4 / 2 = 2 and along 1 / 2.
            // The distance is in lengths of the direction, so callers pass a unit vector.
            var (distance, along) = (Vector2.Cross(toEdge, edge) / slant, Vector2.Cross(toEdge, direction) / slant);
            if (distance >= 0f && along is >= 0f and <= 1f) nearest = MathF.Min(nearest, distance);
        }
        return nearest;
    }

    /// <summary>Where a box that moves up (+1) or down (-1) first touches; on a level edge, nearest its middle.</summary>
    public static (Vector2 Point, float Distance)? Sweep(ReadOnlySpan<Vector2> corners, Rect box, float way)
    {
        // Catches a box that lies wholly within the outline, where no edge would touch it.
        if (Contains(corners, box.Center)) return (box.Center, 0f);

        (Vector2 Point, float Distance)? first = null;
        for (int i = 0, j = corners.Length - 1; i < corners.Length; j = i++)
        {
            if (Clip(corners[j], corners[i], box) is not var (left, right)) continue;
            if (MathF.Min(left.Y, right.Y) <= box.Max.Y && MathF.Max(left.Y, right.Y) >= box.Min.Y) return (box.Center, 0f);

            // A sloping piece is met at its end nearest the box. Moving down onto heights 3 and 5
            // picks 5; a box bottom at 7 then gives (5 - 7) * -1 = 2. Edges behind the box come
            // out negative and are skipped.
            var point = MathF.Abs(left.Y - right.Y) < SameHeight
                ? left with { X = Math.Clamp(box.Center.X, left.X, right.X) }
                : left.Y * way < right.Y * way ? left : right;
            var distance = (point.Y - (way > 0f ? box.Max.Y : box.Min.Y)) * way;
            if (distance < 0f) continue;
            if (first is not { } best || IsBetter(point, distance, best.Point, best.Distance)) first = (point, distance);
        }
        return first;

        bool IsBetter(Vector2 point, float distance, Vector2 other, float otherDistance) =>
            MathF.Abs(distance - otherDistance) < SameHeight
                ? MathF.Abs(point.X - box.Center.X) < MathF.Abs(other.X - box.Center.X)
                : distance < otherDistance;
    }

    // The part of an edge that lies between the box's sides.
    static (Vector2 Left, Vector2 Right)? Clip(Vector2 a, Vector2 b, Rect box)
    {
        if (a.X > b.X) (a, b) = (b, a);
        if (b.X < box.Min.X || a.X > box.Max.X) return null;

        // An upright edge keeps both its ends, because At would divide by zero.
        return a.X == b.X ? (a, b) : (At(MathF.Max(a.X, box.Min.X)), At(MathF.Min(b.X, box.Max.X)));

        Vector2 At(float x) => new(x, a.Y + (b.Y - a.Y) * (x - a.X) / (b.X - a.X));
    }
}
