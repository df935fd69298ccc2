namespace Quarn.Core;

public readonly record struct LineSegment(Vector3 A, Vector3 B)
{
    public float Length => Vector3.Distance(A, B);

    /// <summary>The x and y of the segment's unit direction.</summary>
    public Vector2 Normalized => Length > 0f ? (B - A).XY / Length : Vector2.Zero;

    /// <summary>The point at this distance from A, clamped to the segment.</summary>
    public Vector3 GetPoint(float distanceFromA) => Length > 0f ? Maths.Lerp(A, B, distanceFromA / Length) : A;
}

/// <summary>A curve, read once into short straight pieces so that it can be walked by distance.</summary>
public sealed class SegmentedLine
{
    /// <param name="curve">Gives the point at 0 to 1.</param>
    public SegmentedLine(Func<float, Vector3> curve, int pieces)
    {
        var points = Enumerable.Range(0, pieces + 1).Select(i => curve((float)i / pieces)).ToArray();
        Segments = [.. points.Zip(points[1..], (from, to) => new LineSegment(from, to))];
        TotalLength = Segments.Sum(segment => segment.Length);
    }

    public IReadOnlyList<LineSegment> Segments { get; }

    public float TotalLength { get; }
}
