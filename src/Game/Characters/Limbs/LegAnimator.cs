namespace Quarn.Characters;

/// <summary>Shows one leg standing, sitting, asleep or on skis.</summary>
public sealed class LegAnimator : ComponentContainer, IHasRestPose
{
    public enum LegStateEnum { Standing = 0, Sitting = 1, Sleeping = 2, Skiing = 3 }

    public enum LegEnum { Right = 0, Left = 1 }

    const int StraightFrame = 0, BentFrame = 1;

    static readonly (Vector2 Leading, Vector2 Trailing) SkiOffsets = (new(0.25f, -0.025f), new(0f, 0.2f));
    static readonly (Vector2 Leading, Vector2 Trailing) BabySkiOffsets = (new(0.15f, -0.01f), new(0f, 0.1f));

    [Authored] public LegEnum Leg;

    /// <summary>The leg's own drawing; its trouser leg follows it.</summary>
    [Authored] public MeshAnimator Animator = null!;

    /// <summary>The hip's position when sitting or asleep (bed's head at the left); null keeps the standing value.</summary>
    [Authored] public float? SittingX, SittingY, SleepingX, SleepingY;

    Vector2 hip;

    [Reported] public LegStateEnum LegState { get; private set; }

    public FollowLimb FollowLimb => field ??= Node.Need<FollowLimb>();

    /// <param name="direction">Where the bed has its head, or where the skis point.</param>
    public void Animate(LegStateEnum state, DirectionX direction = DirectionX.None)
    {
        LegState = state;
        Animator.Jump(state == LegStateEnum.Sitting ? BentFrame : StraightFrame);
        if (state == LegStateEnum.Standing) FollowLimb.UnFreeze();
        else FollowLimb.FreezeAtOriginalRotation();

        switch (state)
        {
            case LegStateEnum.Sitting: Place(new(SittingX ?? hip.X, SittingY ?? hip.Y)); break;
            case LegStateEnum.Sleeping: LieDown(Sleep.SignOf(direction, nameof(LegAnimator))); break;
            case LegStateEnum.Skiing: Ski(toTheLeft: direction == DirectionX.Left); break;
            default: Place(hip); break;
        }
    }

    public void TakeRestPose() => hip = Node.LocalXY;

    protected override void Created()
    {
        base.Created();
        TakeRestPose();
    }

    // A sleeper's leg is straight, toes up: a bent knee would poke through the blanket.
    void LieDown(float sign) => Place(new(sign * (SleepingX ?? hip.X), SleepingY ?? hip.Y), mirrored: sign < 0f);

    void Ski(bool toTheLeft)
    {
        var (leading, trailing) = Node.GetInParents<Character>() is { IsBaby: true } ? BabySkiOffsets : SkiOffsets;
        var leadingLeg = toTheLeft ? LegEnum.Left : LegEnum.Right;
        if (Leg != leadingLeg) Place(hip + trailing);
        else Place(hip + leading with { X = toTheLeft ? -leading.X : leading.X }, mirrored: true);
    }

    void Place(Vector2 position, bool mirrored = false)
    {
        Node.LocalXY = position;
        Node.LocalScaleX = mirrored ? -1f : 1f;
    }
}
