using System.Collections.Concurrent;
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

    // Ends the name of a file that counts instead of the one without it, which cannot be replaced.
    const string InsteadEnding = ".instead";

    // Ends the name of a marker for a file that is to be put aside with its world. The marker holds the target folder.
    const string RetireEnding = ".retire";

    readonly Folder folder;
    readonly AsideFiles aside;

    // Work still to be done; used only by the writing task. After a failed save it goes out with the next one.
    readonly Dictionary<string, byte[]> unwritten = [];
    readonly HashSet<string> unretired = [];

    // Files put aside because another program held them, which have been read now.
    readonly HashSet<string> takenBack = [];

    // Files that another program holds, and that must not be written over. Unlike the others, used by both threads.
    readonly ConcurrentDictionary<string, bool> unread = [];
    Task writing = Task.CompletedTask;
    volatile bool isFailing;

    /// <summary>Finishes the save that a crash may have cut short.</summary>
    public StateIO(Folder folder)
    {
        this.folder = folder;
        aside = new(folder);
        Attempt("Finishing the last save", FinishCommit);
    }

    public bool IsWriting => !writing.IsCompleted;

    /// <summary>The last save has failed: the disk is full, or takes nothing.</summary>
    public bool IsFailing => isFailing;

    /// <summary>The names of all files in a folder, and of those that were there until they could not be read.</summary>
    public IEnumerable<string> List(string subFolder) => folder.List(subFolder)
        .Concat(aside.UnreadNames.Where(name => name.StartsWith($"{subFolder}/", StringComparison.Ordinal)));

    /// <summary>Saves the files, which may lie anywhere in the data folder, in the background.</summary>
    public void Commit(IReadOnlyDictionary<string, byte[]> files) => InBackground(() =>
    {
        foreach (var (name, bytes) in files) unwritten[name] = bytes;
        Save();
    });

    /// <summary>Has the next commit move these files and their last good copies into one new put-aside folder.</summary>
    public void Retire(IReadOnlyList<string> names) => InBackground(() =>
    {
        foreach (var name in names) unwritten.Remove(name);
        unretired.UnionWith(names);
    });

    /// <summary>Another program held the file when it was last wanted. It may be free by now.</summary>
    public bool IsUnread(string name) => unread.ContainsKey(Newest(name));

    /// <summary>Whether the file counts, or will once the last save is finished. Older copies don't.</summary>
    public static bool IsNewest(Folder folder, string file) =>
        file.EndsWith(".dat", StringComparison.Ordinal) || file.EndsWith($".dat{InsteadEnding}", StringComparison.Ordinal)
        || (file.EndsWith($".dat{NewEnding}", StringComparison.Ordinal) && folder.Exists(CommitFile));

    public void WaitUntilWritten() => writing.Wait();

    /// <summary>
    /// Parses the file. Null if it is missing, empty or held by another program, or if the parser throws: then it is reported and
    /// put aside.
    /// </summary>
    /// <param name="failure">The description in the report.</param>
    public T? ReadNewest<T>(string name, Func<byte[], T> parse, string failure) where T : class
    {
        if (IsWaiting(name + NewEnding)) return TryRead(name + NewEnding, parse, failure);

        return IsWaiting(name + RetireEnding) ? null : TryRead(Newest(name), parse, failure);
    }

    /// <summary>
    /// Reads what was put aside because it could not be read in time. With the next save it counts as taken back, so that save
    /// must hold what was missing.
    /// </summary>
    public List<T> TakeBack<T>(string name, Func<byte[], T> parse, string failure) where T : class
    {
        var files = aside.UnreadOf(name);
        var found = new List<T>();
        foreach (var file in files)
            if (TryRead(file, parse, failure) is { } content) found.Add(content);
        if (files.Length > 0) InBackground(() => takenBack.UnionWith(files.Except(unread.Keys)));
        return found;
    }

    /// <summary>Parses the file's last good copy, which may be older than the other files.</summary>
    public T? ReadLastGood<T>(string name, Func<byte[], T> parse, string failure) where T : class =>
        IsWaiting(name + RetireEnding) ? null : TryRead(name + LastGoodEnding, parse, failure);

    /// <summary>A file's bytes; null, without a report, if it cannot be opened.</summary>
    public byte[]? TryReadBytes(string name)
    {
        try
        {
            return folder.TryRead(name);
        }
        catch (Exception error) when (Folder.IsOutOfReach(error))
        {
            return null;
        }
    }

    /// <summary>Keeps a damaged file's bytes in the put-aside folder, without replacing an earlier one.</summary>
    public void PutAside(string name, byte[] bytes) =>
        Attempt($"Putting {name} aside", () => folder.Write(AsideFiles.NameForDamaged(name, bytes), bytes));

    /// <summary>Waits for the last save, and tries it once more if it failed: the disk may have room by now.</summary>
    public void Dispose()
    {
        WaitUntilWritten();
        if (unwritten.Count > 0) Save();
    }

    static string FolderOf(string name) => name[..Math.Max(0, name.LastIndexOf('/'))];

    // Catches every exception: not all disk failures are IOExceptions, and a background task would fail silently.
    static bool Attempt(string what, Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception error)
        {
            Log.Exception(error, what);
            return false;
        }
    }

    void Save() => isFailing = !Attempt("Saving the world", WriteUnwritten);

    void InBackground(Action work) => writing = writing.ContinueWith(_ => work(), TaskScheduler.Default);

    // On a read-only disk a committed save could not be finished, so its ".new" and ".retire" files are still there.
    bool IsWaiting(string name) => folder.Exists(CommitFile) && folder.Exists(name);

    T? TryRead<T>(string name, Func<byte[], T> parse, string failure) where T : class
    {
        byte[]? bytes = null;
        try
        {
            bytes = folder.TryReadPatiently(name);
            unread.TryRemove(name, out _);
            if (bytes is null or []) return null;

            // A power cut can leave a file its length and none of its content. Many parsers would take that for an empty world.
            return bytes.AsSpan().ContainsAnyExcept((byte)0)
                ? parse(bytes)
                : throw new InvalidDataException("It holds only zeros.");
        }
        catch (Exception error)
        {
            var fate = bytes is null ? "opened" : "read and is put aside";
            Log.Error($"{name} cannot be {fate}: {error.Message}", withStackTrace: false);
            ErrorHandlingUtils.SendDiagnosticsEvent("Read File Failed", failure, error);

            // A damaged file is moved away, or the next save would make it the last good copy.
            // One that another program holds may be sound.
            if (bytes is null) unread[name] = true;
            else Attempt($"Putting {name} aside", () => folder.Move(name, AsideFiles.NameForDamaged(name, bytes)));
            return null;
        }
    }

    string Newest(string name) => folder.Exists(name + InsteadEnding) ? name + InsteadEnding : name;

    // A disk may reorder the creation and renaming of files, so each stage is flushed before the next relies on it.
    void WriteUnwritten()
    {
        FinishCommit();
        var strays = Ending(NewEnding).Concat(Ending(RetireEnding)).ToList();
        strays.ForEach(folder.Delete);

        var oldWorld = Encoding.UTF8.GetBytes(FilePaths.PutAsideFor($"world-{DateTime.Now:yyyyMMdd-HHmmss}-{Guid.NewGuid():n}"));
        foreach (var name in unretired) folder.Write(name + RetireEnding, oldWorld);
        foreach (var (name, bytes) in unwritten)
        {
            folder.Write(name + NewEnding, bytes);

            // A file that is saved for the first time has no earlier version to become its last good copy.
            if (!folder.Exists(name)) folder.Write(name + LastGoodEnding + NewEnding, bytes);
        }
        FlushFoldersOf([.. strays, .. unretired, .. unwritten.Keys]);

        folder.Write(CommitFile, "All files that end in .new or .retire belong to one whole save."u8);
        unwritten.Clear();
        unretired.Clear();
        FinishCommit();

        foreach (var name in takenBack) TryMove(name, AsideFiles.NameForTakenBack(name));
        takenBack.Clear();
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
            if (!name.EndsWith(LastGoodEnding, StringComparison.Ordinal)) KeepOlder(name);
            folder.Delete(name + InsteadEnding);
            if (!TryMove(fresh, name)) folder.Move(fresh, name + InsteadEnding);
        }
        FlushFoldersOf(newFiles);
        folder.Delete(CommitFile);
        folder.FlushNames();
    }

    // Where the older copy cannot be replaced, saving goes on without it.
    void KeepOlder(string name)
    {
        var newest = Newest(name);
        if (folder.Exists(newest))
            TryMove(newest, unread.TryRemove(newest, out _) ? AsideFiles.NameForUnread(name) : name + LastGoodEnding);
    }

    // False if one of the files cannot be renamed: it is marked as read-only, or another program holds it.
    bool TryMove(string from, string to)
    {
        try
        {
            folder.Move(from, to);
            return true;
        }
        catch (Exception error) when (Folder.IsOutOfReach(error))
        {
            Log.Warning($"{from} cannot take the name {to}: {error.Message}");
            return false;
        }
    }

    void MoveToOldWorld(string marker)
    {
        var name = marker[..^RetireEnding.Length];
        var oldWorld = Encoding.UTF8.GetString(folder.Read(marker));
        foreach (var file in (string[])[name, name + InsteadEnding, name + LastGoodEnding, .. aside.UnreadOf(name)])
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
