namespace Quarn.Objects;

/// <summary>A loose thing: food, a cup, a toy, a chair. It ties its parts to what the finger does.</summary>
public partial class Item : PlaysetObject
{
    const float NearlyShelfRotated = 5f;

    bool hasRunStart;

    /// <summary>All that are in the place and not put away.</summary>
    public static ListView<Item> AllItemsInScene => new(Registry);

    /// <summary>Its own containers, which list themselves here.</summary>
    public List<Container> MyContainers { get; } = [];

    /// <summary>Its own surfaces, which list themselves here.</summary>
    public List<WorldSurface> MyWorldSurfaces { get; } = [];

    public ItemAnimator? Animator { get; set; }

    public DispenseObject DispensedComponent { get; } = new();

    public ObjectSpawner? SpawnedFrom { get; set; }

    /// <summary>Which of its spawner's templates it is; -1 unless that gives each only once.</summary>
    public int SpawnedFromIndex { get; set; } = -1;

    public IDcomponent? GrownFromSeedID { get; set; }

    public override AttachableComponent Attachment => Attachable;

    public bool IsEdible => Trashable.Edible;

    public bool HasContent => MyContainers.Exists(static container => container.HasContent);

    public bool IsShelfRotated => OnShelfRotation != 0f && SurfaceRotation == OnShelfRotation;

    /// <summary>It does not tip what it holds: as long as the first container with content turns with its drawing.</summary>
    public override bool RotationLocked =>
        MyContainers.Find(static container => container.HasContent) is { } filled
        && ScaleComponent.ScaleTransform is { } drawn && filled.Node.IsWithin(drawn);

    public override bool CanShowHeldDrawing => !HasContent || Animator is not { ContentAllowed: false };

    /// <summary>A character can take it along: in a hand, in a bag, on the head.</summary>
    public bool IsTransferableBetweenLocationsThroughCharacter => Drag.Enabled && Attachable.CanBeCarried(this);

    public override bool IsMadeFromRecord => IsTransferableBetweenLocations(recurse: false);

    static List<Item> Registry => Game.State<List<Item>>();

    /// <param name="recurse">Lying on or in an item that can travel counts too.</param>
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

    /// <summary>The character that holds it wakes up.</summary>
    public void AwakeReact() => SetContainerEnabled(true);

    /// <summary>The character that holds it goes to bed.</summary>
    public void SleepReact() => SetContainerEnabled(false);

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

    /// <summary>For those who need it ready before its first step. It runs once.</summary>
    public void PublicStart()
    {
        if (hasRunStart) return;

        hasRunStart = true;
        if (Game.Scenes.Active.Title == PlaysetPlugin.StartScene?.Title) TouchParser?.SetTouchBusy(this, true); // Only for show.
        Tappable.Start();
        StatelessTappable.Start();
        RandomizeFrameComponent.Start();
        StepTappable.Start();
        base.Start();

        if (FallOnStart) BoxCastDown();
        if (OnShelfRotation != 0f && MathF.Abs(Maths.DeltaAngle(Node.Angle, OnShelfRotation)) < NearlyShelfRotated)
        {
            SurfaceRotation = OnShelfRotation;
            SetContainerEnabled(false);
        }
    }

    protected override void Created()
    {
        MyComponents.AddRange(
            Attachable, DispensedComponent, OnTouchSound, OnHoldSound, OnReleaseSound, OnHitSurfaceSound, StatelessTappable,
            SpawnerComponent, HairDyeComponent, Tappable, StepTappable, CookableComponent, StainProducer, StainRemover,
            LiquidHolder, WrappingComponent, Combine, RandomizeFrameComponent, Trashable, ClothingComponent,
            DiggerComponent, Seed);
        base.Created();
        Tappable.SwitchAlong(LightComponent);
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Registry.Add(this);
        Tappable.Enable(TouchParser);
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
        Registry.Remove(this);
        EndGrab();
        Tappable.Disable();
        StatelessTappable.Disable();
        StepTappable.Disable();
    }

    protected override void Removed()
    {
        if (DepthSorting.ParentCC is Container holder && !World.Scenes.IsUnloading) holder.RemoveContent(this);
        base.Removed();
    }

    // A new parent may be enlarged or mirrored for the moment, and must not leave its mark.
    void KeepOwnSize() => Node.LocalScale = GetOriginalRootObjectScale();
}
