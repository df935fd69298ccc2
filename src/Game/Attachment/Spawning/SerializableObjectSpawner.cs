/*
 * Carries a spawner's stock and history between the component and save data. Of takes a snapshot,
 * Exchange builds a new record from what the file returns for each field, and Load applies it. Of
 * and Load copy the lists, so record and spawner share none.
 */
namespace Quarn.Attachment;

public readonly record struct SerializableObjectSpawner(
    int ForcedSpawnIndex, int NumberOfObjects, List<int> SpawnedItemIndices, List<IDcomponent> SpawnedItemIDs)
{
    public static SerializableObjectSpawner Empty { get; } = new(0, 0, [], []);

    public static SerializableObjectSpawner Of(ObjectSpawner spawner) => new(
        spawner.ForcedSpawnIndex,
        spawner.UseInstances && Game.World.IsPlaying ? spawner.RemainingSpawnCount : spawner.NumberOfObjects,
        [.. spawner.SpawnedItemIndices],
        [.. spawner.SpawnedItemIDs]);

    public SerializableObjectSpawner Exchange(SaveData file) => new(
        file.Int(ForcedSpawnIndex),
        file.Int(NumberOfObjects),
        file.Ints(SpawnedItemIndices),
        file.IdsOrLegacyHashes(SpawnedItemIDs));

    public void Load(ObjectSpawner spawner)
    {
        spawner.ForcedSpawnIndex = ForcedSpawnIndex;
        spawner.SpawnedItemIDs = [.. SpawnedItemIDs];
        // With UseInstances the stock is counted from the stored children, so the saved count is
        // not applied.
        if (!spawner.UseInstances)
        {
            spawner.NumberOfObjects = NumberOfObjects;
            spawner.SpawnedItemIndices = [.. SpawnedItemIndices];
        }
    }
}
