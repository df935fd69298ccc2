namespace Quarn.Online;

/// <summary>The values that switch features on and off without a new version of the game, such as the seasons.</summary>
public sealed class RemoteConfigManager : Singleton<RemoteConfigManager>
{
    Dictionary<string, object>? stateDictionary;

    /// <summary>For now these are the product's own defaults.</summary>
    public static Dictionary<string, object> GetRemoteConfigs() =>
        PlaysetPlugin.CurrentApp.Product.RemoteConfigs.ToDictionary(entry => entry.Key, entry => entry.Value);

    public void Refresh() => stateDictionary = GetRemoteConfigs();

    public bool TryGetValue<T>(string key, out T? value)
    {
        stateDictionary ??= GetRemoteConfigs();
        var isKnown = stateDictionary.TryGetValue(key, out var found);
        value = found is T typed ? typed : default;
        if (!isKnown) Log.Error($"Could not find remote config setup for key: {key}");
        else if (found is not T) Log.Error($"Trying to fetch remote config of faulty type: {typeof(T).Name} for key: {key}");
        return found is T;
    }
}
