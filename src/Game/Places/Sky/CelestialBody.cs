namespace Quarn.Places;

/// <summary>The sun or the moon on a <see cref="SkyWheel"/>: it stays upright, blinks, and turns its rays.</summary>
public sealed class CelestialBody : Component, ILateUpdate
{
    [Authored] public Node Rays1 = null!;
    [Authored] public Node Rays2 = null!;

    /// <summary>Degrees a second.</summary>
    [Authored] public float RotationSpeed1 = -2.5f;

    [Authored] public float RotationSpeed2 = 2.5f;

    /// <summary>Lies over the face for the moment of a blink.</summary>
    [Authored] public Renderer? Eyelids;

    [Authored] public RangeFloat BlinkInterval = new(3f, 7f);

    const float BlinkSeconds = 0.14f;

    float nextBlinkAt;

    /// <summary>For as long as it is up, rising or setting.</summary>
    public void InitAnimation() => Rays1.Active = Rays2.Active = true;

    /// <summary>Below the horizon its rays are hidden and rest.</summary>
    public void PauseAnimation() => Rays1.Active = Rays2.Active = false;

    protected override void Start() => PlanBlink();

    public void LateUpdate(float dt)
    {
        Node.Angle = 0f;
        if (!Rays1.Active) return;

        Rays1.LocalAngle += RotationSpeed1 * dt;
        Rays2.LocalAngle += RotationSpeed2 * dt;
        if (Game.Time.Now > nextBlinkAt + BlinkSeconds) PlanBlink();
        Eyelids?.On = Game.Time.Now > nextBlinkAt;
    }

    void PlanBlink() => nextBlinkAt = Game.Time.Now + BlinkInterval.GetRandomValueInRange();
}
