namespace Quarn.Attachment;

// How the thing lies in a hand, and what it does while it is held.
public sealed partial class AttachableComponent
{
    public enum HoldEnum { ByShape, Hugged, HeldOut }

    /// <summary>By its shape, an armful without a handle is hugged, and all else is held out.</summary>
    [Authored] public HoldEnum Hold;

    /// <summary>A hand holds the thing only while it has contents, as a tray with food.</summary>
    [Authored] public bool OnlyWhenStacked;

    [Authored] public CharacterFloorFlags CharactersAllowedToHoldFlags = CharacterFloorFlags.Everybody;

    [Authored] public float HeldRotationRightHand, HeldRotationLeftHand;
    [Authored] public bool UseBabyRotation;
    [Authored] public float BabyHeldRotationRightHand, BabyHeldRotationLeftHand;

    /// <summary>The child node that is put at the palm, where it has another use as well, such as hanging up.</summary>
    [Authored] public Node? HoldingPivotTransform;

    /// <summary>The point that is put at the palm. Without either, the thing is held a little below its middle.</summary>
    [Authored] public Vector2? HoldingPoint;

    /// <summary>Babies, who would drag it through the ground, take it here, or without such a node by its side.</summary>
    [Authored] public bool UseBabyTransform;
    [Authored] public Node? BabyHoldingPivotTransform;

    /// <summary>The thing is gripped so high up that it stands on the holder's ground, as a walking stick.</summary>
    [Authored] public bool MoveHoldTransformToKeepItemGrounded;

    [Authored] public bool ResetMirroringWhenHeld;

    /// <summary>The thing changes hands to trail behind a holder who is dragged, as a kite.</summary>
    [Authored] public bool MoveToHandInDragDirection;

    /// <summary>The arm that holds the thing does not swing.</summary>
    [Authored] public bool ForceLimbMovementFrozen;

    [Authored] public ItemAnimator.StateEnum HeldState = ItemAnimator.StateEnum.Held;
    [Authored] public PlayRandomClip InHandSound = new();

    /// <summary>
    /// A node that is set to <see cref="ToggleObjectTrue"/> while the thing is held, and to the opposite afterwards.
    /// </summary>
    [Authored] public Node? ToggleObject;

    [Authored] public bool ToggleObjectTrue = true;

    /// <summary>Where the thing says that it is held, in its own space.</summary>
    public Vector2? Handle => HoldingPoint ?? HoldingPivotTransform?.LocalXY;

    public bool CanBeHeldByCharacter(Character character) =>
        (CharactersAllowedToHoldFlags & SurfaceCollider.GetCharacterFloorFlagFromCharacterAge(character.Age)) != 0;

    /// <summary>While the thing is dragged, free hands reach for it.</summary>
    public void OnMove() => HandSearch.Reach(this);

    public void OnRelease() => HandSearch.StopReaching(this);

    /// <summary>Poses the item, unless that would spill its contents.</summary>
    public void SafeAnimate(ItemAnimator.StateEnum state)
    {
        if (Owner is not Item { Animator: { } animator, CanShowHeldDrawing: true } item) return;

        animator.Animate(state);
        if (state != ItemAnimator.StateEnum.Held) return;

        foreach (var container in item.MyContainers) container.SetEnabled(container.ReceiveWhileHeld);
    }

    void OnTakenBy(Hand hand)
    {
        SafeAnimate(HeldState);
        ToggleObject?.Active = ToggleObjectTrue;
        if (MayPlay && !Owner.IsSettling) InHandSound.Play();
        if (OnlyWhenStacked && Owner is Item tray) tray.Run(DropWhenEmptied(tray, hand));
        if (MoveToHandInDragDirection && hand.Owner is Character holder) holder.Drag.OnChangedHorizontalDirection += ChangeHands;
        // On the shelf it has left the place.
        if (Character.IsOnShelf(hand.Node)) (Owner as PlaysetObject)?.CheckForEventAreas(forceExit: true);
    }

    void OnLetGoBy(Hand hand)
    {
        if (hand.Owner is Character holder) holder.Drag.OnChangedHorizontalDirection -= ChangeHands;
        if (Owner.Holder is Hand) return; // The thing went straight into another hand.

        InHandSound.Stop();
        ToggleObject?.Active = !ToggleObjectTrue;
    }

    static IEnumerator<Wait> DropWhenEmptied(Item tray, Hand hand)
    {
        while (tray.HeldBy == hand && (tray.HasContent || tray.IsLoading)) yield return Wait.NextStep;
        if (tray.HeldBy != hand) yield break;

        tray.Detach();
        tray.BoxCastDown();
    }

    void ChangeHands(Draggable.HorizontalDirection heading)
    {
        if (!Owner.Exists() || Owner.Holder is not Hand { Owner: Character holder } hand) return;

        var trailing = holder.Arms.On(heading == Draggable.HorizontalDirection.Right ? DirectionX.Left : DirectionX.Right)!.Hand;
        var other = trailing.CurrentObject;
        if (trailing == hand || other?.Attachment is { MoveToHandInDragDirection: true }) return;

        Owner.AttachTo(trailing.Node, processLater: true);
        other?.AttachTo(hand.Node, processLater: true);
    }
}
