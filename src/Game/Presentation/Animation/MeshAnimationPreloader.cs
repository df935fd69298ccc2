namespace Quarn.Presentation;

/// <summary>Builds every frame of some animations when the scene starts, so that none has to be built in play.</summary>
public sealed class MeshAnimationPreloader : Component
{
    [Authored] public List<MeshAnimationAsset> Animations = [];

    protected override void Start()
    {
        foreach (var frame in Animations.SelectMany(animation => animation.Frames)) frame?.GetMesh();
    }
}
