namespace Quarn.Presentation;

/// <summary>Gives several drawings one colour, at the start.</summary>
public sealed class ColorTint : Component
{
    [Authored] public Color Color = Color.White;
    [Authored] public SvgMeshInterface[] SVGs = [];

    public void ApplyColor()
    {
        foreach (var drawing in SVGs) drawing.SetColor(Color);
    }

    protected override void Start() => ApplyColor();
}
