namespace Quarn.Ui;

/// <summary>Keeps its node in the middle of the view above it, whatever the anchor.</summary>
public sealed class ViewFace : Component, ILateUpdate, IChecksContent
{
    protected override int StepOrder => StepOrders.UiLayout + 1;

    public void CheckContent(Action<string> complain)
    {
        if (Node.Parent?.Get<VornView>() is null) complain("A ViewFace belongs on a child of a view.");
    }

    public void LateUpdate(float dt)
    {
        if (Node.Parent?.Get<VornView>() is { } view) Node.LocalXY = view.Rect.LocalRect.Center;
    }
}
