namespace Quarn.Locations;

/// <summary>One half of a rollercoaster's circuit.</summary>
public sealed class RailStruct
{
    const int SplineResolution = 100;

    /// <summary>The part under which the cars on this rail are sorted.</summary>
    [Authored] public ComponentContainer ParentTransform = null!;

    /// <summary>In the space of the cars' parent.</summary>
    [Authored] public BezierSpline Spline = new();

    /// <summary>The factor on a car's speed, by its progress along the rail from 0 to 1.</summary>
    [Authored] public Curve SpeedCurve = Curve.Constant(1f);

    public bool HasRoomForACar => Spline.Knots.Length >= 2 && Path.TotalLength > CarPosition.CarWidth;

    public SegmentedLine Path => field ??= new(Spline.GetPoint, SplineResolution);
}
