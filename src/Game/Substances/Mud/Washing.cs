namespace Quarn.Substances;

/// <summary>Where pets get muddy and clean: on and in what is tagged Mud or RemoveMud, and in water.</summary>
public static class Washing
{
    public static bool IsInMud(Node? node) =>
        node is not null && (node.Get<ComponentContainer>().HasTag(Tag.Mud) || IsInMud(node.Parent));

    /// <summary>Whether the node lies, however deep, in something that washes.</summary>
    public static bool RecursiveCheckParentCanCleanMud(Node? node) =>
        node is not null && (Washes(node.Get<ComponentContainer>()) || RecursiveCheckParentCanCleanMud(node.Parent));

    /// <summary>Cleans the thing, if it is a pet, and every pet that it carries.</summary>
    public static void CleanMudFromChildren(this ComponentContainer thing, bool silently = false)
    {
        foreach (var pet in thing.Node.GetAllInChildren<Pet>()) pet.Dirtiness.MakeClean(silently);
    }

    internal static void OnAttached(Item item, ComponentContainer parent)
    {
        if (item.LoadedThis == LoadType.LOADING) return; // A loaded pet looks where it is when it starts.

        if (RecursiveCheckParentCanCleanMud(item.Node)) item.CleanMudFromChildren();
        else if (parent is Container && parent.HasTag(Tag.Mud)) (item as Pet)?.Dirtiness.MakeDirty(silently: false);
    }

    internal static void OnLanded(PlaysetObject thing, WorldSurface surface)
    {
        if (surface.HasTag(Tag.Mud)) (thing as Pet)?.Dirtiness.MakeDirty(silently: false);
        else if (surface.HasTag(Tag.RemoveMud)) thing.CleanMudFromChildren();
    }

    static bool Washes(ComponentContainer? holder) => holder.HasTag(Tag.RemoveMud) || holder is PlaysetObject { IsInWater: true };
}
