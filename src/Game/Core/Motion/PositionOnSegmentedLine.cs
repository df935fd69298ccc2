namespace Quarn.Core;

/// <summary>A cursor that begins at the start of a line and moves along it.</summary>
public struct PositionOnSegmentedLine(SegmentedLine line)
{
    int index;
    float distanceInSegment;

    public float DistanceFromStart { get; private set; }

    public readonly float DistanceToEnd => line.TotalLength - DistanceFromStart;

    public readonly float Progress => DistanceFromStart / line.TotalLength;

    public readonly LineSegment CurrentSegment => line.Segments[index];

    public readonly Vector3 Point => CurrentSegment.GetPoint(distanceInSegment);

    /// <summary>
    /// Moves along the line. Returns the overshoot past an end (negative before the start), which the cursor keeps.
    /// </summary>
    public float Move(float distance)
    {
        DistanceFromStart = Math.Clamp(DistanceFromStart + distance, 0f, line.TotalLength);
        distanceInSegment += distance;
        while (distanceInSegment < 0f)
        {
            if (index == 0) return distanceInSegment;

            distanceInSegment += line.Segments[--index].Length;
        }
        while (distanceInSegment > CurrentSegment.Length)
        {
            if (index == line.Segments.Count - 1) return distanceInSegment - CurrentSegment.Length;

            distanceInSegment -= line.Segments[index++].Length;
        }
        return 0f;
    }
}
