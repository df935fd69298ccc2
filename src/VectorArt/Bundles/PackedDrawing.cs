namespace Quarn.VectorArt;

/// <summary>A drawing as it lies in a bundle: both levels of detail, packed by <see cref="ShapePacking"/>.</summary>
sealed record PackedDrawing(DrawingInfo Info, ArraySegment<byte> Default, ArraySegment<byte> HighDetail)
{
    public CompiledDrawing Unpack(SVGToleranceLevel level) =>
        ShapePacking.Unpack(level == SVGToleranceLevel.HighDetail ? HighDetail : Default);
}
