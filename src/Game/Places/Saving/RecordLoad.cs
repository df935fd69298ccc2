namespace Quarn.Places;

/// <summary>One load: ties things to records, then lets those load. What goes wrong with a thing costs only that.</summary>
sealed class RecordLoad(OvraSerialization world)
{
    readonly List<ComponentContainer> bound = [];

    // Things whose record is missing or of another kind than they need now, each with what is left of that record.
    readonly List<(ComponentContainer Thing, SerializableInternalCC? Old)> misfits = [];

    WorldRecords Records => world.Records;

    /// <summary>The things that came with the scene know their own ids.</summary>
    public void BindBuiltPlace(string title)
    {
        BringBackParked(title);
        var things = new List<ComponentContainer>();
        foreach (var root in Game.Scenes.Active.Roots) root.GetAllInChildren(includeInactive: true, things);
        things.RemoveAll(thing => thing.MySaveState is not { IsSaved: true, Instantiated: false });

        foreach (var thing in things)
        {
            var id = thing.MySaveState.MyID;
            var record = Records.FindSerializableInRelevantStateDicts(id);
            if (thing.IsBaseObject && record is SerializableBaseCC { IsActive: true }) thing.Node.Active = true;
            Bind(thing, id, record);
        }
        foreach (var thing in things.Where(thing => thing.IsBaseObject)) Attempt(thing.MySaveState.MyID, thing.PostLoad);
    }

    /// <summary>The place's own travelling things.</summary>
    public void SpawnThingsOf(string title) => SpawnAmong(Records[title], title);

    /// <summary>Those of the cast who were left in the place, with all they carry.</summary>
    public void SpawnSidewalkStuff(string title) => SpawnAmong(Records.Sidewalk, title);

    public void TrySpawn(SerializableBaseCC record)
    {
        if (record.MyCC is null && record.ShouldSpawn()) Spawn(record);
    }

    /// <returns>All containers that were bound.</returns>
    public List<ComponentContainer> LoadAll()
    {
        foreach (var (thing, old) in misfits) Attempt(thing.MySaveState.MyID, () => TakeAuthoredState(thing, old));

        // Holders before what they hold, and siblings in their saved order, so that each finds its place as it was.
        var records = bound.Select(thing => thing.MySICC!).OrderBy(CountCarriers)
            .ThenBy(record => (record as SerializableBaseCC)?.SerializableDepthSort.SiblingIndex ?? -1).ToList();
        foreach (var record in records) Attempt(record.Id, record.Load);
        foreach (var record in records) Attempt(record.Id, record.PostLoadAll);
        return bound;
    }

    static void Attempt(IDcomponent id, Action work)
    {
        try
        {
            work();
        }
        catch (Exception error)
        {
            Log.Exception(error, $"Loading {id.FindPlaced()?.Path ?? id.ToString()}");
        }
    }

    // What is in a place's own store is there, whatever its header says; the sidewalk's store holds those of all places.
    static bool IsIn(SerializableInternalCC record, RecordStore store, string title) =>
        store.Title == title || record.Header.CurrentScene == title;

    static bool IsDue(SerializableBaseCC record)
    {
        // For an authored thing the content has the last word: the record may be older than a change to it.
        if (!record.Header.Instantiated) return record.Id.FindPlaced() is { } placed && DefaultStates.IsLeftOut(placed);

        // What was held here must not wait for a holder who is gone from the content, or began anew elsewhere.
        return record.ShouldSpawn() || record is SerializablePlaysetObject { HoldingCharacter: not null };
    }

    static void TakeAuthoredState(ComponentContainer thing, SerializableInternalCC? old)
    {
        Log.Warning($"{thing.Node.Path} with id {thing.MySaveState.MyID} has no record that fits it, and begins as authored.");
        thing.MySICC!.Save();
        if (thing.MySICC is SerializableBaseCC fresh && old is SerializableBaseCC placed) fresh.TakePlaceOf(placed);
    }

    // A thing that was thrown away waits in the cache for its home to open again; what characters lost, for the storage.
    void BringBackParked(string title)
    {
        foreach (var record in Records.Cache.Records.ToList())
        {
            var home = record.Header.OwnedByCharacter ? PlaysetPlugin.StorageTitle : record.Id.OriginalScene;
            if (home == title) Records.Put(record, Records[title]);
        }
    }

    // Holders before what they hold, which asks for them.
    void SpawnAmong(RecordStore store, string title)
    {
        TrySpawnCharacters(store, title, spawnHeldCharacters: false);
        TrySpawnCharacters(store, title, spawnHeldCharacters: true);
        foreach (var record in store.Records.OfType<SerializableBaseCC>().ToList())
            if (record is not SerializableCharacter && IsIn(record, store, title)) SpawnIfDue(record);
    }

    // The most recently played with first: where not all fit, the others go to the sidewalk.
    void TrySpawnCharacters(RecordStore store, string title, bool spawnHeldCharacters)
    {
        var due = store.Records.OfType<SerializableCharacter>()
            .Where(record => record.MyCC is null && IsIn(record, store, title))
            .Where(record => record.HoldingCharacter is not null == spawnHeldCharacters)
            .OrderByDescending(record => record.InteractedWithTimeStamp);
        foreach (var record in due.ToList())
        {
            if (CharacterPool.Instance.SpaceForMoreCharacters) SpawnIfDue(record);
            else Attempt(record.Id, () => CharacterPool.SendToSidewalk(record));
        }
    }

    void SpawnIfDue(SerializableBaseCC record)
    {
        if (record.MyCC is null && IsDue(record)) Spawn(record);
    }

    void Spawn(SerializableBaseCC record) => Attempt(record.Id, () =>
    {
        if (record.SpawnInstance()?.Get<ComponentContainer>() is not { } thing) return;

        Bind(thing, record.Id, record);
        var parts = ThingParts.Of(thing);
        foreach (var (part, id) in parts.Zip(PartIds(record, parts)))
        {
            record.Header.Load(part.MySaveState);
            Bind(part, id, Records.FindSerializableInRelevantStateDicts(id));
        }
        thing.PostLoad();
    });

    // The parts of an authored thing keep their numbers when the template gains or loses one; the others have only their order.
    List<IDcomponent> PartIds(SerializableBaseCC record, List<ComponentContainer> parts)
    {
        var authored = record.Id.FindPlaced()?.Get<ComponentContainer>() is { } placed ? ThingParts.Of(placed) : null;
        if (authored?.Count == parts.Count) return authored.ConvertAll(part => part.MySaveState.MyID);

        return record.Hierarchy.Count == parts.Count ? record.Hierarchy : MatchByKind([.. record.Hierarchy], parts);
    }

    // Each part takes the first record of its own kind, so that a new handle does not get the contents of the drawer.
    List<IDcomponent> MatchByKind(List<IDcomponent> unused, List<ComponentContainer> parts) => parts.ConvertAll(part =>
    {
        var kind = part.ConstructSerializableObject().GetUniqueID();
        var match = unused.Find(id => Records.FindSerializableInRelevantStateDicts(id)?.GetUniqueID() == kind);
        if (match is null) return new(IDcomponent.Instantiated, world.GetNewInstantiatedID());

        unused.Remove(match);
        return match;
    });

    void Bind(ComponentContainer thing, IDcomponent id, SerializableInternalCC? record)
    {
        record?.Header.Load(thing.MySaveState);
        thing.MySaveState.MyID = id;
        thing.LoadedThis = LoadType.LOADING;
        world.ComponentContainersInPlay[id] = thing;
        bound.Add(thing);

        if (record?.GetType() == thing.BindNewRecord().GetType()) thing.Bind(record!);
        else misfits.Add((thing, record));
    }

    int CountCarriers(SerializableInternalCC record)
    {
        var (count, whole) = (0, record as SerializableBaseCC ?? record.MyCC?.GetBaseObject()?.MySICC as SerializableBaseCC);

        // The limit ends the climb when records carry each other in a ring.
        for (; whole?.ParentID is not null && count < bound.Count; count++)
            whole = world.FindInPlay(whole.ParentID)?.GetBaseObject()?.MySICC as SerializableBaseCC;
        return count;
    }
}
