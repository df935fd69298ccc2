namespace Quarn.Engine;

// Walks go self first, parents before children, in order. A kind may be a class or an interface.
public sealed partial class Node
{
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    /// <summary>Like Get, but throws if the node has no such component.</summary>
    public T Need<T>() where T : class => Get<T>() ?? throw new ContentException($"{Path} needs a {typeof(T).Name}.", Source);

    /// <summary>Appends to the given list, or to a new one.</summary>
    public List<T> GetAll<T>(List<T>? into = null) where T : class
    {
        into ??= [];
        foreach (var component in components)
            if (component is T found) into.Add(found);
        return into;
    }

    /// <summary>The nearest component of this kind on this node or above it.</summary>
    public T? GetInParents<T>() where T : class => Get<T>() ?? Parent?.GetInParents<T>();

    /// <summary>The first on this node or below it. Children that are switched off are passed over unless asked for.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (Get<T>() is { } own) return own;

        foreach (var child in children)
            if ((includeInactive || child.active) && child.GetInChildren<T>(includeInactive) is { } found) return found;
        return null;
    }

    /// <summary>All on this node and below it, appended to the given list or to a new one.</summary>
    public List<T> GetAllInChildren<T>(bool includeInactive = false, List<T>? into = null) where T : class
    {
        into = GetAll(into);
        foreach (var child in children)
            if (includeInactive || child.active) child.GetAllInChildren(includeInactive, into);
        return into;
    }

    /// <summary>This node and all below it, appended to the given list or to a new one.</summary>
    public List<Node> Walk(bool includeInactive = false, List<Node>? into = null)
    {
        (into ??= []).Add(this);
        foreach (var child in children)
            if (includeInactive || child.active) child.Walk(includeInactive, into);
        return into;
    }

    /// <summary>Whether a walk through the scene meets this node after the other: at equal z it is drawn on top.</summary>
    public bool ComesAfter(Node other)
    {
        if (IsWithin(other) || other.IsWithin(this)) return this != other && IsWithin(other);

        var node = this;
        while (node.Parent is { } parent && !other.IsWithin(parent)) node = parent;
        while (other.Parent != node.Parent) other = other.Parent!;
        return node.SiblingIndex > other.SiblingIndex;
    }

    /// <summary>By exact names: "Door/Handle", "../Lamp", "." for itself, "/Camera" from the top of its tree.</summary>
    public Node? Find(ReadOnlySpan<char> path)
    {
        var node = path.StartsWith('/') ? Root : this;
        foreach (var range in path.Split('/'))
        {
            node = path[range] switch
            {
                "" or "." => node,
                ".." => node.Parent,
                var name => node.Child(name),
            };
            if (node is null) break;
        }
        return node;
    }

    Node? Child(ReadOnlySpan<char> name)
    {
        foreach (var child in children)
            if (name.SequenceEqual(child.Name)) return child;
        return null;
    }
}
