using System.Globalization;

namespace Quarn.Online;

/// <summary>Remote values for trying things: the product's defaults, with overrides that are kept in the preferences.</summary>
public sealed class MockupRemoteConfigs
{
    const string PreferencePrefix = "faked_remote_configs_";

    Dictionary<string, object>? mockupConfigs;

    static List<VornRemoteConfig> Entries => PlaysetPlugin.CurrentApp.Product.RemoteConfigs;

    public static Dictionary<string, object> GetRemoteConfigs() =>
        Game.State<MockupRemoteConfigs>().mockupConfigs ??= Entries.ToDictionary(
            entry => entry.Key,
            entry => entry.Parse(Game.Preferences.GetText(PreferencePrefix + entry.Key, entry.DefaultValue)));

    /// <summary>A key that the product lacks is added, for this run.</summary>
    public static void RefreshConfigValue(string key, object value)
    {
        var text = Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
        GetRemoteConfigs()[key] = Entries.Find(entry => entry.Key == key) is { Key: not null } known ? known.Parse(text) : value;
        Game.Preferences.Set(PreferencePrefix + key, text);
    }

    public static void ResetToDefaults()
    {
        foreach (var entry in Entries) Game.Preferences.Delete(PreferencePrefix + entry.Key);
        Game.State<MockupRemoteConfigs>().mockupConfigs = null;
    }
}
