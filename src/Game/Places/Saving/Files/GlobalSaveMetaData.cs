namespace Quarn.Places;

/// <summary>The part of the saved world that belongs to no place.</summary>
public sealed class GlobalSaveMetaData
{
    /// <summary>The ids of things that are gone for good, although a default state still has them.</summary>
    public HashSet<IDcomponent> RemotelyTrashedIDs { get; private init; } = [];

    /// <summary>
    /// The last number given to an instantiated thing. Saved with the world, so that no crash can make it be given out twice.
    /// </summary>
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
