using System.Globalization;

namespace Quarn.Places;

/// <summary>A newer game has saved this world. This one could only put it aside and begin anew, so it must not start.</summary>
public sealed class NewerWorldException(string file) : Exception(
    $"A newer version of the game has saved {file}. Nothing was changed. Please start that version.")
{
    /// <summary>Asks every file that a load would read, and changes none. A damaged one is no witness.</summary>
    public static void ThrowIfNewer(Folder data, ContentLibrary content)
    {
        foreach (var (file, name) in StateIO.NewestFiles(data))
            if (IsNewer(data, file, name, content)) throw new NewerWorldException(Path.Join(data.Location, file));
    }

    static bool IsNewer(Folder data, string file, string name, ContentLibrary content)
    {
        try
        {
            // Only the small meta data are always read whole: the places' files may come to many megabytes.
            if (name != FilePaths.SaveMetaData && ReadVersion(data, file) <= SaveDataWriter.CurrentVersion) return false;

            var bytes = data.TryReadPatiently(file) ?? [];
            return RecordTable.Of(bytes, TitleOf(name)) is not null
                && (BitConverter.ToInt32(bytes) > SaveDataWriter.CurrentVersion
                    || ProductVersionIn(GlobalSaveMetaData.Parse(bytes)) > content.Settings<ProductInfo>("product").Version);
        }
        catch (Exception)
        {
            return false; // The load copes with whatever is wrong with the file.
        }
    }

    static int ReadVersion(Folder data, string file)
    {
        using var start = new BinaryReader(File.OpenRead(Path.Join(data.Location, file)));
        return start.ReadInt32();
    }

    static int ProductVersionIn(GlobalSaveMetaData metaData) =>
        int.TryParse(metaData.WorldKey?.Split(':')[^1], CultureInfo.InvariantCulture, out var version) ? version : 0;

    // The title that is part of the file's checksum.
    static string TitleOf(string name) =>
        name == FilePaths.SaveMetaData ? GlobalSaveMetaData.Title
        : name.StartsWith(FilePaths.ActiveStates, StringComparison.Ordinal) ? FilePaths.SceneTitleOf(name)!
        : name;
}
