using System.Text;

namespace Quarn.VectorArt;

/// <summary>The common CRC-32 (as in ZIP and PNG). A drawing is addressed by that of its name: "apple", "fire.2".</summary>
public static class Crc32
{
    const uint Polynomial = 0xEDB88320;

    public static uint Of(string name) => Of(Encoding.UTF8.GetBytes(name));

    public static uint Of(ReadOnlySpan<byte> bytes)
    {
        var crc = uint.MaxValue;
        foreach (var next in bytes)
        {
            crc ^= next;
            for (var bit = 0; bit < 8; bit++) crc = (crc & 1) == 0 ? crc >> 1 : crc >> 1 ^ Polynomial;
        }

        return ~crc;
    }
}
