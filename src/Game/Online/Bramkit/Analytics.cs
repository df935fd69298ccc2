/*
 * Names the start screen's events and hands events to the platform's host. TrackEvent is static,
 * but takes the product's settings from the one instance that Game.State holds. An event is
 * dropped silently unless tracking is enabled and the mode is not Unknown.
 */
namespace Quarn.Online;

public enum AnalyticsMode { Unknown = 0, Debug = 1, Release = 2 }

/// <summary>Hands events to the host, if the product tracks any. The desktop's host only writes them into the log.</summary>
public sealed class Analytics
{
    public const string EventAppStarted = "App Started";
    public const string EventForParentsClicksHomeScreenIcon = "For Parents - Clicks Home Screen Icon";
    public const string EventSettingsClicksHomeScreenIcon = "Settings - Clicks Home Screen Icon";
    public const string EventXPromoClicksHomeScreenIcon = "X-Promo - Clicks Home Screen Icon";
    public const string EventXPromoImpressionIconOnHomeScreen = "X-Promo - Impression Icon on Home Screen";
    public const string EventLockScreenImpression = "Lock Screen - Impression";

    /// <summary>
    /// Looked up once, when the instance is made. If it is null, the pattern in TrackEvent does not
    /// match, so callers need no check of their own.
    /// </summary>
    readonly ProductInfo? product = Game.Content.FindSettings<ProductInfo>("product");

    public Analytics()
    {
        if (product is null) Log.Warning("There is no ProductInfo, so no event is tracked.");
    }

    public static void TrackEvent(string eventName, params ReadOnlySpan<(string Key, object? Value)> eventInfo)
    {
        if (Game.State<Analytics>().product is { TrackingEnabled: true, MixpanelMode: not AnalyticsMode.Unknown })
            Game.Platform.Host.TrackEvent(eventName, eventInfo);
    }
}
