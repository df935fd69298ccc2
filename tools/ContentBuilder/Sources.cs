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
            .Select(file => new Source(file, Path.Join(project.Content.Location, "scenes") + Path.DirectorySeparatorChar))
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

    public sealed class Source(FileInfo file, string scenesFolder)
    {
        public string Name { get; } = file.Name;

        public string Facts { get; } = $"{file.FullName} {file.Length} {file.LastWriteTimeUtc.Ticks}";

        /// <summary>The title of the scene of whose text it is a part, if any.</summary>
        public string? Scene { get; } =
            file.Extension == ".quarn" && file.FullName.StartsWith(scenesFolder, StringComparison.Ordinal)
                ? file.FullName[scenesFolder.Length..^file.Extension.Length].Split(Path.DirectorySeparatorChar)[0]
                : null;
    }
}
