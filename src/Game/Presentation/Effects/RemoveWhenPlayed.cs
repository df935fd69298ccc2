namespace Quarn.Presentation;

/// <summary>Removes a drawn effect, such as a splash, when the animation on its node has played through.</summary>
public sealed class RemoveWhenPlayed : Component
{
    protected override void Created() => Node.Need<MeshAnimator>().OnPlayComplete += Node.Destroy;
}
