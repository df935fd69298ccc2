namespace Quarn.Attachment;

/// <summary>Always offers one thing of its stock, and puts out the next when that is taken: a stack of cups.</summary>
public class Dispenser : ComponentContainer
{
    const float CoolDownTime = 1f;

    int authoredStock;

    [Authored] public Template[] DispenseTemplateReferences = [];
    [Authored, Reported] public int NumberOfDispenseObjects = 4;

    /// <summary>The templates are given in turn. The stock must be as large as their number.</summary>
    [Authored] public bool IsOrderedDispenser;

    /// <summary>The offered thing is a child of this part, or else of the dispenser itself.</summary>
    [Authored] public ComponentContainer? DispenseTransform;

    /// <summary>Where the last thing is offered, if elsewhere; <see cref="HideThisOnLastItem"/> is hidden from then on.</summary>
    [Authored] public ComponentContainer? LastItemDispenseTransform;

    [Authored] public Node? HideThisOnLastItem;

    /// <summary>Is there only while nothing is left, to answer taps.</summary>
    [Authored] public Node? ShowWhenEmpty;

    [Authored] public float DispenseRotation;

    /// <summary>The offered thing shows frame 1 of its drawing, and frame 0 once it is taken.</summary>
    [Authored] public bool DispenseObjectHasCustomFrame;

    /// <summary>Frame 0 shows the dispenser full, and the last frame empty.</summary>
    [Authored] public MeshAnimator? NumberOfObjectsAnimator;

    /// <summary>A plate or box that is carried through this area gets a thing by itself.</summary>
    [Authored] public CollisionArea? AutoDispenseArea;

    [Authored] public Template? DispenseParticles;
    [Authored] public PlayRandomClip OnDispenseSound = new();

    /// <summary>The things that were put out and have not come back.</summary>
    public List<IDcomponent> SpawnedIDs { get; } = [];

    protected Item? Offered => WaitingAt(Point) ?? WaitingAt(LastItemDispenseTransform);

    ComponentContainer Point => DispenseTransform ?? this;

    static AutoDispensers Automatic => Game.State<AutoDispensers>();

    /// <summary>Fills the containers of a carried item from the dispensers that they touch. Nothing drops into a drink.</summary>
    public static void OfferTo(Item carried)
    {
        if (carried.LiquidHolder.Filled) return;

        foreach (var dispenser in Automatic.AllDispensers)
        {
            foreach (var container in carried.MyContainers)
                if (dispenser.AutoDispenseArea!.Touches(container.ContainerArea)) dispenser.DispenseAndRelease(container);
        }
    }

    public bool CanDispense() => NumberOfDispenseObjects > 0;

    /// <summary>Puts out the next thing, unless one is offered already or none is left.</summary>
    public virtual Item? Dispense(bool silently)
    {
        if (!CanDispense() || WaitingAt(Point) is not null) return null;

        // A thing has come back, so the one on offer is no longer the last.
        var item = WaitingAt(LastItemDispenseTransform);
        var isNew = item is null;
        var place = isNew && NumberOfDispenseObjects == 1 ? LastItemDispenseTransform ?? Point : Point;
        item ??= GetNewDispensible(place.Node.Position2D);
        item.AttachTo(place.Node);
        item.Node.LocalXY = Vector2.Zero;
        SetWaiting(item, true);
        ShowStock();
        if (isNew && !silently) PlayDispense(item);
        return item;
    }

    /// <summary>Gives the offered thing to the food in a container, or else to the container.</summary>
    public void DispenseAndRelease(Container target)
    {
        if (Game.Time.Now < Automatic.DueAt || Offered is not { } item) return;

        var hasFood = target.Contents.Any(food => food.Combine.Enabled) || target.Owner is Item { Combine.Enabled: true };
        if (!hasFood || !item.Combine.Combine())
        {
            if (!target.HasRoomForSomething || !ContainerSearch.Accepts(target, item)) return;

            item.AttachTo(target.Node);
        }
        Automatic.DueAt = Game.Time.Now + CoolDownTime;
        item.DispensedComponent.OnFirstTouch();
    }

    /// <summary>Makes a thing elsewhere, which falls, or goes into the container.</summary>
    public void DispenseRemotely(Vector2 spawnPosition, Container? container)
    {
        if (!CanDispense()) return;

        var item = GetNewDispensible(spawnPosition);
        item.DispensedComponent.DispenseNewOnFirstTouch = false;
        if (container is null) item.FallInView();
        else item.AttachTo(container.Node);
        ShowStock();
        PlayDispense(item);
    }

    /// <summary>Counts in a thing whose record waits in the cache scene.</summary>
    public void Restock(SerializableItem returned)
    {
        CountIn(returned);
        if (IsLive) Dispense(silently: false);
        ShowStock();
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableDispenser();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (IsBaseObject) complain("A dispenser is a part of a prop: put it under the prop's Body.");
        if (DispenseTemplateReferences.Length == 0 || DispenseTemplateReferences.Any(each => each.Root.Get<Item>() is null))
            complain("A dispenser needs templates of items.");
        if (IsOrderedDispenser && NumberOfDispenseObjects != DispenseTemplateReferences.Length)
            complain("An ordered dispenser holds one thing for each of its templates.");
        if (Point.Node.GetInChildren<Item>() is not null)
            complain($"Dispensers must not have any children at start! ({Node.Path})");
        if (ShowWhenEmpty is null && Node.GetInParents<TouchInputParser>() is null)
            complain("An empty dispenser must answer a tap: give it a Hollow part as its ShowWhenEmpty.");
    }

    internal void OnTaken(Item item)
    {
        SetWaiting(item, false);
        Dispense(silently: false);
        ShowStock();
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        if (AutoDispenseArea is not null) Automatic.AllDispensers.Add(this);
        if (HasStarted) Dispense(silently: true);
    }

    protected override void Created()
    {
        authoredStock = NumberOfDispenseObjects;
        base.Created();
    }

    protected override void Start()
    {
        base.Start();

        NumberOfDispenseObjects = ReturnToSource.StockLeft(NumberOfDispenseObjects, authoredStock, SpawnedIDs.Count);
        foreach (var id in SpawnedIDs.ToArray())
            if (ReturnToSource.FindWaiting(id) is { } thrownAway) CountIn(thrownAway);

        if (Offered is { } loaded) SetWaiting(loaded, true);
        Dispense(silently: true);
        ShowStock();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Automatic.AllDispensers.Remove(this);
    }

    protected virtual void SetWaiting(Item item, bool isWaiting)
    {
        foreach (var container in item.MyContainers) container.SetLatched(this, isWaiting);
        if (DispenseObjectHasCustomFrame) item.Node.GetInChildren<MeshAnimator>()?.Jump(isWaiting ? 1 : 0);
    }

    protected virtual void ShowStock()
    {
        HideThisOnLastItem?.Active = CanDispense() || WaitingAt(Point) is not null;
        ShowWhenEmpty?.Active = !CanDispense() && Offered is null;
        var whole = NumberOfDispenseObjects + SpawnedIDs.Count;
        var shareLeft = whole == 0 ? 0f : (float)NumberOfDispenseObjects / whole;
        NumberOfObjectsAnimator?.Jump((int)(NumberOfObjectsAnimator.LastIndex * (1f - shareLeft)));
    }

    static Item? WaitingAt(ComponentContainer? place)
    {
        if (place is null) return null;

        foreach (var child in place.Node.Children)
            if (child.Get<Item>() is { DispensedComponent.IsWaiting: true } item && item.Exists() && !child.IsDoomed) return item;
        return null;
    }

    void CountIn(SerializableItem returned)
    {
        ReturnToSource.Forget(returned);
        if (SpawnedIDs.Remove(returned.Id)) NumberOfDispenseObjects++;
    }

    Item GetNewDispensible(Vector2 spawnPosition)
    {
        var templates = DispenseTemplateReferences;
        var template = IsOrderedDispenser ? templates[^NumberOfDispenseObjects] : Game.Random.Pick(templates);
        var item = template.SpawnUnique(spawnPosition, DispenseRotation).Need<Item>();
        item.SurfaceRotation = DispenseRotation;
        item.DispensedComponent.DispensedFrom = this;
        item.PublicStart();
        SpawnedIDs.Add(item.Id);
        NumberOfDispenseObjects--;
        return item;
    }

    void PlayDispense(Item item)
    {
        DispenseParticles?.Instantiate(prepare: node => node.Position = item.Node.Position);
        OnDispenseSound.Play();
    }

    sealed class AutoDispensers
    {
        public List<Dispenser> AllDispensers { get; } = [];

        /// <summary>Until this time no dispenser gives anything to a carried container.</summary>
        public float DueAt { get; set; }
    }
}
