namespace Quarn.Places;

/// <summary>Outlines without dents, as their corners in counter-clockwise order.</summary>
static class ConvexShape
{
    /// <summary>Positive to the left of the line, which is the inner side of an outline's edge.</summary>
    public static float SideOf(Vector2 point, Vector2 from, Vector2 to) =>
        (to.X - from.X) * (point.Y - from.Y) - (to.Y - from.Y) * (point.X - from.X);

    /// <summary>The smallest outline that holds all the points.</summary>
    public static Vector2[] Around(IEnumerable<Vector2> points)
    {
        var leftToRight = points.Distinct().OrderBy(point => point.X).ThenBy(point => point.Y).ToList();
        return [.. HalfAround(leftToRight), .. HalfAround(Enumerable.Reverse(leftToRight))];
    }

    /// <summary>The lower or upper half of the outline, without the last point, with which the other half begins.</summary>
    static List<Vector2> HalfAround(IEnumerable<Vector2> sorted)
    {
        var half = new List<Vector2>();
        foreach (var point in sorted)
        {
            while (half.Count >= 2 && SideOf(point, half[^2], half[^1]) <= 0f) half.RemoveAt(half.Count - 1);
            half.Add(point);
        }
        return half[..^1];
    }
}
