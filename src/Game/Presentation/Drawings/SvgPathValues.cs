namespace Quarn.Presentation;

/// <summary>Remembers which drawing a node showed, so that a pool can clear it and give it back.</summary>
public sealed class SvgPathValues
{
    [Authored] public Drawing? Drawing;

    public void SaveSVGPathValues(SVGMeshComponent shown) => Drawing = shown.Drawing;

    public void LoadSVGPathValues(SVGMeshComponent shown) => shown.SetMesh(Drawing);
}
