namespace Quarn.Locations;

/// <summary>The secret of an <see cref="IceHole"/>: one particular stack of things comes up as a hat.</summary>
public sealed class Easter
{
    const int TallestStack = 100;

    /// <summary>The things that must be stacked, from the bottom up.</summary>
    [Authored] public ThingReference[] Stack = [];

    /// <summary>One for each of the stack. They light up once two things are stacked rightly.</summary>
    [Authored] public StepLight[] Lights = [];

    [Authored] public Template? Hat;
    [Authored] public Template? Particles;
    [Authored] public SoundClip? Sound;

    /// <returns>The hat that has taken the stack's place, or else the item.</returns>
    public Item IceHoleSecret(Item item)
    {
        if (Hat is null || CodeOf(IdsFrom(item)) != CodeOf(Stack.Select(thing => thing.Id))) return item;

        var hole = item.Node.Parent!;
        var hat = Hat.SpawnUnique(item.Node.Position2D).Need<Item>();
        item.Detach();
        OvraDestroyer.Destroy(item);
        hat.AttachTo(hole);

        Particles?.BurstAt(hole.Position2D + Vector2.UnitY);
        if (Sound is not null) AudioManager.Play(AudioParams.Create(Sound, hole));
        return hat;
    }

    public void ShowProgress()
    {
        var stacked = 0;
        for (var item = FindLowest(); stacked < Stack.Length && Stack[stacked].Is(item); item = OnTopOf(item!)) stacked++;
        for (var i = 0; i < Lights.Length; i++) Lights[i].Show(stacked > Math.Max(i, 1));
    }

    Item? FindLowest() => Stack is [var lowest, ..] ? lowest.FindInPlay() as Item : null;

    static Item? OnTopOf(Item item) =>
        item.MyContainers.Find(static top => top.IsStack) is { HasContent: true } top ? top.Contents[0] : null;

    static string CodeOf(IEnumerable<IDcomponent> ids) =>
        string.Concat(ids.Select(id => unchecked((uint)LegacyIdHashes.GetLegacyIDHashCode(id))));

    static IEnumerable<IDcomponent> IdsFrom(Item? item)
    {
        for (var height = 0; item is not null && height < TallestStack; height++)
        {
            yield return item.Id;
            item = OnTopOf(item);
        }
    }
}
