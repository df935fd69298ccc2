namespace Quarn.Characters;

/// <summary>Shows one arm hanging, bent or asleep.</summary>
public sealed class ArmAnimator : ComponentContainer
{
    public enum ArmStateEnum { Straight = 0, Holding = 1, Sleeping = 2 }

    const float SleepAngle = -116f;
    const float HugDrop = 0.45f; // The hugging arm moves this far towards the feet, to leave room for what the other hand holds.
    const int StraightFrame = 0, BentFrame = 1;

    /// <summary>The arm's own drawing; its sleeve follows it.</summary>
    [Authored] public MeshAnimator Animator = null!;

    [Authored] public Hand Hand = null!;

    /// <summary>Where the shoulder lies in a bed whose head is at the left.</summary>
    [Authored] public Vector2 SleepPosition;

    Vector2 shoulder;

    [Reported] public ArmStateEnum ArmState { get; private set; }

    public FollowLimb FollowLimb => field ??= Node.Need<FollowLimb>();

    public void Animate(ArmStateEnum state, DirectionX bedDirection = DirectionX.None)
    {
        ArmState = state;
        Animator.Jump(state == ArmStateEnum.Straight ? StraightFrame : BentFrame);
        if (state == ArmStateEnum.Sleeping) LieAcrossChest(Sleep.SignOf(bedDirection, nameof(ArmAnimator)));
        else if (state == ArmStateEnum.Holding && bedDirection == Hand.Side) Hug();
        else Hang();
    }

    protected override void Created()
    {
        base.Created();
        shoulder = Node.LocalXY;
    }

    void Hang()
    {
        FollowLimb.UnFreeze();
        Place(shoulder);
    }

    void LieAcrossChest(float sign)
    {
        FollowLimb.FreezeAtAngle(sign * SleepAngle);
        Place(SleepPosition with { X = sign * SleepPosition.X });
    }

    // The arm that a sleeper lies on reaches over the body, or what it holds would go through the mattress.
    void Hug()
    {
        FollowLimb.FreezeAtAngle(-FollowLimb.StartAngleLocal);
        Place(new(-shoulder.X, shoulder.Y - HugDrop), mirrored: true);
    }

    void Place(Vector2 position, bool mirrored = false)
    {
        Node.LocalXY = position;
        Node.LocalScaleX = mirrored ? -1f : 1f;
    }
}
