namespace Quarn.Presentation;

/// <summary>Keeps a nine-sliced drawing as large as the <see cref="AnchoredRect"/> on its node.</summary>
public sealed class SVGNineSliceFitter : Component
{
    /// <summary>By default the one on this node.</summary>
    [Authored] public NineSliceSVGMesh? NineSlicer;

    AnchoredRect Rectangle => field ??= Node.Need<AnchoredRect>();

    protected override void TurnedOn()
    {
        Rectangle.SizeChanged += Fit;
        Fit();
    }

    protected override void TurnedOff() => Rectangle.SizeChanged -= Fit;

    void Fit()
    {
        NineSlicer ??= Node.Need<NineSliceSVGMesh>();
        NineSlicer.ResizeMesh(Rect.Around(NineSlicer.Shown.Bounds.Rect.Center, Node.VectorToWorld(Rectangle.Rect.Size)));
    }
}
