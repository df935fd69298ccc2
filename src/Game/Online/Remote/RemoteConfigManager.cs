/*
 * Answers typed lookups from stateDictionary, which Refresh replaces from the mockup's or the
 * host's values before it raises the event. That happens when the component is turned on, after
 * each scene load and on request. A change of mode without a refresh therefore does not show in
 * lookups yet.
 */
namespace Quarn.Online;

/// <summary>The values that switch features on and off without a new version of the game. Each scene gets them afresh.</summary>
public sealed class RemoteConfigManager : Singleton<RemoteConfigManager>
{
    const string ChineseNewYearKey = "CHINESE_NEW_YEAR";

    static readonly (DateTime From, DateTime To) ChineseNewYearInChina = (new(2020, 1, 21), new(2020, 2, 4));

    Dictionary<string, object> stateDictionary = [];

    public event Action<IReadOnlyDictionary<string, object>>? OnRemoteConfigRefreshed;

    public bool IsMockupMode { get; private set; }

    public Dictionary<string, object> GetRemoteConfigs() =>
        IsMockupMode ? MockupRemoteConfigs.GetRemoteConfigs() : HostRemoteConfigs.Get();

    public void SetToMockupMode(bool isMockup, bool refresh)
    {
        IsMockupMode = isMockup;
        if (refresh) Refresh();
    }

    public void Refresh()
    {
        // In mockup mode this is the mockup's own dictionary, so
        // MockupRemoteConfigs.RefreshConfigValue shows in lookups at once, but without the event.
        stateDictionary = GetRemoteConfigs();
        Guarded.Raise(OnRemoteConfigRefreshed, stateDictionary, "refreshing the remote values");
    }

    /// <typeparam name="T">Exactly the value's type: bool, double or string.</typeparam>
    public bool TryGetValue<T>(string key, out T? value)
    {
        var found = Find(key, typeof(T));
        // A boxed double is no int: asking for an int where 5 is stored gives 0, an error in the
        // log and false.
        value = found is T typed ? typed : default;
        if (found is null && stateDictionary.Count == 0) return false; // A product without remote values has everything off.

        if (found is null) Log.Error($"Could not find remote config setup for key: {key}");
        else if (found is not T) Log.Error($"Trying to fetch remote config of faulty type: {typeof(T).Name} for key: {key}");
        return found is T;
    }

    protected override void TurnedOn()
    {
        Refresh();
        World.Scenes.Loaded += RefreshFor;
    }

    protected override void TurnedOff() => World.Scenes.Loaded -= RefreshFor;

    void RefreshFor(Scene scene) => Refresh();

    /// <summary>
    /// For a bool in this region the dates decide, whatever the dictionary holds, in mockup mode
    /// too. Both ends are exclusive, so 3 February is the last day.
    /// </summary>
    object? Find(string key, Type type) => key == ChineseNewYearKey && type == typeof(bool) && Facade.DeviceInfo.Region == "CN"
        ? Game.Time.Local > ChineseNewYearInChina.From && Game.Time.Local < ChineseNewYearInChina.To
        : stateDictionary.GetValueOrDefault(key);
}
