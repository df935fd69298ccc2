namespace Quarn.Places;

/// <summary>One season's decorations in one place.</summary>
public sealed class SeasonInfo
{
    /// <summary>The remote value that says whether the season runs; also the season's id.</summary>
    [Authored] public string RemoteConfigBooleanKey = "";

    [Authored] public List<Node> Decorations = [];

    string Preference => $"{RemoteConfigBooleanKey}_enabled";

    public bool GetActiveState() => RemoteConfigManager.Instance.TryGetValue(RemoteConfigBooleanKey, out bool runs) && runs;

    /// <summary>The child's choice, for this season in all places.</summary>
    public bool GetEnabledState() => Game.Preferences.GetInt(Preference, 1) == 1;

    public void SetEnabledState(bool on) => Game.Preferences.Set(Preference, on ? 1 : 0);

    public bool IsVisible() => Decorations is [{ Active: true }, ..];

    public void SetVisible(bool on)
    {
        foreach (var decoration in Decorations) decoration.OrNull()?.Active = on;
    }
}
