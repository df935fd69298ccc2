namespace Quarn.Behaviours;

/// <summary>Makes an item a spade that opens the plant pots it is held over. There are no pots yet.</summary>
public sealed class MassTapper : VornComponent
{
    [Authored] public bool Enabled;
    [Authored] public CollisionArea? TapperArea;

    /// <summary>Seconds that the spade must be held over a pot.</summary>
    [Authored] public float TapTime = 1f;

    [Authored] public ParticleSystem[] PreTapParticles = [];
    [Authored] public ParticleSystem[] OnTapParticles = [];

    public void OnHold() { }

    public void OnRelease() { }
}
