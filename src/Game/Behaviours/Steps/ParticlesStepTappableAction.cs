/*
 * Plays the listed particle systems at the steps that a DoStuffOnStepTappable chooses, and stops
 * them at the others.
 */
namespace Quarn.Behaviours;

public sealed class ParticlesStepTappableAction : Component, IStepTappableAction
{
    [Authored] public ParticleSystem[] ParticlesToAffect = [];

    public void DoAction()
    {
        foreach (var particles in ParticlesToAffect) particles.Play();
    }

    public void StopAction()
    {
        foreach (var particles in ParticlesToAffect) particles.Stop();
    }
}
