namespace Quarn.Online;

/// <summary>
/// An unseen view: five quick taps on it show and copy the id that the reports of failures carry, for a grown-up who writes to
/// support. The device id is no such number: it opens the account.
/// </summary>
public sealed class SecretSupportButton : Component
{
    const int TapsNeeded = 5;
    const int StepsBetweenTaps = Clock.StepsPerSecond;

    [Authored] public Node PopupObject = null!;
    [Authored] public VornTextView DeviceIDText = null!;

    int tapCount;
    int lastTapStep;

    protected override void Created() => Node.Need<GenericVornResponderView>().OnTouchEnded += _ => CountTap();

    void CountTap()
    {
        tapCount = Game.Time.StepNumber - lastTapStep < StepsBetweenTaps ? tapCount + 1 : 1;
        lastTapStep = Game.Time.StepNumber;
        if (tapCount < TapsNeeded) return;

        PopupObject.Active = true;
        DeviceIDText.Text = LogTrail.InstallationId;
        Game.Platform.Host.CopyToClipboard(DeviceIDText.Text);
    }
}
