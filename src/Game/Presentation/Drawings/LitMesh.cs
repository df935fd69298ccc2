namespace Quarn.Presentation;

/// <summary>A plain mesh that takes the light of its place, as drawings do.</summary>
public sealed class LitMesh : Renderer
{
    [Authored] public PlaysetLitObject Lit = new();

    protected override void AboutToBeDrawn() => Lit.Shine(this);
}
