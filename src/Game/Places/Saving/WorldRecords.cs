namespace Quarn.Places;

/// <summary>The saved world in memory: a store for each scene, read on first use. An id is in one store at most.</summary>
public sealed class WorldRecords(StateIO files)
{
    readonly StoreFiles storeFiles = new(files);
    readonly OrderedDictionary<string, RecordStore> stores = [];
    readonly Dictionary<string, float> cameraPositions = [];
    bool hasOldFiles;

    public RecordStore Sidewalk => this[PlaysetPlugin.SideWalkTitle];

    public RecordStore Cache => this[PlaysetPlugin.CacheSceneTitle];

    public GlobalSaveMetaData MetaData => field ??= GlobalSaveMetaData.Read(files);

    /// <summary>The camera's x in each place that was visited.</summary>
    public Dictionary<string, float> CameraPositionsDict
    {
        get
        {
            AsSaved(PlaysetPlugin.CacheSceneTitle);
            return cameraPositions;
        }
    }

    /// <summary>Rises with each save.</summary>
    public int CommitCount { get; private set; }

    internal ShippedRecords Shipped { get; } = new();

    /// <summary>The active state of a scene: what was saved of it, and the shipped things that are nowhere yet.</summary>
    public RecordStore this[string title] => Open(title);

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
        var wholes = from.LoadOf(thing).Prepend(thing).ToList();
        thing.NullifyParentIDs();
        thing.LocalPosition = position;
        foreach (var record in wholes.SelectMany(whole => PartsOf(whole).Prepend(whole)).ToList())
        {
            record.Header.CurrentScene = title;
            File(record);
        }
    }

    /// <summary>Removes a record from all stores. To get rid of a thing, use <see cref="OvraDestroyer"/>.</summary>
    public void Remove(IDcomponent id)
    {
        foreach (var store in stores.Values) store.Remove(id);
    }

    /// <summary>Looks for a record in all stores, which may read every file of the world.</summary>
    public SerializableInternalCC? FindSerializableInAnyDictionary(IDcomponent id, out RecordStore? store)
    {
        foreach (var scene in PlaysetPlugin.Locations)
        {
            Open(scene.Title);
            if (scene.ElevatorSceneName is { } elevator) Open(elevator);
        }
        Open(PlaysetPlugin.SideWalkTitle);
        store = AllStores().Find(candidate => candidate.Find(id) is not null);
        return store?.Find(id);
    }

    /// <summary>The highest number of a thing made in play, or on somebody whom the child made. It reads every file.</summary>
    public int FindHighestInstantiatedNumber() => (int)AllStores().SelectMany(store => store.Records).Select(record => record.Id)
        .Concat(AvatarSerializationManager.GetSharedInstance().InstantiatedIDs)
        .Where(id => id.OriginalScene == IDcomponent.Instantiated).Select(id => id.SceneID).DefaultIfEmpty().Max();

    /// <summary>The saved records of all that has not been thrown away. It may read every file of the world.</summary>
    public IEnumerable<SerializableInternalCC> AllInTheWorld() =>
        AllStores().Where(store => store.Title != PlaysetPlugin.CacheSceneTitle).SelectMany(store => store.Records);

    /// <summary>Looks for a record in the stores of the sidewalk, the open place's elevator and the open place.</summary>
    public SerializableInternalCC? FindSerializableInRelevantStateDicts(IDcomponent? id) =>
        Sidewalk.Find(id)
        ?? (Elevator.SceneTitle is { } elevator ? this[elevator].Find(id) : null)
        ?? this[PlaysetPlugin.CurrentSceneName].Find(id);

    internal static string? TitleFor(SerializableInternalCC record) =>
        record.Header is { SideWalkCategory: not CategoryID.None, CurrentScene: not PlaysetPlugin.CacheSceneTitle }
            ? PlaysetPlugin.SideWalkTitle
            : record.Header.CurrentScene;

    /// <summary>Reads a scene's file unless that is done, and brings in the shipped things that are nowhere yet.</summary>
    internal RecordStore Open(string title)
    {
        var store = AsSaved(title);
        if (!store.IsComplete) Complete(store);
        return store;
    }

    /// <summary>A scene's store, which on first use holds only what its file held.</summary>
    internal RecordStore AsSaved(string title) => stores.GetValueOrDefault(title) ?? (stores[title] = Read(title));

    internal List<SerializableInternalCC> PartsOf(SerializableInternalCC whole)
    {
        var ids = (whole as SerializableBaseCC)?.Hierarchy ?? [];
        return [.. ids.SelectMany(id => stores.Values.Select(store => store.Find(id))).OfType<SerializableInternalCC>()];
    }

    /// <summary>The records of what was saved directly on or in a thing whose store has been read.</summary>
    internal List<SerializableBaseCC> CarriedBy(IDcomponent holder)
    {
        Open(PlaysetPlugin.SideWalkTitle);
        return [.. stores.Values.Where(store => store.Title != PlaysetPlugin.CacheSceneTitle)
            .SelectMany(store => store.Records.OfType<SerializableBaseCC>()).Where(record => record.ParentBaseID == holder)];
    }

    internal void Put(SerializableInternalCC record, RecordStore target)
    {
        if (target.Find(record.Id) != record) Remove(record.Id);
        target.Put(record);
    }

    /// <summary>If a file of an older version was read, reads, migrates and rewrites all such files.</summary>
    internal void RewriteOldFiles()
    {
        if (hasOldFiles) Commit(otherFiles: []);
    }

    /// <summary>Writes the stores that have changed, together with the other files: all or nothing.</summary>
    internal void Commit(Dictionary<string, byte[]> otherFiles) =>
        Commit(ChangedStores().ToDictionary(store => store, store => ToFile(store).ToBytes(store.Title)), otherFiles);

    /// <summary>Writes these stores as the bytes say, together with the other files: all or nothing.</summary>
    internal void Commit(Dictionary<RecordStore, byte[]> written, Dictionary<string, byte[]> otherFiles)
    {
        var save = new Dictionary<string, byte[]>(otherFiles);
        foreach (var (store, bytes) in written)
        {
            save[FilePaths.ActiveStatePathForScene(store.Title)] = bytes;
            MetaData.LastWritten[store.Title] = RecordTable.ChecksumOfFile(bytes);
            store.IsChanged = false;
        }
        save[FilePaths.SaveMetaData] = MetaData.ToBytes();
        files.Commit(save);
        CommitCount++;
    }

    /// <summary>The stores that the next save has to write.</summary>
    internal List<RecordStore> ChangedStores()
    {
        if (hasOldFiles) OvraSaveMigration.DoMigration(AllStores().FindAll(store => store.IsOld), Shipped);
        hasOldFiles = false;

        // Once written, a stale store looks fresh, so first remove its records of things that are in other stores by now.
        stores.Values.Where(store => store is { IsChanged: true, IsStale: true, IsComplete: false }).ToList().ForEach(Complete);
        return [.. stores.Values.Where(store => store.IsChanged)];
    }

    /// <summary>The store as it is now: what comes and goes later does not change the file.</summary>
    internal SceneFile ToFile(RecordStore store) => new()
    {
        Records = [.. store.Records],
        CameraPositions = store.Title == PlaysetPlugin.CacheSceneTitle ? cameraPositions : null,
        HighestID = store.HighestID,
        Layout = store.Layout,
    };

    /// <summary>Records outlive their things, and must not keep a whole place in memory.</summary>
    internal void LetGoOfDestroyedThings()
    {
        foreach (var record in stores.Values.SelectMany(store => store.Records))
            if (!record.MyCC.Exists()) record.MyCC = null;
        Shipped.Forget();
    }

    /// <summary>Empties every store. The counter of new ids is kept, since the joined files may hold such ids.</summary>
    /// <returns>The files that belonged to the old world.</returns>
    internal List<string> Clear()
    {
        var titles = storeFiles.Titles.Union(stores.Keys).ToList();
        foreach (var title in titles) stores[title] = new(title); // Not read again: the disk may refuse to put them aside.
        cameraPositions.Clear();
        MetaData.RemotelyTrashedIDs.Clear();
        MetaData.LastWritten.Clear();
        hasOldFiles = false;
        return [.. titles.Select(FilePaths.ActiveStatePathForScene), FilePaths.SaveMetaData];
    }

    RecordStore Read(string title)
    {
        var (file, isStale) = storeFiles.Read(title, MetaData.LastWritten.TryGetValue(title, out var checksum) ? checksum : null);
        if (file is null) return new(title);

        var store = new RecordStore(title)
        {
            IsStale = isStale,
            HighestID = file.HighestID,
            Layout = file.Layout,
            FileVersion = file.Version,
        };
        file.Records.ForEach(store.Put);
        store.IsChanged = file.NeedsWriting;
        hasOldFiles |= store.IsOld;
        foreach (var (place, x) in file.CameraPositions ?? []) cameraPositions[place] = x;
        return store;
    }

    // Adds what is in no store: first from files that could not be read in time, then the default records of shipped things. This
    // covers the first visit, new content and lost records alike.
    void Complete(RecordStore store)
    {
        store.IsComplete = true;
        var others = new Lazy<List<RecordStore>>(() => AllStores().FindAll(other => other != store));
        bool LivesElsewhere(IDcomponent id) => others.Value.Exists(other => other.Find(id) is not null);

        if (store.IsStale)
            foreach (var id in store.Records.Select(record => record.Id).Where(LivesElsewhere).ToList()) store.Remove(id);

        foreach (var record in storeFiles.TakeBack(store.Title))
            if (store.Find(record.Id) is null && !LivesElsewhere(record.Id)) store.Put(record);

        var shipped = DefaultStates.Read(store.Title);
        store.HighestID = shipped.HighestID;
        ChangedContent.MoveFixedThings(store, shipped.Records.OfType<SerializableBaseCC>());

        var added = shipped.Records.FindAll(record => store.Find(record.Id) is null && !LivesElsewhere(record.Id));

        // What is new in a place where a child has played comes as what was thrown away does: beside what has its spot by now.
        var hasBeenVisited = store.Layout.Ground != 0;
        added.ForEach((hasBeenVisited ? AsSaved(PlaysetPlugin.CacheSceneTitle) : store).Put);
        if (store.Title == PlaysetPlugin.SideWalkTitle)
            foreach (var newcomer in added.OfType<SerializableCharacter>()) newcomer.DrawFirstTimeStamp();
        PlaysetSceneSaveUtils.TrashClothesOfOthers(added);
    }

    List<RecordStore> AllStores()
    {
        foreach (var title in storeFiles.Titles) AsSaved(title);
        return [.. stores.Values];
    }
}
