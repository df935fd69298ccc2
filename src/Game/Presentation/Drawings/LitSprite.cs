namespace Quarn.Presentation;

/// <summary>A sprite that takes the light of its place, as drawings do.</summary>
public sealed class LitSprite : SpriteRenderer
{
    [Authored] public PlaysetLitObject Lit = new();

    protected override void AboutToBeDrawn() => Lit.Shine(this);
}
