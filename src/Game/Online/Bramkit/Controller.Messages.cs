/*
 * Turns each message of the host into its effect on sound, tiles, pages and the parental gate. The
 * constructor gives Receive to Native as its callback. A page that appears sets its flag and fades
 * the game's sound out; when it closes, its tile is reloaded if need be, its flags are cleared and
 * the sound returns. Paused reads the visible flags and sets the reload flags, so both must stay
 * in step with the pages.
 */
namespace Quarn.Bramkit;

// What the controller does on the host's messages.
public sealed partial class Controller
{
    public const string ErrorPayload = "error";

    const int FadeSteps = 20;
    const float SecondsPerFadeStep = 0.05f;

    bool isPromoWebViewVisible;
    bool isParentsWebViewVisible;
    /// <summary>
    /// Set on a resume while the page is still open, and used up when that page closes, so that its
    /// tile does not change beneath it.
    /// </summary>
    bool shouldReloadPromoAfterWebViewClose;
    bool shouldReloadParentsAfterWebViewClose;

    public event Action? OnWebViewDidDisappear;

    public event Action<string>? OnWebNavigation;

    /// <summary>
    /// The payload counts only for the closing of the promotion's or parents' page, for an outside
    /// address and for a custom link.
    /// </summary>
    public void Receive(HostMessage message, string payload = "")
    {
        switch (message)
        {
            case HostMessage.InvokeOnWebViewWillAppear: Run(FadeSound(1f, 0f)); break;
            case HostMessage.InvokeOnWebViewDidDisappear: WebViewDidDisappear(); break;
            case HostMessage.InvokeOnPromoWebViewWillAppear: WebViewWillAppear(out isPromoWebViewVisible); break;
            case HostMessage.InvokeOnPromoWebViewDidDisappear: PromoWebViewDidDisappear(payload); break;
            case HostMessage.InvokeOnParentsWebViewWillAppear: WebViewWillAppear(out isParentsWebViewVisible); break;
            case HostMessage.InvokeOnParentsWebViewDidDisappear: ParentsWebViewDidDisappear(payload); break;
            case HostMessage.InvokeOnVideoWillAppear: VideoWillAppear(); break;
            case HostMessage.InvokeOnVideoDidDisappear: VideoDidDisappear(); break;
            case HostMessage.InvokeOnCloseButtonClicked: World.App.WantsToQuit = true; break;
            case HostMessage.OnSettingsTap: SettingsTapped(); break;
            case HostMessage.OnParentsTap: ParentsTapped(); break;
            case HostMessage.OnPromoTap: PromoTapped(); break;
            // The address is held in the closure and opened only once the gate is passed.
            case HostMessage.OnOpenURL: ShowGate("outside link", () => Facade.OpenOutside(payload)); break;
            case HostMessage.OnWebViewCustomLink: Guarded.Raise(OnWebNavigation, payload, "following a link"); break;
        }
    }

    void WebViewWillAppear(out bool isVisible)
    {
        isVisible = true;
        Run(FadeSound(1f, 0f));
    }

    void WebViewDidDisappear()
    {
        Guarded.Raise(OnWebViewDidDisappear, "closing a page");
        Run(FadeSound(0f, 1f));
    }

    void PromoWebViewDidDisappear(string payload)
    {
        // Forced, so even a promotion that has not expired is loaded anew. The text "error" is
        // enough by itself, without a resume in between.
        if (shouldReloadPromoAfterWebViewClose || payload == ErrorPayload) ReloadPromoContent(forceReload: true);
        shouldReloadPromoAfterWebViewClose = false;
        isPromoWebViewVisible = false;
        WebViewDidDisappear();
    }

    void ParentsWebViewDidDisappear(string payload)
    {
        if (shouldReloadParentsAfterWebViewClose || payload == ErrorPayload) ReloadParentsContent();
        shouldReloadParentsAfterWebViewClose = false;
        isParentsWebViewVisible = false;
        WebViewDidDisappear();
    }

    void VideoWillAppear()
    {
        Native.HideAllTiles();
        Run(FadeSound(1f, 0f));
    }

    void VideoDidDisappear()
    {
        if (State == ControllerState.Visible) ReloadAllContent();
        Run(FadeSound(0f, 1f));
    }

    void SettingsTapped()
    {
        // Counted at the tap, before the gate, so taps whose gate is not passed are in the number
        // too.
        Analytics.TrackEvent(Analytics.EventSettingsClicksHomeScreenIcon);
        ShowGate("settings", Facade.ShowSettings);
    }

    void ParentsTapped()
    {
        Analytics.TrackEvent(Analytics.EventForParentsClicksHomeScreenIcon);
        ShowGate("for parents", () => Native.OpenWebView(Product.ParentsUrl, WebViewKind.Parents));
    }

    void PromoTapped()
    {
        Analytics.TrackEvent(Analytics.EventXPromoClicksHomeScreenIcon);
        // Until a promotion has loaded, a tap is counted but opens nothing. This page opens
        // without the gate.
        if (Service.PromoData is { } promo) Native.OpenWebView(promo.PageUrl, WebViewKind.Promo);
    }

    /// <summary>
    /// Runs the action only on success. The tiles are disabled while the lock is up, and enabled
    /// again on either answer and before the action, so that a failed try does not leave them dead.
    /// </summary>
    void ShowGate(string context, Action passed)
    {
        Native.SetGuiEnabled(false);
        ParentalLock.Show(success =>
        {
            Native.SetGuiEnabled(true);
            Analytics.TrackEvent(Analytics.EventLockScreenImpression, ("unlocks", success ? "yes" : "no"), ("context", context));
            if (success) passed();
        });
    }

    // Fades take equally long and do not stop each other, so the one begun last also has the last word.
    IEnumerator<Wait> FadeSound(float from, float to)
    {
        yield return Wait.NextStep;
        // Counts from 1 so that the last step lands exactly on the goal: from 1 to 0 the volumes
        // are 0.95, 0.9 and so on down to 0, in about one second.
        for (var step = 1; step <= FadeSteps; step++)
        {
            World.Listener.HostVolume = float.Lerp(from, to, (float)step / FadeSteps);
            yield return Wait.Seconds(SecondsPerFadeStep);
        }
    }
}
