/*
 * Carries a dispenser's stock count and the ids of what it has put out between the live part and
 * the save. Save copies the id list and Load refills the dispenser's own, so neither side changes
 * the other's later.
 */
namespace Quarn.Attachment;

public sealed class SerializableDispenser : PartRecordOf<Dispenser>
{
    int numberOfDispenseObjects;
    List<IDcomponent> spawnedIDs = [];

    public override int GetUniqueID() => 16;

    protected override void ExchangeOwn(SaveData file)
    {
        // The count comes before the ids in the file, so this order must stay.
        numberOfDispenseObjects = file.Int(numberOfDispenseObjects);
        spawnedIDs = file.IdsOrLegacyHashes(spawnedIDs);
    }

    protected override void Save(Dispenser dispenser)
    {
        numberOfDispenseObjects = dispenser.NumberOfDispenseObjects;
        spawnedIDs = [.. dispenser.SpawnedIDs];
    }

    protected override void Load(Dispenser dispenser)
    {
        dispenser.NumberOfDispenseObjects = numberOfDispenseObjects;
        dispenser.SpawnedIDs.Clear();
        dispenser.SpawnedIDs.AddRange(spawnedIDs);
    }
}
