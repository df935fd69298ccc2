namespace Quarn.Places;

/// <summary>What the file of one scene holds, and its form in the save container.</summary>
public sealed class SceneFile
{
    public List<SerializableInternalCC> Records { get; init; } = [];

    /// <summary>Where the camera stood in each place. Only the cache scene's active state has them.</summary>
    public Dictionary<string, float>? CameraPositions { get; init; }

    /// <summary>The highest number that the scene's authored things have.</summary>
    public uint HighestID { get; set; }

    /// <summary>Stands behind the content, where plain readers stop.</summary>
    public PlaceLayout Layout { get; set; } = new();

    /// <summary>As it was read. It is always written in the current one.</summary>
    public int Version { get; private init; } = SaveDataWriter.CurrentVersion;

    /// <summary>The records that had to be left out.</summary>
    public List<(uint IdChecksum, string Reason)> Losses { get; } = [];

    /// <summary>The disk does not hold it like this under its name.</summary>
    public bool NeedsWriting { get; set; }

    /// <exception cref="InvalidDataException">Nothing in it can be trusted, or it is another scene's, or too new.</exception>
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
        file.ReadRest(reader);

        if (table is not null) file.Layout = PlaceLayout.Read(reader);
        else file.CheckWithoutTable(title, hasTail: reader.Position != bytes.Length);
        return file;
    }

    public byte[] ToBytes(string title)
    {
        var extents = new (int Start, int End, IDcomponent Id)[Records.Count];
        var content = SaveDataWriter.ToBytes(writer =>
        {
            writer.WriteInt(Records.Count);
            for (var i = 0; i < Records.Count; i++)
            {
                var start = writer.DataLength;
                writer.WriteInt((int)Records[i].GetUniqueID());
                Records[i].Write(writer);
                extents[i] = (start, writer.DataLength, Records[i].Id);
            }
            WriteRest(writer);
            Layout.Write(writer);
        });
        return RecordTable.Append(content, title, extents);
    }

    /// <summary>Only those that it lost: whatever else the older copy has was eaten or carried away since.</summary>
    public void TakeLostRecordsFrom(SceneFile? older)
    {
        var lost = Losses.Select(loss => loss.IdChecksum).Except(Records.Select(record => RecordTable.Checksum(record.Id))).ToHashSet();
        Records.AddRange(older?.Records.Where(record => lost.Contains(RecordTable.Checksum(record.Id))) ?? []);
        NeedsWriting = true;
    }

    // Asked only for the hashed ids of old files.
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
        // Older games left the end of a longer file standing. In the current version a tail is what is left of a table.
        if (hasTail && Version == SaveDataWriter.CurrentVersion) throw new InvalidDataException("Its table is damaged.");

        var isAnothers = Records.Count > 0 && !Records.Exists(record => WorldRecords.TitleFor(record) == title);
        if (isAnothers && title != PlaysetPlugin.CacheSceneTitle) throw new InvalidDataException("It is the file of another scene.");
    }

    void ReadRest(SaveDataReader reader)
    {
        if (CameraPositions is not null)
        {
            for (var left = reader.ReadCount(sizeof(uint) + sizeof(float)); left > 0; left--)
                CameraPositions[reader.ReadPaletteString() ?? ""] = reader.ReadFloat();
        }
        HighestID = reader.ReadUInt();
    }

    void WriteRest(SaveDataWriter writer)
    {
        if (CameraPositions is not null)
        {
            writer.WriteInt(CameraPositions.Count);
            foreach (var (title, x) in CameraPositions)
            {
                writer.WritePaletteString(title);
                writer.WriteFloat(x);
            }
        }
        writer.WriteUInt(HighestID);
    }
}
