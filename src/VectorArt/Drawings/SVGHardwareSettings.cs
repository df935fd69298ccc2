namespace Quarn.VectorArt;

/// <summary>The measures that all drawings share. They are code, not content: bundles are compiled with them.</summary>
public static class SVGHardwareSettings
{
    public const float SvgUnitsPerWorldUnit = 90f;

    /// <summary>How much nearer each shape lies than the last: 16 times the grain of a float at the camera's depth.</summary>
    public const float ZOffset = 0.002f;

    // A quarter of a pixel, both: in a place on a 4K screen, and where the map comes nearest (6 pixels for a unit).
    const float DefaultTolerance = 0.125f;
    const float HighDetailTolerance = 0.04f;

    /// <summary>How far an edge may stray from its curve, in SVG units.</summary>
    public static float GetToleranceForLevel(SVGToleranceLevel level) =>
        level == SVGToleranceLevel.HighDetail ? HighDetailTolerance : DefaultTolerance;
}
