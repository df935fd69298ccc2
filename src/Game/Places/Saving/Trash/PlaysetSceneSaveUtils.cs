namespace Quarn.Places;

/// <summary>Throws records away, and parks in the cache scene whatever is to come back.</summary>
public static class PlaysetSceneSaveUtils
{
    static WorldRecords Records => OvraSerialization.Instance.Records;

    /// <summary>Throws a thing away wherever it is. One in a closed place goes when that place next opens.</summary>
    /// <param name="findInAllScenes">Looks in the closed places now, which may read every file of the world.</param>
    public static void TrashID(IDcomponent uniqueID, bool findInAllScenes = false)
    {
        if (Records.Cache.Find(uniqueID) is not null) return;

        if (OvraSerialization.Instance.FindInPlay(uniqueID) is { } thing) OvraDestroyer.Destroy(thing);
        else if (Records.FindSerializableInRelevantStateDicts(uniqueID) is { } near) TrashSICC(near);
        else if (!findInAllScenes) Records.MetaData.RemotelyTrashedIDs.Add(uniqueID);
        else if (Records.FindSerializableInAnyDictionary(uniqueID, out _) is { } far) TrashSICC(far);
    }

    /// <summary>Throws away things that are not in play. What somebody else carries by now is left to them.</summary>
    public static void TrashIDs(IReadOnlyCollection<IDcomponent?> ids)
    {
        foreach (var id in ids.OfType<IDcomponent>())
        {
            var holder = HolderOf(Records.FindSerializableInRelevantStateDicts(id));
            if (holder is null || ids.Contains(holder)) TrashID(id);
        }
    }

    /// <summary>
    /// Gives a character that is not in play its shipped record again, on the sidewalk. It keeps on what the caller says;
    /// all else that it carries goes home.
    /// </summary>
    public static SerializableCharacter ReturnToSidewalk(
        IDcomponent id, Func<SerializableCharacter, SerializableItem, bool> keepsOn)
    {
        if (Records.Sidewalk.Find(id) is SerializableCharacter old)
            TrashLoadOf(old, except: thing => thing is SerializableItem item && keepsOn(old, item));
        CopySICCHierarchyFromOriginalScene(id);

        var fresh = (SerializableCharacter)Records.Sidewalk.Find(id)!;
        foreach (var record in Records.Sidewalk.LoadOf(fresh).SelectMany(worn => Records.PartsOf(worn).Prepend(worn)).ToList())
        {
            record.Header.CurrentScene = PlaysetPlugin.SideWalkTitle;
            Records.File(record);
        }
        return fresh;
    }

    /// <summary>Gives a thing that is not in play, and its parts, their shipped records again.</summary>
    public static void CopySICCHierarchyFromOriginalScene(IDcomponent id)
    {
        var copies = Records.Shipped.CopyWithParts(id);
        if (copies is []) throw new ArgumentException($"Did not find sicc with id {id} in original scene {id.OriginalScene}");

        Records.MetaData.RemotelyTrashedIDs.Remove(id);
        copies.ForEach(Records.File);
    }

    /// <summary>Throws away what was marked for it while the store's place was closed.</summary>
    internal static void ResolveRemoteTrashes(RecordStore store)
    {
        var pending = Records.MetaData.RemotelyTrashedIDs;
        foreach (var id in pending.ToList())
        {
            if (store.Find(id) is not { } record) continue;

            if (HolderOf(record) is null) TrashSICC(record);
            else pending.Remove(id); // Somebody in that place holds it by now, and keeps it.
        }
    }

    /// <summary>
    /// Throws away what is carried by anybody on the sidewalk who has left the content.
    /// It goes home; else no place would load it.
    /// </summary>
    internal static void TrashLoadOfRemovedCharacters()
    {
        var removed = Records.Sidewalk.Records.OfType<SerializableCharacter>()
            .Where(person => person.Header is { Instantiated: false, CurrentScene: PlaysetPlugin.SideWalkTitle })
            .Where(person => person.Id.FindTraveller() is null);
        foreach (var person in removed.ToList()) TrashLoadOf(person);
    }

    /// <summary>
    /// Marks each character among the records for default clothes, unless one of the records is clothes that it wears.
    /// </summary>
    internal static void DetectNakedCharacters(List<SerializableInternalCC> records)
    {
        var dressed = records.OfType<SerializableItem>().Where(item => item.IsWorn).Select(item => item.ParentBaseID).ToHashSet();
        foreach (var person in records.OfType<SerializableCharacter>())
            person.ShouldSpawnDefaultClothes = !dressed.Contains(person.Id);
    }

    /// <summary>Sends newly added clothes to the storage if their wearer is not new too, and so may wear others by now.</summary>
    internal static void TrashClothesOfOthers(List<SerializableInternalCC> added)
    {
        var newcomers = added.OfType<SerializableCharacter>().Select(person => person.Id).ToHashSet<IDcomponent?>();
        foreach (var clothes in added.OfType<SerializableItem>())
            if (clothes.IsWorn && !newcomers.Contains(clothes.ParentBaseID)) TrashSICC(clothes);
    }

    /// <summary>Removes the records of one thing and its parts, and parks what is to come back of them.</summary>
    internal static void Trash(SerializableInternalCC record, List<SerializableInternalCC> parts)
    {
        foreach (var each in parts.Prepend(record))
        {
            Records.Remove(each.Id);
            Records.MetaData.RemotelyTrashedIDs.Remove(each.Id);
            each.Reset();
        }

        if (record.Header.Instantiated) TrashInstantiated(record);
        else if (record.Header.OwnedByCharacter) TrashSICCOwnedByCharacter(record, parts);
        else PutResetSICCInCacheScene(record);
    }

    // Throws away a thing that is not in play, and what it carries. People among that go to the sidewalk.
    static void TrashSICC(SerializableInternalCC record)
    {
        Trash(record, Records.PartsOf(record));
        TrashLoadOf(record);
    }

    // Null for people: a thing belongs to whoever holds it, but a baby does not.
    static IDcomponent? HolderOf(SerializableInternalCC? record) => (record as SerializableItem)?.HoldingCharacter;

    static void TrashLoadOf(SerializableInternalCC record, Predicate<SerializableBaseCC>? except = null)
    {
        foreach (var carried in Records.CarriedBy(record.Id).Where(carried => carried.MyCC is null))
        {
            if (except?.Invoke(carried) == true) continue;
            if (carried is SerializableCharacter person) CharacterPool.SendToSidewalk(person);
            else TrashSICC(carried);
        }
    }

    // A thing made in play is gone. Its record only waits for the spawner, dispenser or seed that has to count it back in.
    static void TrashInstantiated(SerializableInternalCC record)
    {
        if (record is SerializableItem { IsSpawnedFromOther: true } item)
        {
            item.ForceUpdateSceneAndSideWalkCategoryOnSICC(PlaysetPlugin.CacheSceneTitle, CategoryID.None);
            item.NullifyParentIDs();
            Records.Put(item, Records.Cache);
        }
        if (record is SerializableBaseCC) record.Header.Template?.Root.Get<IResetsWhenTrashed>()?.Reset();
    }

    // A character's thing has no place of its own to go back to, so it waits for the storage in its present state.
    static void TrashSICCOwnedByCharacter(SerializableInternalCC record, List<SerializableInternalCC> parts)
    {
        (record as SerializableBaseCC)?.NullifyParentIDs();
        (record as SerializableItem)?.TakeOff();
        foreach (var copy in parts.Prepend(record).Select(each => each.Clone()))
        {
            copy.Header.CurrentScene = PlaysetPlugin.StorageTitle;
            copy.Header.SideWalkCategory = CategoryID.None;
            copy.Header.OwnedByCharacter = true;
            Records.Put(copy, Records.Cache);
        }
    }

    static void PutResetSICCInCacheScene(SerializableInternalCC record)
    {
        var copies = Records.Shipped.CopyWithParts(record.Id);

        // A spawner comes back as empty as it went: what it gave out is still in the world.
        if (record is SerializableItem trashed && copies is [SerializableItem fresh, ..])
            fresh.Parts.Spawner = trashed.Parts.Spawner;

        // The sidewalk never opens as a place, so a member of the cast or an avatar is filed again at once.
        if (record.Id.OriginalScene == PlaysetPlugin.SideWalkTitle || record is SerializableCharacter { IsUserCreated: true })
            copies.ForEach(Records.File);
        else copies.ForEach(copy => Records.Put(copy, Records.Cache));
    }
}
