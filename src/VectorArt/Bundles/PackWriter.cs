using System.Buffers;
using System.Buffers.Binary;
using System.Text;

namespace Quarn.VectorArt;

/// <summary>Writes what <see cref="PackReader"/> reads. Small counts and steps are short: seven bits to a byte.</summary>
sealed class PackWriter(int expectedBytes = 256)
{
    readonly ArrayBufferWriter<byte> bytes = new(expectedBytes);

    public byte[] ToArray() => bytes.WrittenSpan.ToArray();

    public void WriteByte(byte value) => bytes.Write([value]);

    public void WriteCount(int count)
    {
        var rest = (uint)count;
        for (; rest >= 0x80; rest >>= 7) WriteByte((byte)(rest | 0x80));
        WriteByte((byte)rest);
    }

    /// <summary>A number near zero, of either sign: the sign goes into the lowest bit.</summary>
    public void WriteStep(int step) => WriteCount(step << 1 ^ step >> 31);

    public void WriteUInt32(uint value)
    {
        BinaryPrimitives.WriteUInt32LittleEndian(bytes.GetSpan(sizeof(uint)), value);
        bytes.Advance(sizeof(uint));
    }

    public void WriteSingle(float value) => WriteUInt32(BitConverter.SingleToUInt32Bits(value));

    public void WriteVector2(Vector2 value)
    {
        WriteSingle(value.X);
        WriteSingle(value.Y);
    }

    public void WriteString(string text)
    {
        WriteCount(Encoding.UTF8.GetByteCount(text));
        WriteBytes(Encoding.UTF8.GetBytes(text));
    }

    public void WriteBytes(ReadOnlySpan<byte> block) => bytes.Write(block);
}
