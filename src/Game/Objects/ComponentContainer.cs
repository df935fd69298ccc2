namespace Quarn.Objects;

public delegate void AttachDelegate(ComponentContainer componentContainer);

/// <summary>How far a thing's load has come. While LOADING, it stays where its record puts it.</summary>
public enum LoadType { NOT, LOADING, LOADED }

/// <summary>
/// The base class of every thing in a place. It has an id, a place in the depth order, a save record and part components. A base
/// object stands by itself; every other container is a part of one, like a cupboard's drawer.
/// </summary>
public class ComponentContainer : CountedBehaviour, ISceneNumbered, IChecksContent
{
    [Authored] public SaveState MySaveState = new();

    bool? isPlayScene;

    public ComponentContainer() => DepthSorting = new();

    /// <summary>
    /// Gets its owner at once, not in Awake, because things are attached to drawers that have never been active.
    /// </summary>
    [Authored]
    public DepthSort DepthSorting
    {
        get;
        set
        {
            field = value;
            value.Owner = this;
        }
    }

    /// <summary>Raised by surfaces and containers, when a thing's fall has ended there.</summary>
    public AttachDelegate? OnObjectLandedOnThis { get; set; }

    /// <summary>The authored parts, a base class's first, then those that code has added.</summary>
    public VornComponent[] MyComponents { get; private set; } = [];

    public LoadType LoadedThis { get; set; }

    public bool IsLoading => LoadedThis == LoadType.LOADING;

    /// <summary>
    /// The thing takes up a state, and nobody plays with it: the place <see cref="Place.IsSettling">settles</see>, or this thing
    /// alone is loaded into a place in play. Who gets it shows the end state at once, without sound, particles or reactions.
    /// </summary>
    public bool IsSettling => IsLoading || Place.IsSettling;

    /// <summary>The thing's save record; null until the world save binds or makes one.</summary>
    public SerializableInternalCC? MySICC { get; private set; }

    /// <summary>Makes the stains of what lands on it; most surfaces have none.</summary>
    public StainMaker? MyStainMaker { get; set; }

    public TagBehaviour? TagBehaviour { get; set; }

    public AcceptableTagsBehaviour? AcceptableTagsBehaviour { get; set; }

    public UnAcceptableTagsBehaviour? UnAcceptableTagsBehaviour { get; set; }

    public OverrideSortBehaviour? OverrideSortBehaviour { get; set; }

    /// <summary>
    /// The thing is being destroyed only to be put away on the sidewalk, so nothing that refers to it needs cleaning up.
    /// </summary>
    public bool DestroyedBySidewalk { get; set; }

    /// <summary>
    /// The thing is moving by itself: falling, hopping or gliding. Setting this clears <see cref="Destination"/>.
    /// </summary>
    public bool Falling
    {
        get;
        set
        {
            field = value;
            Destination = null;
        }
    }

    /// <summary>The local position and angle at which the current fall will end. A save in mid-air stores these.</summary>
    public (Vector2 Place, float Angle)? Destination { get; set; }

    /// <summary>The local position and angle that a save stores for a thing in motion; null for one that keeps still.</summary>
    public virtual (Vector2 Place, float Angle)? PlaceToSave => Destination;

    public IDcomponent Id => MySaveState.MyID;

    /// <summary>What the thing is attached to: a surface, a hand, a box or another thing. Null while it is free.</summary>
    public ComponentContainer? Holder => DepthSorting.ParentCC;

    public bool IsBaseObject => DepthSorting.SortingType == DepthSort.SortType.Base;

    /// <summary>Whether the scene is one whose world is loaded and saved.</summary>
    public bool IsPlayScene => isPlayScene ??= LoadWorldHandler.Current is not null;

    /// <summary>
    /// The thing can travel, so the built place has no node for it and it is spawned from its record. Asked of authored things.
    /// </summary>
    public virtual bool IsMadeFromRecord => false;

    /// <summary>The local angle at which the thing will stand, if it tilts while dragged.</summary>
    public virtual float? RestingAngle => null;

    /// <summary>The area behind which a smaller thing would be lost from sight.</summary>
    public virtual CollisionArea? HidingArea => DepthSorting.SortArea;

    /// <summary>The nearest base object at or above the node.</summary>
    public static ComponentContainer? GetBaseObjectForTransform(Node? node)
    {
        for (; node is not null; node = node.Parent)
            if (node.Get<ComponentContainer>() is { IsBaseObject: true } found) return found;
        return null;
    }

    /// <summary>The frontmost of the containers; of two at the same z, the later.</summary>
    public static T GetComponentContainerWithLowestZ<T>(List<T> containers) where T : ComponentContainer
    {
        var front = containers[0];
        foreach (var container in containers)
            if (container.Node.Z <= front.Node.Z) front = container;
        return front;
    }

    /// <inheritdoc cref="DepthSort.AttachToParentDepthSorter"/>
    public void AttachTo(Node? holder, bool processLater = false, int siblingIndex = -1) =>
        DepthSorting.AttachToParentDepthSorter(holder, processLater, siblingIndex);

    /// <inheritdoc cref="DepthSort.DetachFromParentDepthSorter"/>
    public void Detach() => DepthSorting.DetachFromParentDepthSorter();

    /// <inheritdoc cref="DepthSort.CalculateBaseThickness"/>
    public void Restack() => DepthSorting.CalculateBaseThickness();

    /// <summary>The nearest base object at or above this, through an unbroken chain of containers.</summary>
    public ComponentContainer? GetBaseObject() => IsBaseObject ? this : Node.Parent?.Get<ComponentContainer>()?.GetBaseObject();

    /// <summary>The outermost base object at or above this.</summary>
    public ComponentContainer? GetBasiestObject() =>
        GetBaseObjectForTransform(Node.Parent)?.GetBasiestObject() ?? (IsBaseObject ? this : null);

    /// <summary>All base objects above this, the nearest first.</summary>
    public IEnumerable<ComponentContainer> GetAllParentBaseObjects()
    {
        for (var node = Node.Parent; GetBaseObjectForTransform(node) is { } above; node = above.Node.Parent)
            yield return above;
    }

    /// <summary>All saved containers below this, inactive ones too.</summary>
    public List<ComponentContainer> GetSerializableChildCCs() => Node.GetAllInChildren<ComponentContainer>(includeInactive: true)
        .FindAll(child => child != this && !child.MySaveState.IgnoreSerialize);

    public T? GetPart<T>() where T : class
    {
        foreach (var part in MyComponents)
            if (part is T found) return found;
        return null;
    }

    /// <summary>What it is made from again after a load.</summary>
    public Template? GetTemplate() => MySICC is { } record ? record.Header.Template : Id.PlacedTemplate();

    public void Bind(SerializableInternalCC record)
    {
        MySICC = record;
        record.MyCC = this;
    }

    /// <summary>The thing's save record, which is made if it has none yet.</summary>
    public SerializableInternalCC GetRecord() => MySICC ?? BindNewRecord();

    public SerializableInternalCC BindNewRecord()
    {
        var record = ConstructSerializableObject();
        record.Header.Save(MySaveState);
        Bind(record);
        return record;
    }

    /// <summary>A new, empty record of the kind that keeps this thing.</summary>
    public virtual SerializableInternalCC ConstructSerializableObject() =>
        IsBaseObject ? new SerializableBaseCC() : new SerializableInternalCC();

    /// <summary>Called in a load once the thing and its parts are bound to their records, before the records load.</summary>
    public virtual void PostLoad() { }

    /// <summary>Called in a load when the thing's saved parent is gone, which leaves it in the air.</summary>
    public virtual void LostItsHolder() { }

    /// <summary>For a thing made in play: take the state that a load would have given.</summary>
    public virtual void SyncLoadStateWhenInstantiated() { }

    /// <summary>Puts a thing just made where it belongs, as a load would: it stays where it is, and nobody reacts.</summary>
    public void LoadOnto(Node holder)
    {
        SyncLoadStateWhenInstantiated();
        LoadedThis = LoadType.LOADING;
        AttachTo(holder);
        SceneDepthHandler.Instance.Run(EndLoad()); // A routine of its own would stop if it is hidden in a present.
    }

    /// <summary>Called at the end of the step in which the thing was attached, when the depth order has settled.</summary>
    public virtual void OnAttachTo(ComponentContainer parent) { }

    public virtual void OnDetachFrom(ComponentContainer parent) { }

    /// <summary>
    /// Whether the record saves this field ("Tappable.State"), so that a scene may set it on a travelling thing.
    /// </summary>
    public virtual bool IsSavedState(string field) => field is $"{nameof(MySaveState)}.{nameof(SaveState.SideWalkCategory)}";

    public virtual void CheckContent(Action<string> complain)
    {
        DepthChecks.Check(this, complain);
        TravellerChecks.Check(this, complain);
    }

    // Its holder hears of it at the end of this step.
    IEnumerator<Wait> EndLoad()
    {
        yield return Wait.NextStep;
        LoadedThis = LoadType.LOADED;
    }

    void ISceneNumbered.TakeSceneNumber(string sceneTitle, uint number) => MySaveState.MyID = new(sceneTitle, number);

    protected override void Created()
    {
        base.Created();
        MyComponents = AuthoredParts<VornComponent>.Of(this);
        foreach (var part in MyComponents) part.Awake(this);
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        if (this is IAttachTarget target) AttachTargets.Add(target);
    }

    protected override void Start()
    {
        base.Start();
        DepthSorting.Start();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        if (this is IAttachTarget target) AttachTargets.Remove(target);
    }

    protected override void Removed()
    {
        StopCountedRoutines();
        DepthSorting.Cleanup();
        base.Removed();
    }

    /// <summary>Takes in and wakes a part that was made in code. Authored ones are found.</summary>
    protected void AddPart(VornComponent part)
    {
        MyComponents = [.. MyComponents, part];
        part.Awake(this);
    }
}
