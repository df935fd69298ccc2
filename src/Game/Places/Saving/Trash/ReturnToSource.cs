namespace Quarn.Places;

/// <summary>Gives a destroyed item back to the spawner that it came from, if that is in play. Else its record waits.</summary>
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

    static bool IsInPlay(ComponentContainer source) => OvraSerialization.Instance.FindInPlay(source.MySaveState.MyID) is not null;

    static void GiveSeedBack(Item produce, IDcomponent seedId)
    {
        var world = OvraSerialization.Instance;
        if (world.Records.Cache.Find(seedId) is not SerializableItem seed)
        {
            // Produce that went in one step is all parked before the first of it gives the seed back.
            if (world.Records.Cache.Find(produce.MySaveState.MyID) is null) return;

            ErrorHandlingUtils.SendDiagnosticsEvent("Missing seed", $"{produce.Node.Path} could not find seed SICC with ID: {seedId}");
        }
        else if (!seed.HasProduceSomewhere() && world.FindInPlay(seed.SpawnedFrom) is Item bag) bag.SpawnerComponent.Restock(seed);
    }
}
