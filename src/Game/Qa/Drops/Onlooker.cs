namespace Quarn.Qa;

/// <summary>For the drop trial: notes what can be seen around a spot, and tells afterwards what a drop there has hidden.</summary>
sealed class Onlooker(PlaysetObject dropped, Vector2 spot)
{
    const float LeastShare = 0.3f;
    const float Around = 2.5f;

    readonly List<Item> seenBefore =
    [
        .. Item.AllItemsInScene.Where(item =>
            item.Drag.Enabled && Vector2.Distance(item.Node.Position2D, spot) < Around && !item.Node.IsWithin(dropped.Node)
            && Drawn.ShareInView(item.Node) >= LeastShare),
    ];

    /// <summary>What a child could no longer see or lift; null when all is well.</summary>
    public string? Complaint()
    {
        if (!dropped.IsLive || dropped.DepthSorting.ParentCC is not (null or WorldSurface)) return null; // Eaten, held or put away.
        if (Drawn.ShareInView(dropped.Node) is < LeastShare and var share) return $"{share:0%} of it is seen";
        if (!Drawn.TakesTouches(dropped.Node)) return "a touch does not lift it";

        return seenBefore.Find(item => item.IsLive && Drawn.ShareInView(item.Node) < LeastShare) is { } buried
            ? $"it buries {buried.Node}" : null;
    }
}
