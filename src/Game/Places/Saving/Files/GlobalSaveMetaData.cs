namespace Quarn.Places;

/// <summary>The part of the saved world that belongs to no place. It is written with every save.</summary>
public sealed class GlobalSaveMetaData
{
    internal const string Title = nameof(GlobalSaveMetaData);

    /// <summary>The ids of things that were thrown away while their place was closed. They go when it next opens.</summary>
    public HashSet<IDcomponent> RemotelyTrashedIDs { get; private set; } = [];

    /// <summary>
    /// The last number given to an instantiated thing. Saved with the world, so that no crash can make it be given out twice.
    /// 0 when that is not certain.
    /// </summary>
    public int InstantiatedUniqueIDcounter { get; set; }

    /// <summary>The <see cref="PlaysetPlugin.WorldKey"/> of the game that saved last; null when that is not certain.</summary>
    public string? WorldKey { get; private set; }

    /// <summary>The checksum of each scene's file as last written, which tells that file from an older copy.</summary>
    public Dictionary<string, uint> LastWritten { get; } = [];

    public static GlobalSaveMetaData Read(StateIO files)
    {
        const string failure = "Error while reading meta data";
        if (files.ReadNewest(FilePaths.SaveMetaData, Parse, failure) is { } newest) return newest;

        // An older copy cannot say which version, files or numbers came after it.
        var older = files.ReadLastGood(FilePaths.SaveMetaData, Parse, failure) ?? new();
        older.WorldKey = null;
        older.InstantiatedUniqueIDcounter = 0;
        older.LastWritten.Clear();
        return older;
    }

    public byte[] ToBytes()
    {
        WorldKey = PlaysetPlugin.WorldKey;
        return RecordTable.Append(SaveDataWriter.ToBytes(Exchange), Title, records: []);
    }

    internal static GlobalSaveMetaData Parse(byte[] bytes)
    {
        if (RecordTable.Of(bytes, Title) is null) throw new InvalidDataException("It is damaged, or is another file.");

        var reader = new SaveDataReader(bytes, Title);
        reader.RequireKnownVersion();
        var data = new GlobalSaveMetaData();
        data.Exchange(reader);
        return data;
    }

    void Exchange(SaveData file)
    {
        RemotelyTrashedIDs = [.. file.Ids([.. RemotelyTrashedIDs])];
        InstantiatedUniqueIDcounter = file.Int(InstantiatedUniqueIDcounter);
        WorldKey = file.Text(WorldKey);
        file.Entries(LastWritten, static (file, title) => file.Text(title) ?? "", static (file, checksum) => file.UInt(checksum));
    }
}
