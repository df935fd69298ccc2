/*
 * Start asks the onboarding controller once which buttons and banner this visit gets, and connects
 * the events that later show or hide the hints. The banner's stored count is raised only in
 * Removed, when the map goes.
 */
namespace Quarn.Navigation;

/// <summary>The map's screen layer: its two buttons, the creator's banner and the gift tooltip.</summary>
public sealed class GlobeMapUI : Component
{
    [Authored] public GlobeMapOnboardingController OnboardingController = null!;
    [Authored] public FTUEBannerBehaviour CCShortcutBanner = null!;
    [Authored] public GiftTooltip GiftTooltip = null!;

    const float SecondsBeforePulse = 2f;
    const float SecondsBeforeBanner = 2.1f;

    bool hasShownBanner;

    GlobeMapController Map => OnboardingController.Map;

    CharacterCreatorButton CreatorButton => OnboardingController.CreatorButton;

    protected override void Start()
    {
        Map.HomeButton.Node.Active = OnboardingController.ShouldShowHomeButton;
        CreatorButton.Node.Active = OnboardingController.ShouldShowCCShortcutButton;
        CreatorButton.Leaving += HandleClickCCShortcut;
        Map.EnteringLocation += HandleEnterScene;
        OnboardingController.OnGiftTooltipShouldAppear += () => GiftTooltip.Show(OnboardingController.GiftTooltipAnchor!);
        // The visit is not counted yet, so this saves the state as it was when the map opened.
        KeepBannerInfoAcrossScenes.SaveState(OnboardingController.CCShortcutBanner);
        if (!OnboardingController.ShouldShowCCShortcutBanner) return;

        CreatorButton.Node.Find("Face/Symbol")?.PunchScale(0.5f, 1f, vibrato: 3, elasticity: 0.2f).After(SecondsBeforePulse);
        CCShortcutBanner.ShowBanner(SecondsBeforeBanner);
        hasShownBanner = true;
    }

    protected override void Removed()
    {
        // Counting at the end keeps the answer steady during the visit. At a stored count of 3,
        // counting in Start would make it 4, and the gift tooltip could then appear beside the
        // banner's last showing.
        if (hasShownBanner) OnboardingController.CCShortcutBanner.IncrementShownCount();
    }

    void HandleClickCCShortcut()
    {
        CCShortcutBanner.FoldBanner();
        // Ends the banner for later visits, whatever its count.
        OnboardingController.CCShortcutBanner.RegisterTap();
        Map.UpdateLastVisitedDistrict();
    }

    void HandleEnterScene()
    {
        GiftTooltip.Hide();
        CCShortcutBanner.FoldBanner();
    }
}
