namespace Quarn.Tests;

/// <summary>Makes the files of older games by hand.</summary>
static class OldFiles
{
    public static int VersionOf(Folder data, string title) =>
        BitConverter.ToInt32(data.Read(FilePaths.ActiveStatePathForScene(title)));

    /// <summary>Cuts a file down to its plain content and gives it another version, whose layout must be the same.</summary>
    public static void Make(Folder data, string title, int version, byte[]? tail = null)
    {
        var path = FilePaths.ActiveStatePathForScene(title);
        var bytes = data.Read(path);
        var end = RecordTable.Of(bytes, title)!.RecordsEnd + sizeof(uint);
        data.Write(path, [.. BitConverter.GetBytes(version), .. bytes[sizeof(int)..end], .. tail ?? []]);
    }
}
