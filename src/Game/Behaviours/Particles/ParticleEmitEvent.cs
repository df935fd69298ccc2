namespace Quarn.Behaviours;

/// <summary>Makes a sound whenever there are more particles than a step ago.</summary>
public sealed class ParticleEmitEvent : ParticleAddOn, ILateUpdate
{
    [Authored] public PlayRandomClip EmitSound = new();

    int particleCount;

    public void LateUpdate(float dt)
    {
        if (Particles.Count > particleCount) OnEmit();
        particleCount = Particles.Count;
    }

    void OnEmit() => EmitSound.PlayAt(Node);
}
