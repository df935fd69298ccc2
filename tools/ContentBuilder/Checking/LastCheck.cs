using Quarn.Places;

namespace Quarn.ContentBuilder;

/// <summary>What the last flawless check found, and what that rested on. It is kept in one file between builds.</summary>
sealed class LastCheck
{
    const string FileName = "last-check";

    /// <summary>The stamp of the builder itself, and of all else that any scene may depend on.</summary>
    public string CommonStamp { get; set; } = "";

    /// <summary>The drawings whose size or shape the check asked for. For the others it only matters that they exist.</summary>
    public HashSet<string> LookedInto { get; } = [];

    /// <summary>By the scene's title.</summary>
    public Dictionary<string, Verdict> Verdicts { get; } = [];

    /// <summary>The files of all verdicts, joined.</summary>
    public List<ShippedFile> DefaultStates { get; set; } = [];

    /// <summary>The stored check; an empty one if there is none, or if another build of this program wrote it.</summary>
    public static LastCheck Read(Folder cache)
    {
        var check = new LastCheck();
        using var reader = new BinaryReader(new MemoryStream(cache.TryRead(FileName) ?? []));
        if (!reader.ReadBytes(OwnBuild.Length).SequenceEqual(OwnBuild)) return check;

        check.CommonStamp = reader.ReadString();
        check.LookedInto.UnionWith(ReadList(reader.ReadString));
        foreach (var title in ReadList(reader.ReadString))
            check.Verdicts[title] = new(ReadList(reader.ReadString), reader.ReadString(), ReadList(ReadFile));
        check.DefaultStates = ReadList(ReadFile);
        return check;

        List<T> ReadList<T>(Func<T> read) => [.. Enumerable.Range(0, reader.ReadInt32()).Select(_ => read())];
        ShippedFile ReadFile() => new(reader.ReadString(), reader.ReadBytes(reader.ReadInt32()));
    }

    public void Write(Folder cache)
    {
        var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        writer.Write(OwnBuild);
        writer.Write(CommonStamp);
        WriteList(LookedInto, writer.Write);
        WriteList(Verdicts.Keys, writer.Write);
        foreach (var verdict in Verdicts.Values)
        {
            WriteList(verdict.Scenes, writer.Write);
            writer.Write(verdict.Stamp);
            WriteList(verdict.Files, WriteFile);
        }
        WriteList(DefaultStates, WriteFile);
        cache.Write(FileName, bytes.ToArray());

        void WriteList<T>(IReadOnlyCollection<T> items, Action<T> write)
        {
            writer.Write(items.Count);
            foreach (var item in items) write(item);
        }

        void WriteFile(ShippedFile file)
        {
            writer.Write(file.Name);
            writer.Write(file.Bytes.Length);
            writer.Write(file.Bytes);
        }
    }

    static byte[] OwnBuild => typeof(LastCheck).Module.ModuleVersionId.ToByteArray();
}
