namespace Quarn.Locations;

/// <summary>Takes souvenir photos with the camera on its node, for whichever <see cref="CameraTrigger"/> asks.</summary>
public sealed class ScreenshotCamera : Component, IChecksContent
{
    /// <summary>Gives the photo its aspect.</summary>
    [Authored] public CollisionArea PhotoArea = null!;

    /// <summary>The seconds for which the flash shows, before the photo is handed over.</summary>
    [Authored] public float Delay;

    /// <summary>The photo's height, as a share of the screen's.</summary>
    [Authored] public float DpiMultiplier = Photo.UsualScreenShare;

    [Authored] public Node? FlashObject;
    [Authored] public PlayRandomClip CameraSound = new();

    /// <summary>Raised with the trigger that asked, and its photo.</summary>
    public event Action<CameraTrigger, Photo>? ScreenshotTaken;

    public PhotoFilter CurrentFilter { get; private set; }

    [Operation]
    public void NextFilter() => CurrentFilter = CurrentFilter.Next();

    /// <summary>The routine of one photo. The trigger runs it, so that it ends with the trigger.</summary>
    public IEnumerator<Wait> TakeScreenShot(CameraTrigger trigger)
    {
        CameraSound.PlayAt(Node);
        yield return Wait.EndOfFrame;

        // The flash is for the child to see. It comes on after the exposure, which it would spoil.
        FlashObject?.Active = false;
        var photo = Darkroom.Develop(Photo.Expose(Node.Need<Camera>(), PhotoArea, DpiMultiplier), CurrentFilter);
        FlashObject?.Active = true;
        try
        {
            yield return Wait.Seconds(Delay);
        }
        finally
        {
            FlashObject.OrNull()?.Active = false;
        }
        ScreenshotTaken?.Invoke(trigger, photo);
    }

    public void CheckContent(Action<string> complain)
    {
        if (PhotoArea is null || Node.Get<Camera>() is null)
            complain("A ScreenshotCamera needs a PhotoArea, and a Camera on its node.");
    }
}
