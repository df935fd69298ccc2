namespace Quarn.Characters;

/// <summary>Shows one arm hanging, holding something out, or bent before the chest.</summary>
public sealed class ArmAnimator : ComponentContainer, IHasRestPose
{
    public enum ArmStateEnum { Straight = 0, Holding = 1, Sleeping = 2 }

    const int HangingFrame = 0, HoldingOutFrame = 1, HuggingFrame = 2, OnLapFrame = 3;
    const float FarHandOntoKnee = 12f;
    const float LapShareOfArm = 0.8f; // How far down the fist is drawn on the lap, compared with the hanging one.

    // In bed the shoulders are drawn in and down, or an elbow would hang out and a sleeve cover the chin.
    const float ShoulderWidthInBed = 0.6f, ShoulderDropInBed = 0.1f;

    /// <summary>The arm's own drawing; its sleeve follows it.</summary>
    [Authored] public MeshAnimator Animator = null!;

    [Authored] public Hand Hand = null!;

    /// <summary>Where the fist is drawn before the chest. The hand is authored where the fist is held out.</summary>
    [Authored] public Node Hug = null!;

    Vector2 shoulder, grip;

    [Reported] public ArmStateEnum ArmState { get; private set; }

    /// <summary>It is bent before the chest.</summary>
    [Reported] public bool IsHugging { get; private set; }

    public FollowLimb FollowLimb => field ??= Node.Need<FollowLimb>();

    /// <param name="hugs">A holding arm has its thing before the chest.</param>
    public void Animate(ArmStateEnum state, bool hugs = false, bool isInBed = false)
    {
        ArmState = state;
        IsHugging = state == ArmStateEnum.Sleeping || (state == ArmStateEnum.Holding && hugs);
        Animator.Jump(IsHugging ? HuggingFrame : state == ArmStateEnum.Straight ? HangingFrame : HoldingOutFrame);
        Hand.Node.LocalXY = IsHugging ? Hug.LocalXY : grip;
        Node.LocalXY = isInBed ? new(shoulder.X * ShoulderWidthInBed, shoulder.Y - ShoulderDropInBed) : shoulder;
        FollowLimb.RestOffset = 0f;
        SortForPose(state);

        if (isInBed) FollowLimb.FreezeAtOriginalRotation();
        else FollowLimb.UnFreeze();
    }

    /// <summary>For a straight arm of a sitter: the near one bends onto the lap, and the far one reaches for the knee.</summary>
    public void RestOnLap()
    {
        if (Hand.Side == DirectionX.Right)
        {
            FollowLimb.RestOffset = FarHandOntoKnee;
            return;
        }

        Animator.Jump(OnLapFrame);
        FollowLimb.RestOffset = Maths.DeltaAngle(FollowLimb.StartAngleLocal, 0f);

        // The hand's area is authored around the hanging fist, and must now lie around the fist on the lap.
        var toArea = Hand.HandArea!.LocalRect.Center;
        Hand.Node.LocalXY = new Vector2(Hug.LocalX, (grip + toArea).Y * LapShareOfArm) - toArea;
    }

    public void TakeRestPose() => (shoulder, grip) = (Node.LocalXY, Hand.Node.LocalXY);

    protected override void Created()
    {
        base.Created();
        TakeRestPose();
    }

    // The far arm hangs behind the body, and comes forward when it is bent. What is held out is seen before what is hugged.
    void SortForPose(ArmStateEnum state)
    {
        var isInFront = state != ArmStateEnum.Straight && (!IsHugging || Hand.Side == DirectionX.Right);
        var order = isInFront ? DepthSort.SortOrder.Front : DepthSort.SortOrder.AheadParent;
        if (DepthSorting.SortInHierarchy != order) DepthSorting.UpdateInternalHierarchy(order);
    }
}
