/*
 * Turns the finger's sideways movement into drag effects: a looping sound, a spray trail and
 * spaced rings. Immersion calls Stir at each drag step in water, Calm on letting go and End on
 * leaving the water. Calm keeps the trail for the next drag, while End destroys it.
 */
namespace Quarn.Objects;

/// <summary>The ripples, spray and sound of a thing that is dragged through water.</summary>
sealed class Wake(PlaysetObject thing)
{
    const float RippleSpeed = 0.5f, SpraySpeed = 10f; // Screen units a step.
    const float SecondsBetweenRipples = 0.33f;

    ParticleSystem? trail;
    AudioParams? sound;
    /// <summary>
    /// Lets the first ripple pass the time check at once.
    /// </summary>
    float lastRippleAt = float.NegativeInfinity;

    /// <param name="movement">The finger's sideways way in this step, in screen units.</param>
    public void Stir(float movement, bool isMoving)
    {
        if (ResourcePackageWater.Instance is not { } package) return;

        if (!isMoving) Hush();
        else if (sound is not { IsPlaying: true } && package.DragSoundLoop is { } loop)
        {
            sound = AudioParams.Create(thing.Node, loop);
            AudioManager.Play(sound);
        }

        // A movement of 4 in either direction makes rings but no spray; from 10 on it makes both.
        if (MathF.Abs(movement) < SpraySpeed) trail?.Stop();
        else Spray(package);

        if (MathF.Abs(movement) > RippleSpeed && Game.Time.Now - lastRippleAt > SecondsBetweenRipples)
        {
            lastRippleAt = Game.Time.Now;
            Splashes.Ripple(package.DragRipples, thing.Water.AttachedToWaterSurface!, Splashes.MiddleOf(thing), movement > 0f);
        }
    }

    public void Calm()
    {
        trail?.Stop();
        Hush();
    }

    public void End()
    {
        trail?.Node.Destroy();
        trail = null;
        Hush();
    }

    void Spray(ResourcePackageWater package)
    {
        trail ??= package.PfxDragSplashing?.Instantiate(thing.Node).Need<ParticleSystem>();
        trail?.Node.Position2D = Splashes.MiddleOf(thing);
        // Play is called only on a trail that has stopped, as Stir comes here at each fast step.
        if (trail is { IsEmitting: false }) trail.Play();
    }

    void Hush()
    {
        if (sound is not null) AudioManager.Stop(sound);
        // Forgetting the sound makes the next moving step create a new one.
        sound = null;
    }
}
