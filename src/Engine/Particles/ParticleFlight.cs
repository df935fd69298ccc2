namespace Quarn.Engine;

/// <summary>How particles move and change while they live.</summary>
public sealed class ParticleFlight
{
    /// <summary>Units a second squared, downwards; below 0 they rise.</summary>
    [Authored] public float Gravity { get; set; }

    /// <summary>How quickly particles lose their speed: 1 floats, 8 stops like smoke.</summary>
    [Authored] public float Drag { get; set; }

    /// <summary>How far particles swing to either side.</summary>
    [Authored] public float Sway { get; set; }

    [Authored] public float SwaysPerSecond { get; set; } = 1f;

    /// <summary>A particle's size at the end of its life, as a multiple of its starting size.</summary>
    [Authored] public float Growth { get; set; } = 1f;

    /// <summary>The first share of a particle's life, in which it grows from nothing.</summary>
    [Authored] public float PopIn { get; set; }

    /// <summary>The last share of a particle's life, in which it shrinks to nothing.</summary>
    [Authored] public float ShrinkOut { get; set; }

    /// <summary>The last share of a particle's life, in which it fades away.</summary>
    [Authored] public float FadeOut { get; set; }

    internal void Move(ref Particle particle, float dt)
    {
        particle.Velocity = (particle.Velocity - new Vector2(0f, Gravity * dt)) / (1f + Drag * dt);
        particle.Position += particle.Velocity * dt;
        particle.Position.X -= SwayOf(particle);
        particle.Age += dt;
        particle.Position.X += SwayOf(particle);
        particle.Angle += particle.Spin * dt;
    }

    internal float SizeOf(in Particle particle) => particle.Size * float.Lerp(1f, Growth, particle.Progress)
        * Ramp(particle.Progress, PopIn) * Ramp(1f - particle.Progress, ShrinkOut);

    internal Color ColorOf(in Particle particle) =>
        particle.Color with { A = particle.Color.A * Ramp(1f - particle.Progress, FadeOut) };

    float SwayOf(in Particle particle) => Sway * float.SinPi(2f * (particle.Phase + particle.Age * SwaysPerSecond));

    // From 0 to 1 over a share of the life, arriving gently.
    static float Ramp(float progress, float share)
    {
        var left = progress >= share ? 0f : 1f - progress / share;
        return 1f - left * left;
    }
}
