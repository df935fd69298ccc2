namespace Quarn.Presentation;

/// <summary>One more puff from the chimney with each beat.</summary>
public sealed class EmitParticleOnBeat : OnBeat
{
    protected override void Act()
    {
        if (Node.Need<ParticleSystem>() is { Emission.On: true, IsPlaying: true } particles) particles.Emit(1);
    }
}
