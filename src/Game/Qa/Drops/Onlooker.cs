using Quarn.Characters;

namespace Quarn.Qa;

/// <summary>For the drop trial: notes what can be seen around a spot, and tells later what a drop there has hidden.</summary>
sealed class Onlooker(PlaysetObject dropped, Vector2 spot)
{
    const float LeastShare = 0.3f;
    const float Around = 2.5f;

    // Whoever stands before a table may hide what lies on it, but nobody alive.
    readonly List<PlaysetObject> seenBefore =
    [
        .. Item.AllItemsInScene.Concat<PlaysetObject>(Character.AllInScene).Where(thing => thing.Drag.Enabled
            && (dropped is Item { MayHideThings: false } || thing.IsCreature)
            && Vector2.Distance(thing.Node.Position2D, spot) < Around
            && !thing.Node.IsWithin(dropped.Node) && Drawn.ShareInView(thing.Node) >= LeastShare),
    ];

    /// <summary>What a child could no longer see or lift; null when all is well.</summary>
    public string? Complaint()
    {
        if (!dropped.IsLive || dropped.Holder is not (null or WorldSurface)) return null; // Eaten, held or put away.
        if (Drawn.ShareInView(dropped.Node) is < LeastShare and var share) return $"{share:0%} of it is seen";
        if (Reach.TakerOfTouches(dropped.Node) is { } taker) return $"a touch does not lift it, but {taker.Path}";

        return seenBefore.Find(thing => thing.IsLive && Drawn.ShareInView(thing.Node) < LeastShare) is { } buried
            ? $"it buries {buried.Node}" : null;
    }
}
