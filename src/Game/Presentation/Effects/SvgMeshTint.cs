namespace Quarn.Presentation;

/// <summary>Tints the drawing on its node once, at the start.</summary>
public sealed class SvgMeshTint : Component
{
    [Authored] public Color TintColor = Color.White;

    protected override void Start()
    {
        if (Node.Get<SvgMeshInterface>() is { } shown) shown.SetColor(TintColor);
        else Log.Warning($"{Node.Path} could not find SVG Mesh Interface to tint");
    }
}
