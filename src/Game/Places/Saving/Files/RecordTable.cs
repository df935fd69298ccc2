using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Quarn.Places;

/// <summary>
/// Stands behind the content of a save file, where plain readers stop, so that a damaged record costs only itself.
/// For each record its place, length, checksum and a checksum of its id; then their count, a checksum of the title and of all
/// that is no record, and a mark. The title is not stored, so a file fits only under its own name.
/// </summary>
public sealed class RecordTable
{
    const int EntryLength = 4 * sizeof(int);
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

    /// <param name="records">Each record's extent in the content, and its id.</param>
    public static byte[] Append(byte[] content, string title, ReadOnlySpan<(int Start, int End, IDcomponent Id)> records)
    {
        var file = new byte[content.Length + records.Length * EntryLength + FootLength];
        using var output = new BinaryWriter(new MemoryStream(file));
        output.Write(content);
        foreach (var (start, end, id) in records)
        {
            output.Write(start);
            output.Write(end - start);
            output.Write(Checksum(content.AsSpan(start..end)));
            output.Write(Checksum(id));
        }
        output.Write(records.Length);
        output.Write(new RecordTable(file, records.Length).ChecksumOfTheRest(title));
        output.Write(Mark);
        return file;
    }

    public static bool EndsWithMark(byte[] file) =>
        file.Length >= FootLength && (uint)IntAt(file, file.Length - sizeof(int)) == Mark;

    /// <summary>
    /// The file's table; null if it has none, was written under another title, or is damaged outside its records.
    /// </summary>
    public static RecordTable? Of(byte[] file, string title)
    {
        if (!EndsWithMark(file)) return null;

        var count = IntAt(file, file.Length - FootLength);
        if (count < 0 || count > (file.Length - FootLength) / EntryLength) return null;

        var table = new RecordTable(file, count);
        var fits = table.RecordsStart >= 0 && table.RecordsStart <= table.RecordsEnd && table.RecordsEnd <= table.Start;
        return fits && table.ChecksumOfTheRest(title) == (uint)IntAt(file, file.Length - 2 * sizeof(int)) ? table : null;
    }

    public static uint Checksum(IDcomponent id) => Checksum(MemoryMarshal.AsBytes(id.OriginalScene.AsSpan()), before: id.SceneID);

    /// <summary>
    /// Tells whole files apart. Taken from its beginning, a file that ends in its own checksum would always come to the same sum.
    /// </summary>
    public static uint ChecksumOfFile(ReadOnlySpan<byte> file)
    {
        var end = Math.Max(0, file.Length - FootLength);
        return Checksum(file[..end], before: Checksum(file[end..]));
    }

    /// <summary>CRC-32C, which the processor works out itself.</summary>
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

    /// <summary>The checksum of a record's id, which identifies the record even when it cannot be read.</summary>
    public uint IdChecksum(int record) => (uint)Field(record, 3);

    uint ChecksumOfTheRest(string title)
    {
        var head = Checksum(file.AsSpan(0, RecordsStart), before: Checksum(MemoryMarshal.AsBytes(title.AsSpan())));
        return Checksum(file.AsSpan(RecordsEnd..^(2 * sizeof(int))), before: head);
    }

    static int IntAt(byte[] bytes, int place) => BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(place));

    int Field(int record, int field) => IntAt(file, Start + record * EntryLength + field * sizeof(int));
}
