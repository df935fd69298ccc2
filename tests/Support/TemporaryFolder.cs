namespace Quarn.Tests;

public sealed class TemporaryFolder : IDisposable
{
    public StubbornFolder Folder { get; } = new(Directory.CreateTempSubdirectory("quarn-").FullName);

    /// <summary>Until it is disposed of, writing this file fails as on a full disk.</summary>
    public static IDisposable Block(Folder folder, string name) =>
        File.Open(Path.Join(Directory.CreateDirectory(folder.Location).FullName, $"{name}.unfinished"),
            FileMode.Create, FileAccess.Write, FileShare.None);

    public void Dispose() => Folder.Delete("");
}
