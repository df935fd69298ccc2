/*
 * Decodes a span from front to back, with ReadByte and Take moving the position and throwing when
 * the bytes run out. Values carry no tags, so reads must follow the order of the writes, and the
 * struct must be passed by ref or the caller's position stays behind.
 */
using System.Buffers.Binary;
using System.Text;

namespace Quarn.VectorArt;

/// <summary>Reads what <see cref="PackWriter"/> wrote, without copying it.</summary>
ref struct PackReader(ReadOnlySpan<byte> bytes)
{
    readonly ReadOnlySpan<byte> bytes = bytes;
    int position;

    public byte ReadByte() => position < bytes.Length ? bytes[position++] : throw CutOff();

    public int ReadCount()
    {
        // Lowest seven bits first: 0xAC 0x02 gives 44 + (2 << 7) = 300.
        for (int count = 0, shift = 0; ; shift += 7)
        {
            var next = ReadByte();
            count |= (next & 0x7F) << shift;
            if (next < 0x80) return count;
        }
    }

    public int ReadStep()
    {
        var folded = ReadCount();
        // Undoes the folding of the sign: 6 becomes 3, and 5 becomes 2 ^ -1 = -3.
        return folded >>> 1 ^ -(folded & 1);
    }

    public uint ReadUInt32() => BinaryPrimitives.ReadUInt32LittleEndian(Take(sizeof(uint)));

    public float ReadSingle() => BitConverter.UInt32BitsToSingle(ReadUInt32());

    public Vector2 ReadVector2() => new(ReadSingle(), ReadSingle());

    public string ReadString() => Encoding.UTF8.GetString(Take(ReadCount()));

    ReadOnlySpan<byte> Take(int count)
    {
        // Comparing with what is left, instead of adding to the position, cannot overflow on a
        // huge count.
        if (count < 0 || count > bytes.Length - position) throw CutOff();

        position += count;
        return bytes.Slice(position - count, count);
    }

    static InvalidDataException CutOff() => new("The bundle of drawings ends too early.");
}
