namespace Quarn.Behaviours;

/// <summary>A component that works on the particle system of its own node.</summary>
public abstract class ParticleAddOn : Component, IChecksContent
{
    protected ParticleSystem Particles => field ??= Node.Need<ParticleSystem>();

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<ParticleSystem>() is null)
            complain($"{Node.Name} is missing a particle system for {GetType().Name} to work!");
    }
}
