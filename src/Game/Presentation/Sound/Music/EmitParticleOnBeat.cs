namespace Quarn.Presentation;

/// <summary>Emits one extra particle on the beat, like a puff from a chimney.</summary>
public sealed class EmitParticleOnBeat : OnBeat
{
    protected override void Act()
    {
        if (Node.Need<ParticleSystem>() is { Emission.On: true, IsPlaying: true } particles) particles.Emit(1);
    }
}
