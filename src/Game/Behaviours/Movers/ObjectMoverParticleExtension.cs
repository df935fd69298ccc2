/*
 * Listens to the mover's start events in both directions with one handler, which starts a delayed
 * routine for each entry in the list for that direction. Turning off only unsubscribes.
 */
namespace Quarn.Behaviours;

/// <summary>Spawns particles, such as dust, at set moments while a prop's parts move.</summary>
public sealed class ObjectMoverParticleExtension : Component
{
    /// <summary>The prop whose mover is watched; by default the one on this node.</summary>
    [Authored] public EffectObject? EffectObject;

    [Authored] public ParticleWithDelay[] ParticlesMove = [];
    [Authored] public ParticleWithDelay[] ParticlesMoveBack = [];

    ObjectMover Mover => (EffectObject ??= Node.Need<EffectObject>()).Mover;

    protected override void TurnedOn()
    {
        Mover.OnMoveStart += OnMoveStart;
        Mover.OnMoveBackStart += OnMoveStart;
    }

    protected override void TurnedOff()
    {
        Mover.OnMoveStart -= OnMoveStart;
        Mover.OnMoveBackStart -= OnMoveStart;
    }

    void OnMoveStart()
    {
        // The mover raises its event once for each part, so without this three parts would give
        // three sets of particles.
        StopRoutines();
        if (Place.IsSettling) return;

        // The mover sets HasMoved before it raises the event, so it already tells the new
        // direction.
        foreach (var puff in Mover.HasMoved ? ParticlesMove : ParticlesMoveBack) Run(Spawn(puff));
    }

    IEnumerator<Wait> Spawn(ParticleWithDelay puff)
    {
        yield return Wait.Seconds(puff.Delay);
        // An entry whose delay outlasts the movement spawns nothing.
        if (Mover.IsMoving) puff.Particle.Instantiate(puff.PositionTransform ?? Node).LocalPosition = Vector3.Zero;
    }

    public sealed class ParticleWithDelay
    {
        [Authored] public Template Particle = null!;
        [Authored] public Node? PositionTransform;
        [Authored] public float Delay;
    }
}
