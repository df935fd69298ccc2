namespace Quarn.Qa;

/// <summary>Who and what the tool acts on: all of the open scene but the shelf.</summary>
static class InScene
{
    public static List<Character> Characters => [.. Character.AllInScene.Where(IsInPlace)];

    public static List<Item> DraggableItems => [.. Item.AllItemsInScene.Where(item => item.Drag.Enabled && IsInPlace(item))];

    static bool IsInPlace(PlaysetObject thing) => thing.IsLive && !thing.Node.IsDoomed && !Character.IsOnShelf(thing.Node);
}
