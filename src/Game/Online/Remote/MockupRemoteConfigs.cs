using System.Globalization;

namespace Quarn.Online;

/// <summary>Remote values for trying things: the product's defaults, with overrides that are kept in the preferences.</summary>
public static class MockupRemoteConfigs
{
    const string PreferencePrefix = "faked_remote_configs_";

    static List<VornRemoteConfig> Entries => PlaysetPlugin.CurrentApp.Product.RemoteConfigs;

    public static Dictionary<string, object> GetRemoteConfigs() => Entries.ToDictionary(
        entry => entry.Key, entry => entry.Parse(Game.Preferences.GetText(PreferencePrefix + entry.Key, entry.DefaultValue)));

    /// <summary>It counts from the manager's next refresh on.</summary>
    public static void RefreshConfigValue(string key, object value) =>
        Game.Preferences.Set(PreferencePrefix + key, Convert.ToString(value, CultureInfo.InvariantCulture) ?? "");

    public static void ResetToDefaults()
    {
        foreach (var entry in Entries) Game.Preferences.Delete(PreferencePrefix + entry.Key);
    }
}
