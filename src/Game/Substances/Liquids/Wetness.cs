namespace Quarn.Substances;

/// <summary>
/// Notices when a soiled body gets into or under water, and when it is out of it again.
/// Whatever water washes off listens to this.
/// </summary>
public sealed class Wetness
{
    public event Action? OnWet, OnDry;

    public bool IsWet { get; private set; }

    /// <summary>Whether the body is in a water, or water runs over it.</summary>
    public static bool Of(CollisionArea body) => IsInWater(body.Node) || IsUnderRunningWater(body);

    /// <summary>Call it in every step.</summary>
    /// <param name="body">Null while there is nothing to wash off. That counts as dry.</param>
    public void Update(CollisionArea? body)
    {
        var isWet = body is not null && Of(body);
        if (isWet == IsWet) return;

        IsWet = isWet;
        (isWet ? OnWet : OnDry)?.Invoke();
    }

    // Also on or in something that is in water, however deep: a hen on a swimmer's head gets wet.
    static bool IsInWater(Node? node)
    {
        for (; node is not null; node = node.Parent)
        {
            var holder = node.Get<ComponentContainer>();
            if (holder is PlaysetObject { IsInWater: true } || holder.HasTag(Tag.RemoveMud)) return true;
            if (holder is PlaysetObject { Falling: true }) return false; // It belongs to the tub already, but isn't there yet.
        }
        return false;
    }

    static bool IsUnderRunningWater(CollisionArea body)
    {
        foreach (var source in LiquidSource.AllLiquidSources)
            if (source.RunsOver(body)) return true;
        return false;
    }
}
