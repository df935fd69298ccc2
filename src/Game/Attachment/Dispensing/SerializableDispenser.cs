namespace Quarn.Attachment;

public sealed class SerializableDispenser : SerializableInternalCC
{
    int numberOfDispenseObjects;
    List<IDcomponent> spawnedIDs = [];

    Dispenser Dispenser => (Dispenser)Live;

    public override RecordType GetUniqueID() => RecordType.Dispenser;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteInt(numberOfDispenseObjects);
        writer.WriteIds(spawnedIDs);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        numberOfDispenseObjects = reader.ReadInt();
        spawnedIDs = SerializableObjectSpawner.ReadIds(reader);
        base.Read(reader);
    }

    public override void Save()
    {
        numberOfDispenseObjects = Dispenser.NumberOfDispenseObjects;
        spawnedIDs = [.. Dispenser.SpawnedIDs];
        base.Save();
    }

    public override void Load()
    {
        Dispenser.NumberOfDispenseObjects = numberOfDispenseObjects;
        Dispenser.SpawnedIDs.Clear();
        Dispenser.SpawnedIDs.AddRange(spawnedIDs);
        base.Load();
    }
}
