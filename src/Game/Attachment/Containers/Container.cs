namespace Quarn.Attachment;

/// <summary>Takes items in and keeps them: the inside of a box or drawer, or the top of a plate in a stack.</summary>
public partial class Container : ComponentContainer, IAttachTarget
{
    readonly List<Item> content = [];
    readonly List<Arrival> pending = [];
    readonly OwnedLock latch = new();
    readonly ContainerArrivals arrivals;
    readonly ContainerEffects effects;
    bool hidesContents;

    public Container()
    {
        arrivals = new(this);
        effects = new(this);
    }

    public event Action<Container, bool>? OnItemsActiveStateChanged;

    /// <summary>Raised one step after a thing was taken out.</summary>
    public event AttachDelegate? OnRemoveContent;

    /// <summary>The containers that are turned on in the open place.</summary>
    public static ListView<Container> AllContainers => new(Live);

    /// <summary>The container takes things now.</summary>
    [Reported] public bool IsEnabled { get; private set; } = true;

    /// <summary>A shut lid, a latch or its item lying on its side keeps the container from being enabled.</summary>
    public bool IsKeptShut =>
        latch.IsLocked
        || (Owner is Item item && !item.HasTag(Tag.BoxNeverShuts)
            && (item.Tappable is { IsEnabled: true, IsOn: false } || item.IsShelfRotated));

    public ListView<Item> Contents => new(content);

    public bool HasContent => content.Count > 0;

    public bool IsStack => Type == ContainerType.Stackable;

    /// <summary>What is unwrapped in here stays. Else it hops out, to the ground before the furniture.</summary>
    public virtual bool KeepsUnwrapped => true;

    public int MaxContent => IsStack ? MaxStackCount : MaxContainedCount;

    public bool HasRoomForSomething => !IsToppedByStack && content.Count + pending.Count < MaxContent;

    public Collider Floor => field ??= Node.Need<Collider>();

    TargetKind IAttachTarget.Kind => TargetKind.Container;

    Vector2? IAttachTarget.Middle => ContainerArea?.GetWorldCenter();

    static List<Container> Live => Game.State<List<Container>>();

    // A stack is a chain of containers: the next thing goes onto the top plate, not onto this one.
    bool IsToppedByStack =>
        IsStack && content.Exists(static item => !item.IsEdible && item.MyContainers.Exists(static top => top.IsStack));

    /// <summary>
    /// Whether the item would fit in number. Asking a full container shakes its contents; a stack never shakes.
    /// </summary>
    public virtual bool HasRoomFor(Item item, bool forceNoShake = false)
    {
        var hasRoom = content.Count + pending.Count - (IndexOfPending(item) >= 0 ? 1 : 0) < MaxContent;
        if (IsStack)
        {
            var wouldSquashFood = !item.IsEdible && item.MyContainers.Count > 0 && content.Exists(static food => food.IsEdible);
            return hasRoom && !IsToppedByStack && !wouldSquashFood;
        }

        if (!hasRoom && !forceNoShake) PlayShakeAnimation();
        return hasRoom;
    }

    /// <summary>The container's width in world units, at the scale it has when it is not lifted.</summary>
    public float CalculateWidth() => ContainerFit.WidthAtRest(this);

    public virtual bool IsWideEnoughToContain(PlaysetObject thing) => ContainerFit.IsWideEnough(this, thing);

    /// <summary>Where in the world the item would come to rest, as it is turned now.</summary>
    public virtual Vector2 CalculateContainedPosition(Item item) => ContainerFit.RestingPlace(this, item);

    /// <summary>
    /// Enables or disables this container and all inside it. Enabling is refused while <see cref="IsKeptShut"/>.
    /// </summary>
    public void SetEnabled(bool enabled)
    {
        if (enabled == IsEnabled || (enabled && IsKeptShut)) return;

        IsEnabled = enabled;
        Node.Layer = (enabled ? LayerFlags.Stack : LayerFlags.IgnoreRaycast).Number();
        foreach (var item in content)
            item.SetContainerEnabled(enabled && !ContainerFit.StandsOnEnd(this, item, item.Node.LocalAngle));
    }

    /// <summary>Keeps the container disabled for as long as any caller latches it.</summary>
    public void SetLatched(object by, bool latched)
    {
        latch.Set(by, latched);
        SetEnabled(!latched);
    }

    /// <summary>Under a shut lid the contents are out of sight and reach, and nothing more goes in.</summary>
    public void SetLidOpen(bool open)
    {
        latch.Set(this, !open);
        SetContentsActive(open);
    }

    public void SetContentsActive(bool active, bool andSetTheContainer = true)
    {
        hidesContents = !active;
        for (var i = 0; i < content.Count; i++) ShowOrHide(content[i]);
        Restack();
        if (andSetTheContainer) SetEnabled(active);
        OnItemsActiveStateChanged?.Invoke(this, active);
    }

    public void TurnOnCooking(bool on)
    {
        CookingOn = on;
        if (on) effects.StartCooking();
        else effects.StopCooking();
    }

    /// <summary>Gives the remove particles to the present contents only, not to later ones, as when a wash is done.</summary>
    public void GiveRemoveParticlesToContentsOnce() => effects.ReserveRemoveParticles();

    public void PlayShakeAnimation(float upperDelay = 0.03f) => effects.Shake(upperDelay);

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableContainer();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (IsHopper && Node.GetInParents<Item>() is not { SpawnerComponent: { Enabled: true, UseInstances: true } })
            complain($"{Node.Name} has IsHopper set to true, but is not parented to a correctly set up ObjectSpawner!");
        if (IsCookingContainer && AllowPets) complain("No animal is cooked: set AllowPets to false.");
        if (Node.Get<Collider>() is null) complain("A Container needs a collider on its node: the floor that things stand on.");
    }

    bool IAttachTarget.Wants(AttachableComponent thing) => thing.Owner is Item item && ContainerSearch.TakesOnTouch(this, item);

    protected override void Created()
    {
        Owner ??= Node.GetInParents<Item>();
        (Owner as Item)?.MyContainers.Add(this);
        Surface.Type = SurfaceType.Container;
        base.Created();

        // Never unsubscribed: a basket that is loaded inside a shut chest is turned off, yet must learn what it holds.
        DepthSorting.OnAttachPre += ForItems(AddContentPre);
        DepthSorting.OnAttachPost += ForItems(AddContent);
        DepthSorting.OnDetachPre += ForItems(RemoveContent);
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Live.Add(this);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Live.Remove(this);
    }

    /// <summary>Called as soon as an item has been attached.</summary>
    protected virtual void AddContentPre(Item item)
    {
        pending.Add(new(item, item.Node.LocalPosition, item.IsLoading));
        if (IsStack) item.SurfaceRotation = item.Attachable.StackedRotationAngle;
        if (IsCookingContainer && item is { Combine.SliceInCookingContainer: true, IsLoading: false })
            item.Combine.JustSliceIt();
    }

    /// <summary>Called at the end of the step in which an item was attached, if it is still here.</summary>
    protected virtual void AddContent(Item item)
    {
        if (TakePending(item) is not { } arrival) return;

        if (!DropContentOnReceive && !content.Contains(item)) content.Add(item);
        if (!arrival.IsLoading) arrivals.Begin(item, ChooseHop(item, arrival.From), OnLanded);
        else if (DropContentOnReceive) Run(arrivals.LetFallThroughAfterLoad(item));
        Floor.On = HasRoomForSomething;
        if (Owner is PlaysetObject carrier) carrier.RotationLockedValue = carrier.SurfaceRotation;
        ShowOrHide(item);
        if (arrival.IsLoading && IsCookingContainer && CookingOn) TurnOnCooking(true);
        if (arrival.IsLoading && IsHopper) Swallow(item);
    }

    /// <summary>Called when an item is about to be detached, or has been destroyed.</summary>
    protected internal virtual void RemoveContent(Item item)
    {
        TakePending(item);
        content.Remove(item);
        Floor.On = true;
        effects.OnRemoved(item);
        if (OnRemoveContent is not null) StartCountedRoutine(TellOfRemoval(item));
    }

    protected virtual ContainerHop ChooseHop(Item item, Vector3 from) => new(from);

    protected internal virtual void PlayOnReceiveSound() => OnReceiveItemSound.Play();

    /// <param name="arrived">The item that arrived; null for the steam of cooking.</param>
    protected internal virtual void SpawnParticles(Item? arrived) => effects.SpawnParticles(arrived);

    static AttachDelegate ForItems(Action<Item> handle) => thing =>
    {
        if (thing is Item item) handle(item);
    };

    void OnLanded(Item item)
    {
        Restack(); // Other things may have come or gone during the hop.
        if (DropContentOnReceive) arrivals.LetFallThrough(item);
        if (IsCookingContainer && CookingOn) TurnOnCooking(true);
        effects.OnLanded(item);
        OnObjectLandedOnThis?.Invoke(item);
        if (IsHopper) Swallow(item);
    }

    void Swallow(Item item) => ((Item)Owner!).SpawnerComponent.Restock(item);

    void ShowOrHide(Item item) => item.Node.Active = !hidesContents;

    int IndexOfPending(Item item)
    {
        var index = pending.Count - 1;
        while (index >= 0 && pending[index].Item != item) index--;
        return index;
    }

    Arrival? TakePending(Item item)
    {
        var index = IndexOfPending(item);
        if (index < 0) return null;

        var arrival = pending[index];
        pending.RemoveAt(index);
        return arrival;
    }

    IEnumerator<Wait> TellOfRemoval(Item item)
    {
        yield return Wait.NextStep;
        OnRemoveContent?.Invoke(item);
    }

    readonly record struct Arrival(Item Item, Vector3 From, bool IsLoading);
}
