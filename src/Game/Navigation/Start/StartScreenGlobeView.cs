namespace Quarn.Navigation;

/// <summary>Lets the start screen's globe spin and sparkle when the world begins anew.</summary>
public sealed class StartScreenGlobeView : Component
{
    const float DegreesPerSecond = 720f;

    [Authored] public DragRotator Rotator = null!;
    [Authored] public SoundClip? ResetSound;
    [Authored] public ParticleSystem ResetSparkles = null!;

    public void Initialize(ResetController controller) => controller.OnWorldReset += OnWorldReset;

    void OnWorldReset()
    {
        Rotator.AngularVelocity = DegreesPerSecond;
        AudioManager.Play(ResetSound);
        ResetSparkles.Stop();
        ResetSparkles.Play();
    }
}
