/*
 * Prints by waiting a fixed time rather than by listening for the photo. A press asks the
 * CameraTrigger for a photo, and after PrintDelay the Printer spawns an item. The picture gets
 * onto that item through the trigger, which listens to the spawner of its own PicturePrinter and
 * copies what its screen then shows.
 */
namespace Quarn.Locations;

/// <summary>A button that takes a photo and prints it by itself. Presses before the print are ignored.</summary>
public sealed class PhotoMachineMagoMall : Component, IChecksContent
{
    [Authored] public EffectObject PhotoButton = null!;
    [Authored] public CameraTrigger CameraTrigger = null!;
    [Authored] public Item? Printer;
    [Authored] public float PrintDelay = 1.5f;

    Routine? shoot;

    [Reported] public bool IsBusy => shoot is { IsRunning: true };

    public void CheckContent(Action<string> complain)
    {
        if (PhotoButton is null || CameraTrigger is null) complain("The photo machine needs a PhotoButton and a CameraTrigger.");
        else if (CameraTrigger.ScreenshotCamera?.Delay >= PrintDelay)
            complain("The PrintDelay must be longer than the camera's Delay, or the photo before is printed.");
    }

    protected override void TurnedOn() => PhotoButton.StatelessTappable.OnTapped += OnButtonPushed;

    protected override void TurnedOff() => PhotoButton.StatelessTappable.OnTapped -= OnButtonPushed;

    void OnButtonPushed()
    {
        if (!IsBusy) shoot = Run(ShootAndPrint());
    }

    IEnumerator<Wait> ShootAndPrint()
    {
        CameraTrigger.TakePhoto();
        // TakePhoto returns at once, while the camera still has to wait for the frame's end and
        // its own Delay.
        yield return Wait.Seconds(PrintDelay);
        Printer?.SpawnerComponent.SpawnObject();
    }
}
