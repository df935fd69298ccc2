/*
 * Packs named blocks of bytes into one file and reads them back on demand. Write puts down the
 * blocks, then the stamp and the table, then an ending of fixed size, since a block's start is
 * known only once it's being written. The constructor goes the other way: from the ending to the
 * table, and from each entry to a PackedFile that reads its bytes only when asked. Those files
 * share the archive's one handle, so they can be read only until Dispose.
 */
using System.Text;
using Microsoft.Win32.SafeHandles;

namespace Quarn.Engine;

/// <summary>
/// The file that a pack is shipped in: all its files one after the other, then a table of them, then where the table begins.
/// Many threads may read it at once.
/// </summary>
public sealed class PackArchive : IDisposable
{
    const uint Signature = 0x314B5051; // "QPK1"
    /// <summary>
    /// 8 bytes for the table's start and 4 for the signature, 12 in all. It must match the last two
    /// values that Write puts down.
    /// </summary>
    const int EndLength = sizeof(long) + sizeof(uint);

    readonly SafeFileHandle handle;
    readonly List<PackedFile> files = [];

    /// <exception cref="InvalidDataException">It is damaged.</exception>
    public PackArchive(string path)
    {
        // Shared for deleting, so that the builder can replace it under a running game.
        handle = File.OpenHandle(path, share: FileShare.Read | FileShare.Delete);
        try
        {
            ReadTable();
        }
        catch (Exception error) when (error is not InvalidDataException)
        {
            // A file shorter than the ending lands here too: with 5 bytes, the read would start at
            // -7, which is refused.
            throw new InvalidDataException("The end of the file is damaged.", error);
        }
    }

    /// <summary>What the writer gave it, to know later what it was made from.</summary>
    public string Stamp { get; private set; } = "";

    internal IReadOnlyList<PackedFile> Files => files;

    public static void Write(string path, string stamp, IEnumerable<(string Name, byte[] Bytes)> files)
    {
        using var writer = new BinaryWriter(File.Create(path));
        var table = new List<(string Name, long Start, int Length)>();
        foreach (var (name, bytes) in files)
        {
            table.Add((name, writer.BaseStream.Position, bytes.Length));
            writer.Write(bytes);
        }

        // Blocks of 10 and 5 bytes start at 0 and 10, so the table starts at 15.
        var tableStart = writer.BaseStream.Position;
        writer.Write(stamp);
        writer.Write(table.Count);
        foreach (var (name, start, length) in table)
        {
            writer.Write(name);
            writer.Write(start);
            writer.Write(length);
        }
        writer.Write(tableStart);
        writer.Write(Signature);
    }

    public void Dispose() => handle.Dispose();

    void ReadTable()
    {
        var size = RandomAccess.GetLength(handle);
        var end = ReadBytes(size - EndLength, EndLength);
        if (BitConverter.ToUInt32(end, sizeof(long)) != Signature) throw new InvalidDataException("It is no pack, or cut off.");

        var tableStart = BitConverter.ToInt64(end);
        // The table fills what lies between its start and the ending: in a file of 100 bytes with
        // the table at 60, that is 28 bytes. Values must be read in the order in which Write puts
        // them down.
        using var table = new BinaryReader(new MemoryStream(ReadBytes(tableStart, (int)(size - EndLength - tableStart))));
        Stamp = table.ReadString();
        for (var left = table.ReadInt32(); left > 0; left--)
        {
            var (name, start, length) = (table.ReadString(), table.ReadInt64(), table.ReadInt32());
            files.Add(new(name, () => ReadBytes(start, length), () => new Part(this, start, length)));
        }
    }

    byte[] ReadBytes(long start, int length)
    {
        // The array may start out with garbage, because Fill either overwrites all of it or
        // throws.
        var bytes = GC.AllocateUninitializedArray<byte>(length);
        Fill(bytes, start);
        return bytes;
    }

    void Fill(Span<byte> bytes, long start)
    {
        // One read may bring fewer bytes than asked for, so this goes on until the span is full.
        // The offset is passed with each call, so threads share no file position.
        while (!bytes.IsEmpty)
        {
            var read = RandomAccess.Read(handle, bytes, start);
            if (read == 0) throw new EndOfStreamException("The pack of the content is cut off.");

            bytes = bytes[read..];
            start += read;
        }
    }

    sealed class Part(PackArchive archive, long fileStart, int length) : IPackedBytes
    {
        public int Length => length;

        public void Read(int start, Span<byte> part)
        {
            ArgumentOutOfRangeException.ThrowIfGreaterThan((uint)start + (uint)part.Length, (uint)length);
            // A start of 10 in a file that begins at 200 reads the archive from 210.
            archive.Fill(part, fileStart + start);
        }
    }
}
