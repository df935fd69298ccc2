namespace Quarn.Qa;

/// <summary>Finds things by their authored names.</summary>
public static class Things
{
    public static IEnumerable<Node> All =>
        Game.Scenes.Active.Roots.Concat(Game.Scenes.Surviving.Roots).SelectMany(root => root.Walk(includeInactive: true));

    /// <summary>
    /// All nodes of this name: active ones first, and among them the nearest. "Table/Drawer" is a drawer anywhere in a table.
    /// </summary>
    public static IEnumerable<Node> Named(string name)
    {
        var path = name.Split('/');
        return All.Where(node => node.Scene == Game.Scenes.Active || node.ActiveInTree)
            .Where(node => node.AuthoredName == path[^1] && LiesBelow(node, path.AsSpan(..^1)))
            .OrderBy(node => !node.ActiveInTree)
            .ThenBy(node => !path.Contains(OwnerOf(node).AuthoredName)) // Ada's own hand, not that of the baby in her arms.
            .ThenBy(node => node.Z);
    }

    public static Node Find(string name) => Named(name).FirstOrDefault() ?? throw new RobotException(
        $"There is no \"{name}\" here.{Spelling.Suggest(name, All.Select(node => node.AuthoredName))}");

    /// <summary>The free-standing thing that this node is, or is a part of.</summary>
    public static Node OwnerOf(Node node) => ComponentContainer.GetBaseObjectForTransform(node)?.Node ?? node.Root;

    /// <summary>The components of a node and its parts, without those of the things that lie on it or in it.</summary>
    public static IEnumerable<T> PartsOf<T>(Node thing) where T : Component => thing.GetAllInChildren<T>()
        .Where(part => part.IsLive)
        .Where(part => OwnerOf(part.Node) == OwnerOf(thing) || !IsLoose(OwnerOf(part.Node)));

    /// <summary>The box around a thing's sort area.</summary>
    public static Rect BoxOf(Node thing)
    {
        var area = thing.Get<ComponentContainer>()?.DepthSorting.SortArea ?? thing.Get<CollisionArea>();
        return area?.WorldRect ?? Rect.Around(thing.Position2D, Vector2.Zero);
    }

    public static Vector2 FootOf(Node thing) => BoxOf(thing).Center with { Y = BoxOf(thing).Min.Y };

    public static bool IsLoose(Node node) =>
        node.Get<ComponentContainer>() is { IsBaseObject: true } && node.Get<TouchInputParser>() != null;

    public static bool CanBeDragged(Node node) => node.Get<PlaysetObject>() is { Drag.Enabled: true };

    public static bool IsDragged(Node node) => node.Get<ComponentContainer>() is { DepthSorting.ForceToFront: true };

    static bool LiesBelow(Node node, ReadOnlySpan<string> path) =>
        path.IsEmpty || (node.Parent is { } parent && LiesBelow(parent, parent.AuthoredName == path[^1] ? path[..^1] : path));
}
