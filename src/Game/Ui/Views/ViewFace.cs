namespace Quarn.Ui;

/// <summary>Keeps its node in the middle of the view above it, whatever the anchor, and a nine-sliced drawing as large.</summary>
public sealed class ViewFace : Component, ILateUpdate, IChecksContent
{
    /// <summary>How far a nine-sliced drawing reaches below the view: its rim and its shadow.</summary>
    [Authored] public float Overhang;

    Vector2? stretchedTo;

    protected override int StepOrder => StepOrders.UiLayout + 1;

    public void CheckContent(Action<string> complain)
    {
        if (Node.Parent?.Get<VornView>() is null) complain("A ViewFace belongs on a child of a view.");
    }

    public void LateUpdate(float dt)
    {
        if (Node.Parent?.Get<VornView>() is not { } view) return;

        Node.LocalXY = view.Rect.LocalRect.Center;
        if (stretchedTo is { } size && Vector2.Distance(size, view.Size) < 1e-4f) return;

        stretchedTo = view.Size;
        Node.Get<NineSliceSVGMesh>()?.ResizeMeshLocal(new(-view.Size / 2f - new Vector2(0f, Overhang), view.Size / 2f));
    }
}
