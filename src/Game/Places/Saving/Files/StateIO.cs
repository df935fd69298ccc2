using System.Text;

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

    // Beside a file that is to be put aside with its world. It holds the name of the folder that they all go to.
    const string RetireEnding = ".retire";

    readonly Folder folder;

    // Only whoever is writing touches them. What could not be written goes with the next save, which relies on it.
    readonly Dictionary<string, byte[]> unwritten = [];
    readonly HashSet<string> unretired = [];
    Task writing = Task.CompletedTask;

    /// <summary>Finishes the save that a crash may have cut short.</summary>
    public StateIO(Folder folder)
    {
        this.folder = folder;
        Attempt("Finishing the last save", FinishCommit);
    }

    public bool IsWriting => !writing.IsCompleted;

    public string[] List(string subFolder) => folder.List(subFolder);

    /// <summary>Returns at once. The files may lie anywhere in the data folder.</summary>
    public void Commit(IReadOnlyDictionary<string, byte[]> files) => InBackground(() =>
    {
        foreach (var (name, bytes) in files) unwritten[name] = bytes;
        Attempt("Saving the world", WriteUnwritten);
    });

    /// <summary>With the next commit, these files and their last good copies go to a folder of their own, aside.</summary>
    public void Retire(IReadOnlyList<string> names) => InBackground(() =>
    {
        foreach (var name in names) unwritten.Remove(name);
        unretired.UnionWith(names);
    });

    public void WaitUntilWritten() => writing.Wait();

    /// <summary>None when it is missing or empty, or when the parser throws: then it is reported and put aside.</summary>
    /// <param name="failure">What the report says.</param>
    public T? ReadNewest<T>(string name, Func<byte[], T> parse, string failure) where T : class
    {
        if (IsWaiting(name + NewEnding)) return TryRead(name + NewEnding, parse, failure);

        return IsWaiting(name + RetireEnding) ? null : TryRead(name, parse, failure);
    }

    /// <summary>The file as it was before the last save. The other files may have moved on since.</summary>
    public T? ReadLastGood<T>(string name, Func<byte[], T> parse, string failure) where T : class =>
        IsWaiting(name + RetireEnding) ? null : TryRead(name + LastGoodEnding, parse, failure);

    /// <summary>For looking into a copy: none when it cannot be opened, and nothing is reported.</summary>
    public byte[]? TryReadBytes(string name)
    {
        try
        {
            return folder.TryRead(name);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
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

    static string AsideName(string name, byte[]? bytes) =>
        FilePaths.PutAsideFor(bytes is null ? $"{name}.unread-{Guid.NewGuid():n}" : $"{name}.{RecordTable.Checksum(bytes):x8}");

    static string FolderOf(string name) => name[..Math.Max(0, name.LastIndexOf('/'))];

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

    void InBackground(Action work) => writing = writing.ContinueWith(_ => work(), TaskScheduler.Default);

    // On a disk that can only be read, a committed save is still waiting for its names.
    bool IsWaiting(string name) => folder.Exists(CommitFile) && folder.Exists(name);

    T? TryRead<T>(string name, Func<byte[], T> parse, string failure) where T : class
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
            ErrorHandlingUtils.SendDiagnosticsEvent("Read File Failed", failure, error);

            // Moves the damaged file away, or the next save would make it the last good copy.
            Attempt($"Putting {name} aside", () => folder.Move(name, AsideName(name, bytes)));
            return null;
        }
    }

    // A disk may take names in another order than they were given, so each stage is flushed before the next relies on it.
    void WriteUnwritten()
    {
        FinishCommit();
        var strays = Ending(NewEnding).Concat(Ending(RetireEnding)).ToList();
        strays.ForEach(folder.Delete);

        var oldWorld = Encoding.UTF8.GetBytes(FilePaths.PutAsideFor($"world-{DateTime.Now:yyyyMMdd-HHmmss}-{Guid.NewGuid():n}"));
        foreach (var name in unretired) folder.Write(name + RetireEnding, oldWorld);
        foreach (var (name, bytes) in unwritten) folder.Write(name + NewEnding, bytes);
        FlushFoldersOf([.. strays, .. unretired, .. unwritten.Keys]);

        folder.Write(CommitFile, "All files that end in .new or .retire belong to one whole save."u8);
        unwritten.Clear();
        unretired.Clear();
        FinishCommit();
    }

    // Renames the ".new" files of a committed save. Safe to interrupt at any point and run again.
    void FinishCommit()
    {
        if (!folder.Exists(CommitFile)) return;

        folder.FlushNames();
        var markers = Ending(RetireEnding);
        markers.ForEach(MoveToOldWorld);
        FlushFoldersOf(markers); // A marker that came back after a power cut would take the new file along.

        var newFiles = Ending(NewEnding);
        foreach (var fresh in newFiles)
        {
            var name = fresh[..^NewEnding.Length];
            if (folder.Exists(name)) folder.Move(name, name + LastGoodEnding);
            folder.Move(fresh, name);
        }
        FlushFoldersOf(newFiles);
        folder.Delete(CommitFile);
        folder.FlushNames();
    }

    void MoveToOldWorld(string marker)
    {
        var (name, oldWorld) = (marker[..^RetireEnding.Length], Encoding.UTF8.GetString(folder.Read(marker)));
        foreach (var file in (ReadOnlySpan<string>)[name, name + LastGoodEnding])
            if (folder.Exists(file)) folder.Move(file, $"{oldWorld}/{file}");
        folder.Delete(marker);
    }

    void FlushFoldersOf(IEnumerable<string> names)
    {
        foreach (var name in names.Select(FolderOf).Distinct()) folder.FlushNames(name);
    }

    List<string> Ending(string ending) => [.. folder.List().Where(name =>
        name.EndsWith(ending, StringComparison.Ordinal) && !name.StartsWith(FilePaths.PutAside, StringComparison.Ordinal))];
}
