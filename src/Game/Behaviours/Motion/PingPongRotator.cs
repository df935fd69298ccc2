namespace Quarn.Behaviours;

/// <summary>Swings its node between two angles, like a pendulum.</summary>
public sealed class PingPongRotator : Component, IUpdate
{
    [Authored] public float TargetAngle1;
    [Authored] public float TargetAngle2;

    /// <summary>The seconds of one swing.</summary>
    [Authored] public float Duration = 1f;

    /// <summary>The share of a swing that is done, over the share of its time. The node turns back when this reaches 1.</summary>
    [Authored] public Curve AnimationCurve = Curve.Line(0f, 0f, 1f, 1f);

    /// <summary>Heard when it sets out for the first and the second angle. One alone stays silent.</summary>
    [Authored] public AudioParameters? TurnSfx1, TurnSfx2;

    float progress;
    float startAngle;

    /// <summary>It is on its way to the first angle.</summary>
    public bool IsMovingForward { get; private set; } = true;

    /// <summary>From 0 at the second angle to 1 at the first, for what moves in step with it.</summary>
    public float GetPingPongedValue() => IsMovingForward ? progress : 1f - progress;

    protected override void TurnedOn() => BeginSwing(forward: true);

    public void Update(float dt)
    {
        progress = Maths.Clamp01(progress + dt / Duration);
        var share = AnimationCurve.Evaluate(progress);
        Node.LocalAngle = MathUtils.LerpAngleUnclamped(startAngle, IsMovingForward ? TargetAngle1 : TargetAngle2, share);
        if (share < 1f) return;

        BeginSwing(!IsMovingForward);
        if (TurnSfx1?.Clip is not null && TurnSfx2?.Clip is not null)
            AudioManager.Play(AudioParams.Create(Node, IsMovingForward ? TurnSfx1 : TurnSfx2), allowDuplicates: true);
    }

    void BeginSwing(bool forward)
    {
        IsMovingForward = forward;
        startAngle = Node.LocalAngle;
        progress = 0f;
    }
}
