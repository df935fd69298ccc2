namespace Quarn.Behaviours;

/// <summary>Shows rain, smoke or a waterfall in full flow from its first picture.</summary>
public sealed class FastForwardParticlesOnPlay : ParticleAddOn, ILateUpdate
{
    /// <summary>Seconds; the life of a particle is enough.</summary>
    [Authored] public float FastForwardAmount;

    [Authored] public bool ClearOnStop;
    [Authored] public bool IncludeChildren;

    bool isPlaying;

    public void LateUpdate(float dt)
    {
        if (Particles.IsEmitting == isPlaying) return;

        isPlaying = Particles.IsEmitting;
        if (isPlaying) OnPlay();
        else OnStop();
    }

    // A hidden system loses its particles, and must fill again when it is shown.
    protected override void TurnedOff() => isPlaying = false;

    void OnPlay()
    {
        Particles.Restart(IncludeChildren);
        Particles.Simulate(FastForwardAmount, IncludeChildren);
    }

    void OnStop()
    {
        if (ClearOnStop) Particles.Clear(IncludeChildren);
    }
}
