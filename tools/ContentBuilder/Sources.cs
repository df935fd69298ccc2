using System.Security.Cryptography;
using System.Text;

namespace Quarn.ContentBuilder;

/// <summary>The files of the content and the code as they were at one moment. No file is opened for it.</summary>
public sealed class Sources(Project project)
{
    readonly List<Source> files =
    [
        .. new DirectoryInfo(project.Content.Location).EnumerateFiles("*", SearchOption.AllDirectories)
            .Concat(new DirectoryInfo(AppContext.BaseDirectory).EnumerateFiles("Quarn.*.dll"))
            .Select(file => new Source(file, Path.GetRelativePath(project.Content.Location, file.FullName)))
            .OrderBy(source => source.Facts, StringComparer.Ordinal),
    ];

    public IEnumerable<string> SceneTitles => ByScene.Select(scene => scene.Key);

    ILookup<string, string> ByScene =>
        field ??= files.Where(file => file.Scene is not null).ToLookup(file => file.Scene!, file => file.Facts);

    public static string Digest(IEnumerable<string> lines) =>
        Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', lines))));

    /// <summary>Differs whenever a file that counts has changed, come or gone.</summary>
    public string Stamp(Func<Source, bool> counts) => Digest(files.Where(counts).Select(file => file.Facts));

    public string StampOfScene(string title) => Digest(ByScene[title]);

    /// <param name="path">From the content's folder, so that a checkout can be copied or moved.</param>
    public sealed class Source(FileInfo file, string path)
    {
        static readonly string ScenesFolder = $"scenes{Path.DirectorySeparatorChar}";

        public string Name { get; } = file.Name;

        public string Facts { get; } = $"{path} {file.Length} {file.LastWriteTimeUtc.Ticks}";

        /// <summary>The title of the scene of whose text it is a part, if any.</summary>
        public string? Scene { get; } =
            file.Extension == ".quarn" && path.StartsWith(ScenesFolder, StringComparison.Ordinal)
                ? path[ScenesFolder.Length..^file.Extension.Length].Split(Path.DirectorySeparatorChar)[0]
                : null;
    }
}
