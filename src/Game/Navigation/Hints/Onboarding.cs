using Quarn.Gifts;

namespace Quarn.Navigation;

/// <summary>The switches of the hints for new players.</summary>
public sealed class Onboarding
{
    const string SkipKey = "onboarding_should_skip_ftue";
    const int GiftsOfAnOldHand = 5;

    bool shouldPlayFTUE;

    /// <summary>The scripted first visits. Off in ordinary play; a developer may turn them on until the game ends.</summary>
    public static bool ShouldPlayFTUE
    {
        get => Game.State<Onboarding>().shouldPlayFTUE;
        set => Game.State<Onboarding>().shouldPlayFTUE = value;
    }

    /// <summary>The game had been started before when this was first asked.</summary>
    public static bool ShouldSkipFTUE
    {
        get
        {
            if (!Game.Preferences.Has(SkipKey)) Game.Preferences.Set(SkipKey, LocalAppMetrics.AppStartCount > 1 ? 1 : 0);
            return Game.Preferences.GetInt(SkipKey) == 1;
        }
    }

    public static bool ShouldShowGiftTooltip => GiftSerializationManager.Instance.SaveData.Gifts.Count < GiftsOfAnOldHand;
}
