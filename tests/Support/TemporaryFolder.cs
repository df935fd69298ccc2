namespace Quarn.Tests;

public sealed class TemporaryFolder : IDisposable
{
    public Folder Folder { get; } = new(Directory.CreateTempSubdirectory("quarn-").FullName);

    public void Dispose() => Folder.Delete("");
}
