namespace Quarn.Navigation;

/// <summary>Leads from a house on the globe, or from a sign that points at it, into its location.</summary>
public sealed class MapLocationButton : HouseButton, IChecksContent
{
    /// <summary>Empty on a building site, which only wobbles.</summary>
    [Authored] public string SceneTitle = "";

    /// <summary>The point that the camera flies to. Put it below this node, so that it follows the globe's curve.</summary>
    [Authored] public Node? ZoomTransform;

    protected override bool TakesTouches => Map is not { IsSpinningIn: true };

    static ResourcePackageMap? Sounds => ResourcePackageMap.Instance;

    GlobeMapController? Map => GlobeMapController.GetInstance();

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<CollisionArea>()?.BoxTestRect.Size.Length() > GlobeDistrict.Width)
            complain($"The house is larger than its district. {Units.Hint}");
    }

    protected override void SetPushed(bool isPushed)
    {
        base.SetPushed(isPushed);
        AudioManager.Play((isPushed ? Sounds?.TapLocation : Sounds?.ReleaseLocation)?.GetClip());
    }

    protected override void Tapped()
    {
        if (SceneTitle is "")
        {
            Node.GetInParents<SkewableMapObject>()?.Poke();
            return;
        }

        AudioManager.Play(Sounds?.EnterLocation);
        Map?.EnterScene(SceneTitle);
    }
}
