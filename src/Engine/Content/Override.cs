namespace Quarn.Engine;

/// <summary>One value that content gave a node beyond its template.</summary>
/// <param name="Below">The path to the child that it is about, ending in a slash; empty for the node itself.</param>
/// <param name="Key">"at", a parameter, "Kind.Field.InnerField"; empty when the child is taken away.</param>
public readonly record struct Override(string Below, string Key)
{
    public static IEnumerable<Override> AllOf(Node node) => node.OwnText is { } text ? OfNode("", text) : [];

    public override string ToString() => Below + Key;

    static IEnumerable<Override> OfNode(string below, Value text) => text is Map node
        ? node.Entries.SelectMany(entry => OfEntry(below, entry.Key, entry.Value))
        : [new(below, "")];

    static IEnumerable<Override> OfEntry(string below, string key, Value value) => value switch
    {
        Map children when key == "children" => children.Entries.SelectMany(child => OfNode($"{below}{child.Key}/", child.Value)),
        Map { Entries.Count: > 0 } map => map.Entries.SelectMany(inner => OfEntry(below, $"{key}.{inner.Key}", inner.Value)),
        _ => [new(below, key)],
    };
}
