namespace Quarn.Characters;

/// <summary>Shows one arm hanging, bent or asleep.</summary>
public sealed class ArmAnimator : ComponentContainer
{
    public enum ArmStateEnum { Straight = 0, Holding = 1, Sleeping = 2 }

    const float SleepAngle = -116f;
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
        if (state == ArmStateEnum.Sleeping)
        {
            var sign = Sleep.SignOf(bedDirection, nameof(ArmAnimator));
            FollowLimb.FreezeAtAngle(sign * SleepAngle);
            Node.LocalXY = SleepPosition with { X = sign * SleepPosition.X };
        }
        else
        {
            FollowLimb.UnFreeze();
            Node.LocalXY = shoulder;
        }
    }

    protected override void Created()
    {
        base.Created();
        shoulder = Node.LocalXY;
    }
}
