namespace Quarn.Locations;

/// <summary>The secret of an <see cref="IceHole"/>: one particular stack of things comes up as a hat.</summary>
public sealed class Easter
{
    const int TallestStack = 100;

    /// <summary>The things that must be stacked, from the bottom up.</summary>
    [Authored] public ThingReference[] Stack = [];

    [Authored] public Template? Hat;
    [Authored] public Template? Particles;
    [Authored] public SoundClip? Sound;

    /// <returns>The hat that has taken the stack's place, or else the item.</returns>
    public Item IceHoleSecret(Item item)
    {
        if (Hat is null || CodeOf(IdsFrom(item)) != CodeOf(Stack.Select(thing => thing.Id))) return item;

        var hole = item.Node.Parent!;
        var hat = Hat.SpawnUnique(item.Node.Position2D).Need<Item>();
        item.DepthSorting.DetachFromParentDepthSorter();
        OvraDestroyer.Destroy(item);
        hat.DepthSorting.AttachToParentDepthSorter(hole);

        Particles?.BurstAt(hole.Position2D + Vector2.UnitY);
        if (Sound is not null) AudioManager.Play(AudioParams.Create(Sound, hole));
        return hat;
    }

    static string CodeOf(IEnumerable<IDcomponent> ids) =>
        string.Concat(ids.Select(id => unchecked((uint)LegacyIdHashes.GetLegacyIDHashCode(id))));

    static IEnumerable<IDcomponent> IdsFrom(Item? item)
    {
        for (var height = 0; item is not null && height < TallestStack; height++)
        {
            yield return item.MySaveState.MyID;
            item = item.MyContainers.Find(static top => top.IsStack) is { HasContent: true } top ? top.Contents[0] : null;
        }
    }
}
