using System.Buffers.Binary;

namespace Quarn.Places;

/// <summary>
/// A table at the end of a save file, so that a damaged record does not cost the others. It holds each record's place, length and
/// checksum; then their count, a checksum of everything but the records, and a mark. Readers that do not know the table stop
/// before it.
/// </summary>
public sealed class RecordTable
{
    const int EntryLength = 3 * sizeof(int);
    const int FootLength = 3 * sizeof(int);
    const uint Mark = 0x42415451; // "QTAB"

    readonly byte[] file;

    RecordTable(byte[] file, int count)
    {
        this.file = file;
        Count = count;
        Start = file.Length - FootLength - count * EntryLength;
    }

    public int Count { get; }

    /// <summary>Where the records end and the rest of the content begins.</summary>
    public int RecordsEnd => Count == 0 ? 0 : Place(Count - 1) + Length(Count - 1);

    int Start { get; }

    int RecordsStart => Count == 0 ? 0 : Place(0);

    uint ChecksumOfTheRest => Checksum(file.AsSpan(RecordsEnd..^(2 * sizeof(int))), Checksum(file.AsSpan(0, RecordsStart)));

    /// <param name="edges">Where each record begins, and where the last one ends.</param>
    public static byte[] Append(byte[] content, params ReadOnlySpan<int> edges)
    {
        var count = Math.Max(0, edges.Length - 1);
        var file = new byte[content.Length + count * EntryLength + FootLength];
        using var output = new BinaryWriter(new MemoryStream(file));
        output.Write(content);
        for (var i = 0; i < count; i++)
        {
            output.Write(edges[i]);
            output.Write(edges[i + 1] - edges[i]);
            output.Write(Checksum(content.AsSpan(edges[i]..edges[i + 1])));
        }
        output.Write(count);
        output.Write(new RecordTable(file, count).ChecksumOfTheRest);
        output.Write(Mark);
        return file;
    }

    /// <summary>The file's table; null if it has none, or if anything but its records is damaged.</summary>
    public static RecordTable? Of(byte[] file)
    {
        if (file.Length < FootLength || (uint)IntAt(file, file.Length - sizeof(int)) != Mark) return null;

        var count = IntAt(file, file.Length - FootLength);
        if (count < 0 || count > (file.Length - FootLength) / EntryLength) return null;

        var table = new RecordTable(file, count);
        var fits = table.RecordsStart >= 0 && table.RecordsStart <= table.RecordsEnd && table.RecordsEnd <= table.Start;
        return fits && table.ChecksumOfTheRest == (uint)IntAt(file, file.Length - 2 * sizeof(int)) ? table : null;
    }

    /// <summary>CRC-32C, for which processors have an instruction.</summary>
    public static uint Checksum(ReadOnlySpan<byte> bytes, uint before = 0)
    {
        var sum = ~before;
        for (; bytes.Length >= sizeof(ulong); bytes = bytes[sizeof(ulong)..])
            sum = BitOperations.Crc32C(sum, BinaryPrimitives.ReadUInt64LittleEndian(bytes));
        foreach (var value in bytes) sum = BitOperations.Crc32C(sum, value);
        return ~sum;
    }

    public int Place(int record) => Field(record, 0);

    public int Length(int record) => Field(record, 1);

    public bool IsWhole(int record) => Checksum(file.AsSpan(Place(record), Length(record))) == (uint)Field(record, 2);

    static int IntAt(byte[] bytes, int place) => BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(place));

    int Field(int record, int field) => IntAt(file, Start + record * EntryLength + field * sizeof(int));
}
