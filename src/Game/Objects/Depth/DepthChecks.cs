namespace Quarn.Objects;

/// <summary>Tells an author what would be sorted or saved wrongly.</summary>
static class DepthChecks
{
    public static void Check(ComponentContainer container, Action<string> complain)
    {
        var node = container.Node;
        if (container.IsBaseObject && (container.DepthSorting.SortArea ?? node.Get<CollisionArea>()) is null)
            complain("A base object needs an area to be sorted by. Give its node a CollisionArea, or name one as its SortArea.");

        // Only things in a scene are checked: a template may be meant as a part of something else.
        if (container.Id.HasData && container.DepthSorting.SortingType == DepthSort.SortType.Internal
            && ComponentContainer.GetBaseObjectForTransform(node) is null)
            complain("It is a part, but of nothing. Give it the SortingType Base, or None if it has a z of its own.");

        if (container.DepthSorting.SortingType != DepthSort.SortType.None) CheckPlainNodesBelow(node, complain);
    }

    // Stacking stops at a node without a container, so drawings below one are reported, unless they were given a z by hand.
    static void CheckPlainNodesBelow(Node node, Action<string> complain)
    {
        foreach (var child in node.Children)
        {
            if (child.Get<ComponentContainer>() is { } inner)
            {
                if (node.Get<ComponentContainer>() is null && !inner.MySaveState.IgnoreSerialize)
                    complain($"{child.Path} would be neither sorted nor saved with it. Give {node.Name} a ComponentContainer.");
            }
            else if (child.LocalPosition.Z != 0f) continue;
            else if (child.Get<SVGMeshComponent>() is not null || child.Get<MeshAnimator>() is not null)
                complain($"{child.Path} is drawn but would not be sorted. Give it a ComponentContainer, or a z of its own.");
            else CheckPlainNodesBelow(child, complain);
        }
    }
}
