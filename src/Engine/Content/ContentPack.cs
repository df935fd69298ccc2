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
        try
        {
            return new(new PackArchive(path).Files);
        }
        catch (InvalidDataException)
        {
            throw new ContentException($"{Path.GetFullPath(path)} is damaged. Delete it, and build or install the game again.");
        }
    }

    /// <summary>A new pack with further files, which replace those of the same name.</summary>
    public ContentPack With(IEnumerable<(string Name, Func<byte[]> Read)> more) =>
        new(files.Values.Concat(more.Select(file => new PackedFile(file.Name, file.Read))));

    /// <summary>A new pack without the files whose names start with the prefix.</summary>
    public ContentPack Without(string prefix) =>
        new(files.Values.Where(file => !file.Name.StartsWith(prefix, StringComparison.Ordinal)));

    /// <summary>Parses all texts now, on this thread and others, so that the first game need not wait for it.</summary>
    public void ParseTexts() => _ = Definitions;

    public bool Has(string name) => files.ContainsKey(name);

    public byte[] Read(string name) => TryRead(name) ?? throw Lacks(name);

    public byte[]? TryRead(string name) => files.GetValueOrDefault(name)?.Read();

    /// <summary>Opens a big file of which only parts are needed.</summary>
    public IPackedBytes OpenFile(string name) => files.GetValueOrDefault(name)?.Open() ?? throw Lacks(name);

    /// <summary>The names that start with the prefix, in ordinal order.</summary>
    public IEnumerable<string> List(string prefix = "") =>
        files.Keys.Where(name => name.StartsWith(prefix, StringComparison.Ordinal));

    static ContentException Lacks(string name) => new($"The content has no file \"{name}\".");
}
