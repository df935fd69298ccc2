namespace Quarn.Locations;

/// <summary>The four corners, in pixels and in order, of what a brush sweeps between two samples.</summary>
public readonly record struct Band(Vector2 First, Vector2 Second, Vector2 Third, Vector2 Fourth)
{
    public Rect Bounds => new Rect(First, First).Including(Second).Including(Third).Including(Fourth);

    /// <summary>The rows at which the first two edges cross a column; null when fewer than two do.</summary>
    public (int First, int Second)? CrossingsOf(int column)
    {
        ReadOnlySpan<Vector2> corners = [First, Second, Third, Fourth, First];
        int? found = null;
        for (var i = 1; i < corners.Length; i++)
        {
            var (from, to) = (corners[i - 1], corners[i]);
            if (from.X == to.X || column < MathF.Min(from.X, to.X) || column > MathF.Max(from.X, to.X)) continue;

            // A column through a corner meets two edges at one point, which counts once, or the stroke would have a gap there.
            var row = (int)Maths.Lerp(from.Y, to.Y, (column - from.X) / (to.X - from.X));
            if (found is { } first && first != row) return (first, row);
            found = row;
        }
        return null;
    }
}
