namespace Quarn.Behaviours;

/// <summary>A lever that snaps over and slows down as it arrives. It finishes one turn before it begins the next.</summary>
public sealed class FixedRotator : ToggleRotator
{
    const float NearEnough = 0.01f;

    /// <summary>Times the step's seconds, the share of the remaining way that each step covers.</summary>
    [Authored] public float RotationSpeed = 50f;

    /// <summary>The local angle while on.</summary>
    [Authored] public float TargetRotation;

    float angle, goal;

    float AngleOfState => IsToggleOn ? TargetRotation : OriginalAngle;

    protected override void JumpToEnd() => Node.LocalAngle = angle = goal = AngleOfState;

    protected override bool Advance(float dt)
    {
        if (angle == goal) goal = AngleOfState;
        angle = MathF.Abs(goal - angle) > NearEnough ? Maths.Lerp(angle, goal, RotationSpeed * dt) : goal;
        Node.LocalAngle = angle;
        return angle != AngleOfState;
    }
}
