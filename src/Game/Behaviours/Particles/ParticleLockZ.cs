namespace Quarn.Behaviours;

/// <summary>Draws an effect at its node's depth, behind the things that stand before it. Other effects lie over them.</summary>
public sealed class ParticleLockZ : ParticleAddOn
{
    protected override void Created() => Particles.SortingOrder = 0;
}
