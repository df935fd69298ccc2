namespace Quarn.Attachment;

/// <summary>Several outlets with one stock: what one of them spends or gets back, also at a load, all do.</summary>
public sealed class ObjectSpawnerNumberOfObjectsSync : Component
{
    [Authored] public Item[] Spawners = [];

    protected override void Created()
    {
        ObjectSpawner[] outlets = [.. Spawners.Select(item => item.SpawnerComponent)];
        foreach (var item in Spawners)
        {
            item.SpawnerComponent.Outlets = outlets;
            item.SpawnerComponent.OnSpawnedItem += _ => LevelWith(item);
            item.SpawnerComponent.OnRestockedItem += () => LevelWith(item);
        }
    }

    void LevelWith(Item changed)
    {
        foreach (var item in Spawners)
            if (item != changed) item.SpawnerComponent.SetNumberOfObjects(changed.SpawnerComponent.NumberOfObjects);
    }
}
