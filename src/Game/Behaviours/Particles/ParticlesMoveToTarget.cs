namespace Quarn.Behaviours;

/// <summary>Steers all particles straight towards a node.</summary>
public sealed class ParticlesMoveToTarget : ParticleAddOn, IUpdate
{
    [Authored] public Node? TargetTransform;

    /// <summary>Units a second.</summary>
    [Authored] public float Strength = 1f;

    /// <summary>Along a locked axis the particles keep their own speed.</summary>
    [Authored] public bool LockX, LockY;

    public void Update(float dt)
    {
        if (!TargetTransform.Exists() || !Particles.IsPlaying) return;

        var target = TargetTransform.Position2D - Particles.Origin;
        foreach (ref var particle in Particles.Particles)
        {
            var pull = (target - particle.Position).Normalized * Strength;
            particle.Velocity = new(LockX ? particle.Velocity.X : pull.X, LockY ? particle.Velocity.Y : pull.Y);
        }
    }
}
