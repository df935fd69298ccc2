namespace Quarn.Behaviours;

/// <summary>A barrier that turns along a curve, the shorter way round. Switched while it turns, it turns back at once.</summary>
public sealed class FixedRotator2 : ToggleRotator
{
    /// <summary>The local angle while on.</summary>
    [Authored] public float TargetAngle;

    [Authored] public float Duration = 1f;

    /// <summary>The share of the way over the share of the time; it may overshoot. Without one the turn is even.</summary>
    [Authored] public Curve? AnimationCurve;

    float progress;

    float Goal => IsToggleOn ? 1f : 0f;

    protected override void JumpToEnd() => Show(Goal);

    protected override bool Advance(float dt)
    {
        Show(Duration > 0f ? Maths.MoveTowards(progress, Goal, dt / Duration) : Goal);
        return progress != Goal;
    }

    void Show(float share)
    {
        progress = share;
        var eased = AnimationCurve?.Evaluate(share) ?? share;
        Node.LocalAngle = OriginalAngle + Maths.DeltaAngle(OriginalAngle, TargetAngle) * eased;
    }
}
