namespace Quarn.Engine;

/// <summary>Removes a one-shot effect when its last particle is gone, or when it is switched off before.</summary>
public sealed class AutoKillParticleSystem : Component, IUpdate, IChecksContent
{
    ParticleSystem? system;

    /// <summary>The node to destroy; by default this one.</summary>
    [Authored] public Node? KillThisInstead { get; set; }

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<ParticleSystem>() is null) complain("AutoKillParticleSystem needs a particle system on the same node.");
    }

    protected internal override void Created() => system = Node.Get<ParticleSystem>();

    public void Update(float dt)
    {
        if (system.Exists() && !system.IsAlive()) Kill();
    }

    protected internal override void TurnedOff() => Kill();

    void Kill() => (KillThisInstead ?? Node).Destroy();
}
