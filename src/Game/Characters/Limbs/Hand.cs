namespace Quarn.Characters;

/// <summary>Holds one thing, which is attached to it. The node is the palm. Props may have hands too.</summary>
public sealed class Hand : ComponentContainer, IAttachTarget
{
    public enum Orientation { Right = 0, Left = 1 }

    const float SecondsOfJoyOverPet = 1f;

    /// <summary>Left or right as the viewer sees it.</summary>
    [Authored] public Orientation HandOrientation;

    /// <summary>The hand reaches for a thing dragged into this area, and takes one released in it.</summary>
    [Authored] public CollisionArea? HandArea;

    /// <summary>The character or prop that the hand belongs to.</summary>
    [Authored] public ComponentContainer? Owner;

    public event Action<PlaysetObject>? OnReceiveObject, OnRemoveObject;

    public static ListView<Hand> AllHands => new(Live);

    [Reported] public PlaysetObject? CurrentObject { get; private set; }

    public bool HoldingSomething => CurrentObject is not null;

    /// <summary>
    /// Changes at once, unlike <see cref="HoldingSomething"/>, so two fingers cannot both fill the hand in one step.
    /// </summary>
    public bool IsVacant => Node.Children.Count == 0;

    /// <summary>A sleeping hand takes nothing, and nothing can be put into the thing that it holds.</summary>
    public bool Sleeping
    {
        get;
        set
        {
            if (field == value) return;

            field = value;
            if (value) FollowLimb?.TargetItem = null;
        }
    }

    /// <summary>The owner is asleep, and so is what the hand holds.</summary>
    public bool HoldsSleepers
    {
        get;
        set
        {
            if (field == value) return;

            field = value;
            TellItemOfSleep();
        }
    }

    public DirectionX Side => HandOrientation == Orientation.Left ? DirectionX.Left : DirectionX.Right;

    /// <summary>It holds things as a baby does. Set for a prop's hand; a character's follows the age.</summary>
    public bool IsBabysHand
    {
        get => field || Owner is Character { IsBaby: true };
        set;
    }

    public bool IsBeforeChest => Node.Parent?.Get<ArmAnimator>() is { IsHugging: true };

    /// <summary>The hand's arm; null for a prop's hand.</summary>
    public FollowLimb? FollowLimb => Owner is Character ? field ??= Node.GetInParents<FollowLimb>() : null;

    TargetKind IAttachTarget.Kind => TargetKind.Hand;

    Vector2? IAttachTarget.Middle => HandArea?.GetWorldCenter();

    static List<Hand> Live => Game.State<List<Hand>>();

    bool IAttachTarget.Wants(AttachableComponent thing) =>
        HandSearch.CanAttachToHand(thing) && HandSearch.IsWithinReach(this, thing) && !thing.IsBlockedFrom(this);

    void IAttachTarget.Take(AttachableComponent thing) =>
        thing.Owner.AttachTo((Owner is Character holder ? holder.Arms.TakerFor(this, thing.Owner) : this).Node);

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (HandArea is null) complain($"{Node.Name} is missing its hand area!");
        if (Owner is null) complain($"{Node.Name} is missing its owner reference!");
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Live.Add(this);
        DepthSorting.OnAttachPost += TakeItem;
        DepthSorting.OnDetachPost += RemoveItem;
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Live.Remove(this);
        DepthSorting.OnAttachPost -= TakeItem;
        DepthSorting.OnDetachPost -= RemoveItem;
    }

    void TakeItem(ComponentContainer attached)
    {
        if (attached is not PlaysetObject thing) return;

        if (!thing.HasJustAppeared && ResourcePackageGeneral.Instance?.Sfx_CharacterGrabObject is { } grab)
            AudioManager.Play(AudioParams.Create(grab, thing.Node));

        CurrentObject = thing;
        thing.OnDestroyDelegate += OnDestroyed;
        FollowLimb?.TargetItem = null;
        HandPlacement.Place(thing, this);
        if (HoldsSleepers) TellItemOfSleep();
        if (thing is Pet { IsSettling: false } pet) Rejoice(pet);
        OnReceiveObject?.Invoke(thing);
    }

    void Rejoice(Pet pet)
    {
        pet.FaceAnimator?.SetExpressionTemporarily(FaceExpressionEnum.Happy, SecondsOfJoyOverPet);
        (Owner as Character)?.Reactions.Feel(FaceExpressionEnum.Happy, SecondsOfJoyOverPet);
    }

    void RemoveItem(ComponentContainer detached)
    {
        if (detached is not PlaysetObject thing) return;

        thing.OnDestroyDelegate -= OnDestroyed;
        if (thing != CurrentObject) return;

        CurrentObject = null;
        OnRemoveObject?.Invoke(thing);
    }

    void OnDestroyed(PlaysetObject thing)
    {
        if (IsLive && !World.Scenes.IsUnloading) RemoveItem(thing);
    }

    void TellItemOfSleep()
    {
        if (CurrentObject is not Item item) return;

        if (HoldsSleepers) item.SleepReact();
        else if (item.Animator is not { State: ItemAnimator.StateEnum.Held }) item.AwakeReact();
    }
}
