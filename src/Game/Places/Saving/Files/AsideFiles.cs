namespace Quarn.Places;

/// <summary>
/// Names the files in the put-aside folder. Damaged ones stay there for whoever can mend them. Unread ones were only held by
/// another program when the game wanted them: they come back.
/// </summary>
sealed class AsideFiles(Folder folder)
{
    const string UnreadMark = ".unread-", TakenBackMark = ".taken-back-";

    /// <summary>The names that unread files had before they were put aside.</summary>
    public IEnumerable<string> UnreadNames => folder.List(FilePaths.PutAside).Where(aside => aside.Contains(UnreadMark))
        .Select(aside => aside[FilePaths.PutAsideFor("").Length..aside.IndexOf(UnreadMark, StringComparison.Ordinal)]);

    public static string NameForDamaged(string name, byte[] bytes) =>
        FilePaths.PutAsideFor($"{name}.{RecordTable.ChecksumOfFile(bytes):x8}");

    public static string NameForUnread(string name) => FilePaths.PutAsideFor($"{name}{UnreadMark}{Guid.NewGuid():n}");

    public static string NameForTakenBack(string unread) => unread.Replace(UnreadMark, TakenBackMark);

    /// <summary>The unread files that had this name.</summary>
    public string[] UnreadOf(string name)
    {
        var start = FilePaths.PutAsideFor(name) + UnreadMark;
        return [.. folder.List(FilePaths.PutAside).Where(aside => aside.StartsWith(start, StringComparison.Ordinal))];
    }
}
