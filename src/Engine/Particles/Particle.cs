namespace Quarn.Engine;

/// <summary>One flying speck of a <see cref="ParticleSystem"/>. Set its age to its life to end it.</summary>
public struct Particle
{
    /// <summary>In the world, or relative to the system's node if the particles follow it.</summary>
    public Vector2 Position;
    public Vector2 Velocity;
    public float Angle;
    public float Spin;
    public float Size;
    public Color Color;
    public float Age;
    public float Life;

    /// <summary>The starting phase of the particle's sway, from 0 to 1, so that neighbours are not in step.</summary>
    public float Phase;

    /// <summary>From 0, just born, to 1.</summary>
    public readonly float Progress => Age / Life;
}
