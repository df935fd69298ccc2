using System.Collections.Concurrent;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace Quarn.VectorArt;

/// <summary>Remembers for one bundle what each SVG file compiled to, and from which files the bundle was last built.</summary>
sealed class ArtCache(string folder)
{
    // A hash of this project's code and packages; see the project file.
    static readonly string CompilerVersion = typeof(ArtCache).Assembly
        .GetCustomAttributes<AssemblyMetadataAttribute>().Single(attribute => attribute.Key == "SourceHash").Value!;

    readonly ConcurrentBag<string> used = [];

    string StampFile => Path.Combine(folder, "stamp");

    /// <summary>
    /// A stamp that changes when a file is added, removed or saved, or the compiler changes. No file is opened for it.
    /// </summary>
    public static string StampOf(IEnumerable<string> files)
    {
        var facts = files.Select(file => new FileInfo(file))
            .Select(file => $"{file.FullName} {file.Length} {file.LastWriteTimeUtc.Ticks}");
        return HashOf(string.Join('\n', facts), []);
    }

    /// <summary>Replaces the file atomically, so that a reader such as the running game sees the old one or the new.</summary>
    public static void WriteWhole(string path, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var unfinished = $"{path}.{Guid.NewGuid():N}";
        File.WriteAllBytes(unfinished, bytes);
        File.Move(unfinished, path, overwrite: true);
    }

    public bool IsUpToDate(string sources, string output) =>
        File.Exists(output) && File.Exists(StampFile) && File.ReadAllText(StampFile) == sources + StampOf([output]);

    public void MarkUpToDate(string sources, string output) =>
        WriteWhole(StampFile, Encoding.UTF8.GetBytes(sources + StampOf([output])));

    /// <summary>Safe for many threads.</summary>
    public SvgBundle Compile(string file)
    {
        var svg = File.ReadAllBytes(file);
        var entry = Path.Combine(folder, HashOf(Path.GetFileName(file), svg));
        used.Add(entry);
        if (Recall(entry) is { } known) return known;

        var compiled = SvgCompiler.Compile(file, svg);
        WriteWhole(entry, compiled);
        return new SvgBundle(compiled);
    }

    public void ForgetUnused()
    {
        if (!Directory.Exists(folder)) return;

        foreach (var entry in Directory.GetFiles(folder).Except(used)) File.Delete(entry);
    }

    static SvgBundle? Recall(string entry)
    {
        try
        {
            return File.Exists(entry) ? new SvgBundle(File.ReadAllBytes(entry)) : null;
        }
        catch (InvalidDataException)
        {
            return null; // Damaged, and about to be written anew.
        }
    }

    static string HashOf(string text, byte[] bytes) =>
        Convert.ToHexStringLower(SHA256.HashData([.. Encoding.UTF8.GetBytes($"{CompilerVersion} {text}\n"), .. bytes]), 0, 16);
}
