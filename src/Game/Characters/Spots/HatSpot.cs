namespace Quarn.Characters;

/// <summary>The crown of a head. It takes one hat.</summary>
public sealed class HatSpot : WearSpot
{
    public override TargetKind Kind => TargetKind.Hat;

    [Reported] public Item? CurrentHat => Worn.Count > 0 ? Worn[^1] : null;

    // The node's children change at once, unlike Worn, so two fingers cannot put on two hats in one step.
    bool IsVacant
    {
        get
        {
            foreach (var child in Node.Children)
                if (child.Get<Item>() is not null) return false;
            return true;
        }
    }

    public static void SetHatPositionAndRotationImmediately(Item hat) =>
        PlaceImmediately(hat, hat.Attachable.HatPivot, hat.OnGroundRotation);

    public override bool Wants(AttachableComponent thing) =>
        thing.AttachToHead && !IsOwnerAsleep && !IsOwnerHeldBySleeper && IsVacant && base.Wants(thing)
        && !(Owner is Pet && thing.Owner is Pet); // A pet that is set down beside another stays beside it.

    protected override void PutOn(Item hat)
    {
        if (!hat.HasJustAppeared) Makeover.Play(ResourcePackageGeneral.Instance?.Sfx_AttachHat, hat.Node);
        Place(hat, hat.Attachable.HatPivot, hat.OnGroundRotation);
        hat.Attachable.Hatimate(ItemAnimator.StateEnum.Held);
        hat.TouchParser?.ActivateAlternativeArea();
        React(hat, FaceExpressionEnum.Surprised);
        TellWearer();
    }

    protected override void TakeOff(Item hat)
    {
        TellWearer();
        if (hat.Holder is HatSpot) return; // It went straight onto another head.

        hat.Attachable.Hatimate(ItemAnimator.StateEnum.Default);
        hat.TouchParser?.ActivateDefaultTouchArea();
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        if (Owner is null || Owner.Drag.MirrorInDragDirection == Draggable.MirrorDirection.Nope) return;

        Owner.ScaleComponent.OnMirrored += CounterMirror;
        CounterMirror(Owner.ScaleComponent.Mirrored);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Owner?.ScaleComponent.OnMirrored -= CounterMirror;
    }

    // On a pet that turns to where it is dragged, the hat keeps facing the same way.
    void CounterMirror(bool isOwnerMirrored) => Node.LocalScaleX = MathF.CopySign(Node.LocalScaleX, isOwnerMirrored ? -1f : 1f);

    void TellWearer()
    {
        Character?.FrontHairSpot.SetHat(CurrentHat?.Attachable);
        Character?.MaskSpot.RaiseHatSpot();
        Character?.NoteRestyled(new() { HatID = FeatureOf(CurrentHat) });
    }
}
