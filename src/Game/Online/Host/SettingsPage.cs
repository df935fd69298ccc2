using System.Text.Json;

namespace Quarn.Bramkit;

/// <summary>Shows a row for each setting. The game reads them when the page closes, as after any time away.</summary>
public sealed class SettingsPage : HostSheet
{
    [Authored] public VornView Rows = null!;
    [Authored] public Template ToggleRow = null!;
    [Authored] public Template TextRow = null!;
    [Authored] public Template AddressRow = null!;

    /// <param name="settingsString">See <see cref="AndroidSettings.GetSettingsString"/>.</param>
    public void Show(string settingsString)
    {
        foreach (var (name, type, defaultValue) in JsonSerializer.Deserialize<AndroidSettings.Setting[]>(settingsString) ?? [])
        {
            var template = name == Web.AddressPreference ? AddressRow : type == SettingType.String ? TextRow : ToggleRow;
            var row = template.Instantiate(Rows.Node);
            row.Name = name;
            row.Need<SettingRow>().Show(name, (JsonElement)defaultValue);
        }
    }

    protected override void Closed()
    {
        base.Closed();
        Game.Preferences.Flush();
        World.App.NoticeResumed();
    }
}
