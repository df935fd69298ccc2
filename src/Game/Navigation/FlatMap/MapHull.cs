namespace Quarn.Navigation;

/// <summary>Where the flat map's camera may rest: the convex hull of the regions' middles, or the band between two.</summary>
public sealed class MapHull
{
    /// <param name="Normal">Points inwards.</param>
    readonly record struct Border(Vector2 Point, Vector2 Normal)
    {
        /// <summary>Negative outside.</summary>
        public float DistanceTo(Vector2 point) => Vector2.Dot(point - Point, Normal);
    }

    /// <summary>Where two edges meet. Its own border lies across the corner.</summary>
    readonly record struct CornerPoint(Border Before, Border After)
    {
        public Border Across => new(After.Point, Vector2.Normalize(Before.Normal + After.Normal));

        public bool ShouldUsePoint(Vector2 point) => Before.DistanceTo(point) <= 0f && After.DistanceTo(point) <= 0f;
    }

    const float RubberBandDistance = 7.5f;
    const float Pull = 0.011f;
    const float LeastShareLeft = 0.925f;

    readonly List<Border> edges = [];
    readonly List<CornerPoint> corners = [];

    public MapHull(IReadOnlyList<Vector2> points)
    {
        if (points is [var first, var second])
        {
            var across = Vector2.Normalize(second - first);
            edges.AddRange(new Border(first, across), new Border(second, -across));
        }
        else if (points.Count > 2) Wrap(points);
    }

    bool IsBand => edges.Count == 2 && corners.Count == 0;

    /// <summary>What is left of a finger's move, which takes the camera the opposite way.</summary>
    public Vector2 Resist(Vector2 move, Vector2 camera)
    {
        if (IsBand) move = edges[0].Normal * Vector2.Dot(move, edges[0].Normal);
        if (move == Vector2.Zero || LimitAt(camera) is not { } limit) return move;

        var outwards = Vector2.Dot(limit.Normal, Vector2.Normalize(move));
        return outwards > 0f ? move * MathF.Max(0f, limit.DistanceTo(camera) / RubberBandDistance * outwards + 1f) : move;
    }

    /// <summary>Draws the camera's next place towards the hull, if the camera is outside.</summary>
    public Vector2 PullBack(Vector2 next, Vector2 camera)
    {
        foreach (var corner in corners)
        {
            if (corner.Across.DistanceTo(camera) >= 0f) continue;

            next = Pulled(next, camera, corner.Across, Vector2.Normalize(corner.Across.Point - camera), 1);
            break;
        }

        var crossed = 0;
        foreach (var edge in edges) crossed += edge.DistanceTo(camera) < 0f ? 1 : 0;
        foreach (var edge in edges)
            if (edge.DistanceTo(camera) < 0f) next = Pulled(next, camera, edge, edge.Normal, crossed);
        return next;
    }

    // The camera never comes back so fast that it would shoot over the border.
    static Vector2 Pulled(Vector2 next, Vector2 camera, Border border, Vector2 direction, int pulls)
    {
        next -= direction * border.DistanceTo(next) * Pull / pulls;
        var excess = border.DistanceTo(next) - LeastShareLeft * border.DistanceTo(camera);
        return excess > 0f ? next - border.Normal * excess : next;
    }

    Border? LimitAt(Vector2 camera)
    {
        foreach (var corner in corners)
            if (corner.ShouldUsePoint(camera)) return corner.Across;
        foreach (var edge in edges)
            if (edge.DistanceTo(camera) < 0f) return edge;
        return null;
    }

    // Goes round the points counter-clockwise from the lowest, always taking the one that needs the least turn.
    void Wrap(IReadOnlyList<Vector2> points)
    {
        var start = points.MinBy(point => point.Y);
        var at = start;
        var heading = Vector2.UnitX;
        do
        {
            var next = points.Where(point => point != at).MaxBy(point => Vector2.Dot(Vector2.Normalize(point - at), heading));
            heading = Vector2.Normalize(next - at);
            edges.Add(new(at, new(-heading.Y, heading.X)));
            at = next;
        }
        while (at != start && edges.Count < points.Count);

        for (var i = 0; i < edges.Count; i++) corners.Add(new(edges[(i + edges.Count - 1) % edges.Count], edges[i]));
    }
}
