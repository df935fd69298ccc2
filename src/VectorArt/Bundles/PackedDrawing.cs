namespace Quarn.VectorArt;

/// <summary>A drawing as it goes into a bundle: both levels of detail, packed by <see cref="ShapePacking"/>.</summary>
sealed record PackedDrawing(DrawingInfo Info, byte[] Default, byte[] HighDetail);
