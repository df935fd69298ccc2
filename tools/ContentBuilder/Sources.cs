using System.Text;

namespace Quarn.ContentBuilder;

/// <summary>The files of the content and the code as they were at one moment. No file is opened for it.</summary>
sealed class Sources(Project project)
{
    readonly (string Name, string Facts)[] files =
    [
        .. new DirectoryInfo(project.Content.Location).EnumerateFiles("*", SearchOption.AllDirectories)
            .Concat(new DirectoryInfo(AppContext.BaseDirectory).EnumerateFiles("Quarn.*.dll"))
            .Select(file => (file.Name, $"{file.FullName} {file.Length} {file.LastWriteTimeUtc.Ticks}")),
    ];

    /// <summary>Differs whenever a file whose name counts has changed, come or gone.</summary>
    public byte[] Stamp(Predicate<string> counts) =>
        Encoding.UTF8.GetBytes(string.Join('\n', files.Where(file => counts(file.Name)).Select(file => file.Facts).Order()));
}
