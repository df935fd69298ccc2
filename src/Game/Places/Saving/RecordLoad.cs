namespace Quarn.Places;

/// <summary>One load: binds things to their records, then loads the records. An error costs only the thing that has it.</summary>
sealed class RecordLoad(OvraSerialization world)
{
    readonly List<ComponentContainer> bound = [];

    // Things whose record is missing or of the wrong kind, each with that old record, if any.
    readonly List<(ComponentContainer Thing, SerializableInternalCC? Old)> misfits = [];

    WorldRecords Records => world.Records;

    /// <summary>The things that came with the scene know their own ids.</summary>
    public void BindBuiltPlace()
    {
        var things = new List<ComponentContainer>();
        foreach (var root in Game.Scenes.Active.Roots) root.GetAllInChildren(includeInactive: true, things);
        things.RemoveAll(thing => thing.MySaveState is not { IsSaved: true, Instantiated: false });

        foreach (var thing in things)
        {
            var id = thing.Id;
            var record = Records.FindSerializableInRelevantStateDicts(id);
            if (thing.IsBaseObject && record is SerializableBaseCC { IsActive: true }) thing.Node.Active = true;
            Bind(thing, id, record);
        }
        foreach (var thing in things.Where(thing => thing.IsBaseObject)) Attempt(thing.Id, thing.PostLoad);
    }

    /// <summary>Spawns the travelling things in the place's own store.</summary>
    public void SpawnThingsOf(string title) => SpawnAmong(Records[title], title);

    /// <summary>Spawns the cast members who were left in the place, with all that they carry.</summary>
    public void SpawnSidewalkStuff(string title) => SpawnAmong(Records.Sidewalk, title);

    public void TrySpawn(SerializableBaseCC record)
    {
        if (record.MyCC is null && record.ShouldSpawn()) Spawn(record);
    }

    /// <summary>Spawns somebody of the sidewalk's store, wherever they live, with all that they wear and hold.</summary>
    public void SpawnWithLoad(SerializableBaseCC record)
    {
        var carried = Records.Sidewalk.LoadOf(record);
        Spawn(record);
        if (record.MyCC is not null) carried.ForEach(SpawnIfDue);
    }

    /// <returns>All containers that were bound.</returns>
    public List<ComponentContainer> LoadAll()
    {
        foreach (var (thing, old) in misfits) Attempt(thing.Id, () => TakeAuthoredState(thing, old));

        // Holders before what they hold, and siblings in their saved order, so that each finds its place as it was.
        var records = bound.Select(thing => thing.MySICC!).OrderBy(CountCarriers)
            .ThenBy(record => (record as SerializableBaseCC)?.SerializableDepthSort.SiblingIndex ?? -1).ToList();
        PlaysetSceneSaveUtils.DetectNakedCharacters(records);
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

    // A record in a place's own store is in that place, whatever its header says. In the sidewalk's store, the header decides.
    static bool IsIn(SerializableInternalCC record, RecordStore store, string title) =>
        store.Title == title || record.Header.CurrentScene == title;

    static bool IsDue(SerializableBaseCC record)
    {
        // The content decides whether an authored thing is spawned: its record may be older than a change to the content.
        if (!record.Header.Instantiated) return record.Id.FindTraveller() is not null;

        // A held thing is spawned even if its holder is not: the holder may have left the content, or been reset to another
        // place.
        return record.ShouldSpawn() || record is SerializablePlaysetObject { HoldingCharacter: not null };
    }

    static void TakeAuthoredState(ComponentContainer thing, SerializableInternalCC? old)
    {
        Log.Warning($"{thing.Node.Path} with id {thing.Id} has no record that fits it, and begins as authored.");
        thing.MySICC!.Save();
        if (thing.MySICC is SerializableBaseCC fresh && old is SerializableBaseCC placed) fresh.TakePlaceOf(placed);
    }

    // Holders before what they hold, which asks for them.
    void SpawnAmong(RecordStore store, string title)
    {
        TrySpawnCharacters(store, title, spawnHeldCharacters: false);
        TrySpawnCharacters(store, title, spawnHeldCharacters: true);
        foreach (var record in store.Records.OfType<SerializableBaseCC>().ToList())
            if (record is not SerializableCharacter && IsIn(record, store, title)) SpawnIfDue(record);
    }

    // Spawns the most recently played-with characters first; those that do not fit go to the sidewalk.
    void TrySpawnCharacters(RecordStore store, string title, bool spawnHeldCharacters)
    {
        var due = store.Records.OfType<SerializableCharacter>()
            .Where(record => record.MyCC is null && IsIn(record, store, title))
            .Where(record => (record.HoldingCharacter is not null) == spawnHeldCharacters)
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

    // The ids for a thing's parts. An authored thing's come from the content, and survive a change of template. A spawned thing's
    // parts are matched to the record by order, or by kind if their number has changed.
    List<IDcomponent> PartIds(SerializableBaseCC record, List<ComponentContainer> parts)
    {
        if (record.Id.FindTraveller() is { } traveller && traveller.Parts.Count == parts.Count) return traveller.Parts;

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
        var count = 0;
        var whole = record as SerializableBaseCC ?? record.MyCC?.GetBaseObject()?.MySICC as SerializableBaseCC;

        // The limit on count ends the loop if damaged records carry each other in a ring.
        for (; whole?.ParentID is not null && count < bound.Count; count++)
            whole = world.FindInPlay(whole.ParentID)?.GetBaseObject()?.MySICC as SerializableBaseCC;
        return count;
    }
}
