namespace Quarn.Creator;

/// <summary>The hats and masks that nothing shows just now, kept so that each is made only once.</summary>
public sealed class AvatarItemCache : Component
{
    const int CacheSize = 500, RemoveCountOnOverflow = 10;

    readonly List<AvatarItem> idle = []; // The oldest first.

    /// <summary>Keeps the current item if it is the wanted one, and otherwise swaps it. No asset gives no item.</summary>
    public AvatarItem? UpdatedAvatarItem(CharacterFeatureItemAsset? asset, AvatarItem? current, Node parent)
    {
        if (current?.Asset == asset) return current;

        if (current is not null) ReturnItem(current);
        var wanted = asset is null ? null : AcquireItem(asset);
        wanted?.AttachTo(parent);
        return wanted;
    }

    AvatarItem AcquireItem(CharacterFeatureItemAsset asset)
    {
        foreach (var item in idle)
        {
            if (item.Asset != asset) continue;

            idle.Remove(item);
            item.Item.Node.Active = true;
            return item;
        }
        return new(asset, Node);
    }

    void ReturnItem(AvatarItem item)
    {
        if (idle.Count == CacheSize)
        {
            foreach (var oldest in idle[..RemoveCountOnOverflow]) oldest.Item.Node.Destroy();
            idle.RemoveRange(0, RemoveCountOnOverflow);
        }
        item.UpdateMasking(new());
        item.AttachTo(Node);
        item.Item.Node.Active = false;
        idle.Add(item);
    }
}
