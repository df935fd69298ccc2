namespace Quarn.Locations;

/// <summary>A shop's till: swallows money that is let go over it, opens its drawer and rings.</summary>
public sealed class CashRegister : ComponentContainer, IAttachTarget, ISwallower, ISwitchable
{
    const float FlyTime = 0.25f, ArcHeight = 3f;
    const float MaxDropDistance = 0.9f; // What is let go higher up may be meant for a shelf above the till.

    /// <summary>The drawer; on is open. With a TouchParser of its own, a touch opens and shuts it.</summary>
    [Authored] public TappableObject TappableObject = new();

    [Authored] public SurfaceCollider Surface = new();

    /// <summary>Money that touches it is taken. A till without one takes nothing.</summary>
    [Authored] public CollisionArea? CashArea;

    /// <summary>Without a clip, the till rings as all tills do.</summary>
    [Authored] public AudioParameters AudioParameters = new();

    /// <summary>Switched on by a payment: a ride, say.</summary>
    [Authored] public EffectObject? Starts;

    /// <summary>Plays once for a payment; further payments do not restart it.</summary>
    [Authored] public MeshAnimator? StatelessAnimator;

    TargetKind IAttachTarget.Kind => TargetKind.Slot;

    TappableObject ISwitchable.Toggle => TappableObject;

    public void Swallow(Item item)
    {
        TemporaryFlyingObject.ArcCopyToTrash(item.Node, Node, FlyTime, ArcHeight, zeroZ: false);
        EatCash();
    }

    public bool Catches(Item item, float distance) =>
        CashArea is not null && item.Trashable.Cashable && distance <= MaxDropDistance;

    public void EatCash()
    {
        TappableObject.PlayOnAnimationRegardlessOfState();
        if (StatelessAnimator is { IsPlaying: false }) StatelessAnimator.Play(0, 1f);
        if (Starts is { Tappable.IsOn: false }) Starts.Tappable.TurnOn();
        AudioManager.Play(AudioParameters.Clip is null
            ? AudioParams.Create(ResourcePackageGeneral.Instance?.Sfx_CashRegisterOpen, Node)
            : AudioParams.Create(Node, AudioParameters));
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableCashRegister();

    public override void SyncLoadStateWhenInstantiated()
    {
        base.SyncLoadStateWhenInstantiated();
        TappableObject.ShowState();
    }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (CashArea is null) complain($"{Node.Name} is missing it's cash area!");
    }

    bool IAttachTarget.Wants(AttachableComponent thing) =>
        thing.Owner is Item { Trashable.Cashable: true } money && thing.Touches(CashArea)
        && money.Trashable.CanBeThrownAway && !thing.IsBlockedFrom(this);

    void IAttachTarget.Take(AttachableComponent thing) => ((Item)thing.Owner).Trashable.ThrowAway(this, destroy: true);

    protected override void Created()
    {
        Surface.Type = SurfaceType.CashSpot;
        base.Created();
        StatelessAnimator?.OnPlayComplete += () => StatelessAnimator.Jump(0);
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        TappableObject.Enable(ownersParser: null);
    }

    protected override void Start()
    {
        base.Start();
        TappableObject.Start();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        TappableObject.Disable();
    }
}
