namespace Quarn.Objects;

/// <summary>A loose thing: food, a cup, a toy, a chair. It ties its parts to what the finger does.</summary>
public partial class Item : PlaysetObject, ISwitchable
{
    const float NearlyShelfRotated = 5f;

    bool hasRunStart;

    /// <summary>The active items of the place.</summary>
    public static ListView<Item> AllItemsInScene => new(Live);

    /// <summary>The item's own containers, which add themselves.</summary>
    public List<Container> MyContainers { get; } = [];

    /// <summary>The item's own surfaces, which add themselves.</summary>
    public List<WorldSurface> MyWorldSurfaces { get; } = [];

    public ItemAnimator? Animator { get; set; }

    /// <summary>The scanner among the item's parts, which adds itself.</summary>
    public ItemBeeper? ChildItemBeeper { get; set; }

    /// <summary>A top that switches with the item's situation. It sets itself.</summary>
    public ToggleableItemSurface? ItemSurface { get; set; }

    public DispenseObject DispensedComponent { get; } = new();

    public ObjectSpawner? SpawnedFrom { get; set; }

    /// <summary>The index of the item's template in its spawner; -1 unless the spawner gives each only once.</summary>
    public int SpawnedFromIndex { get; set; } = -1;

    public IDcomponent? GrownFromSeedID { get; set; }

    /// <summary>The item was handed out by a spawner or dispenser, here or elsewhere, or grew from a seed.</summary>
    public bool IsSpawnedFromOther =>
        SpawnedFrom is not null || DispensedComponent.DispensedFrom is not null
        || MySaveState.SpawnedFrom is not null || GrownFromSeedID is not null;

    public override AttachableComponent Attachment => Attachable;

    public bool IsEdible => Trashable.Edible;

    public virtual bool IsPet => false;

    /// <summary>A pet to ride, or furniture. A child moves it on like a person, so it may hide things.</summary>
    public bool MayHideThings => IsPet ? MyWorldSurfaces.Count > 0 : !IsRug && !Attachable.AttachToHand;

    /// <summary>It lies flat on the ground, under all else, and things stand on it as on a floor.</summary>
    public bool IsRug => Pile is not null;

    /// <summary>The floor that a rug is to things.</summary>
    public WorldSurface? Pile => MyWorldSurfaces.Find(static surface => RoomBeside.IsFloor(surface.SurfaceCollider));

    /// <summary>The item is alive, or has something alive in or on it.</summary>
    public bool BringsAnimal => HasAnimal(Node);

    public bool HasContent => MyContainers.Exists(static container => container.HasContent);

    public bool IsShelfRotated => OnShelfRotation != 0f && SurfaceRotation == OnShelfRotation;

    /// <summary>The item stays upright while turning would tip its first filled container.</summary>
    public override bool RotationLocked =>
        MyContainers.Find(static container => container.HasContent) is { } filled
        && ScaleComponent.ScaleTransform is { } drawn && filled.Node.IsWithin(drawn);

    public override bool CanShowHeldDrawing => !HasContent || Animator is not { ContentAllowed: false };

    /// <summary>A character can take the item along: in a hand, in a bag or on the head.</summary>
    public bool IsTransferableBetweenLocationsThroughCharacter => Drag.Enabled && Attachable.CanBeCarried(this);

    /// <summary>A table may wrap the item. A present can travel, so it must hide nobody, and nothing that cannot.</summary>
    public bool CanBeWrapped =>
        IsTransferableBetweenLocations(recurse: false) && HasOnlyWrappableChildren()
        && Node.GetInChildren<Character>(includeInactive: true) is null;

    public override bool IsMadeFromRecord => IsTransferableBetweenLocations(recurse: false);

    TappableObject ISwitchable.Toggle => Tappable;

    static List<Item> Live => Game.State<List<Item>>();

    /// <param name="recurse">Also true when it lies on or in an item that can travel.</param>
    public bool IsTransferableBetweenLocations(bool recurse) =>
        (Drag.Enabled && ForceTransferableBetweenLocations)
        || IsTransferableBetweenLocationsThroughCharacter
        || (recurse && Node.Parent?.GetInParents<Item>()?.IsTransferableBetweenLocations(recurse: false) == true);

    public bool HasOnlyWrappableChildren() =>
        Node.GetAllInChildren<Item>(includeInactive: true).TrueForAll(item => item.Wrappable);

    public void SetContainerEnabled(bool enabled)
    {
        foreach (var container in MyContainers) container.SetEnabled(enabled);
    }

    /// <summary>Called when the character that holds or wears the item wakes up.</summary>
    public virtual void AwakeReact() => SetContainerEnabled(true);

    /// <summary>Called when the character that holds the item goes to bed.</summary>
    public virtual void SleepReact() => SetContainerEnabled(false);

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableItem();

    public override void SyncLoadStateWhenInstantiated()
    {
        base.SyncLoadStateWhenInstantiated();
        Tappable.ShowState();
    }

    public override void OnAttachTo(ComponentContainer parent)
    {
        KeepOwnSize();
        base.OnAttachTo(parent);
        Attachable.OnAttachTo(parent);
        foreach (var surface in MyWorldSurfaces) surface.OnOwnerItemAttachedToCC(parent);
    }

    public override void OnDetachFrom(ComponentContainer parent)
    {
        KeepOwnSize();
        base.OnDetachFrom(parent);
        Attachable.OnDetachedFrom(parent);
        foreach (var surface in MyWorldSurfaces) surface.OnOwnerItemDetachedFromCC(parent);
    }

    /// <summary>Starts the item early, for a caller that needs it ready before its first step. It runs once.</summary>
    public void PublicStart()
    {
        if (hasRunStart) return;

        hasRunStart = true;
        // The things on the start screen are only for show.
        if (Game.Scenes.Active.Title == PlaysetPlugin.StartScene?.Title) TouchParser?.SetTouchBusy(this, true);
        Trashable.Start();
        Tappable.Start();
        LiquidHolder.Start();
        HairDyeComponent.Start();
        SpawnerComponent.Start();
        CookableComponent.Start();
        Attachable.Start();
        ClothingComponent.Start();
        StatelessTappable.Start();
        RandomizeFrameComponent.Start();
        StepTappable.Start();
        Combine.Start();
        base.Start();

        if (FallOnStart) BoxCastDown();
        Wrapping.WrapAtStart(this);
        if (OnShelfRotation != OnGroundRotation && MathF.Abs(Maths.DeltaAngle(Node.Angle, OnShelfRotation)) < NearlyShelfRotated)
        {
            SurfaceRotation = OnShelfRotation;
            if (OnShelfRotation != 0f) SetContainerEnabled(false);
        }
    }

    protected override void Created()
    {
        base.Created();
        AddPart(DispensedComponent);
        Tappable.SwitchAlong(LightComponent);
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Live.Add(this);
        Combine.Enable();
        LiquidHolder.Enable();
        CookableComponent.Enable();
        Tappable.Enable(TouchParser);
        TrashCounter.Enable();
        StainProducer.Enable();
        StepTappable.Enable();
    }

    protected override void Start()
    {
        PublicStart();
        CheckForEventAreas(forceExit: false);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Live.Remove(this);
        EndGrab();
        Combine.Disable();
        LiquidHolder.Disable();
        SpawnerComponent.Disable();
        CookableComponent.Disable();
        Tappable.Disable();
        TrashCounter.Disable();
        StainProducer.Disable();
        StatelessTappable.Disable();
        StepTappable.Disable();
    }

    protected override void Removed()
    {
        LiquidHolder.OnDestroy();
        if (Holder is Container holder && !World.Scenes.IsUnloading) holder.RemoveContent(this);
        base.Removed();
        if (OvraDestroyer.IsPlaceClosing || DestroyedBySidewalk) return;

        ReturnToSource.GiveBack(this);
        DispensedComponent.OnDestroy();
    }

    // Without a list, as a fire asks at every step.
    static bool HasAnimal(Node node)
    {
        if (node.Get<Item>() is { IsAlive: true }) return true;

        foreach (var child in node.Children)
            if (HasAnimal(child)) return true;
        return false;
    }

    // The new parent may be lifted, and so enlarged or mirrored: the item must not keep that scale.
    void KeepOwnSize() => Node.LocalScale = GetOriginalRootObjectScale();
}
