namespace Quarn.Navigation;

/// <summary>A house of the flat map: a tap flies the camera into it, and enters its location.</summary>
public sealed class MapButton : Component, IChecksContent
{
    [Authored] public string SceneTitle = "";
    [Authored] public Node ZoomTransform = null!;

    /// <summary>Is shown instead of the button while the catalogue lacks the location.</summary>
    [Authored] public Node? Site;

    const float ZoomedInSize = 1f;
    const float SecondsToZoom = 1.5f;
    const float SecondsBeforeLeaving = 0.75f;

    TouchInputParser parser = null!;
    Squash squash = null!;
    Vector2? tapBegan;

    /// <summary>The button takes touches.</summary>
    public bool IsSetUp { get; set; }

    public void CheckContent(Action<string> complain)
    {
        if (SceneTitle is "") complain($"{Node.Name} is missing it's Level to Load!");
        if (Node.Get<Squash>() is null) complain($"{Node.Name} is missing it's squash component!");
    }

    public void UpdateActive()
    {
        Node.Active = PlaysetPlugin.CurrentApp.FindScene(SceneTitle) is not null;
        Site?.Active = !Node.Active;
    }

    protected override void Created()
    {
        squash = Node.Need<Squash>();
        parser = Node.Need<TouchInputParser>();
        parser.OnPick += Pick;
        parser.OnMove += Move;
        parser.OnRelease += Release;
        parser.OnForceRelease += Release;
    }

    void Pick(Touch touch, bool inside)
    {
        if (!IsSetUp || LoadingManager.LockGuiInteractions) return;

        tapBegan = touch.Position;
        squash.SetPushed(true);
    }

    // Both points go through the camera as it is now, for it moves with the finger.
    void Move(Touch touch, bool inside)
    {
        if (tapBegan is not { } began || parser.TargetCamera is not { } camera) return;

        if (Vector2.Distance(camera.ScreenToWorld(began), parser.WorldPointOf(touch)) >= parser.TouchMoveThreshold) LetGo();
    }

    void Release(Touch touch, bool inside)
    {
        if (tapBegan is null) return;

        LetGo();
        if (!inside || touch.Phase == TouchPhase.Cancelled || parser.TargetCamera is not { } camera) return;
        if (LoadingManager.LockGuiInteractions || TouchParserManager.Instance.BlockAllInputs) return;

        AudioManager.Play(ResourcePackageMap.Instance?.SelectLocation);
        LoadingManager.PrepareEnterLocation();
        camera.Node.TweenPosition(ZoomTransform.Position2D, SecondsToZoom);
        camera.Tween("size", () => camera.Size, size => camera.Size = size, ZoomedInSize, SecondsToZoom);
        this.CallAfter(SecondsBeforeLeaving, () => SceneExit.LeaveFor(SceneTitle));
    }

    void LetGo()
    {
        tapBegan = null;
        squash.SetPushed(false);
    }
}
