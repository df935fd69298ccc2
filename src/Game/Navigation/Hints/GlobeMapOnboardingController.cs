/*
 * The rules for the map's hints build on one another: the home button's feeds the creator
 * button's, that feeds the banner's, and the tooltip waits until no banner is due. They are worked
 * out anew at each read. The tooltip's moment comes from the music's beats, or from a timer in
 * Update while music is not allowed. Both end in CheckGiftTooltipShouldAppear, which raises the
 * event that the screen layer listens to.
 */
using Quarn.Gifts;

namespace Quarn.Navigation;

/// <summary>Decides when the map shows the creator's banner, and the tooltip that says that gifts are waiting.</summary>
public sealed class GlobeMapOnboardingController : Component, IBeatListener, IUpdate
{
    public const string NameOfPostOfficeBuilding = "map_Kelm_PostOffice_building";

    [Authored] public GlobeMapController Map = null!;
    [Authored] public CharacterCreatorButton CreatorButton = null!;

    const string AnchorName = "tooltip_anchor";
    const int BeatsBetweenTooltips = 4;
    const float SecondsBetweenTooltipsWithoutMusic = 2.5f;

    float secondsWithoutMusic;

    public event Action? OnGiftTooltipShouldAppear;

    /// <summary>
    /// With 3, the banner is due at stored counts 0 to 3, so on four visits, unless a tap ends it
    /// sooner.
    /// </summary>
    public GlobeMapFTUEBannerPersist CCShortcutBanner { get; } =
        new(3, "cc_shortcut_banner_shown_count", "cc_shortcut_banner_dont_show_again");

    /// <summary>The tip of the post office's bent roof, once the tooltip has been asked for.</summary>
    public Node? GiftTooltipAnchor { get; private set; }

    public bool IsFirstTimeOnMap => LocalAppMetrics.GetSceneLoadCount(PlaysetPlugin.GlobalMapTitle) == 1;

    public bool ShouldShowHomeButton => !(Onboarding.ShouldPlayFTUE && IsFirstTimeOnMap);

    public bool ShouldShowCCShortcutButton => ShouldShowHomeButton && CreatorButton.Creator is not null;

    public bool ShouldShowCCShortcutBanner => ShouldShowCCShortcutButton && !CCShortcutBanner.HasBeenHidden;

    public bool ShouldShowGiftTooltip =>
        GiftServiceManager.Instance.HasUnlockableGifts && Onboarding.ShouldShowGiftTooltip
        && !IsFirstTimeOnMap && !ShouldShowCCShortcutBanner;

    protected override void Created() => Map.Music.AddListener(this);

    public void Beat(int beatCount)
    {
        // Passes at beats 0, 4, 8 and so on.
        if (beatCount % BeatsBetweenTooltips == 0) CheckGiftTooltipShouldAppear();
    }

    public void Update(float dt)
    {
        if (AudioManager.AllowedToPlayMusic()) return;

        secondsWithoutMusic += dt;
        if (secondsWithoutMusic < SecondsBetweenTooltipsWithoutMusic) return;

        // Cleared before the check, so a check that fails also waits the full 2.5 seconds for the
        // next.
        secondsWithoutMusic = 0f;
        CheckGiftTooltipShouldAppear();
    }

    void CheckGiftTooltipShouldAppear()
    {
        if (!Map.Scroller.IsIdle || LoadingManager.LockGuiInteractions || !ShouldShowGiftTooltip) return;

        // The anchor is kept between checks and looked up again only when its node no longer
        // exists.
        if (!GiftTooltipAnchor.Exists()) GiftTooltipAnchor = FindAnchor();
        // Without an anchor the left side is null and matches no district, so listeners can count
        // on GiftTooltipAnchor being set.
        if (GiftTooltipAnchor?.GetInParents<GlobeDistrict>() == Map.DistrictManager.Closest) OnGiftTooltipShouldAppear?.Invoke();
    }

    /// <summary>
    /// Searches inactive slots too. If no slot holds the post office, the whole chain gives null.
    /// </summary>
    Node? FindAnchor() => Map.Scroller.Strip.GetAllInChildren<MapLocationSlot>(includeInactive: true)
        .Find(slot => slot.House?.Name == NameOfPostOfficeBuilding)?.Node.Children[0].Find($"{AnchorName}/Tip");
}
