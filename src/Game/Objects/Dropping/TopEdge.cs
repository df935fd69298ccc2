namespace Quarn.Objects;

/// <summary>The highest edge of a polygon over one x, in the world, with the numbers of its two points.</summary>
public readonly record struct TopEdge(Vector2 Left, Vector2 Right, int LeftIndex, int RightIndex, float Height)
{
    /// <summary>The polygon's top edge over x. Its closing edge does not count: that is the underside of a slope.</summary>
    public static TopEdge? Over(PolygonCollider polygon, float x)
    {
        TopEdge? highest = null;
        for (var i = 0; i + 1 < polygon.Corners.Length; i++)
        {
            var (a, b) = (polygon.Corners[i], polygon.Corners[i + 1]);
            var height = Maths.Lerp(a.Y, b.Y, Maths.InverseLerp(a.X, b.X, x));
            var edge = a.X <= b.X ? new TopEdge(a, b, i, i + 1, height) : new TopEdge(b, a, i + 1, i, height);
            var spansX = edge.Left.X <= x && x <= edge.Right.X;
            if (spansX && (highest is null || height > highest.Value.Height)) highest = edge;
        }
        return highest;
    }
}
