/*
 * Runs a photo booth from two tappable buttons: one steps through the filters, the other starts a
 * routine that exposes, develops, shows and finally prints a photo. The printer announces its new
 * item through an event, and the handler copies onto it the photo held in beingPrinted. That field
 * is therefore the only link between a routine and its print, and must be set before the spawn.
 * The handlers are attached and detached together with the component.
 */
namespace Quarn.Locations;

/// <summary>Photographs whoever sits in it through a chosen filter, shows the photo, and prints it a moment later.</summary>
public sealed class PhotoBooth : Component, IChecksContent
{
    const float SecondsOfFlash = 0.15f;

    [Authored] public Camera ScreenshotCamera = null!;

    /// <summary>Gives the photo its aspect.</summary>
    [Authored] public CollisionArea PhotoArea = null!;

    [Authored] public DrawSurfacePrintout? PictureScreen;
    [Authored] public Item PhotoSpawner = null!;
    [Authored] public EffectObject PhotoButton = null!, NextFilterButton = null!;

    /// <summary>Has a frame for each filter.</summary>
    [Authored] public MeshAnimator? FilterAnimator;

    [Authored] public Node? FlashObject;
    [Authored] public float SpawnDelay;
    [Authored] public bool ShouldUseBlur = true;
    [Authored] public PlayRandomClip OnTakePictureSound = new();

    Photo? beingPrinted;

    public PhotoFilter CurrentFilter { get; private set; }

    ObjectSpawner Printer => PhotoSpawner.SpawnerComponent;

    /// <summary>
    /// The filter's number is also the animator's frame, so Greyscale, which is 1, jumps to frame
    /// 1. A new filter needs a frame at the same place.
    /// </summary>
    public void SetCurrentFilter(PhotoFilter filter)
    {
        CurrentFilter = filter;
        FilterAnimator?.Jump((int)filter);
    }

    public void CheckContent(Action<string> complain)
    {
        if (ScreenshotCamera is null || PhotoArea is null || PhotoSpawner is null
            || PhotoButton is null || NextFilterButton is null)
            complain("A PhotoBooth needs a ScreenshotCamera, a PhotoArea, a PhotoSpawner, a PhotoButton and a NextFilterButton.");
    }

    protected override void TurnedOn()
    {
        PhotoButton.StatelessTappable.OnTapped += OnButtonPushed;
        NextFilterButton.StatelessTappable.OnTapped += NextFilterButtonPushed;
        Printer.OnSpawnedItem += OnSpawnedPictureItem;
    }

    protected override void Start() => SetCurrentFilter(CurrentFilter);

    protected override void TurnedOff()
    {
        PhotoButton.StatelessTappable.OnTapped -= OnButtonPushed;
        NextFilterButton.StatelessTappable.OnTapped -= NextFilterButtonPushed;
        Printer.OnSpawnedItem -= OnSpawnedPictureItem;
    }

    void NextFilterButtonPushed() => SetCurrentFilter(CurrentFilter.Next());

    void OnButtonPushed()
    {
        OnTakePictureSound.PlayAt(Node);
        Run(TakeScreenShot());
    }

    // Each press has a routine of its own, which keeps its photo until the printer is free.
    IEnumerator<Wait> TakeScreenShot()
    {
        yield return Wait.EndOfFrame;
        // A flash from an earlier press may still be lit, and would show in this exposure.
        FlashObject?.Active = false;
        var photo = Darkroom.Develop(Photo.Expose(ScreenshotCamera, PhotoArea), CurrentFilter, ShouldUseBlur);
        if (PictureScreen is not null) photo.ShowOn(PictureScreen);
        if (FlashObject is not null) Run(Flash(FlashObject));

        yield return Wait.Seconds(SpawnDelay);
        while (Printer.IsSpawning) yield return Wait.NextStep;
        // Set only once the printer is free. Any earlier, it would replace the photo of a print
        // still under way, as presses can overlap.
        beingPrinted = photo;
        Printer.SpawnObject();
    }

    static IEnumerator<Wait> Flash(Node flash)
    {
        flash.Active = true;
        yield return Wait.Seconds(SecondsOfFlash);
        flash.Active = false;
    }

    /// <summary>
    /// Before the first photo beingPrinted is null, and the item is left as it came.
    /// </summary>
    void OnSpawnedPictureItem(Item item) => beingPrinted?.PrintOn(item);
}
