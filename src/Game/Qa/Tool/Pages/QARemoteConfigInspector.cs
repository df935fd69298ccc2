/*
 * Lists each remote value with its key and type, and lets booleans be flipped through the
 * mock-up's values. A flip or a reset writes to MockupRemoteConfigs and then asks the manager to
 * refresh. The manager's refresh event leads to Rebuild, which reads the values anew. The page
 * listens for that event only between TurnedOn and TurnedOff.
 */
namespace Quarn.Qa;

/// <summary>The page that lists the remote values, and flips the mock-up's.</summary>
public sealed class QARemoteConfigInspector : QAPage
{
    static RemoteConfigManager Manager => RemoteConfigManager.Instance;

    protected override void Build(QAHelper list)
    {
        list.Heading("Remote values");
        list.Row(2);
        list.QAButton("Mock-up mode", SetMockupMode, ToolColors.Cyan).ChosenWhile(() => Manager.IsMockupMode);
        if (Manager.IsMockupMode) list.QAButton("Reset to defaults", ResetMockupValuesToDefault, ToolColors.Red);

        list.Row([3f, 1.2f, 1.2f]);
        foreach (var (key, value) in Manager.GetRemoteConfigs())
        {
            // The node's name gets a suffix to keep it apart from the button beside it, whose node
            // is named by the bare key.
            list.QAText($"{key} key", () => key);
            // The value is captured at Build, so label, colour and the check for a boolean change
            // only when the page is rebuilt.
            list.QAButton(key, () => Flip(key, value), value is true ? ToolColors.Green : null)
                .Reads(() => $"{value}")
                .OnlyWhile(() => value is bool);
            list.QAText(value.GetType().Name, ToolColors.FaintInk);
        }
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Manager.OnRemoteConfigRefreshed += OnRemoteConfigRefreshed;
    }

    /// <summary>
    /// Existing may be null, in which case there is no manager to unsubscribe from.
    /// </summary>
    protected override void TurnedOff() => RemoteConfigManager.Existing?.OnRemoteConfigRefreshed -= OnRemoteConfigRefreshed;

    static void SetMockupMode() => Manager.SetToMockupMode(!Manager.IsMockupMode, refresh: true);

    static void ResetMockupValuesToDefault()
    {
        MockupRemoteConfigs.ResetToDefaults();
        Manager.Refresh();
    }

    static void Flip(string key, object value)
    {
        // "value is false" negates a boolean: false writes true, and true writes false. Values of
        // other types don't get here, since their buttons ignore taps.
        MockupRemoteConfigs.RefreshConfigValue(key, value is false);
        Manager.Refresh();
    }

    void OnRemoteConfigRefreshed(IReadOnlyDictionary<string, object> values) => Rebuild();
}
