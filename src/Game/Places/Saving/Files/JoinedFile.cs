using System.Text;

namespace Quarn.Places;

/// <summary>
/// The form of the files that are written with the world: the version, the count of entries and the entries. Behind them, where
/// plain readers stop, a <see cref="RecordTable"/> holds the checksum.
/// </summary>
public static class JoinedFile
{
    static readonly UTF8Encoding StrictUtf8 = new(encoderShouldEmitUTF8Identifier: false, throwOnInvalidBytes: true);

    public static byte[] Write<T>(string path, IReadOnlyCollection<T> entries, Action<T, BinaryWriter> write)
    {
        using var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes, StrictUtf8);
        writer.Write(SaveDataWriter.CurrentVersion);
        writer.Write(entries.Count);
        foreach (var entry in entries) write(entry, writer);
        return RecordTable.Append(bytes.ToArray(), path, records: []);
    }

    /// <summary>Gives entry after entry. A wrong checksum is told behind the last, for whoever wants what can be read.</summary>
    /// <exception cref="InvalidDataException">The file is damaged, or is another one.</exception>
    public static IEnumerable<T> Read<T>(byte[] bytes, string path, Func<BinaryReader, T> read)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes), StrictUtf8);
        reader.ReadInt32(); // All versions have the same form.
        var count = reader.ReadInt32();
        for (var left = count; left > 0; left--) yield return read(reader);

        // Without a checksum the file is an older game's, unless zeros have taken its place.
        var rest = bytes.AsSpan((int)reader.BaseStream.Position);
        var isWhole = RecordTable.EndsWithMark(bytes)
            ? RecordTable.Of(bytes, path) is not null
            : rest.IsEmpty || (count > 0 && rest.ContainsAnyExcept((byte)0));
        if (!isWhole) throw new InvalidDataException("Its checksum does not fit, or it counts no entries and yet has some.");
    }
}
