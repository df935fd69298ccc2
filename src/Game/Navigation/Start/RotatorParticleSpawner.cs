/*
 * Turns the globe's spin into a chance, rolled in each frame for each particle system, of a burst
 * with a sound.
 */
namespace Quarn.Navigation;

/// <summary>Lets particles burst from the start screen's globe: the faster it spins, the more often.</summary>
public sealed class RotatorParticleSpawner : Component, IUpdate
{
    [Authored] public DragRotator Rotator = null!;
    [Authored] public List<ParticleSystem> Particles = [];
    [Authored] public AudioParameters Sound = new();

    const float BurstsPerDegree = 0.0085f;
    const float MostBurstsPerSecond = 4.5f;
    const float SecondsBetweenSounds = 0.12f;

    float lastSoundAt;

    public void Update(float dt)
    {
        // The sign is dropped, so both directions count alike. At 200 degrees a second this gives
        // 1.7 bursts; the cap is reached at about 529.
        var burstsPerSecond = MathF.Min(MathF.Abs(Rotator.AngularVelocity) * BurstsPerDegree, MostBurstsPerSecond);
        foreach (var system in Particles)
            if (Game.Random.Value < burstsPerSecond * dt) Burst(system);
    }

    void Burst(ParticleSystem system)
    {
        system.Emit(system.Emission.Burst);
        // Shared by all systems, so bursts close together are all seen but only one is heard.
        if (Game.Time.Now - lastSoundAt <= SecondsBetweenSounds) return;

        lastSoundAt = Game.Time.Now;
        var volume = Sound.Volume * Game.Random.Range(0.8f, 1.05f);
        AudioManager.Play(AudioParams.Create(system.Node, Sound with { Volume = volume }), allowDuplicates: true);
    }
}
