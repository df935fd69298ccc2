namespace Quarn.Navigation;

/// <summary>Keeps its node's touch area where a bent drawing is seen. The node belongs at the drawing's pivot.</summary>
public sealed class SkewedMapInputArea : Component, ILateUpdate
{
    [Authored] public SkewableMapObject TargetBoundsObject = null!;

    public void LateUpdate(float dt)
    {
        var pivot = TargetBoundsObject.Pivot;
        (Node.Y, Node.Angle) = (pivot.Y + GlobeCurve.OffsetAt(pivot.X), GlobeCurve.AngleAt(pivot.X));
    }
}
