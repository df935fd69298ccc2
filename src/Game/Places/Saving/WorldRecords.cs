namespace Quarn.Places;

/// <summary>The saved world in memory: a store for each scene, read on first use. An id is in one store at most.</summary>
public sealed class WorldRecords(StateIO files)
{
    readonly Dictionary<string, RecordStore> stores = [];
    readonly Dictionary<string, float> cameraPositions = [];

    public RecordStore Sidewalk => this[PlaysetPlugin.SideWalkTitle];

    public RecordStore Cache => this[PlaysetPlugin.CacheSceneTitle];

    public GlobalSaveMetaData MetaData => field ??= files.Read(FilePaths.SaveMetaData, GlobalSaveMetaData.Read, out _) ?? new();

    /// <summary>The camera's x in each place that was visited.</summary>
    public Dictionary<string, float> CameraPositionsDict
    {
        get
        {
            AsSaved(PlaysetPlugin.CacheSceneTitle);
            return cameraPositions;
        }
    }

    /// <summary>
    /// The active state of a scene: its saved records, plus the default records of things that are in no store yet.
    /// </summary>
    public RecordStore this[string title]
    {
        get
        {
            var store = AsSaved(title);
            if (!store.IsComplete) Complete(store);
            return store;
        }
    }

    /// <summary>Files a record by its header: with the characters if it has a category, else in its current scene.</summary>
    public void File(SerializableInternalCC record)
    {
        var title = TitleFor(record) ?? throw new InvalidOperationException($"Object {record} sits in faulty scene");
        Put(record, this[title]);
    }

    /// <summary>
    /// Moves the records of a thing that is not in play, with its parts and what it carries, to stand free in another place.
    /// </summary>
    public void Move(SerializableBaseCC thing, string title, Vector2 position)
    {
        var from = AllStores().First(store => store.Find(thing.Id) == thing);
        var wholes = thing.SerializableDepthSort.AttachedBases
            .Select(from.Find).OfType<SerializableBaseCC>().Prepend(thing).ToList();
        thing.NullifyParentIDs();
        thing.LocalPosition = position;
        foreach (var record in wholes.SelectMany(whole => whole.Hierarchy.Select(from.Find).Prepend(whole)).ToList())
        {
            if (record is null) continue;

            record.Header.CurrentScene = title;
            File(record);
        }
    }

    /// <summary>Forgets a thing for good: an authored one does not come back from the default state.</summary>
    public void Drop(IDcomponent id)
    {
        foreach (var store in stores.Values) store.Remove(id);
        if (id.OriginalScene is not (null or IDcomponent.Instantiated)) MetaData.RemotelyTrashedIDs.Add(id);
    }

    /// <summary>Looks for a record in all stores, which may read every file of the world.</summary>
    public SerializableInternalCC? FindSerializableInAnyDictionary(IDcomponent id, out RecordStore? store)
    {
        foreach (var scene in PlaysetPlugin.Locations) _ = this[scene.Title];
        _ = Sidewalk;
        store = AllStores().Find(candidate => candidate.Find(id) is not null);
        return store?.Find(id);
    }

    /// <summary>Looks for a record in the sidewalk's store and in the open place's.</summary>
    public SerializableInternalCC? FindSerializableInRelevantStateDicts(IDcomponent? id) =>
        Sidewalk.Find(id) ?? this[PlaysetPlugin.CurrentSceneName].Find(id);

    internal static string? TitleFor(SerializableInternalCC record) =>
        record.Header is { SideWalkCategory: not CategoryID.None, CurrentScene: not PlaysetPlugin.CacheSceneTitle }
            ? PlaysetPlugin.SideWalkTitle
            : record.Header.CurrentScene;

    internal void Put(SerializableInternalCC record, RecordStore target)
    {
        if (target.Find(record.Id) == record) return;

        foreach (var store in stores.Values) store.Remove(record.Id);
        MetaData.RemotelyTrashedIDs.Remove(record.Id);
        target.Put(record);
    }

    /// <summary>Writes the open place, the characters, the cache and whatever else has changed, all or nothing.</summary>
    internal void Commit(string openTitle)
    {
        this[openTitle].IsChanged = Sidewalk.IsChanged = Cache.IsChanged = true;

        // Once written, a stale store looks fresh, so first remove its records of things that are in other stores by now.
        var stale = stores.Values.Where(store => store is { IsChanged: true, IsStale: true, IsComplete: false }).ToList();
        stale.ForEach(Complete);

        var changed = stores.Values.Where(store => store.IsChanged).ToList();
        var save = changed.ToDictionary(store => FilePaths.ActiveStatePathForScene(store.Title), ToBytes);
        save[FilePaths.SaveMetaData] = MetaData.ToBytes();

        files.Commit(save);
        foreach (var store in changed) store.IsChanged = false;
    }

    /// <summary>Records outlive their things, and must not keep a whole place in memory.</summary>
    internal void LetGoOfDestroyedThings()
    {
        foreach (var record in stores.Values.SelectMany(store => store.Records))
            if (!record.MyCC.Exists()) record.MyCC = null;
    }

    /// <summary>Resets every place. The counter of new ids is kept, since files that are not deleted may hold such ids.</summary>
    internal void DestroyAll()
    {
        files.WaitUntilWritten();
        MetaData.RemotelyTrashedIDs.Clear();
        var titles = TitlesOnDisk().Union(stores.Keys).ToList();
        var save = titles.ToDictionary(FilePaths.ActiveStatePathForScene, _ => Array.Empty<byte>());
        save[FilePaths.SaveMetaData] = MetaData.ToBytes();

        files.Commit(save);
        files.WaitUntilWritten();
        foreach (var title in titles) stores[title] = new(title); // Not read again: the disk may have refused to delete.
        cameraPositions.Clear();
    }

    byte[] ToBytes(RecordStore store) => new SceneFile
    {
        Records = [.. store.Records],
        CameraPositions = store.Title == PlaysetPlugin.CacheSceneTitle ? cameraPositions : null,
        HighestID = store.HighestID,
    }.ToBytes();

    RecordStore AsSaved(string title) => stores.GetValueOrDefault(title) ?? (stores[title] = Read(title));

    RecordStore Read(string title)
    {
        var path = FilePaths.ActiveStatePathForScene(title);
        var file = files.Read(path, Parse, out var isStale) ?? new();
        var store = new RecordStore(title) { IsStale = isStale, HighestID = file.HighestID };
        file.Records.ForEach(store.Put);
        store.IsChanged = file.Losses.Count > 0;
        foreach (var (place, x) in file.CameraPositions ?? []) cameraPositions[place] = x;
        return store;

        SceneFile Parse(byte[] bytes)
        {
            var parsed = SceneFile.Read(bytes, title, hasCameraPositions: title == PlaysetPlugin.CacheSceneTitle);
            if (parsed.Losses.Count == 0) return parsed;

            Log.Error($"{path} is put aside, and loaded in part: {string.Join("; ", parsed.Losses)}", withStackTrace: false);
            files.PutAside(path, bytes);
            return parsed;
        }
    }

    // Adds the default record of each thing that is in no store. This covers the first visit, new content and lost records alike.
    void Complete(RecordStore store)
    {
        store.IsComplete = true;
        var others = new Lazy<List<RecordStore>>(() => AllStores().FindAll(other => other != store));
        bool LivesElsewhere(IDcomponent id) => others.Value.Exists(other => other.Find(id) is not null);

        if (store.IsStale)
            foreach (var id in store.Records.Select(record => record.Id).Where(LivesElsewhere).ToList()) store.Remove(id);

        var shipped = DefaultStates.Read(store.Title);
        store.HighestID = shipped.HighestID;
        foreach (var record in shipped.Records)
        {
            if (store.Find(record.Id) is not null || MetaData.RemotelyTrashedIDs.Contains(record.Id)) continue;
            if (LivesElsewhere(record.Id)) continue;

            if (store.Title == PlaysetPlugin.SideWalkTitle) (record as SerializableCharacter)?.DrawFirstTimeStamp();
            store.Put(record);
        }
    }

    List<RecordStore> AllStores()
    {
        foreach (var title in TitlesOnDisk()) AsSaved(title);
        return [.. stores.Values];
    }

    IEnumerable<string> TitlesOnDisk() =>
        files.List(FilePaths.ActiveStates).Select(FilePaths.SceneTitleOf).OfType<string>().Distinct();
}
