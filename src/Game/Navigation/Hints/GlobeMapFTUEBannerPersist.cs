namespace Quarn.Navigation;

/// <summary>Remembers how often a banner was shown, and whether it was tapped.</summary>
/// <param name="maxShowCount">The banner is shown once more than this.</param>
public sealed class GlobeMapFTUEBannerPersist(int maxShowCount, string showCountKey, string dontShowAgainKey)
{
    public bool HasBeenTapped => Game.Preferences.GetInt(dontShowAgainKey) != 0;

    public bool HasBeenHidden => HasBeenTapped || Game.Preferences.GetInt(showCountKey) > maxShowCount;

    public void RegisterTap() => Game.Preferences.Set(dontShowAgainKey, 1);

    public void IncrementShownCount() => Game.Preferences.Set(showCountKey, Game.Preferences.GetInt(showCountKey) + 1);
}

/// <summary>Whether the creator's banner was over when the map last opened, for the creator's entry event.</summary>
public sealed class KeepBannerInfoAcrossScenes
{
    bool lastSavedHiddenState;

    public static void SaveState(GlobeMapFTUEBannerPersist banner) =>
        Game.State<KeepBannerInfoAcrossScenes>().lastSavedHiddenState = banner.HasBeenHidden;

    public static string GetCCBannerLastSavedProgressAsString() =>
        Game.State<KeepBannerInfoAcrossScenes>().lastSavedHiddenState ? "post-banner" : "during-banner";
}
