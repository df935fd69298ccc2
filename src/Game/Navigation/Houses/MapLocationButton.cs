namespace Quarn.Navigation;

/// <summary>Makes a house on the map give way under a finger, and lead into its location on a tap.</summary>
public sealed class MapLocationButton : Component, IChecksContent
{
    /// <summary>Empty on a building site, which only gives way.</summary>
    [Authored] public string SceneTitle = "";

    /// <summary>The point that the camera flies to. Put it below this node, so that it follows the globe's curve.</summary>
    [Authored] public Node? ZoomTransform;

    [Authored] public Squash Squash = null!;

    TouchInputParser parser = null!;

    /// <summary>Where the finger went down, for as long as it may still become a tap.</summary>
    Vector2? tapBegan;

    static ResourcePackageMap? Sounds => ResourcePackageMap.Instance;

    GlobeMapController? Map => Node.GetInParents<GlobeMapController>();

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<CollisionArea>()?.BoxTestRect.Size.Length() > GlobeDistrict.Width)
            complain($"The house is larger than its district. {Units.Hint}");
    }

    protected override void Created()
    {
        parser = Node.Need<TouchInputParser>();
        parser.OnPick += Pick;
        parser.OnMove += Move;
        parser.OnRelease += Release;
        parser.OnForceRelease += Release;
    }

    void Pick(Touch touch, bool inside)
    {
        if (!IsLive || LoadingManager.LockGuiInteractions || Map is { IsSpinningIn: true }) return;

        tapBegan = parser.WorldPointOf(touch);
        Squash.SetPushed(true);
        AudioManager.Play(Sounds?.TapLocation?.GetClip());
    }

    void Move(Touch touch, bool inside)
    {
        if (tapBegan is { } began && Vector2.Distance(began, parser.WorldPointOf(touch)) >= parser.TouchMoveThreshold) LetGo();
    }

    void Release(Touch touch, bool inside)
    {
        if (tapBegan is null) return;

        LetGo();
        if (!inside || touch.Phase == TouchPhase.Cancelled) return;
        if (LoadingManager.LockGuiInteractions || TouchParserManager.Instance.BlockAllInputs) return;

        if (SceneTitle is "")
        {
            Node.GetInParents<SkewableMapObject>()?.Poke();
            return;
        }

        AudioManager.Play(Sounds?.EnterLocation);
        Map?.EnterScene(SceneTitle);
    }

    void LetGo()
    {
        tapBegan = null;
        Squash.SetPushed(false);
        AudioManager.Play(Sounds?.ReleaseLocation?.GetClip());
    }
}
