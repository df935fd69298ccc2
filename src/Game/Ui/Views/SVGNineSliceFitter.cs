namespace Quarn.Ui;

/// <summary>Keeps a nine-sliced drawing as large as the view above it.</summary>
public sealed class SVGNineSliceFitter : Component, ILateUpdate, IChecksContent
{
    /// <summary>How far the drawing reaches below the view: its rim and its shadow.</summary>
    [Authored] public float Overhang;

    Vector2? fittedTo;

    protected override int StepOrder => StepOrders.UiLayout + 1;

    public void CheckContent(Action<string> complain)
    {
        if (Node.Parent?.Get<VornView>() is null) complain("An SVGNineSliceFitter belongs on a child of a view.");
    }

    public void LateUpdate(float dt) => Fit();

    protected override void TurnedOn() => Fit();

    void Fit()
    {
        if (Node.Parent?.Get<VornView>() is not { } view) return;
        if (fittedTo is { } size && Vector2.Distance(size, view.Size) < 1e-4f) return;

        fittedTo = view.Size;
        Node.Need<NineSliceSVGMesh>().ResizeMeshLocal(new(-view.Size / 2f - new Vector2(0f, Overhang), view.Size / 2f));
    }
}
