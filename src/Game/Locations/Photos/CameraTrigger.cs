namespace Quarn.Locations;

/// <summary>Asks a camera for a photo, shows it on a screen, and lets a printer copy it while prints remain.</summary>
public sealed class CameraTrigger : Component, IChecksContent
{
    const int ReadyFrame = 0, WaitingFrame = 1;

    [Authored] public ScreenshotCamera ScreenshotCamera = null!;

    /// <summary>Hidden until the first photo, and so is the printer.</summary>
    [Authored] public DrawSurfacePrintout? PictureScreen;

    /// <summary>Its spawner prints, and the animator of its stateless tappable draws the print button.</summary>
    [Authored] public Item? PicturePrinter;

    MeshAnimator? PrintButton => PicturePrinter?.StatelessTappable.Animator;

    /// <summary>Moves the camera to this point of the world, where it then stays, and takes a photo.</summary>
    public void TakePhoto(Vector2 position)
    {
        ScreenshotCamera.Node.Position2D = position;
        TakePhoto();
    }

    [Operation]
    public void TakePhoto() => Run(ScreenshotCamera.TakeScreenShot(this));

    public void CheckContent(Action<string> complain)
    {
        if (ScreenshotCamera is null) complain("A CameraTrigger needs a ScreenshotCamera.");
        if ((PictureScreen is null) != (PicturePrinter is null))
            complain("A CameraTrigger needs both a PictureScreen and a PicturePrinter, or neither.");
    }

    protected override void TurnedOn()
    {
        ScreenshotCamera.ScreenshotTaken += OnPhotoTaken;
        PicturePrinter?.SpawnerComponent.OnSpawnedItem += PicturePrinted;
        PicturePrinter?.SpawnerComponent.OnRestockedItem += UpdateButton;
    }

    protected override void Start()
    {
        if (PictureScreen is null) return;

        ShowScreenAndPrinter(PictureScreen.HasTexture);
        UpdateButton();
    }

    protected override void TurnedOff()
    {
        ScreenshotCamera.ScreenshotTaken -= OnPhotoTaken;
        PicturePrinter?.SpawnerComponent.OnSpawnedItem -= PicturePrinted;
        PicturePrinter?.SpawnerComponent.OnRestockedItem -= UpdateButton;
    }

    void OnPhotoTaken(CameraTrigger trigger, Photo photo)
    {
        if (trigger != this || PictureScreen is null) return;

        ShowScreenAndPrinter(true);
        photo.ShowOn(PictureScreen);
    }

    void ShowScreenAndPrinter(bool hasPhoto)
    {
        PictureScreen!.Node.Active = hasPhoto;
        PicturePrinter!.Node.Active = hasPhoto;
        PrintButton?.Jump(hasPhoto ? ReadyFrame : WaitingFrame);
    }

    void PicturePrinted(Item item)
    {
        Photo.ShownOn(PictureScreen!).PrintOn(item);
        UpdateButton();
    }

    void UpdateButton()
    {
        if (PrintButton is not { } button) return;

        var hasPrintsLeft = PicturePrinter!.SpawnerComponent.RemainingSpawnCount > 0;
        button.SvgMeshInterface.On = hasPrintsLeft;
        PicturePrinter.StatelessTappable.TapSounds.Enabled = hasPrintsLeft;
    }
}
