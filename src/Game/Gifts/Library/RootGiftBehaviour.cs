namespace Quarn.Gifts;

/// <summary>Ties an item to the gift that it is, or is a content of. The store hears when the item is lost.</summary>
public abstract class RootGiftBehaviour : Component, IResetsWhenTrashed, IChecksContent
{
    [Authored] public string GiftID = "";

    protected static GiftSerializationManager Store => GiftSerializationManager.Instance;

    /// <summary>False for an item of the world whose gift file was lost, until the server tells of the gift again.</summary>
    protected bool IsInStore => Store.Holds(GiftID);

    public abstract void Reset();

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<Item>() is not { IsMadeFromRecord: true }) complain("A gift must be an item that can travel.");
    }

    /// <summary>Makes those of the chosen contents that are nowhere in the world.</summary>
    protected void SpawnSubGifts(Node? container, Func<int, bool> isChosen)
    {
        if (container is null || !IsInStore || GiftLibrary.Instance.GetGift(GiftID) is not { } gift) return;

        var chosen = Enumerable.Range(0, gift.ContainerGiftContents.Length).Where(isChosen).ToList();
        if (chosen.TrueForAll(index => Store.IsSubGiftActive(GiftID, index))) return;

        GiftCensus.Take();
        foreach (var index in chosen) TrySpawnSubGiftUnderTransform(gift, index, container);
    }

    void TrySpawnSubGiftUnderTransform(Gift gift, int subGiftIndex, Node container)
    {
        if (Store.IsSubGiftActive(GiftID, subGiftIndex)) return;

        var (template, place) = gift.ContainerGiftContents[subGiftIndex];
        var content = template.SpawnUnique(container.PointToWorld(place)).Need<Item>();
        content.LoadOnto(container);
        content.Node.LocalXY = place;
        Store.MarkSubGiftAsActive(GiftID, subGiftIndex);
    }
}
