using Quarn.Bramkit;

namespace Quarn.Online;

/// <summary>The game's door to what surrounds it: events, facts about the device, pages, settings and tiles.</summary>
public static class Facade
{
    const string InAppPrefix = "[In App]-";

    /// <summary>A page's link has a message for the game.</summary>
    public static event Action<string>? OnWebNavigation
    {
        add => Controller.Instance.OnWebNavigation += value;
        remove => Controller.Existing?.OnWebNavigation -= value;
    }

    public static event Action? OnWebViewDidDisappear
    {
        add => Controller.Instance.OnWebViewDidDisappear += value;
        remove => Controller.Existing?.OnWebViewDidDisappear -= value;
    }

    public static DeviceInfo DeviceInfo => Game.State<DeviceInfo>();

    /// <summary>A page or the settings cover the game.</summary>
    public static bool IsModalOpen => Controller.Existing is { Native.IsSheetOpen: true };

    public static void TrackEvent(string eventName, params ReadOnlySpan<(string Key, object? Value)> eventInfo) =>
        Analytics.TrackEvent(InAppPrefix + eventName, eventInfo);

    public static void OnApplicationStart() => Controller.Instance.OnApplicationStart();

    /// <summary>Shows the start screen's tiles.</summary>
    public static void ShowGUI(bool hidePromo = false) => Controller.Instance.ShowGUI(hidePromo);

    public static void HideGUI() => Controller.Existing?.HideGUI();

    /// <summary>Shows no gate first.</summary>
    public static void OpenWebView(string url) => Controller.Instance.Native.OpenWebView(url, WebViewKind.Promo);

    /// <inheritdoc cref="OpenWebView"/>
    public static void ShowSettings()
    {
        OnApplicationStart(); // It registers the settings, and a game that begins in a place has not called it yet.
        Controller.Instance.Native.ShowSettings(AndroidSettings.GetSettingsString());
    }

    /// <summary>Opens an address in the system's browser, if it is an http or https one. Call it only behind a gate.</summary>
    public static void OpenOutside(string url)
    {
        if (Network.ParseAddress(url) is { } address) Game.Platform.Host.OpenAddress(address);
        else Log.Info("Nothing is opened, because no http or https address is set.");
    }
}
