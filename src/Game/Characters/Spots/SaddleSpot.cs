namespace Quarn.Characters;

/// <summary>The back of a horse. A second saddle takes the place of the first.</summary>
public sealed class SaddleSpot : WearSpot
{
    [Authored] public bool ShowStrap = true;

    /// <summary>Where the strap goes on this horse, in the space of the strap's parent.</summary>
    [Authored] public Vector2 StrapPosition;

    public override TargetKind Kind => TargetKind.Saddle;

    [Reported] public Item? CurrentSaddle => Worn.Count > 0 ? Worn[^1] : null;

    public override bool Wants(AttachableComponent thing) => thing.AttachToSaddleSpot && base.Wants(thing);

    protected override void PutOn(Item saddle)
    {
        DropAllBut(saddle);
        saddle.Attachable.SafeAnimate(ItemAnimator.StateEnum.Held);
        saddle.TouchParser?.ActivateAlternativeArea();
        Place(saddle, saddle.Attachable.SaddlePivot, 0f, () => Buckle(saddle.Attachable));
        Celebrate(saddle);
    }

    protected override void TakeOff(Item saddle)
    {
        saddle.Attachable.Saddlemate(ItemAnimator.StateEnum.Default);
        if (saddle.Holder is not SaddleSpot) saddle.TouchParser?.ActivateDefaultTouchArea();
    }

    void Buckle(AttachableComponent saddle)
    {
        if (!ShowStrap) return;

        saddle.Saddlemate(ItemAnimator.StateEnum.Held);
        saddle.StrapTransform?.LocalXY = StrapPosition;
    }
}
