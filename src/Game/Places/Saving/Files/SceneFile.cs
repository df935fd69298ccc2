namespace Quarn.Places;

/// <summary>What the file of one scene holds, and its form in the save container.</summary>
public sealed class SceneFile
{
    public List<SerializableInternalCC> Records { get; init; } = [];

    /// <summary>Where the camera stood in each place. Only the cache scene's active state has them.</summary>
    public Dictionary<string, float>? CameraPositions { get; init; }

    /// <summary>The highest number that the scene's authored things have.</summary>
    public uint HighestID { get; set; }

    /// <summary>Written after the content, where readers that do not know it stop.</summary>
    public PlaceLayout Layout { get; set; } = new();

    /// <summary>The version of the file that was read. Writing always uses the current version.</summary>
    public int Version { get; private init; } = SaveDataWriter.CurrentVersion;

    /// <summary>The records that had to be left out.</summary>
    public List<(uint IdChecksum, string Reason)> Losses { get; } = [];

    /// <summary>The content was mended or found under another name, so the next save must write it.</summary>
    public bool NeedsWriting { get; set; }

    /// <exception cref="InvalidDataException">The file is damaged outside its records, another scene's, or too new.</exception>
    public static SceneFile Read(byte[] bytes, string title, bool hasCameraPositions = false)
    {
        var table = RecordTable.Of(bytes, title);
        if (table is null && RecordTable.EndsWithMark(bytes))
            throw new InvalidDataException("Its head or table is damaged, or it is the file of another scene.");

        var reader = new SaveDataReader(bytes, title) { SceneTitles = AllTitles() };
        reader.RequireKnownVersion();
        var file = new SceneFile { Version = reader.Version, CameraPositions = hasCameraPositions ? [] : null };
        var count = reader.ReadCount(sizeof(int));
        if (table is null) file.ReadUnchecked(reader, count);
        else file.ReadChecked(reader, table);
        file.ExchangeRest(reader);

        if (table is not null) file.Layout.Exchange(reader);
        else file.CheckWithoutTable(title, hasTail: reader.Position != bytes.Length);
        return file;
    }

    public byte[] ToBytes(string title) => ToBytesInParts(title).Last()!;

    /// <summary>Null after each part of the work, and in the end the bytes. The records must not change meanwhile.</summary>
    public IEnumerable<byte[]?> ToBytesInParts(string title)
    {
        var extents = new (int Start, int End, IDcomponent Id)[Records.Count];
        var measuring = SaveDataWriter.BeginMeasuring();
        foreach (var _ in WriteRecordsAndRest(measuring)) yield return null;

        var filling = measuring.BeginFilling(out var content);
        foreach (var _ in WriteRecordsAndRest(filling)) yield return null;
        yield return RecordTable.Append(content, title, extents);

        IEnumerable<int> WriteRecordsAndRest(SaveDataWriter writer)
        {
            writer.WriteInt(Records.Count);
            for (var i = 0; i < Records.Count; i++)
            {
                var start = writer.DataLength;
                writer.WriteInt(Records[i].GetUniqueID());
                Records[i].Write(writer);
                extents[i] = (start, writer.DataLength, Records[i].Id);
                yield return i;
            }
            ExchangeRest(writer);
            Layout.Exchange(writer);
        }
    }

    /// <summary>Takes the damaged records from an older copy. Its other records belong to things that have left since.</summary>
    public void TakeLostRecordsFrom(SceneFile? older)
    {
        var lost = Losses.Select(loss => loss.IdChecksum).ToHashSet();
        lost.ExceptWith(Records.Select(record => RecordTable.Checksum(record.Id)));
        Records.AddRange(older?.Records.Where(record => lost.Contains(RecordTable.Checksum(record.Id))) ?? []);
        NeedsWriting = true;
    }

    // Enumerated only when an old file holds a hashed id.
    static IEnumerable<string> AllTitles()
    {
        foreach (var scene in PlaysetPlugin.CurrentApp.Scenes) yield return scene.Title;
        yield return PlaysetPlugin.SideWalkTitle;
    }

    static SerializableInternalCC ReadNext(SaveDataReader reader)
    {
        var record = RecordFactory.InstantiateSICCFromTypeID(reader.ReadInt());
        record.Read(reader);
        return record;
    }

    void ReadUnchecked(SaveDataReader reader, int count)
    {
        for (var i = 0; i < count; i++) Records.Add(ReadNext(reader));
    }

    void ReadChecked(SaveDataReader reader, RecordTable table)
    {
        for (var i = 0; i < table.Count; i++)
        {
            try
            {
                reader.Position = table.Place(i);
                var record = table.IsWhole(i) ? ReadNext(reader) : null;
                if (record is null) Lose(i, "is damaged");
                else if (reader.Position != table.Place(i) + table.Length(i)) Lose(i, "has another layout");
                else Records.Add(record);
            }
            catch (Exception error)
            {
                Lose(i, $"cannot be read: {error.Message}");
            }
        }
        if (table.Count > 0) reader.Position = table.RecordsEnd;

        void Lose(int record, string why) => Losses.Add((table.IdChecksum(record), $"record {record} {why}"));
    }

    void CheckWithoutTable(string title, bool hasTail)
    {
        // Older games did not shorten their files, so a tail is harmless there, unless the count of records was lost.
        // In the current version it is a cut-off table.
        if (hasTail && (Version == SaveDataWriter.CurrentVersion || Records.Count == 0))
            throw new InvalidDataException("Its table or its count is damaged.");

        var isAnothers = Records.Count > 0 && !Records.Exists(record => WorldRecords.TitleFor(record) == title);
        if (isAnothers && title != PlaysetPlugin.CacheSceneTitle)
            throw new InvalidDataException("It is the file of another scene.");
    }

    void ExchangeRest(SaveData file)
    {
        if (CameraPositions is not null)
            file.Entries(CameraPositions, static (file, title) => file.Text(title) ?? "", static (file, x) => file.Float(x));
        HighestID = file.UInt(HighestID);
    }
}
