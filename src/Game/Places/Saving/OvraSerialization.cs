using System.Diagnostics;

namespace Quarn.Places;

/// <summary>Loads the open place from its records, and saves it into them. See the README beside this.</summary>
public sealed class OvraSerialization : IWorldSave, IDisposable
{
    const string CounterKey = "VornInstantiatedIDCounter";

    readonly StateIO files = new(Game.Platform.Data);
    readonly List<ComponentContainer> stillLoading = [];

    public OvraSerialization()
    {
        Records = new(files);
        Game.Scenes.Unloaded += _ => LeavePlace();
    }

    /// <summary>
    /// Raised before the records are saved. The argument is true for a pause, false when the child leaves the place.
    /// </summary>
    public event Action<bool>? GoingToSaveWorld;

    /// <summary>Raised one step after a load, when the loaded things have settled.</summary>
    public event Action? OnLoadedAll;

    public static OvraSerialization Instance => Game.State<OvraSerialization>();

    public WorldRecords Records { get; }

    /// <summary>The saved things of the open place, by their ids.</summary>
    public Dictionary<IDcomponent, ComponentContainer> ComponentContainersInPlay { get; } = [];

    /// <summary>
    /// The open place has loaded completely. Until then nothing is saved, so that half a place never replaces a whole one.
    /// </summary>
    public bool IsLoaded { get; private set; }

    /// <summary>The last save has not reached the disk yet.</summary>
    public bool IsWriting => files.IsWriting;

    /// <summary>How long the last save held the game up.</summary>
    public TimeSpan LastSaveTime { get; private set; }

    /// <summary>How long it took to read the open place's state, make its things and put them where they were.</summary>
    public TimeSpan LastLoadTime { get; private set; }

    int Counter => Math.Max(Records.MetaData.InstantiatedUniqueIDcounter, Game.Preferences.GetInt(CounterKey));

    public ComponentContainer? FindInPlay(IDcomponent? id) =>
        id is null ? null : ComponentContainersInPlay.GetValueOrDefault(id).OrNull();

    public uint GetNewInstantiatedID()
    {
        var next = Counter == int.MaxValue ? 0 : Counter + 1;
        Game.Preferences.Set(CounterKey, Records.MetaData.InstantiatedUniqueIDcounter = next);
        return (uint)next;
    }

    public void LoadWorld()
    {
        var began = Stopwatch.GetTimestamp();
        var title = PlaysetPlugin.CurrentSceneName;
        if (Game.MainCamera is { } camera && Records.CameraPositionsDict.TryGetValue(title, out var x)) camera.Node.X = x;

        var load = new RecordLoad(this);
        load.BindBuiltPlace(title);
        load.SpawnThingsOf(title);
        load.SpawnSidewalkStuff(title);
        Finish(load);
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

    public void SaveWorld(bool isPause)
    {
        if (!IsLoaded) return;

        var began = Stopwatch.GetTimestamp();
        var title = PlaysetPlugin.CurrentSceneName;
        Guarded.Raise(GoingToSaveWorld, isPause, "going to save the world");
        if (Game.MainCamera is { } camera) Records.CameraPositionsDict[title] = camera.Node.X;

        SceneDepthHandler.Instance.NumberGroups();
        var things = new List<ComponentContainer>();
        foreach (var root in Game.Scenes.Active.Roots) root.GetAllInChildren(includeInactive: true, things);
        Capture(things);
        Records.Commit(title);
        LastSaveTime = Stopwatch.GetElapsedTime(began);
    }

    /// <summary>
    /// Saves and files the records of a thing, its parts and what it carries, before it is put away during play.
    /// </summary>
    public void SaveCC(ComponentContainer thing) =>
        Capture(thing.Node.GetAllInChildren<ComponentContainer>(includeInactive: true));

    /// <summary>Takes a thing that was put away out of play, so that its record can spawn it again.</summary>
    public void RemoveCC(ComponentContainer thing)
    {
        ComponentContainersInPlay.Remove(thing.MySaveState.MyID);
        thing.MySICC?.MyCC = null;
    }

    public void DestroyWorldData()
    {
        IsLoaded = false;
        Records.DestroyAll();
    }

    public void WaitUntilWritten() => files.WaitUntilWritten();

    public void Dispose() => files.Dispose();

    void Finish(RecordLoad load)
    {
        stillLoading.AddRange(load.LoadAll());
        SceneDepthHandler.Instance.Run(LoadedAll());
    }

    // Waits a step, so that things still count as loading while they start and their holders are told of them.
    IEnumerator<Wait> LoadedAll()
    {
        yield return Wait.NextStep;

        foreach (var thing in stillLoading)
        {
            thing.LoadedThis = LoadType.LOADED;
            if (thing is { IsBaseObject: true, MySICC: SerializableBaseCC { IsActive: false } }) thing.Node.Active = false;
        }
        stillLoading.Clear();
        Guarded.Raise(OnLoadedAll, "having loaded all");
    }

    void Capture(List<ComponentContainer> things)
    {
        things.RemoveAll(thing => !thing.MySaveState.IsSaved);
        foreach (var thing in things)
        {
            try
            {
                var record = thing.MySICC ?? thing.BindNewRecord();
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
        stillLoading.Clear();
        ComponentContainersInPlay.Clear();
        Records.LetGoOfDestroyedThings();
    }
}
