using System.Text;

namespace Quarn.VectorArt;

/// <summary>The common CRC-32 (as in ZIP and PNG). A drawing is addressed by that of its name: "apple", "fire.2".</summary>
public static class Crc32
{
    public static uint Of(string name) => Of(Encoding.UTF8.GetBytes(name));

    public static uint Of(ReadOnlySpan<byte> bytes) => System.IO.Hashing.Crc32.HashToUInt32(bytes);
}
