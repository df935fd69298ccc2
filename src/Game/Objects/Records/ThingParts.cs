namespace Quarn.Objects;

/// <summary>The saved parts of a base object. Saves identify the parts by this order.</summary>
public static class ThingParts
{
    /// <summary>
    /// The parts, parents before children. Plain nodes, other base objects and unsaved containers are not searched.
    /// </summary>
    public static List<ComponentContainer> Of(ComponentContainer whole) => Gather(whole.Node, []);

    static List<ComponentContainer> Gather(Node node, List<ComponentContainer> parts)
    {
        foreach (var child in node.Children)
        {
            if (child.Get<ComponentContainer>() is not { IsBaseObject: false, MySaveState.IgnoreSerialize: false } part) continue;

            parts.Add(part);
            Gather(child, parts);
        }
        return parts;
    }
}
