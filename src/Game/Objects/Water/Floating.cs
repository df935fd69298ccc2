namespace Quarn.Objects;

/// <summary>The ups and downs of a floating thing, which die away to a slow swell, and its tilt.</summary>
public sealed class Floating(PlaysetObject thing)
{
    public const float MaxWaterTilt = 22.5f;
    public const float PlungeSpeed = 25f; // A faster landing begins with a big bob.

    const float MinBobAmp = 0.05f, MaxBobAmp = 0.1f; // Shares of the thing's height.
    const float PlungeAmp = 1.2f;
    const float AmpPerSpeed = 0.025f, FrequencyPerSpeed = 0.12f;
    const float SwellFrequency = 0.75f, FrequencyDecay = 0.1f;
    const float DampingPerHalfWave = 0.75f;
    const float TiltSecondsTimesDegrees = 1.5f; // The greater the difference, the quicker it closes.

    float phase, amplitude, sincePlunge, lean, tiltSpeed;
    bool isInLowerHalf;

    /// <summary>The world y around which the thing bobs.</summary>
    public float RestY { get; internal set; }

    /// <summary>Radians a second on top of the slow swell. It dies away.</summary>
    public float Frequency { get; set; }

    internal void Restart(float speed, float phase)
    {
        this.phase = phase;
        amplitude = AmpPerSpeed * speed;
        Frequency = FrequencyPerSpeed * speed;
        sincePlunge = speed > PlungeSpeed ? 0f : 1f;
        isInLowerHalf = false;
        lean = 0f;
        tiltSpeed = 0f;
    }

    /// <param name="movement">The finger's sideways way in this step, in screen units.</param>
    internal void LeanWith(float movement) => lean = Math.Clamp(movement, -MaxWaterTilt, MaxWaterTilt);

    internal void Bob(SurfaceCollider water, float dt)
    {
        thing.Node.Y = RestY;
        if (water.IsShallow) return;

        var body = thing.Footprint;
        var roomBelow = MathF.Max(0f, body.Min.Y - water.Collider.Bounds.Min.Y);
        thing.Node.Y += MathF.Max(NextOffset(body.Height, dt), -roomBelow);
    }

    internal void Tilt(float dt)
    {
        var (angle, goal) = (thing.Node.LocalAngle, thing.SurfaceRotation + lean);
        var gap = MathF.Abs(Maths.DeltaAngle(angle, goal));
        if (gap == 0f || thing.RotationLocked) return;

        thing.Node.LocalAngle = Maths.SmoothDampAngle(angle, goal, ref tiltSpeed, TiltSecondsTimesDegrees / gap, dt);
    }

    float NextOffset(float height, float dt)
    {
        phase = (phase + (Frequency + SwellFrequency) * dt) % MathF.Tau;
        Frequency = MathF.Max(0f, Frequency - FrequencyDecay * dt);

        var wave = MathF.Sin(phase);
        if (wave < 0f != isInLowerHalf)
        {
            isInLowerHalf = !isInLowerHalf;
            amplitude *= DampingPerHalfWave;
        }

        amplitude = Math.Clamp(amplitude, MinBobAmp * height, MaxBobAmp * height);
        var shown = Maths.Lerp(PlungeAmp, amplitude, sincePlunge);
        if (sincePlunge < 1f)
        {
            amplitude = shown;
            sincePlunge = sincePlunge + dt;
        }
        return wave * shown;
    }
}
