namespace Quarn.Server;

/// <summary>The server's files, which only their owner may read. When the disk fails, the server goes on from memory.</summary>
sealed class ServerFiles(Folder folder)
{
    public byte[]? TryRead(string name)
    {
        try
        {
            return folder.TryRead(name);
        }
        catch (Exception error) when (Folder.IsOutOfReach(error))
        {
            Log.Warning($"The stand-in server cannot read {name}: {error.Message}");
            return null;
        }
    }

    public void Write(string name, byte[] bytes)
    {
        const UnixFileMode ownerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
        try
        {
            if (!OperatingSystem.IsWindows()) Directory.CreateDirectory(folder.Location, ownerOnly);
            folder.Write(name, bytes);
        }
        catch (Exception error) when (Folder.IsOutOfReach(error))
        {
            Log.Warning($"The stand-in server cannot write {name}: {error.Message}");
        }
    }
}
