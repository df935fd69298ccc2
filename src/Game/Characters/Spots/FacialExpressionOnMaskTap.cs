namespace Quarn.Characters;

/// <summary>A tap on this mask makes whoever wears it pull a face.</summary>
public sealed class FacialExpressionOnMaskTap : Component
{
    [Authored] public FaceExpressionEnum NewExpression;

    /// <summary>In seconds.</summary>
    [Authored] public float Duration = 1f;

    Item Mask => field ??= Node.Need<Item>();

    protected override void TurnedOn() => Mask.StatelessTappable.OnTapped += OnTapped;

    protected override void TurnedOff() => Mask.StatelessTappable.OnTapped -= OnTapped;

    void OnTapped() => (Mask.Holder as MaskSpot)?.FaceAnimator?.SetExpressionTemporarily(NewExpression, Duration);
}
