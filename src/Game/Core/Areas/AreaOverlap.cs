/*
 * Picks a test by the shapes of the two areas, and gives false for any type other than Box and
 * Radius. Boxes are compared in world space, but a box meets a circle in the circle's own space.
 */
namespace Quarn.Core;

/// <summary>Whether two collision areas overlap. Touching edges count.</summary>
static class AreaOverlap
{
    /// <summary>
    /// Corners 0 and 3 lie opposite each other, as do 1 and 2, so no pair here is a diagonal.
    /// </summary>
    static readonly (int From, int To)[] BoxEdges = [(0, 1), (0, 2), (3, 2), (3, 1)];

    public static bool Test(CollisionArea a, CollisionArea b) => (a.TestType, b.TestType) switch
    {
        (AreaTestType.Box, AreaTestType.Box) => Boxes(a, b),
        (AreaTestType.Box, AreaTestType.Radius) => BoxAndCircle(a, b),
        (AreaTestType.Radius, AreaTestType.Box) => BoxAndCircle(b, a),
        (AreaTestType.Radius, AreaTestType.Radius) =>
            a.RadiusTestCircle.TransformToWorldSpace(a.Node).Intersects(b.RadiusTestCircle.TransformToWorldSpace(b.Node)),
        _ => false,
    };

    static bool Boxes(CollisionArea a, CollisionArea b)
    {
        if (!a.WorldRect.Overlaps(b.WorldRect)) return false;

        var (cornersOfA, cornersOfB) = (a.GetWorldPositions(), b.GetWorldPositions());
        for (var i = 0; i < 4; i++)
            if (b.Contains(cornersOfA[i]) || a.Contains(cornersOfB[i])) return true;

        // Two boxes laid across each other like a plus sign overlap with no corner inside the
        // other.
        foreach (var edgeOfA in BoxEdges)
            foreach (var edgeOfB in BoxEdges)
                if (Cross(cornersOfA[edgeOfA.From], cornersOfA[edgeOfA.To], cornersOfB[edgeOfB.From], cornersOfB[edgeOfB.To]))
                    return true;
        return false;
    }

    static bool BoxAndCircle(CollisionArea box, CollisionArea circle)
    {
        if (box.Contains(circle.GetWorldCenter())) return true;
        // A scale of zero cannot be undone by PointToLocal.
        if (circle.Node.Scale.X * circle.Node.Scale.Y == 0f) return false;

        var corners = box.GetWorldPositions();
        foreach (ref var corner in corners) corner = circle.Node.PointToLocal(corner);
        foreach (var (from, to) in BoxEdges)
            if (circle.RadiusTestCircle.IntersectsSegment(corners[from], corners[to])) return true;
        return false;
    }

    static bool Cross(Vector2 p1, Vector2 p2, Vector2 q1, Vector2 q2)
    {
        // Solves p1 + t * p = q1 + u * q; the segments meet if t and u are both from 0 to 1. For
        // (0,0)-(2,0) and (1,-1)-(1,1), slant is 4 and both are 2 / 4 = 0.5. Parallel segments
        // give false before the division.
        var (p, q, gap) = (p2 - p1, q2 - q1, q1 - p1);
        var slant = Vector2.Cross(p, q);
        return !Maths.Nearly(slant, 0f)
            && Vector2.Cross(gap, q) / slant is >= 0f and <= 1f
            && Vector2.Cross(gap, p) / slant is >= 0f and <= 1f;
    }
}
