namespace Quarn.Locations;

/// <summary>Where a coaster car's two wheels are on a circuit of two rails. Both are always on the same rail.</summary>
public sealed class CarPosition
{
    /// <summary>From the rear wheel to the front wheel, along the rail.</summary>
    public const float CarWidth = 2.6f;

    const float TransitionLength = 1f;

    readonly SegmentedLine path1, path2;
    PositionOnSegmentedLine rearWheel, frontWheel;

    public CarPosition(SegmentedLine path1, SegmentedLine path2, float initialDistance)
    {
        (this.path1, this.path2) = (path1, path2);
        var distance = Maths.Repeat(initialDistance, WayOn(path1) + WayOn(path2));
        IsOn2ndPath = distance >= WayOn(path1);
        EnterRail();
        MoveWheels(IsOn2ndPath ? distance - WayOn(path1) : distance);
    }

    public bool IsOn2ndPath { get; private set; }

    /// <summary>The distance along the whole circuit, as the constructor takes it.</summary>
    public float DistanceFromStart => rearWheel.DistanceFromStart + (IsOn2ndPath ? WayOn(path1) : 0f);

    public float ProgressOnCurrentRail => (rearWheel.Progress + frontWheel.Progress) / 2f;

    public Vector2 Position => ((rearWheel.Point + frontWheel.Point) / 2f + ComputeRailTransitionOffset()).XY;

    public Vector2 Orientation => (frontWheel.Point - rearWheel.Point).XY.Normalized;

    SegmentedLine Rail => IsOn2ndPath ? path2 : path1;

    SegmentedLine OtherRail => IsOn2ndPath ? path1 : path2;

    /// <returns>Whether the car ends on the other rail.</returns>
    public bool Move(float distance)
    {
        var wasOn2ndPath = IsOn2ndPath;
        for (var left = MoveWheels(distance); left != 0f; left = MoveWheels(left)) SwitchRails();
        return IsOn2ndPath != wasOn2ndPath;
    }

    static float WayOn(SegmentedLine rail) => rail.TotalLength - CarWidth;

    void SwitchRails()
    {
        IsOn2ndPath = !IsOn2ndPath;
        EnterRail();
    }

    void EnterRail()
    {
        rearWheel = frontWheel = new(Rail);
        frontWheel.Move(CarWidth);
    }

    /// <returns>How far the front wheel ran past the rail's end.</returns>
    float MoveWheels(float distance)
    {
        rearWheel.Move(distance);
        return frontWheel.Move(distance);
    }

    // At a rail's end the car is drawn halfway to the other rail, so that it does not jump when it crosses.
    Vector3 ComputeRailTransitionOffset()
    {
        if (rearWheel.DistanceFromStart < TransitionLength)
            return Eased(OtherRail.Segments[^1].B - Rail.Segments[0].A, rearWheel.DistanceFromStart);

        return frontWheel.DistanceToEnd < TransitionLength
            ? Eased(OtherRail.Segments[0].B - Rail.Segments[^1].A, frontWheel.DistanceToEnd)
            : Vector3.Zero;

        static Vector3 Eased(Vector3 gap, float fromEnd) => gap / 2f * (1f - Ease.CubicOut.At(fromEnd / TransitionLength));
    }
}
