using System.Runtime.InteropServices;

namespace Quarn.VectorArt;

/// <summary>
/// A run of colours from 0 to 1. A point's place in it is the x of its gradient coordinate, or, for a radial one,
/// the coordinate's length. Before 0 and after 1 the end colours go on.
/// </summary>
public sealed class Gradient(bool isRadial, GradientStop[] stops)
{
    public bool IsRadial => isRadial;

    /// <summary>At least one, in rising order.</summary>
    public IReadOnlyList<GradientStop> Stops => stops;

    /// <summary>Equal for gradients of the same kind and colours, wherever they lie and in whichever drawing.</summary>
    public uint Hash { get; } = Crc32.Of(MemoryMarshal.AsBytes(stops.AsSpan())) ^ (isRadial ? uint.MaxValue : 0);

    public bool IsTranslucent => Array.Exists(stops, stop => Rgba.Alpha(stop.Color) < byte.MaxValue);

    /// <summary>Fills a row of a texture: the first texel is the colour at 0, the last the colour at 1.</summary>
    public void WriteRamp(Span<uint> texels)
    {
        for (var i = 0; i < texels.Length; i++) texels[i] = ColorAt(i / (texels.Length - 1f));
    }

    public uint ColorAt(float place)
    {
        if (place < stops[0].Offset) return stops[0].Color;

        for (var i = 1; i < stops.Length; i++)
        {
            var (from, to) = (stops[i - 1], stops[i]);
            if (place < to.Offset) return Rgba.Lerp(from.Color, to.Color, (place - from.Offset) / (to.Offset - from.Offset));
        }

        return stops[^1].Color;
    }
}

public readonly record struct GradientStop(float Offset, uint Color);
