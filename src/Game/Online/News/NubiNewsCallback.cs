/*
 * Opens the news page when its scene starts and turns what the page says into one exit from the
 * scene. Messages are split at semicolons and lead to GoToPlace or GoToStart, as does the closing
 * of the view. The first exit sets isLeaving, and later ones are ignored.
 */
using System.Globalization;
using Quarn.Navigation;

namespace Quarn.Online;

/// <summary>Opens the news, and leaves its scene as the page says: for the start screen or a place on the map.</summary>
public sealed class NubiNewsCallback : Component
{
    public const string SceneTitle = "NubiNews";

    const string OnCloseWebViewMessage = "none";
    const string DeepLink = "nubinews://";

    bool isLeaving;

    public void NubiNewsMessage(string message)
    {
        Log.Info($"NubiNews: {message}");
        switch (message.Split(';'))
        {
            case ["appjump", ..]: break;
            case [""] or [OnCloseWebViewMessage, ..]: GoToStart(); break;
            case [DeepLink, "gotoscene", var title, var x]: GoToPlace(title, x); break;
            case [DeepLink, var command, _, _]: GoToStart($"command of unknown type: {command}"); break;
            case [DeepLink, ..] fields:
                GoToStart($"message with wrong amount of arguments, expected 4 but got {fields.Length}");
                break;
            default: GoToStart("message of unknown format"); break;
        }
    }

    protected override void TurnedOn()
    {
        Facade.OnWebNavigation += NubiNewsMessage;
        Facade.OnWebViewDidDisappear += OnWebViewDidDisappear;
    }

    protected override void Start()
    {
        Facade.TrackEvent("Open Nubi News", ("NubiNewsVersion", "1.0"));
        Facade.OpenWebView(PlaysetPlugin.CurrentApp.Product.OvraMixUrl);
    }

    /// <summary>
    /// Undoes TurnedOn handler by handler, so a component that is off does not react to the page.
    /// </summary>
    protected override void TurnedOff()
    {
        Facade.OnWebNavigation -= NubiNewsMessage;
        Facade.OnWebViewDidDisappear -= OnWebViewDidDisappear;
    }

    // Whatever the page has said, nobody is left behind in this empty scene.
    void OnWebViewDidDisappear() => this.CallAfter(Clock.StepSeconds, () => GoToStart());

    /// <summary>
    /// An unknown title or unusable number falls back to the start screen. Parsing is invariant
    /// because the page writes a point on every device, and IsFinite refuses NaN and infinity,
    /// which TryParse can accept.
    /// </summary>
    void GoToPlace(string title, string xText)
    {
        if (DistrictHub.Instance.GetDistrictOfLocation(title) is null) GoToStart($"unknown scene: {title}");
        else if (!float.TryParse(xText, NumberStyles.Float, CultureInfo.InvariantCulture, out var x) || !float.IsFinite(x))
            GoToStart($"position that is no number: {xText}");
        else if (!isLeaving)
        {
            isLeaving = true;
            OvraSerialization.Instance.Records.CameraPositionsDict[title] = x;
            SceneExit.EnterAsFromMap(title);
        }
    }

    void GoToStart(string? complaint = null)
    {
        // Logged before the check of isLeaving, so a bad message is noted even when an exit is
        // under way.
        if (complaint is not null) Log.Warning($"NubiNews: {complaint}");
        if (isLeaving) return;

        isLeaving = true;
        SceneExit.LeaveFor(PlaysetPlugin.StartScene!.Title);
    }
}
