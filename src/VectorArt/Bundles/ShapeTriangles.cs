namespace Quarn.VectorArt;

/// <summary>One shape as the compiler hands it over for packing.</summary>
sealed record ShapeTriangles(GridPoint[] Points, int[] Indices, Paint Paint, UserType UserType);

/// <summary>A point in the drawing's SVG space (y down), on the fine grid that the compiler and the bundles work in.</summary>
readonly record struct GridPoint(int X, int Y)
{
    public const int CellsPerSvgUnit = 100;

    public Vector2 InSvgUnits => new Vector2(X, Y) / CellsPerSvgUnit;

    public Vector2 InWorldUnits => new Vector2(X, -Y) / (CellsPerSvgUnit * SVGHardwareSettings.SvgUnitsPerWorldUnit);
}

/// <summary>What a shape is filled with: a colour, times a gradient if it has one.</summary>
/// <param name="ToGradient">From the drawing's SVG space to gradient coordinates.</param>
readonly record struct Paint(uint Color, Gradient? Gradient = null, Matrix3x2 ToGradient = default)
{
    public bool IsTranslucent => Rgba.Alpha(Color) < byte.MaxValue || Gradient is { IsTranslucent: true };

    public Paint Faded(float opacity) => this with { Color = Rgba.Faded(Color, opacity) };
}
