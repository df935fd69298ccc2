namespace Quarn.Places;

/// <summary>What the saved world knows apart from any place.</summary>
public sealed class GlobalSaveMetaData
{
    /// <summary>Things that are gone for good, though a shipped state still has them.</summary>
    public HashSet<IDcomponent> RemotelyTrashedIDs { get; private init; } = [];

    /// <summary>Saved behind the ids, and so with the world: no crash can make a number be given out twice.</summary>
    public int InstantiatedUniqueIDcounter { get; set; }

    public static GlobalSaveMetaData Read(byte[] bytes)
    {
        if (RecordTable.Of(bytes) is null) throw new InvalidDataException("Error while reading meta data");

        var reader = new SaveDataReader(bytes, nameof(GlobalSaveMetaData));
        reader.RequireKnownVersion();
        return new() { RemotelyTrashedIDs = [.. reader.ReadIds()], InstantiatedUniqueIDcounter = reader.ReadInt() };
    }

    public byte[] ToBytes() => RecordTable.Append(SaveDataWriter.ToBytes(writer =>
    {
        writer.WriteIds(RemotelyTrashedIDs);
        writer.WriteInt(InstantiatedUniqueIDcounter);
    }));
}
