namespace Quarn.Attachment;

/// <summary>Makes an item a jar, bag or machine that hands out things, runs empty, and gets back what is thrown away.</summary>
public sealed partial class ObjectSpawner : VornComponent
{
    SpawnerDisplay display = null!;
    SpawnerPouring? pouring;
    Routine? pendingSpawn;
    int authoredStock;

    /// <summary>A thing was made from a template.</summary>
    public event Action<Item>? OnSpawnedItem;

    public event Action? OnRestockedItem;

    /// <summary>The index of the template that comes next; -1 for a random one.</summary>
    public int ForcedSpawnIndex { get; set; } = -1;

    /// <summary>The indices of the unique templates that have been handed out.</summary>
    public IReadOnlyList<int> SpawnedItemIndices { get; set; } = [];

    /// <summary>The ids of the things that have been handed out.</summary>
    public IReadOnlyList<IDcomponent> SpawnedItemIDs { get; set; } = [];

    /// <summary>The things that lie in the spawner, with <see cref="UseInstances"/>. The first goes next.</summary>
    public List<Item> SpawnObjectInstances =>
        [.. Node.Children.Where(IsStoredInstance).Select(child => child.Need<Item>())];

    [Reported]
    public int RemainingSpawnCount =>
        UseInstances ? CountInstances()
        : UniqueItems ? SpawnObjectTemplateReferences.Length - SpawnedItemIndices.Count
        : NumberOfObjects;

    /// <summary>The taps on a spawner that gives only at every last frame of its idle animation: a coconut.</summary>
    public int AmountOfTapsSinceLastSpawn { get; private set; }

    /// <summary>A thing is on its way out, and no other can be asked for.</summary>
    public bool IsSpawning => pendingSpawn is { IsRunning: true };

    /// <summary>All spawners that give from the same stock as this one, and itself.</summary>
    internal ObjectSpawner[] Outlets { get; set; } = [];

    internal bool IsEmpty => RemainingSpawnCount <= 0;

    internal bool IsTappedThrough => Owner.HasTag(Tag.SpawnObjectAfterTappedThroughAnimation) && IdleAnimation is not null;

    public override void Awake(ComponentContainer owner)
    {
        base.Awake(owner);
        if (!Enabled) return;

        authoredStock = NumberOfObjects;
        if (Outlets.Length == 0) Outlets = [this];
        display = new(this);
        if (ContainerDetectionArea is not null) pouring = new(this, (Item)owner);
    }

    public void Start()
    {
        if (!Enabled) return;

        var handedOut = Outlets.Sum(outlet => outlet.SpawnedItemIDs.Count);
        NumberOfObjects = ReturnToSource.StockLeft(NumberOfObjects, authoredStock, handedOut);
        TakeBackWhatWasThrownAwayElsewhere();
        display.ShowStock();
        if (UseInstances) Owner.Run(ShowStockOnceLoaded());
    }

    public void Disable() => pouring?.RightAtOnce();

    public void OnTouching() => pouring?.OnTouching();

    public void OnRelease() => pouring?.OnRelease();

    public void OnTap()
    {
        if (!Enabled || !SpawnOnTap) return;

        if (IsTappedThrough && !IsEmpty && ++AmountOfTapsSinceLastSpawn < IdleAnimation!.Frames.Count) display.ShowTap();
        else SpawnObject();
    }

    /// <summary>Hands out one thing after the spawn animation, or shows that none is left. One at a time.</summary>
    public void SpawnObject()
    {
        if (!Enabled || IsSpawning) return;

        AmountOfTapsSinceLastSpawn = 0;

        // Not a counted routine: lifting or dropping the spawner stops all of those.
        if (IsEmpty) ShowThatNoneIsLeft();
        else if (Owner.IsLive) pendingSpawn = Owner.Run(SpawnAfter(MathF.Max(Delay, display.ShowSpawning())));
    }

    public void SetNumberOfObjects(int count)
    {
        NumberOfObjects = count;
        TryAnimate();
    }

    public void SetForcedSpawnIndex(int index)
    {
        ForcedSpawnIndex = index;
        if (IdleAnimationType == IdleAnimationTypeEnum.FollowsForcedSpawnIndex) TryAnimate();
    }

    /// <summary>Takes back a spawned thing that was just thrown away, or any thing that fell into the hopper.</summary>
    public void Restock(Item item)
    {
        if (UseInstances)
        {
            item.AttachTo(Node);
            item.Node.Active = false;
            OnRestocked();
        }
        else if (item.MySICC is SerializableItem record)
        {
            Restock(record);
        }
    }

    /// <summary>Counts a thing in again whose record waits in the cache scene; a seed's produce goes with it.</summary>
    public void Restock(SerializableItem returned)
    {
        SpawnedItemIDs = [.. SpawnedItemIDs.Where(id => id != returned.Id)];
        SpawnedItemIndices = [.. SpawnedItemIndices.Where(index => index != returned.SpawnedFromIndex)];
        NumberOfObjects++;
        ReturnToSource.Forget(returned);
        OnRestocked();
    }

    internal void ShowThatNoneIsLeft() => display.ShowThatNoneIsLeft();

    /// <summary>Hands out one thing at once.</summary>
    /// <param name="into">Takes the place of wherever the spawner usually puts its things.</param>
    internal void DoInstantiation(Container? into = null)
    {
        var thing = UseInstances ? DispenseInstance() : InstantiateObject();
        var carried = UseInstances || WrapperObjectTemplateReferences.Length == 0 ? thing : Wrap(thing);
        Place(carried, into);
        display.ShowSpawned();
        if (!UseInstances) OnSpawnedItem?.Invoke(thing);
    }

    static bool IsStoredInstance(Node child) => !child.Active && child.Exists() && child.Get<Item>() is not null;

    // Makes no list, because a pour asks for the count at every step.
    int CountInstances()
    {
        var count = 0;
        foreach (var child in Node.Children)
            if (IsStoredInstance(child)) count++;
        return count;
    }

    void TryAnimate()
    {
        if (Enabled && IsAwake && Owner.IsCreated) display.ShowStock();
    }

    void OnRestocked()
    {
        pendingSpawn?.Stop();
        TryAnimate();
        OnRestockedItem?.Invoke();
    }

    void TakeBackWhatWasThrownAwayElsewhere()
    {
        foreach (var id in SpawnedItemIDs)
            if (ReturnToSource.FindWaiting(id) is { } record) Restock(record);
    }

    // The stored things are active, and so not counted, until the load has ended.
    IEnumerator<Wait> ShowStockOnceLoaded()
    {
        yield return Wait.While(() => Owner.IsLoading);
        display.ShowStock();
    }

    IEnumerator<Wait> SpawnAfter(float seconds)
    {
        try
        {
            yield return Wait.Seconds(seconds);
            if (!IsEmpty) DoInstantiation(); // A pour may have taken the last one meanwhile.
        }
        finally
        {
            if (Owner.Exists()) display.ShowStock();
        }
    }

    Item InstantiateObject()
    {
        var index = ChooseTemplate();
        var item = SpawnObjectTemplateReferences[index].SpawnUnique(GetSpawnPosition()).Need<Item>();
        item.SpawnedFrom = this;
        SpawnedItemIDs = [.. SpawnedItemIDs, item.Id];
        NumberOfObjects--;
        if (!UniqueItems) return item;

        item.SpawnedFromIndex = index;
        SpawnedItemIndices = [.. SpawnedItemIndices, index];
        return item;
    }

    int ChooseTemplate()
    {
        List<int> free = [.. Enumerable.Range(0, SpawnObjectTemplateReferences.Length).Except(SpawnedItemIndices)];
        if (UniqueItems && OrderedSpawning) return free[0];

        var isForced = ForcedSpawnIndex >= 0 && ForcedSpawnIndex < SpawnObjectTemplateReferences.Length;
        return isForced ? ForcedSpawnIndex : Game.Random.Pick(free);
    }

    Item DispenseInstance()
    {
        var item = SpawnObjectInstances[0];
        item.Node.Active = true;
        item.Detach();
        item.Node.Position2D = GetSpawnPosition();
        return item;
    }

    Item Wrap(Item thing)
    {
        var present = Game.Random.Pick(WrapperObjectTemplateReferences).SpawnUnique(thing.Node.Position2D).Need<Item>();
        present.WrappingComponent.Enclose(thing);
        return present;
    }

    void Place(Item item, Container? into)
    {
        ComponentContainer? holder = into;
        holder ??= AttachToSurface;
        if (item.Attachable.AttachToContainer) holder ??= AttachToContainer;

        item.PublicStart();
        if (holder is null)
        {
            item.FallInView();
            return;
        }

        item.AttachTo(holder.Node);
        if (holder is WorldSurface surface && RoomBeside.Near(item.Node.Position2D, item, surface) is { } room)
            item.Node.Position2D = room;
    }

    Vector2 GetSpawnPosition() =>
        RandomSpawnArea is { WorldRect: var area } ? Game.Random.PointIn(area) : (SpawnTransform ?? Node).Position2D;
}
