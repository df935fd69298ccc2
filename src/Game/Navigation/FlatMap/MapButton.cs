namespace Quarn.Navigation;

/// <summary>A house of the flat map: a tap flies the camera into it, and enters its location.</summary>
public sealed class MapButton : HouseButton, IChecksContent
{
    [Authored] public string SceneTitle = "";
    [Authored] public Node ZoomTransform = null!;

    /// <summary>Is shown instead of the button while the catalogue lacks the location.</summary>
    [Authored] public Node? Site;

    const float ZoomedInSize = 1f;
    const float SecondsToZoom = 1.5f;
    const float SecondsBeforeLeaving = 0.75f;

    public bool IsSetUp { get; set; }

    protected override bool TakesTouches => IsSetUp;

    public void CheckContent(Action<string> complain)
    {
        if (SceneTitle is "") complain($"{Node.Name} is missing it's Level to Load!");
        if (Squash is null) complain($"{Node.Name} is missing it's squash component!");
    }

    public void UpdateActive()
    {
        Node.Active = PlaysetPlugin.CurrentApp.FindScene(SceneTitle) is not null;
        Site?.Active = !Node.Active;
    }

    protected override void Tapped()
    {
        var camera = Game.MainCamera!;
        AudioManager.Play(ResourcePackageMap.Instance?.SelectLocation);
        LoadingManager.PrepareEnterLocation();
        camera.Node.TweenPosition(ZoomTransform.Position2D, SecondsToZoom);
        camera.Tween("size", () => camera.Size, size => camera.Size = size, ZoomedInSize, SecondsToZoom);
        this.CallAfter(SecondsBeforeLeaving, () => SceneExit.LeaveFor(SceneTitle));
    }
}
