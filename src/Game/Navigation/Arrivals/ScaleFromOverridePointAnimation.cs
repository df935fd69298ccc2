namespace Quarn.Navigation;

/// <summary>Grows out of another point than its own pivot, as roads do from a crossing.</summary>
public sealed class ScaleFromOverridePointAnimation : PoofAppearAnimation
{
    /// <summary>An empty node beside this one.</summary>
    [Authored] public Node ScaleTransform = null!;

    Node? originalParent;
    Vector3 originalPlace;

    protected override Node Growing => ScaleTransform;

    public override void PrepareAnimation()
    {
        originalParent = Node.Parent;
        originalPlace = Node.LocalPosition;
        Node.SetParent(ScaleTransform, keepWorldPlace: false);
        Node.LocalPosition = originalPlace - ScaleTransform.LocalPosition;
        base.PrepareAnimation();
    }

    public override void Finish()
    {
        Node.SetParent(originalParent, keepWorldPlace: false);
        Node.LocalPosition = originalPlace;
        base.Finish();
    }
}
