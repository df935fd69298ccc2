namespace Quarn.Locations;

/// <summary>The machine that polishes the ice: it hums while it is dragged over a rink, whose particles follow it.</summary>
public sealed class IceResurfacer : Component, IUpdate
{
    [Authored] public Node ParticleTransform = null!, SmokeParticleTransform = null!;

    /// <summary>Meets the rink's trigger of the kind Ice.</summary>
    [Authored] public ObjectTrigger ObjectTrigger = null!;

    [Authored] public AudioParams? DragOnIceSound;

    Item item = null!;

    [Reported] public bool IsPolishing { get; private set; }

    protected override void Start()
    {
        item = Node.Need<Item>();
        Lead("IceShineParticles", ParticleTransform);
        Lead("IceSteamParticles", SmokeParticleTransform);
    }

    public void Update(float dt) => SetPolishing(item.IsBeingTouched && ObjectTrigger.IsTouchingTriggerArea());

    protected override void TurnedOff() => SetPolishing(false);

    // Only the rink has such particles.
    static void Lead(string name, Node leader) =>
        Game.Scenes.FindAll<FollowObject>().FirstOrDefault(follower => follower.Node.Name == name)?.ObjectToFollow = leader;

    void SetPolishing(bool isPolishing)
    {
        if (isPolishing == IsPolishing) return;

        IsPolishing = isPolishing;
        if (isPolishing) AudioManager.Play(DragOnIceSound);
        else AudioManager.Stop(DragOnIceSound);
    }
}
