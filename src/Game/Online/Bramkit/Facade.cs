namespace Quarn.Online;

/// <summary>The game's door to what surrounds it: events, facts about the device, pages, settings and tiles.</summary>
public static class Facade
{
    public const string InAppPrefix = "[In App]-";

    public static DeviceInfo DeviceInfo => Game.State<DeviceInfo>();

    public static void TrackEvent(string eventName, params ReadOnlySpan<(string Key, object Value)> eventInfo) =>
        Analytics.TrackEvent(InAppPrefix + eventName, eventInfo);
}
