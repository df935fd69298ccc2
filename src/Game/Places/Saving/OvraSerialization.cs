using System.Diagnostics;

namespace Quarn.Places;

/// <summary>Loads the open place from its records, and saves it into them. See the README beside this.</summary>
public sealed class OvraSerialization : IWorldSave, IDisposable
{
    const string CounterKey = "VornInstantiatedIDCounter";

    // A link can ask for any position. The place's own ends stop the camera, but only where numbers are still exact.
    const float FarthestCamera = 1000f;

    readonly StateIO files = new(Game.Platform.Data);

    public OvraSerialization()
    {
        Records = new(files);
        Game.Scenes.Unloaded += _ => LeavePlace();
    }

    /// <summary>
    /// Raised before the records are saved. The argument is true for a pause, false when the child leaves the place.
    /// </summary>
    public event Action<bool>? GoingToSaveWorld;

    /// <summary>Raised one step after the place has loaded, when the loaded things have settled.</summary>
    public event Action? OnLoadedAll;

    public static OvraSerialization Instance => Game.State<OvraSerialization>();

    public WorldRecords Records { get; private set; }

    /// <summary>The saved things of the open place, by their ids.</summary>
    public Dictionary<IDcomponent, ComponentContainer> ComponentContainersInPlay { get; } = [];

    /// <summary>
    /// The open place has loaded completely. Until then nothing is saved, so that half a place never replaces a whole one.
    /// </summary>
    public bool IsLoaded { get; private set; }

    /// <summary>The last save has not reached the disk yet.</summary>
    public bool IsWriting => files.IsWriting;

    public bool IsFailing => files.IsFailing;

    /// <summary>How long the last save held the game up.</summary>
    public TimeSpan LastSaveTime { get; private set; }

    /// <summary>How long it took to read the open place's state, make its things and put them where they were.</summary>
    public TimeSpan LastLoadTime { get; private set; }

    public string? SavedWorldKey => Records.MetaData.WorldKey;

    List<ISavedWithWorld> JoinedFiles => field ??= Game.AllStates<ISavedWithWorld>();

    int Counter => Math.Max(Records.MetaData.InstantiatedUniqueIDcounter, Game.Preferences.GetInt(CounterKey));

    /// <summary>Whether a record with this current scene is in the open place or in its elevator.</summary>
    public static bool IsInOpenScene(string? scene) =>
        scene is not null && (scene == PlaysetPlugin.CurrentSceneName || scene == Elevator.SceneTitle);

    public ComponentContainer? FindInPlay(IDcomponent? id) =>
        id is null ? null : ComponentContainersInPlay.GetValueOrDefault(id).OrNull() ?? Elevator.FindConstant(id);

    public uint GetNewInstantiatedID()
    {
        if (Records.MetaData.InstantiatedUniqueIDcounter == 0)
            Records.MetaData.InstantiatedUniqueIDcounter = Records.FindHighestInstantiatedNumber();
        var next = Counter == int.MaxValue ? 0 : Counter + 1;
        Records.MetaData.InstantiatedUniqueIDcounter = next;
        Game.Preferences.Set(CounterKey, next);
        return (uint)next;
    }

    public void LoadWorld()
    {
        var began = Stopwatch.GetTimestamp();
        var title = PlaysetPlugin.CurrentSceneName;
        if (Game.MainCamera is { } camera && Records.CameraPositionsDict.TryGetValue(title, out var x))
            camera.Node.X = Math.Clamp(x, -FarthestCamera, FarthestCamera);

        Diagnostics.Save();
        string[] titles = Elevator.SceneTitle is { } elevator ? [title, elevator] : [title];
        var stores = Array.ConvertAll(titles, Records.Open);
        Records.Open(PlaysetPlugin.SideWalkTitle);
        Records.Open(PlaysetPlugin.CacheSceneTitle);
        Records.RewriteOldFiles();
        foreach (var store in stores) PlaysetSceneSaveUtils.ResolveRemoteTrashes(store);
        PlaysetSceneSaveUtils.TrashLoadOfRemovedCharacters();
        var returned = ParkedThings.PopulateWithCachedTrashedCCs(Records, title);

        var hasGroundChanged = ChangedContent.NoteGround(Records[title]);
        var load = new RecordLoad(this);
        load.BindBuiltPlace();
        foreach (var each in titles)
        {
            load.SpawnThingsOf(each);
            load.SpawnSidewalkStuff(each);
        }
        var loaded = Finish(load, isWholePlace: true);
        SceneDepthHandler.Instance.Run(ParkedThings.MakeRoom(returned));
        if (hasGroundChanged) ChangedContent.BringInAndLand(loaded);
        IsLoaded = true;
        LastLoadTime = Stopwatch.GetElapsedTime(began);
    }

    /// <summary>
    /// Spawns into the open place those of the records whose <see cref="SerializableBaseCC.ShouldSpawn"/> is true.
    /// </summary>
    public void Spawn(IEnumerable<SerializableBaseCC> records)
    {
        var load = new RecordLoad(this);
        foreach (var record in records) load.TrySpawn(record);
        Finish(load);
    }

    /// <summary>Brings somebody of any place into play, with all that they wear and hold.</summary>
    /// <param name="prepare">Called with the new character before its record loads.</param>
    public void SpawnWithLoad(SerializableCharacter record, Action<ComponentContainer> prepare)
    {
        var load = new RecordLoad(this);
        load.SpawnWithLoad(record);
        if (record.MyCC is { } person) prepare(person);
        Finish(load);
    }

    public void SaveWorld(bool isPause)
    {
        if (!IsLoaded) return;

        var began = Stopwatch.GetTimestamp();
        PrepareSave(isPause);
        Capture(ThingsToSave());
        Commit();
        LastSaveTime = Stopwatch.GetElapsedTime(began);
    }

    public IEnumerator<Wait> SaveDuringPlay() => new SaveDuringPlay(this).Run();

    /// <summary>
    /// Saves the joined files and the changed records, where no place is open: on the map, in a creator tool. In a place it does
    /// nothing, for they must go with that place's own next save.
    /// </summary>
    public void SaveOutsidePlaces()
    {
        if (LoadWorldHandler.Current is not null) return;

        Tell(JoinedFiles, file => file.PrepareSave());
        Commit();
    }

    /// <summary>Reads a joined file, or else its last good copy. One that the parser refuses is reported and put aside.</summary>
    /// <param name="failure">What the report says: "Error while reading gift data ".</param>
    public T? ReadFile<T>(string path, Func<byte[], T> parse, string failure) where T : class
    {
        files.WaitUntilWritten();
        return files.ReadNewest(path, parse, failure) ?? files.ReadLastGood(path, parse, failure);
    }

    /// <summary>Another program held the joined file when it was last wanted. It may be free by now.</summary>
    public bool IsUnread(string path) => files.IsUnread(path);

    /// <summary>
    /// The content of joined files that another program held when they were wanted. What is missing from the file of today is
    /// added to it, and goes out with the next save.
    /// </summary>
    public List<T> TakeBack<T>(string path, Func<byte[], T> parse, string failure) where T : class =>
        files.TakeBack(path, parse, failure);

    /// <summary>Saves and files the records of a thing, its parts and its load, before it is put away during play.</summary>
    public void SaveCC(ComponentContainer thing) =>
        Capture(thing.Node.GetAllInChildren<ComponentContainer>(includeInactive: true));

    /// <summary>Takes a thing that was put away out of play, so that its record can spawn it again.</summary>
    public void RemoveCC(ComponentContainer thing)
    {
        ComponentContainersInPlay.Remove(thing.Id);
        thing.MySICC?.MyCC = null;
    }

    public void DestroyWorldData(bool withJoinedFiles = false)
    {
        IsLoaded = false;
        Game.Preferences.Set(StartUpSteps.ShowResetButtonKey, 0);
        files.WaitUntilWritten();

        var oldFiles = Records.Clear();
        if (withJoinedFiles)
        {
            oldFiles.AddRange(JoinedFiles.Select(file => file.FilePath));
            Tell(JoinedFiles, file => file.Forget());
        }
        Tell(Game.AllStates<IResetsWithWorld>(), each => each.ResetWithWorld());
        files.Retire(oldFiles);
        Commit();
        files.WaitUntilWritten();
    }

    /// <summary>
    /// Puts the world and the joined files aside, and these files in their place: all or nothing. Call it between two scenes.
    /// </summary>
    public void ReplaceWorld(IReadOnlyDictionary<string, byte[]> newFiles)
    {
        files.WaitUntilWritten();
        Tell(Game.AllStates<IResetsWithWorld>(), each => each.ResetWithWorld());
        files.Retire([.. Records.Clear(), .. JoinedFiles.Select(file => file.FilePath)]);
        files.Commit(newFiles);
        files.WaitUntilWritten();

        Records = new(files);
        Tell(JoinedFiles, file => file.ReadAgain());
    }

    public void WaitUntilWritten() => files.WaitUntilWritten();

    public void Dispose() => files.Dispose();

    /// <param name="isPause">Null while play goes on, when nothing may come to rest.</param>
    internal void PrepareSave(bool? isPause)
    {
        var title = PlaysetPlugin.CurrentSceneName;
        Tell(JoinedFiles, file => file.PrepareSave());
        if (isPause is { } pause) Guarded.Raise(GoingToSaveWorld, pause, "going to save the world");
        if (Game.MainCamera is { } camera) Records.CameraPositionsDict[title] = camera.Node.X;
        SceneDepthHandler.Instance.NumberGroups();
        Records[title].IsChanged = Records.Cache.IsChanged = true; // For the ground and the camera, also in an empty place.
    }

    /// <summary>The open place's things and their parts.</summary>
    internal List<ComponentContainer> ThingsToSave()
    {
        var things = new List<ComponentContainer>();
        foreach (var root in Game.Scenes.Active.Roots) root.GetAllInChildren(includeInactive: true, things);
        return things;
    }

    // A joined class that throws must not keep the world from being saved or reset.
    static void Tell<T>(List<T> all, Action<T> call) where T : notnull
    {
        foreach (var each in all) Guarded.Raise(call, each, $"saving or resetting {each.GetType().Name}");
    }

    internal void Commit(Dictionary<RecordStore, byte[]> written) => Records.Commit(written, TakeOtherFiles());

    void Commit() => Records.Commit(TakeOtherFiles());

    Dictionary<string, byte[]> TakeOtherFiles()
    {
        Diagnostics.Save();
        var joined = new Dictionary<string, byte[]>();
        Tell(JoinedFiles, file =>
        {
            if (file.TakeChanges() is { } bytes) joined[file.FilePath] = bytes;
        });
        return joined;
    }

    List<ComponentContainer> Finish(RecordLoad load, bool isWholePlace = false)
    {
        var loaded = load.LoadAll();
        SceneDepthHandler.Instance.Run(LoadedAll(loaded, isWholePlace));
        return loaded;
    }

    // Waits a step, so that things still count as loading while they start and their holders are told of them.
    IEnumerator<Wait> LoadedAll(List<ComponentContainer> loaded, bool isWholePlace)
    {
        yield return Wait.NextStep;

        foreach (var thing in loaded.Where(thing => thing.Exists()))
        {
            thing.LoadedThis = LoadType.LOADED;
            if (thing is { IsBaseObject: true, MySICC: SerializableBaseCC { IsActive: false } }) thing.Node.Active = false;
        }
        if (isWholePlace) Guarded.Raise(OnLoadedAll, "having loaded all");
    }

    internal void Capture(List<ComponentContainer> things)
    {
        // Who was put away in this step is saved already, and still in the tree until the step ends.
        things.RemoveAll(thing => !thing.MySaveState.IsSaved || thing.DestroyedBySidewalk);
        foreach (var thing in things)
        {
            try
            {
                var record = thing.GetRecord();
                record.Save();
                Records.File(record);
            }
            catch (Exception error)
            {
                Log.Exception(error, $"Saving {thing.Node.Path}");
            }
        }
        foreach (var thing in things) thing.MySICC?.HasUpdatedSceneAndSidewalkCategory = false;
    }

    void LeavePlace()
    {
        IsLoaded = false;
        ComponentContainersInPlay.Clear();
        Records.LetGoOfDestroyedThings();
    }
}
