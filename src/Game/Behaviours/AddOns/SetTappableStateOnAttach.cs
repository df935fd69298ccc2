namespace Quarn.Behaviours;

/// <summary>Switches the item on its node in a hand, on a hook or on a face, and back when it is taken off.</summary>
public sealed class SetTappableStateOnAttach : Component
{
    public enum AttachTypeEnum { None, All, Hand, Hook, Face }

    [Authored] public AttachTypeEnum OnAttachTo;

    /// <summary>The state that the item takes when it is attached.</summary>
    [Authored] public TappableObject.StateEnum State;

    [Authored] public bool SetOppositeOnDetach = true;

    /// <summary>Taps do not switch the item while it is attached.</summary>
    [Authored] public bool LockTappableOnAttach = true;

    Item item = null!;

    protected override void Created() => item = Node.Need<Item>();

    protected override void TurnedOn()
    {
        item.OnAttachedTo += OnAttach;
        item.OnDetachedTo += OnDetach;
    }

    protected override void Start()
    {
        if (Node.Parent?.Get<ComponentContainer>() is { } holder and IAttachTarget && ShouldDoStuff(holder)) Take(silently: true);
    }

    protected override void TurnedOff()
    {
        item.OnAttachedTo -= OnAttach;
        item.OnDetachedTo -= OnDetach;
    }

    void OnAttach(ComponentContainer holder)
    {
        if (ShouldDoStuff(holder)) Take(silently: item.IsSettling);
    }

    void OnDetach(ComponentContainer holder)
    {
        // When the item goes straight from one hand to the other, the new hand is reported first.
        if (!ShouldDoStuff(holder) || ShouldDoStuff(item.Holder)) return;

        if (LockTappableOnAttach) item.Tappable.MyEnabled = true;
        if (SetOppositeOnDetach) item.Tappable.SetOn(State != TappableObject.StateEnum.On, remotely: true);
    }

    void Take(bool silently)
    {
        if (LockTappableOnAttach) item.Tappable.MyEnabled = false;
        item.Tappable.SetState(State, silently, remotely: true);
    }

    bool ShouldDoStuff(ComponentContainer? holder) => OnAttachTo switch
    {
        AttachTypeEnum.All => holder is not null,
        AttachTypeEnum.Hand => holder is Hand,
        AttachTypeEnum.Hook => holder is IAttachTarget { Kind: TargetKind.Hook },
        AttachTypeEnum.Face => holder is MaskSpot,
        _ => false,
    };
}
