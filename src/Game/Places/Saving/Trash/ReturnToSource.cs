namespace Quarn.Places;

/// <summary>
/// Gives a destroyed item back to its spawner if that is in play. Otherwise its record waits in the cache scene.
/// </summary>
static class ReturnToSource
{
    public static void GiveBack(Item item)
    {
        if (!item.IsSpawnedFromOther) return;

        if (item.MySaveState.IsSaved) OvraDestroyer.TrashRecordOf(item); // Only its node was destroyed.
        if (item.GrownFromSeedID is { } seed) GiveSeedBack(item, seed);

        // A seed that has grown comes back with the last of its produce.
        var hasProduce = item.Seed is { Enabled: true, ProduceHashes.Count: > 0 };
        if (item.SpawnedFrom is { } spawner && IsInPlay(spawner.Owner) && !hasProduce) spawner.Restock(item);
    }

    /// <summary>What a source has left after a load. The world may have been saved when the stock was smaller.</summary>
    public static int StockLeft(int saved, int authored, int handedOut) => Math.Max(saved, authored - handedOut);

    /// <summary>The record of a thing thrown away far from its source. A seed waits for the last of its produce.</summary>
    public static SerializableItem? FindWaiting(IDcomponent id) =>
        OvraSerialization.Instance.Records.Cache.Find(id) is SerializableItem record && !record.HasProduceSomewhere()
            ? record
            : null;

    /// <summary>Drops the record of a thing that its source has counted in again, and those of a seed's produce.</summary>
    public static void Forget(SerializableItem returned)
    {
        // An authored thing stays parked, to come back where it was authored.
        if (!returned.Header.Instantiated) return;

        foreach (var id in returned.Parts.Seed.ProduceHashes.Append(returned.Id)) OvraSerialization.Instance.Records.Remove(id);
    }

    static bool IsInPlay(ComponentContainer source) => OvraSerialization.Instance.FindInPlay(source.Id) is not null;

    static void GiveSeedBack(Item produce, IDcomponent seedId)
    {
        var world = OvraSerialization.Instance;
        var cache = world.Records.Cache;
        if (cache.Find(seedId) is SerializableItem seed)
        {
            if (!seed.HasProduceSomewhere() && world.FindInPlay(seed.SpawnedFrom) is Item bag) bag.SpawnerComponent.Restock(seed);
            return;
        }

        // Other produce that went in the same step has given the seed back, and taken this one's record along.
        if (cache.Find(produce.Id) is null) return;

        var message = $"{produce.Node.Path} could not find seed SICC with ID: {seedId}";
        ErrorHandlingUtils.SendDiagnosticsEvent("Missing seed", message);
    }
}
