namespace Quarn.Attachment;

public readonly record struct SerializableObjectSpawner(
    int ForcedSpawnIndex, int NumberOfObjects, IReadOnlyList<int> SpawnedItemIndices, IReadOnlyList<IDcomponent> SpawnedItemIDs)
{
    public static SerializableObjectSpawner Empty => new(0, 0, [], []);

    public static SerializableObjectSpawner Of(ObjectSpawner spawner) => new(
        spawner.ForcedSpawnIndex,
        spawner.UseInstances && Game.World.IsPlaying ? spawner.RemainingSpawnCount : spawner.NumberOfObjects,
        [.. spawner.SpawnedItemIndices],
        [.. spawner.SpawnedItemIDs]);

    public static SerializableObjectSpawner Read(SaveDataReader reader) =>
        new(reader.ReadInt(), reader.ReadInt(), ReadIndices(reader), ReadIds(reader));

    public void Write(SaveDataWriter writer)
    {
        writer.WriteInt(ForcedSpawnIndex);
        writer.WriteInt(NumberOfObjects);
        writer.WriteInt(SpawnedItemIndices.Count);
        foreach (var index in SpawnedItemIndices) writer.WriteInt(index);
        writer.WriteIds(SpawnedItemIDs);
    }

    public void Load(ObjectSpawner spawner)
    {
        spawner.ForcedSpawnIndex = ForcedSpawnIndex;
        spawner.SpawnedItemIDs = [.. SpawnedItemIDs];
        if (!spawner.UseInstances)
        {
            spawner.NumberOfObjects = NumberOfObjects;
            spawner.SpawnedItemIndices = [.. SpawnedItemIndices];
        }
    }

    static List<int> ReadIndices(SaveDataReader reader)
    {
        List<int> indices = [];
        for (var left = reader.ReadCount(); left > 0; left--) indices.Add(reader.ReadInt());
        return indices;
    }

    internal static List<IDcomponent> ReadIds(SaveDataReader reader)
    {
        List<IDcomponent> ids = [];
        for (var left = reader.ReadCount(); left > 0; left--)
            if (reader.ReadIDComponentOrLegacyHash() is { } id) ids.Add(id);
        return ids;
    }
}
