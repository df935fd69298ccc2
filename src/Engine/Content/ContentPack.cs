using System.IO.Compression;

namespace Quarn.Engine;

/// <summary>The shipped content: named files that never change. Several games and threads may share one pack.</summary>
public sealed class ContentPack
{
    readonly SortedDictionary<string, PackedFile> files = new(StringComparer.Ordinal);

    public ContentPack() { }

    ContentPack(IEnumerable<PackedFile> all)
    {
        foreach (var file in all) files[file.Name] = file;
    }

    internal Definitions Definitions => field ??= new(files.Values);

    /// <summary>The one file that the content builder writes.</summary>
    public static ContentPack Open(string path)
    {
        var archive = OpenArchive(path);
        return new(archive.Entries.Select(entry => new PackedFile(entry.FullName, () => Read(archive, entry))));
    }

    /// <summary>A new pack with further files, which replace those of the same name.</summary>
    public ContentPack With(IEnumerable<(string Name, Func<byte[]> Read)> more) =>
        new(files.Values.Concat(more.Select(file => new PackedFile(file.Name, file.Read))));

    /// <summary>A new pack without the files whose names start with the prefix.</summary>
    public ContentPack Without(string prefix) =>
        new(files.Values.Where(file => !file.Name.StartsWith(prefix, StringComparison.Ordinal)));

    public bool Has(string name) => files.ContainsKey(name);

    public byte[] Read(string name) => TryRead(name) ?? throw new ContentException($"The content has no file \"{name}\".");

    public byte[]? TryRead(string name) => files.GetValueOrDefault(name)?.Read();

    /// <summary>The names that start with the prefix, in ordinal order.</summary>
    public IEnumerable<string> List(string prefix = "") =>
        files.Keys.Where(name => name.StartsWith(prefix, StringComparison.Ordinal));

    static ZipArchive OpenArchive(string path)
    {
        try
        {
            // Shared for deleting, so that the builder can replace it under a running game.
            return new(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete));
        }
        catch (InvalidDataException)
        {
            throw new ContentException($"{Path.GetFullPath(path)} is damaged. Delete it, and build or install the game again.");
        }
    }

    static byte[] Read(ZipArchive archive, ZipArchiveEntry entry)
    {
        lock (archive)
        {
            using var stream = entry.Open();
            var bytes = new byte[entry.Length];
            stream.ReadExactly(bytes);
            return bytes;
        }
    }
}
