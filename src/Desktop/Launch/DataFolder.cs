namespace Quarn.Desktop;

/// <summary>Where saves and preferences are kept. Unasked, the robot never plays in a child's world.</summary>
sealed class DataFolder : IDisposable
{
    readonly bool isTemporary;

    public DataFolder(Options options)
    {
        isTemporary = options is { Data: null, IsRobot: true };
        Folder = new(options.Data ?? (isTemporary ? Directory.CreateTempSubdirectory("quarn-").FullName : Usual));
    }

    public Folder Folder { get; }

    static string Usual => Path.Join(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create),
        "Quarn");

    public void Dispose()
    {
        if (isTemporary) Folder.Delete("");
    }
}
