namespace Quarn.Places;

/// <summary>What the file of one scene holds, and its form in the save container.</summary>
public sealed class SceneFile
{
    public List<SerializableInternalCC> Records { get; init; } = [];

    /// <summary>Where the camera stood in each place. Only the cache scene's active state has them.</summary>
    public Dictionary<string, float>? CameraPositions { get; init; }

    /// <summary>The highest number that the scene's authored things have.</summary>
    public uint HighestID { get; set; }

    /// <summary>One line for each record that had to be left out.</summary>
    public List<string> Losses { get; } = [];

    /// <summary>
    /// <exception cref="InvalidDataException">The file is damaged outside its records, or of another version.</exception>
    /// </summary>
    public static SceneFile Read(byte[] bytes, string title, bool hasCameraPositions = false)
    {
        var table = RecordTable.Of(bytes);
        var reader = new SaveDataReader(bytes, title);
        if (reader.Version != SaveDataWriter.CurrentVersion)
            throw new InvalidDataException($"Unsupported version {reader.Version}");

        var file = new SceneFile { CameraPositions = hasCameraPositions ? [] : null };
        var count = reader.ReadCount(sizeof(int));
        if (table is null) file.ReadUnchecked(reader, count);
        else file.ReadChecked(reader, table);
        file.ReadRest(reader);

        // A file may lack a table, but bytes left over after the content mean that its table is damaged.
        if (table is null && reader.Position != bytes.Length) throw new InvalidDataException("Its head or table is damaged.");
        return file;
    }

    public byte[] ToBytes()
    {
        var edges = new int[Records.Count + 1];
        var content = SaveDataWriter.ToBytes(writer =>
        {
            writer.WriteInt(Records.Count);
            for (var i = 0; i < Records.Count; i++)
            {
                edges[i] = writer.DataLength;
                writer.WriteInt((int)Records[i].GetUniqueID());
                Records[i].Write(writer);
            }
            edges[^1] = writer.DataLength;
            WriteRest(writer);
        });
        return RecordTable.Append(content, edges);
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
                if (record is null) Losses.Add($"record {i} is damaged");
                else if (reader.Position != table.Place(i) + table.Length(i)) Losses.Add($"record {i} has another layout");
                else Records.Add(record);
            }
            catch (Exception error)
            {
                Losses.Add($"record {i}: {error.Message}");
            }
        }
        if (table.Count > 0) reader.Position = table.RecordsEnd;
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
