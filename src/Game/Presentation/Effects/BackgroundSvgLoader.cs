namespace Quarn.Presentation;

/// <summary>Marks a node that is only there while its scene loads.</summary>
public sealed class BackgroundSvgLoader : Component
{
    protected override void Start() => Node.Destroy();
}
