using System.Text.Json;

namespace Quarn.Online;

public enum SettingType { Unknown = 0, Toggle = 1, String = 2, ToggleAlert = 3 }

/// <summary>An entry of the settings page as the product lists it. Its label is the text "SETTING_" and its key.</summary>
public readonly record struct VornSetting(
    [property: Authored] string Key,
    [property: Authored] SettingType Type,
    [property: Authored] string DefaultValue);

/// <summary>What the host's settings page offers. It stores each choice as the preference of that name, 0 meaning off.</summary>
public sealed class AndroidSettings
{
    /// <param name="DefaultValue">A string for a text, else a bool.</param>
    public sealed record Setting(string Name, SettingType Type, object DefaultValue);

    static readonly string[] SwitchesThatBeginOn =
    [
        AudioManager.MusicPreference, OvraMixSettingsFetcher.EnabledKey,
        Bramkit.Controller.ParentsPrefsKey, Bramkit.Controller.PromoPrefsKey,
    ];

    readonly OrderedDictionary<string, Setting> settingsDictionary = [];

    public static bool IsEmpty => Entries.Count == 0;

    static OrderedDictionary<string, Setting> Entries => Game.State<AndroidSettings>().settingsDictionary;

    /// <summary>Replaces an entry of the same name in its place.</summary>
    public static void RegisterSetting(Setting setting) => Entries[setting.Name] = setting;

    /// <summary>Registers the product's list, and then the game's own switches, whatever the product says of them.</summary>
    public static void RegisterSettings(ProductInfo product)
    {
        foreach (var (key, type, text) in product.Settings)
        {
            var isOffered = key switch
            {
                Bramkit.Controller.ParentsPrefsKey => product.ParentsEnabled,
                Bramkit.Controller.PromoPrefsKey => product.PromoEnabled,
                _ => type != SettingType.Unknown,
            };
            object defaultValue = type == SettingType.String ? text : bool.TryParse(text, out var isOn) && isOn;
            if (isOffered) RegisterSetting(new(key, type, defaultValue));
        }
        foreach (var key in SwitchesThatBeginOn) RegisterSetting(new(key, SettingType.Toggle, true));
    }

    /// <summary>The entries as a JSON array, in the order in which they were first registered.</summary>
    public static string GetSettingsString() => JsonSerializer.Serialize(Entries.Values);
}
