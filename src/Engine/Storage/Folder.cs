namespace Quarn.Engine;

/// <summary>The files below one folder, named with forward slashes. No name leads out of it. Safe for many threads.</summary>
public class Folder(string location)
{
    /// <summary>Where a folder is moved that stands where a file is to be written, or a file where a folder is needed.</summary>
    public const string PutAside = "put_aside";

    const string UnfinishedEnding = ".unfinished";
    const string ClaimFile = "in-use";
    const int MillisecondsBetweenTries = 50, MostMillisecondsOfTrying = 2000;

    // How long all reads together may wait, so that a folder that stays locked does not hold up the start for minutes.
    int patience = 2 * MostMillisecondsOfTrying;

    public string Location { get; } = Path.TrimEndingDirectorySeparator(Path.GetFullPath(location));

    public Folder Sub(string name) => new(Locate(name));

    public bool Exists(string name) => File.Exists(Locate(name));

    public byte[] Read(string name) => File.ReadAllBytes(Locate(name));

    public byte[]? TryRead(string name) => Exists(name) ? Read(name) : null;

    /// <summary>
    /// Like <see cref="TryRead"/>, but tries again for two seconds: virus scanners and backups hold a file for a moment.
    /// </summary>
    public byte[]? TryReadPatiently(string name)
    {
        for (var waited = 0; ; waited += MillisecondsBetweenTries)
        {
            try
            {
                return TryRead(name);
            }
            catch (Exception error) when (IsOutOfReach(error) && waited < MostMillisecondsOfTrying && patience > 0)
            {
                patience -= MillisecondsBetweenTries;
                Thread.Sleep(MillisecondsBetweenTries);
            }
        }
    }

    /// <summary>Whether the error says that a file can't be used now: another program may hold it, or the disk be full.</summary>
    public static bool IsOutOfReach(Exception error) => error is IOException or UnauthorizedAccessException;

    /// <summary>The names of all files below a folder, in ordinal order.</summary>
    public string[] List(string folder = "")
    {
        if (!Directory.Exists(Locate(folder))) return [];

        return [.. Directory.EnumerateFiles(Locate(folder), "*", SearchOption.AllDirectories)
            .Where(file => !file.EndsWith(UnfinishedEnding, StringComparison.Ordinal))
            .Select(file => Path.GetRelativePath(Location, file).Replace('\\', '/'))
            .Order(StringComparer.Ordinal)];
    }

    /// <summary>
    /// Writes a temporary file, flushes it to disk and renames it, so that a crash leaves either the old file or the new.
    /// </summary>
    public void Write(string name, ReadOnlySpan<byte> bytes)
    {
        using (var file = File.Create(Prepare(name + UnfinishedEnding)))
        {
            file.Write(bytes);
            file.Flush(flushToDisk: true);
        }
        Move(name + UnfinishedEnding, name);
    }

    /// <summary>Renames a file atomically, replacing the target.</summary>
    public virtual void Move(string from, string to) => File.Move(Locate(from), Prepare(to), overwrite: true);

    /// <summary>Returns when what was written, moved and deleted directly in this folder would outlast a power cut.</summary>
    public void FlushNames(string folder = "") => DirectoryFlush.Flush(Locate(folder));

    /// <summary>Keeps other programs' claims away until it is disposed of, or this program ends in any way.</summary>
    /// <returns>Null for a folder that cannot be written to, where two programs can do each other no harm.</returns>
    /// <exception cref="IOException">Another program has claimed it.</exception>
    public IDisposable? Claim()
    {
        try
        {
            if (!Exists(ClaimFile)) File.WriteAllBytes(Prepare(ClaimFile), []);
        }
        catch (Exception error) when (IsOutOfReach(error))
        {
            if (!Exists(ClaimFile)) return null;
        }

        try
        {
            return File.OpenHandle(Locate(ClaimFile), share: FileShare.None);
        }
        catch (IOException error)
        {
            throw new IOException($"The game is running already: {Location} is in use.", error);
        }
    }

    /// <summary>Deletes a file, or a folder with all in it. A missing one is no error.</summary>
    public void Delete(string name)
    {
        var path = Locate(name);
        if (Directory.Exists(path)) Directory.Delete(path, recursive: true);
        else if (File.Exists(path)) File.Delete(path);
    }

    string Prepare(string name)
    {
        var path = Locate(name);
        if (Directory.Exists(path)) MoveOutOfTheWay(name);
        for (var end = name.IndexOf('/'); end > 0; end = name.IndexOf('/', end + 1))
            if (Exists(name[..end])) MoveOutOfTheWay(name[..end]);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        return path;
    }

    void MoveOutOfTheWay(string name)
    {
        var aside = $"{name}.in-the-way-{Guid.NewGuid():n}";
        if (!name.StartsWith(PutAside, StringComparison.Ordinal)) aside = $"{PutAside}/{aside}";
        Directory.Move(Locate(name), Prepare(aside));
        Log.Warning($"{name} was in the way, and is now {aside}.");
    }

    string Locate(string name)
    {
        var path = Path.GetFullPath(Path.Join(Location, name));
        return (path + Path.DirectorySeparatorChar).StartsWith(Location + Path.DirectorySeparatorChar, StringComparison.Ordinal)
            ? path
            : throw new ArgumentException($"\"{name}\" leads out of {Location}.");
    }
}
