namespace Quarn.Desktop;

/// <summary>
/// Where saves and preferences are kept. Without --data the robot gets a temporary folder, never a child's world.
/// </summary>
sealed class DataFolder : IDisposable
{
    readonly bool isTemporary;
    readonly IDisposable? claim;

    public DataFolder(Options options)
    {
        if (options.Data is { } path && (File.Exists(path) || new DirectoryInfo(path).Parent is null))
            throw new UsageException($"--data needs a folder of its own, which \"{path}\" is not.");

        isTemporary = options is { Data: null, IsRobot: true };
        Folder = new(options.Data ?? (isTemporary ? Directory.CreateTempSubdirectory("quarn-").FullName : Usual));
        try
        {
            claim = Folder.Claim(); // Two games on one world would save over each other, and double or lose things.
        }
        catch (IOException error)
        {
            throw new RunningAlreadyException(error);
        }
    }

    public Folder Folder { get; }

    static string Usual => Path.Join(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create),
        "Quarn");

    public void Dispose()
    {
        claim?.Dispose();
        if (isTemporary) Folder.Delete("");
    }
}
