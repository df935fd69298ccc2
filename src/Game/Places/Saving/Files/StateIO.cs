namespace Quarn.Places;

/// <summary>
/// Keeps the files of the saved world together: after a crash they are all old or all new. New files are written beside the
/// old ones; then the commit file says that they count; then they take the old ones' names. All that runs in the background.
/// </summary>
public sealed class StateIO : IDisposable
{
    public const string CommitFile = "save.commit";
    public const string LastGoodEnding = ".last-good";
    const string NewEnding = ".new";

    static readonly string[] SaveFolders = [FilePaths.ActiveStates, FilePaths.MetaData];

    readonly Folder folder;

    // Files still to be written; used only by the writing task. After a failed save they go out with the next one.
    readonly Dictionary<string, byte[]> unwritten = [];
    Task writing = Task.CompletedTask;

    /// <summary>Finishes the save that a crash may have cut short.</summary>
    public StateIO(Folder folder)
    {
        this.folder = folder;
        Attempt("Finishing the last save", FinishCommit);
    }

    public bool IsWriting => !writing.IsCompleted;

    public string[] List(string subFolder) => folder.List(subFolder);

    /// <summary>Saves the files in the background. An empty file means: delete it and its last good copy.</summary>
    public void Commit(IReadOnlyDictionary<string, byte[]> files) =>
        writing = writing.ContinueWith(_ => Attempt("Saving the world", () => Write(files)), TaskScheduler.Default);

    public void WaitUntilWritten() => writing.Wait();

    /// <summary>
    /// Parses the file, or else its last good copy; null when neither can be read. <paramref name="isStale"/> is true when the
    /// newest file could not be used, so that the other files may be newer than the result.
    /// </summary>
    public T? Read<T>(string name, Func<byte[], T> parse, out bool isStale) where T : class
    {
        // On a read-only disk a committed save could not be renamed, so its files still end in ".new".
        var isWaiting = folder.Exists(CommitFile) && folder.Exists(name + NewEnding);
        var newest = TryRead(isWaiting ? name + NewEnding : name, parse);
        isStale = newest is null;
        return newest ?? TryRead(name + LastGoodEnding, parse);
    }

    /// <summary>Keeps a damaged file's bytes in the put-aside folder, without replacing an earlier one.</summary>
    public void PutAside(string name, byte[] bytes) =>
        Attempt($"Putting {name} aside", () => folder.Write(AsideName(name, bytes), bytes));

    /// <summary>Waits for the last save, and tries it once more if it failed: the disk may have room by now.</summary>
    public void Dispose()
    {
        WaitUntilWritten();
        if (unwritten.Count > 0) Attempt("Saving the world", WriteUnwritten);
    }

    static string AsideName(string name, byte[]? bytes) => bytes is null
        ? $"{FilePaths.PutAside}/{name}.unread-{Guid.NewGuid():n}"
        : $"{FilePaths.PutAside}/{name}.{RecordTable.Checksum(bytes):x8}";

    // Catches every exception: not all disk failures are IOExceptions, and a background task would fail silently.
    static void Attempt(string what, Action work)
    {
        try
        {
            work();
        }
        catch (Exception error)
        {
            Log.Exception(error, what);
        }
    }

    T? TryRead<T>(string name, Func<byte[], T> parse) where T : class
    {
        byte[]? bytes = null;
        try
        {
            bytes = folder.TryRead(name);
            return bytes is null or [] ? null : parse(bytes);
        }
        catch (Exception error)
        {
            Log.Error($"{name} cannot be read and is put aside: {error.Message}", withStackTrace: false);
            Game.Platform.Host.TrackEvent("Read File Failed", ("message", $"Error while reading {name}"));

            // Moves the damaged file away, or the next save would make it the last good copy.
            Attempt($"Putting {name} aside", () => folder.Move(name, AsideName(name, bytes)));
            return null;
        }
    }

    void Write(IReadOnlyDictionary<string, byte[]> files)
    {
        foreach (var (name, bytes) in files) unwritten[name] = bytes;
        WriteUnwritten();
    }

    // A disk may reorder the creation and renaming of files, so each stage is flushed before the next relies on it.
    void WriteUnwritten()
    {
        FinishCommit();
        foreach (var stray in NewFiles()) folder.Delete(stray);
        foreach (var (name, bytes) in unwritten) folder.Write(name + NewEnding, bytes);
        FlushSaveFolders();
        folder.Write(CommitFile, "All files that end in .new belong to one whole save."u8);
        unwritten.Clear();
        FinishCommit();
    }

    // Renames the ".new" files of a committed save. Safe to interrupt at any point and run again.
    void FinishCommit()
    {
        if (!folder.Exists(CommitFile)) return;

        folder.FlushNames();
        foreach (var fresh in NewFiles())
        {
            var name = fresh[..^NewEnding.Length];
            if (folder.Exists(name)) folder.Move(name, name + LastGoodEnding);
            if (folder.Read(fresh) is [])
            {
                folder.Delete(name + LastGoodEnding);
                folder.Delete(fresh);
            }
            else folder.Move(fresh, name);
        }
        FlushSaveFolders();
        folder.Delete(CommitFile);
        folder.FlushNames();
    }

    void FlushSaveFolders()
    {
        foreach (var name in SaveFolders) folder.FlushNames(name);
    }

    IEnumerable<string> NewFiles() =>
        SaveFolders.SelectMany(folder.List).Where(name => name.EndsWith(NewEnding, StringComparison.Ordinal));
}
