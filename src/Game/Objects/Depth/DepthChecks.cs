namespace Quarn.Objects;

/// <summary>Tells an author what would be sorted or saved wrongly.</summary>
static class DepthChecks
{
    public static void Check(ComponentContainer container, Action<string> complain)
    {
        var node = container.Node;
        if (container.IsBaseObject && (container.DepthSorting.SortArea ?? node.Get<CollisionArea>()) is null)
            complain("A base object needs an area to be sorted by. Give its node a CollisionArea, or name one as its SortArea.");
    }
}
