using System.IO.Compression;
using System.Runtime.InteropServices;

namespace Quarn.Engine;

/// <summary>
/// Samples in a third of their space, without loss. Sound is smooth: the differences between its samples are small, the
/// differences between those are smaller still, and small numbers squeeze well.
/// </summary>
static class PackedSamples
{
    const int Rounds = 3; // A fourth gains nothing more.

    public static byte[] Pack(ReadOnlySpan<short> samples)
    {
        var differences = samples.ToArray();
        for (var round = 0; round < Rounds; round++)
        {
            for (var i = differences.Length - 1; i > 0; i--) differences[i] -= differences[i - 1];
        }

        using var packed = new MemoryStream();
        using (var squeezer = new DeflateStream(packed, CompressionLevel.Optimal))
            squeezer.Write(MemoryMarshal.AsBytes(differences.AsSpan()));
        return packed.ToArray();
    }

    /// <summary>Fills <paramref name="samples"/>. Where a difference overflowed, adding it up overflows back.</summary>
    public static void Unpack(Stream packed, Span<short> samples)
    {
        using var squeezed = new DeflateStream(packed, CompressionMode.Decompress);
        squeezed.ReadExactly(MemoryMarshal.AsBytes(samples));

        short slope = 0, rise = 0, sample = 0;
        foreach (ref var stored in samples)
        {
            slope += stored;
            rise += slope;
            sample += rise;
            stored = sample;
        }
    }
}
