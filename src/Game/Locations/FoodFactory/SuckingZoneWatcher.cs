/*
 * Builds its item list from the attach and detach events of one surface. Those events, and the
 * ones of containers below, end in Report, which renews the list and the subscriptions before it
 * calls the callback. Start and Stop must alternate, because a second Start would subscribe the
 * same handlers twice.
 */
namespace Quarn.Locations;

/// <summary>Knows what lies on a surface, and tells of every change there and in its containers, to any depth.</summary>
sealed class SuckingZoneWatcher(WorldSurface zone, Action changed)
{
    readonly List<Item> itemsOnSuckZone = [];
    readonly List<Item> watched = [];

    /// <summary>The items directly on the zone, in the order of their arrival.</summary>
    public IReadOnlyList<Item> Items => itemsOnSuckZone;

    /// <summary>The item that arrived last, unless something has been taken away or covered since.</summary>
    public Item? LastItemAdded { get; private set; }

    public void Start()
    {
        zone.DepthSorting.OnAttachPost += PutItemInZone;
        zone.DepthSorting.OnDetachPost += RemoveItemFromZone;
        // Stop keeps the list, so items known from an earlier run are watched again here.
        foreach (var item in itemsOnSuckZone) RecursivelyAttachContainerDelegates(item);
    }

    public void Stop()
    {
        zone.DepthSorting.OnAttachPost -= PutItemInZone;
        zone.DepthSorting.OnDetachPost -= RemoveItemFromZone;
        DetachContainerDelegates();
    }

    void PutItemInZone(ComponentContainer thing)
    {
        if (thing is not Item item) return;

        // An item that is attached again while listed keeps its old place in the order, yet still
        // becomes the last one added.
        if (!itemsOnSuckZone.Contains(item)) itemsOnSuckZone.Add(item);
        Report(added: item);
    }

    void RemoveItemFromZone(ComponentContainer thing)
    {
        if (thing is Item item && itemsOnSuckZone.Remove(item)) Report(added: null);
    }

    void OnAddedContentToContainerOnSuckingZone(ComponentContainer content) => Report(added: content as Item);

    void OnRemovedContentFromContainerOnSuckingZone(ComponentContainer content) => Report(added: null);

    void UpdateFoodMachineOnContainerItemsActiveUpdate(Container container, bool isOpen) => Report(added: null);

    void Report(Item? added)
    {
        LastItemAdded = added;
        itemsOnSuckZone.RemoveAll(static item => !item.Exists());
        // The tree of containers may have changed, so all subscriptions are dropped and made anew.
        // The callback comes last and thus sees the new list and LastItemAdded.
        DetachContainerDelegates();
        foreach (var item in itemsOnSuckZone) RecursivelyAttachContainerDelegates(item);
        changed();
    }

    void RecursivelyAttachContainerDelegates(Item item)
    {
        if (!item.IsLive) return;

        watched.Add(item);
        // Filling calls the callback directly, so LastItemAdded and the subscriptions stay as they
        // are.
        item.LiquidHolder.OnFilled += changed;
        foreach (var container in item.MyContainers)
        {
            container.DepthSorting.OnAttachPost += OnAddedContentToContainerOnSuckingZone;
            container.DepthSorting.OnDetachPost += OnRemovedContentFromContainerOnSuckingZone;
            container.OnItemsActiveStateChanged += UpdateFoodMachineOnContainerItemsActiveUpdate;
            foreach (var content in container.Contents) RecursivelyAttachContainerDelegates(content);
        }
    }

    /// <summary>
    /// Goes by the watched list and not by the zone, since an item that was just taken out can no
    /// longer be reached from there.
    /// </summary>
    void DetachContainerDelegates()
    {
        foreach (var item in watched)
        {
            item.LiquidHolder.OnFilled -= changed;
            foreach (var container in item.MyContainers)
            {
                container.DepthSorting.OnAttachPost -= OnAddedContentToContainerOnSuckingZone;
                container.DepthSorting.OnDetachPost -= OnRemovedContentFromContainerOnSuckingZone;
                container.OnItemsActiveStateChanged -= UpdateFoodMachineOnContainerItemsActiveUpdate;
            }
        }
        watched.Clear();
    }
}
