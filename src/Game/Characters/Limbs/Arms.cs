using static Quarn.Characters.ArmAnimator.ArmStateEnum;
using Category = Quarn.Characters.CharacterFeatureCategoryEnum;

namespace Quarn.Characters;

/// <summary>
/// Both arms of a character, or none. Their pose is worked out anew at every change, so it does not matter whether a load
/// restores the bed or the held thing first.
/// </summary>
public sealed class Arms : VornComponent
{
    [Authored] public ArmAnimator? Left, Right;

    ArmAnimator[] both = [];
    DirectionX raised;
    bool areUp;
    Node? blanket, neck;

    /// <summary>The left arm, then the right; empty for a character without arms.</summary>
    public ReadOnlySpan<ArmAnimator> Both => both;

    /// <summary>An empty hand, the right one if both are empty.</summary>
    public Hand? VacantHand => Array.FindLast(both, static arm => arm.Hand.IsVacant)?.Hand;

    /// <summary>The side at which the bed's head is; None out of bed.</summary>
    public DirectionX BedDirection { get; private set; }

    Character Character => (Character)Owner;

    public ArmAnimator? On(DirectionX side) => side switch { DirectionX.Left => Left, DirectionX.Right => Right, _ => null };

    public override void Awake(ComponentContainer owner)
    {
        base.Awake(owner);
        both = Left is null || Right is null ? [] : [Left, Right];
        foreach (var arm in both)
        {
            arm.Hand.OnReceiveObject += OnHandChanged;
            arm.Hand.OnRemoveObject += OnHandChanged;
        }
        Character.Water.OnAttachedToWater += Pose;
        Character.Water.OnDetachedFromWater += Pose;
    }

    /// <summary>Raises the empty hands in the air, or lowers them.</summary>
    public void SetHandsUp(bool up)
    {
        if (areUp == up) return;

        areUp = up;
        Pose();
    }

    /// <summary>Bends these arms, as for a steering wheel.</summary>
    public void Raise(DirectionX sides)
    {
        raised = sides;
        Pose();
    }

    /// <summary>Raised arms that are empty reach behind this part of a mount. None takes them back.</summary>
    public void ReachBehind(Node? part)
    {
        neck = part;
        if (neck is not null && On(raised)?.Hand is { CurrentObject: Character baby } front
            && On(raised.MirroredIf(true))!.Hand is { CurrentObject: { } thing } rear)
        {
            thing.AttachTo(front.Node);
            baby.AttachTo(rear.Node);
        }
        Pose();
    }

    /// <summary>
    /// The hand that takes what is given to this one. On a mount, things go into the rear hand, and a baby lies across the chest
    /// with its head at the back. When there is both, they change places, or the baby would hide the mount's face.
    /// </summary>
    public Hand TakerFor(Hand hand, ComponentContainer given)
    {
        if (neck is null || On(raised)?.Hand is not { } front) return hand;

        var rear = On(raised.MirroredIf(true))!.Hand;
        var held = front.CurrentObject ?? rear.CurrentObject;
        if (held is null) return given is Character ? front : rear;
        if (held is Character == given is Character) return hand;

        var (place, free) = held is Character ? (rear, front) : (front, rear);
        if (held.Holder != place) held.AttachTo(place.Node);
        return free;
    }

    /// <summary>
    /// Poses the arms for a bed: the upper one lies across the chest, and the hands take nothing. None ends the pose.
    /// </summary>
    public void SleepTowards(DirectionX direction)
    {
        BedDirection = direction;
        foreach (var arm in both) arm.Hand.Sleeping = direction != DirectionX.None;
        Lull(direction != DirectionX.None);
    }

    /// <summary>What the hands hold goes to sleep or wakes with the character. The arms stay as they are.</summary>
    public void Lull(bool asleep)
    {
        foreach (var arm in both) arm.Hand.HoldsSleepers = asleep;
        Pose();
    }

    /// <summary>Bent arms, and what they hold, are drawn over this layer of a bed. None takes them back.</summary>
    public void LayOver(Node? layer)
    {
        blanket = layer;
        Pose();
    }

    /// <summary>Poses the arms and settles what they hold. Call it when legs, head, measures or water have changed.</summary>
    public void Pose()
    {
        foreach (var arm in both) Pose(arm);
        foreach (var arm in both) Settle(arm.Hand);
    }

    void OnHandChanged(PlaysetObject thing)
    {
        Pose();
        Character.CheckForEventAreas(forceExit: false);
    }

    void Settle(Hand hand)
    {
        if (hand.CurrentObject is not { } held) return;

        if (held is Character baby) Lull(baby, hand);
        HandPlacement.Place(held, hand);
    }

    // A carried baby sleeps and wakes with its holder.
    void Lull(Character baby, Hand hand)
    {
        if (hand.HoldsSleepers)
            baby.Sleep.Begin(
                BedDirection is DirectionX.None ? DirectionX.Left : BedDirection, shutsEyes: true, snores: false);
        else if (baby.Sleep.IsAsleep)
        {
            baby.Sleep.End();
            baby.FaceAnimator.SetExpressionAndStay(FaceExpressionEnum.Neutral);
        }
    }

    void Pose(ArmAnimator arm)
    {
        var state = StateOf(arm.Hand);
        var isFree = state == Straight && !arm.Hand.HoldingSomething;
        arm.Animate(state, Hugs(arm), isInBed: BedDirection != DirectionX.None);

        var hasLap = Character is { Pose: LegAnimator.LegStateEnum.Sitting, IsFantasy: false, IsBaby: false };
        if (isFree && hasLap && !areUp) arm.RestOnLap();
        ThrowUp(arm, areUp && isFree);

        if (CoverOf(arm, state) is { } cover) arm.DepthSorting.AttachToOverrideSortParent(cover);
        else arm.DepthSorting.DetachOverrideSortParent();
    }

    // An empty arm reaches behind the neck of a mount. A bent one lies on the blanket, unless the other has something there.
    Node? CoverOf(ArmAnimator arm, ArmAnimator.ArmStateEnum state)
    {
        if (raised.Includes(arm.Hand.Side) && !arm.Hand.HoldingSomething) return neck;

        var isInTheWay = state == Sleeping && On(BedDirection) is { Hand.HoldingSomething: true };
        return state == Straight || isInTheWay ? null : blanket;
    }

    void ThrowUp(ArmAnimator arm, bool isUp)
    {
        arm.FollowLimb.HandsUp = isUp;
        Character.PartHelper.TrySetAnimatorMirrorState(arm == Left ? Category.ArmLeft : Category.ArmRight, isUp);
        var accessory = arm == Left ? Category.ArmLeftAccessory : Category.ArmRightAccessory;
        Character.PartHelper.TrySetAnimatorMirrorState(accessory, isUp);
    }

    // There is room for one thing before the chest. The arm that a sleeper lies on gets it, or a rider's front arm, which
    // would hold it out before the mount's face, or else the left arm.
    bool Hugs(ArmAnimator arm)
    {
        if (On(BedDirection) is { Hand.HoldingSomething: true } lower) return arm == lower;
        if (neck is not null) return arm == On(raised) && arm.Hand.HoldingSomething;

        return WantsToHug(arm) && (arm == Left || !WantsToHug(Left!));
    }

    // A cradled baby's head needs the other arm's side too. If that hand is full, the baby sits on the hip, as it does beside a
    // creature, whose face is where a chest would be.
    bool WantsToHug(ArmAnimator arm) => arm.Hand.CurrentObject is { } held
        && (HandPlacement.IsHugged(held) || Handhold.HangsBehindSide(held, arm.Hand))
        && (held is not IPerson || (VacantHand is not null && !Character.IsFantasy));

    ArmAnimator.ArmStateEnum StateOf(Hand hand)
    {
        if (hand.CurrentObject is { } held) return held.HasTag(Tag.NoArmAnimate) ? Straight : Holding;
        if (BedDirection == hand.Side.MirroredIf(true)) return Sleeping;

        // A creature's arms may be wings or fins, which look wrong above its head.
        return raised.Includes(hand.Side) || (areUp && Character.IsFantasy) ? Holding : Straight;
    }
}
