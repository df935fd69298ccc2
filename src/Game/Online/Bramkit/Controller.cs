/*
 * Holds the start screen's state and derives from it, from the product and from the player's
 * switches which tiles show. OnApplicationStart registers the settings and begins the first load;
 * ShowGUI and HideGUI then move the state, and the Reload methods bring each tile in line with it.
 * The promotion's tile comes up through TurnPromoOn, either at once or when Service reports a
 * completed load. Paused takes tiles down and refreshes them on the resume.
 */
namespace Quarn.Bramkit;

public enum ControllerState { Unknown = 0, Starting = 1, Started = 2, Visible = 3, SansPromoVisible = 4, Hidden = 5 }

/// <summary>Decides which of the host's tiles show on the start screen, and when the promotion is loaded anew.</summary>
public sealed partial class Controller : Singleton<Controller>
{
    public const string ParentsPrefsKey = "parents_enabled";
    public const string PromoPrefsKey = "cross_promotion_enabled";

    /// <summary>
    /// A promotion loaded at real time 30 is still used at 150, and is loaded anew at the first
    /// reload after that.
    /// </summary>
    const float PromoLifetime = 120f;

    public Controller()
    {
        Native = new(Receive);
        Service = new(this);
        // Subscribed before any load can begin, so that no completion is missed.
        Service.OnComplete += TurnPromoOn;
    }

    public ControllerState State { get; private set; }

    public Native Native { get; }

    public Service Service { get; }

    /// <summary>
    /// A preference that was never stored counts as on.
    /// </summary>
    public static bool ForParentsEnabled => Game.Preferences.GetInt(ParentsPrefsKey, 1) != 0;

    static ProductInfo Product => PlaysetPlugin.CurrentApp.Product;

    static bool PromoEnabled => Product.PromoEnabled && Game.Preferences.GetInt(PromoPrefsKey, 1) != 0;

    bool IsShown => State is ControllerState.Visible or ControllerState.SansPromoVisible;

    // The timestamp is 0 until a load has completed, so that one which never ends is given up too.
    bool IsExpired => Service.State is ServiceState.Unknown or ServiceState.Error
        || Game.Time.Real - Service.Timestamp > PromoLifetime;

    /// <summary>Later calls do nothing.</summary>
    public void OnApplicationStart()
    {
        if (State != ControllerState.Unknown) return;

        State = ControllerState.Starting;
        Analytics.TrackEvent(Analytics.EventAppStarted);
        AndroidSettings.RegisterSettings(Product);
        // Begins before the tiles show, to have the promotion early. If it completes too soon,
        // TurnPromoOn ignores it, and ShowGUI picks up the data later.
        if (PromoEnabled) Service.Load();
        State = ControllerState.Started;
    }

    public void ShowGUI(bool hidePromo)
    {
        // Must come before the state is set, because its first call ends by setting Started, which
        // would hide the tiles again.
        OnApplicationStart();
        State = hidePromo ? ControllerState.SansPromoVisible : ControllerState.Visible;
        ReloadAllContent();
    }

    public void HideGUI()
    {
        State = ControllerState.Hidden;
        Native.HideAllTiles();
    }

    // The player's switches are read on a resume, which the settings page gives when it closes.
    protected override void Paused(bool paused)
    {
        if (!IsShown) return;

        if (paused)
        {
            Native.TogglePromo(null);
            if (!isParentsWebViewVisible) Native.ToggleGrownups(false);
            return;
        }

        // Keeps the game silent beneath a page that is still open after the resume.
        if (isParentsWebViewVisible || isPromoWebViewVisible) World.Listener.HostVolume = 0f;
        if (isParentsWebViewVisible) shouldReloadParentsAfterWebViewClose = true;
        else ReloadParentsContent();
        if (isPromoWebViewVisible) shouldReloadPromoAfterWebViewClose = true;
        else ReloadPromoContent(forceReload: string.IsNullOrEmpty(Service.PromoData?.ImageUrl));
        ReloadSettingsContent();
    }

    void ReloadAllContent()
    {
        ReloadParentsContent();
        ReloadSettingsContent();
        ReloadPromoContent(forceReload: false);
    }

    void ReloadParentsContent() => Native.ToggleGrownups(IsShown && Product.ParentsEnabled && ForParentsEnabled);

    void ReloadSettingsContent() => Native.ToggleSettings(IsShown && Product.SettingsEnabled && !AndroidSettings.IsEmpty);

    void ReloadPromoContent(bool forceReload)
    {
        // There are three outcomes: no tile, a new load, or the promotion at hand. A load still
        // under way at real time 50 has not expired, so it goes on, and its completion shows the
        // tile.
        if (State != ControllerState.Visible || !PromoEnabled) Native.TogglePromo(null);
        else if (IsExpired || forceReload)
        {
            Native.TogglePromo(null);
            // Load does nothing unless the state is Unknown, so Clear has to come first.
            Service.Clear();
            Service.Load();
        }
        else TurnPromoOn();
    }

    void TurnPromoOn()
    {
        // Checked again here, because a load can complete after the tiles were hidden or the
        // switch was turned off.
        if (State != ControllerState.Visible || !PromoEnabled || Service.PromoData is not { } promo) return;

        // Sent at each call, so a reload that finds the promotion still fresh counts another
        // impression.
        Analytics.TrackEvent(
            Analytics.EventXPromoImpressionIconOnHomeScreen,
            ("image_url", promo.ImageUrl), ("page_url", promo.PageUrl), ("campaign_id", promo.CampaignId),
            ("campaign_name", promo.CampaignName), ("promo_id", promo.PromoId));
        Native.TogglePromo(promo.ImageUrl);
    }
}
