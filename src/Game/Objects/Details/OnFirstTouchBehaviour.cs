namespace Quarn.Objects;

/// <summary>What happens once in a thing's life, when it is first taken: a seal breaks, a leaf comes off.</summary>
public sealed class OnFirstTouchBehaviour : VornComponent
{
    [Authored] public bool Enabled;
    [Authored] public Node? HideAfterFirstTouch;
    [Authored] public MeshAnimator? OnTouchAnimator;
    [Authored] public Template? TriggerParticles;

    /// <summary>The item does not combine with others until it has been touched.</summary>
    [Authored] public bool SetCombinableTrue;

    /// <summary>Switching the thing on with a tap counts as its first touch.</summary>
    [Authored] public bool IgnoreDraggableRequirement;

    PlaysetObject? owner;

    public override void Awake(ComponentContainer owner)
    {
        base.Awake(owner);
        this.owner = owner as PlaysetObject;
        if (this.owner is null) Log.Error("Non-playsetobject sent into constructor of OnFirstTouchBehaviour!");
    }

    public void Start()
    {
        if (!Enabled || owner is null) return;

        if (owner.Touched) Hide();
        else AllowCombining(false);
    }

    public void OnTouch()
    {
        if (!Enabled || owner is not { Touched: false }) return;

        SpawnParticlesInFront();
        AllowCombining(true);
        Hide();
        OnTouchAnimator?.Play();
        owner.Touched = true;
    }

    void SpawnParticlesInFront()
    {
        if (TriggerParticles is null || Game.MainCamera is not { } camera) return;

        var place = Node.Position with { Z = camera.Node.Z + camera.Near + 0.01f };
        TriggerParticles.Instantiate(prepare: copy => copy.Position = place).GetInChildren<ParticleSystem>()?.Play();
    }

    void AllowCombining(bool allowed)
    {
        if (SetCombinableTrue && owner is Item item) item.Combine.Enabled = allowed;
    }

    void Hide() => HideAfterFirstTouch?.Get<Renderer>()?.On = false;
}
