/*
 * Plays a surface's sounds and spawns its particles when a thing is attached or lands. PlayArrival
 * handles the attaching and PlayLanding the end of the fall; PlayParticlesOnHitSurface decides
 * which of the two calls SpawnParticles. The spawned node is kept in one field, which blocks a
 * second spawn while it exists and mutes the sound of a one-shot effect at a fixed spot.
 */
namespace Quarn.Objects;

/// <summary>A surface's sounds and particles. It has one set of particles at a time.</summary>
sealed class SurfaceEffects(WorldSurface surface)
{
    const float JustInFront = -0.1f;

    Node? particles;

    /// <summary>
    /// False while a one-shot particle effect at a fixed spot is still running, so that its sound is not repeated.
    /// </summary>
    public bool ShouldPlaySound =>
        Prototype is not { Emission.Loops: false } || surface.MoveParticlesTo != WorldSurface.MoveParticlesEnum.None
        || !particles.Exists();

    /// <summary>
    /// Read from the template, not from the spawned copy, so it can be asked before anything has
    /// been spawned.
    /// </summary>
    ParticleSystem? Prototype => surface.OnAttachedParticles?.Root.GetInChildren<ParticleSystem>();

    public void CheckParticles()
    {
        if (surface.PlayParticlesOnHitSurface && Prototype is { Emission.Loops: false } puff
            && puff.Node.Root.GetInChildren<AutoKillParticleSystem>() is null)
            Log.Error($"{surface.Node.Path}'s OnAttachedParticles isn't looping but doesn't have AutoKillParticles! "
                + "We could work around it if they're looping, but would be nice if everyone used it.");
    }

    public void PlayArrival(ComponentContainer thing)
    {
        // Asked before spawning: a one-shot effect at a fixed spot would otherwise mute its own
        // first sound. A settling thing still gets the sound, but no particles.
        if (ShouldPlaySound) surface.OnAttachedSound.Play();
        if (!surface.PlayParticlesOnHitSurface && !thing.IsSettling) SpawnParticles(thing);
    }

    public void PlayLanding(ComponentContainer thing)
    {
        if (thing.IsSettling) return; // Who is authored in a bath drops into it at the first visit.

        if (ShouldPlaySound) surface.OnHitSurfaceSound.Play();
        if (surface.PlayParticlesOnHitSurface) SpawnParticles(thing);
    }

    public void SpawnParticles(ComponentContainer at)
    {
        // A later arrival adds nothing while the earlier particles exist, even if they belong to
        // another thing.
        if (particles.Exists() || surface.OnAttachedParticles is not { } template) return;
        // The footprint gives place and width, so a thing without a ground collision box gets no
        // particles.
        if (at is not PlaysetObject { WorldCollisionDetector: { GroundCollisionBox: not null, Footprint: var foot } }) return;

        var parent = surface.ParticleTransform ?? surface.Node;
        var place = surface.MoveParticlesTo switch
        {
            WorldSurface.MoveParticlesEnum.None => parent.Position2D,
            WorldSurface.MoveParticlesEnum.AttachedCenter => foot.Center,
            WorldSurface.MoveParticlesEnum.AttachedBottom => foot.Center with { Y = foot.Min.Y },
            var other => throw new InvalidOperationException($"MoveParticlesEnum's {other} hasn't been properly implemented!"),
        };

        particles = template.Instantiate(parent);
        particles.LocalPosition = parent.PointToLocal(place + new Vector2(0f, surface.ParticleOffsetY)).WithZ(JustInFront);
        particles.Angle = 0f;
        // Particles that follow the thing are stretched to its foot: a foot 2 wide gives an X
        // scale of 2.
        if (surface.MoveParticlesTo != WorldSurface.MoveParticlesEnum.None)
            particles.LocalScale = particles.LocalScale with { X = foot.Width };
        if (parent.Get<ComponentContainer>() is { } holder && holder.GetBasiestObject() is not null) holder.Restack();
        particles.GetInChildren<ParticleSystem>()?.Play();
    }

    public void DestroyParticles()
    {
        particles?.Destroy();
        particles = null;
    }
}
