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
    DirectionX bedDirection, raised;
    bool areUp;

    /// <summary>The left arm, then the right; empty for a character without arms.</summary>
    public ReadOnlySpan<ArmAnimator> Both => both;

    /// <summary>An empty hand, the right one if both are empty.</summary>
    public Hand? VacantHand => Array.FindLast(both, static arm => arm.Hand.IsVacant)?.Hand;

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
            arm.Hand.DepthSorting.OnAttachedToChildPost += OnLoadChanged;
            arm.Hand.DepthSorting.OnDetachedFromChildPre += OnLoadChanged;
        }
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

    /// <summary>
    /// Poses the arms for a bed: the upper one lies across the chest, and the hands take nothing. None ends the pose.
    /// </summary>
    public void SleepTowards(DirectionX direction)
    {
        bedDirection = direction;
        foreach (var arm in both) arm.Hand.Sleeping = direction != DirectionX.None;
        Pose();
    }

    void OnHandChanged(PlaysetObject thing)
    {
        Pose();
        OnLoadChanged(thing);
        Character.CheckForEventAreas(forceExit: false);
    }

    void OnLoadChanged(ComponentContainer thing)
    {
        if (Character.LoadedThis != LoadType.LOADING) Character.SetLastPlayedWithNow();
    }

    void Pose()
    {
        var parts = Character.PartHelper;
        foreach (var arm in both)
        {
            var state = StateOf(arm.Hand);
            var isUp = areUp && state == Straight && !arm.Hand.HoldingSomething;
            arm.Animate(state, bedDirection);
            arm.FollowLimb.HandsUp = isUp;
            parts.TrySetAnimatorMirrorState(arm == Left ? Category.ArmLeft : Category.ArmRight, isUp);
            parts.TrySetAnimatorMirrorState(arm == Left ? Category.ArmLeftAccessory : Category.ArmRightAccessory, isUp);
        }
    }

    ArmAnimator.ArmStateEnum StateOf(Hand hand)
    {
        if (hand.CurrentObject is { } held) return held.HasTag(Tag.NoArmAnimate) ? Straight : Holding;
        if (bedDirection == hand.Side.MirroredIf(true)) return Sleeping;

        // A creature's arms may be wings or fins, which look wrong above its head.
        return raised.Includes(hand.Side) || (areUp && Character.IsFantasy) ? Holding : Straight;
    }
}
