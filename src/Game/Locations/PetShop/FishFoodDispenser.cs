/*
 * Start ties each button's release to PushParticles with that button's particles. An accepted push
 * notes the time, rewinds the animation timer and starts the particles and sound. Update then
 * scales the node by the two curves until the timer has passed the longer one.
 */
namespace Quarn.Locations;

/// <summary>Three buttons that each sprinkle their own fish food, with a squash of the dispenser.</summary>
public sealed class FishFoodDispenser : Component, IUpdate
{
    const float ParticleCooldown = 0.5f; // Shared by the buttons.

    [Authored] public TouchInputParser StarButton = null!, FlowerButton = null!, MoonButton = null!;
    [Authored] public ParticleSystem StarParticles = null!, FlowerParticles = null!, MoonParticles = null!;

    // The scale of PushAnimationTransform over the seconds after a push.
    [Authored] public Curve PushAnimationX = null!, PushAnimationY = null!;
    [Authored] public Node PushAnimationTransform = null!;

    [Authored] public SoundClip? PushSound;

    /// <summary>
    /// Lets a push at time 0 through, since -1 is not later than 0 - 0.5.
    /// </summary>
    float lastPlayTime = -1f;
    /// <summary>
    /// Counts as finished, so the node keeps its scale until the first push.
    /// </summary>
    float animationTimer = float.MaxValue;

    [Reported] public int PushCount { get; private set; }

    protected override void Start()
    {
        StarButton.OnRelease += (_, _) => PushParticles(StarParticles);
        FlowerButton.OnRelease += (_, _) => PushParticles(FlowerParticles);
        MoonButton.OnRelease += (_, _) => PushParticles(MoonParticles);
    }

    public void Update(float dt)
    {
        // Tested before the timer advances, so the last scale is taken just past the longer
        // curve's end.
        if (animationTimer > MathF.Max(PushAnimationX.Duration, PushAnimationY.Duration)) return;

        animationTimer += dt;
        var (width, height) = (PushAnimationX.Evaluate(animationTimer), PushAnimationY.Evaluate(animationTimer));
        PushAnimationTransform.LocalScale = new(width, height, 1f);
    }

    void PushParticles(ParticleSystem particles)
    {
        // A push that comes too early changes nothing, so PushCount counts accepted pushes only.
        if (lastPlayTime > Game.Time.Now - ParticleCooldown) return;

        lastPlayTime = Game.Time.Now;
        animationTimer = 0f;
        PushCount++;
        particles.Play();
        if (PushSound is not null) AudioManager.Play(AudioParams.Create(PushSound, Node, force2D: false));
    }
}
