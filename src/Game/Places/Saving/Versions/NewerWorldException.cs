using System.Globalization;

namespace Quarn.Places;

/// <summary>A newer game has saved this world. This one could only put it aside and begin anew, so it must not start.</summary>
public sealed class NewerWorldException(string file) : Exception(
    $"A newer version of the game has saved {file}. Nothing was changed. Please start that version.")
{
    /// <summary>Asks the meta data and every place, and changes nothing. A damaged file is no witness.</summary>
    public static void ThrowIfNewer(Folder data, ContentLibrary content)
    {
        foreach (var file in data.List(FilePaths.MetaData).Concat(data.List(FilePaths.ActiveStates)))
            if (StateIO.IsNewest(data, file) && IsNewer(data, file, content))
                throw new NewerWorldException(Path.Join(data.Location, file));
    }

    static bool IsNewer(Folder data, string file, ContentLibrary content)
    {
        try
        {
            // Only the small meta data are always read whole: the places' files may come to many megabytes.
            var isMetaData = file.StartsWith(FilePaths.SaveMetaData, StringComparison.Ordinal);
            if (!isMetaData && ReadVersion(data, file) <= SaveDataWriter.CurrentVersion) return false;

            var bytes = data.TryReadPatiently(file) ?? [];
            return RecordTable.Of(bytes, isMetaData ? GlobalSaveMetaData.Title : FilePaths.SceneTitleOf(file)!) is not null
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
}
