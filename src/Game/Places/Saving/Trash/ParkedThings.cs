namespace Quarn.Places;

/// <summary>Brings what waits in the cache scene into the place that is being loaded.</summary>
static class ParkedThings
{
    public static void PopulateWithCachedTrashedCCs(WorldRecords records, string title)
    {
        var recycling = title == PlaysetPlugin.StorageTitle ? RecycleContainerSurface.GetInstance() : null;
        var due = records.Cache.Records
            .Where(record => record.Header.OwnedByCharacter ? recycling is not null : record.Id.OriginalScene == title).ToList();
        foreach (var record in due) records.Put(record, records[title]);

        foreach (var thing in due.OfType<SerializableBaseCC>().Where(record => record.IsBaseObject))
        {
            if (thing.Header.OwnedByCharacter) recycling!.Receive(thing);
            else if (IsHolderAway(thing, records) && thing.Id.FindPlaced() is { } placed) thing.SetFree(placed.Position2D);
        }
    }

    // The tray on which a cup was authored may have been carried to another place.
    static bool IsHolderAway(SerializableBaseCC thing, WorldRecords records) =>
        thing.ParentBaseID is { } holder && !Elevator.IDIsElevatorConstant(holder)
        && !OvraSerialization.IsInOpenScene(records.FindSerializableInRelevantStateDicts(holder)?.Header.CurrentScene);
}
