namespace Quarn.VectorArt;

/// <summary>The measures that all drawings share. They are code, not content: bundles are compiled with them.</summary>
public static class SVGHardwareSettings
{
    public const float SvgUnitsPerWorldUnit = 90f;

    /// <summary>
    /// How much nearer each shape lies than the one before: 16 times a float's precision at the camera's depth.
    /// </summary>
    public const float ZOffset = 0.002f;

    // Each is a quarter of a pixel: the first in a place on a full HD screen, the second at the map's closest zoom on a 4K screen
    // (6 pixels a unit). Finer curves show no difference, and take a third more triangles.
    const float DefaultTolerance = 0.25f;
    const float HighDetailTolerance = 0.04f;

    /// <summary>How far an edge may stray from its curve, in SVG units.</summary>
    public static float GetToleranceForLevel(SVGToleranceLevel level) =>
        level == SVGToleranceLevel.HighDetail ? HighDetailTolerance : DefaultTolerance;
}
