namespace Quarn.Locations;

/// <summary>An alarm light whose glow pulses and whose cones spin while the prop on its node is on.</summary>
public sealed class SpinningAlarm : Component, IUpdate
{
    const float FramesPerSecond = 24f; // It moves in frames, like the drawings around it.
    const float LargestGlow = 2f;

    [Authored] public Node Gradient = null!;
    [Authored] public Node LightCones = null!;

    TappableObject alarm = null!;
    float secondsOn;

    protected override void Created() => alarm = Node.Need<EffectObject>().Tappable;

    protected override void TurnedOn() => alarm.OnTurnedOff += StopAnimating;

    public void Update(float dt)
    {
        if (alarm.IsOn) Animate((secondsOn + dt) % 1f);
    }

    protected override void TurnedOff()
    {
        alarm.OnTurnedOff -= StopAnimating;
        Animate(0f);
    }

    void StopAnimating(bool silently, bool remotely) => Animate(0f);

    // One pulse and one turn a second.
    void Animate(float seconds)
    {
        secondsOn = seconds;
        var turns = MathF.Floor(seconds * FramesPerSecond) / FramesPerSecond;
        var swell = 1f - MathF.Abs(2f * turns - 1f);
        Gradient.LocalScale = new Vector2(Maths.Lerp(1f, LargestGlow, swell)).WithZ(1f);
        LightCones.LocalAngle = 360f * turns;
    }
}
