namespace Quarn.Objects;

/// <summary>Stacks the parts of one group in front of and behind each other, which also gives the group's thickness.</summary>
sealed class GroupStacker
{
    // Parts of order Front or Back, which wait until the rest of their base object is stacked. Nested base objects append theirs.
    readonly List<DepthSort> outermost = [];

    // Parts that are stacked against a node other than their parent; their z is set last.
    readonly List<DepthSort> displaced = [];

    public void Stack(DepthSort root)
    {
        outermost.Clear();
        displaced.Clear();
        StackWhole(root);

        // Parents first, because moving a parent moves its children.
        displaced.Sort(static (a, b) => Level(a.Node) - Level(b.Node));
        foreach (var part in displaced) part.Node.Z = WorldZ(part, root);
        displaced.Clear(); // Else it would keep people in memory who have left.
    }

    static int Level(Node node) => node.Parent is null ? 0 : Level(node.Parent) + 1;

    static float WorldZ(DepthSort part, DepthSort root) =>
        part == root ? root.Node.Z : WorldZ(part.Stacked.Anchor, root) + part.Stacked.Z * part.Stacked.Anchor.Node.Scale.Z;

    void StackWhole(DepthSort whole)
    {
        var first = outermost.Count;
        StackChildren(whole);
        for (var i = first; i < outermost.Count; i++) Grow(whole, outermost[i]);
        outermost.RemoveRange(first, outermost.Count - first);
    }

    void StackChildren(DepthSort parent)
    {
        parent.Thickness = parent.Own.Measure();
        foreach (var child in parent.Node.Children)
            if (child.Get<ComponentContainer>()?.DepthSorting is { OverrideSortParent: null } part) StackPart(parent, part);
        foreach (var adopted in parent.OverrideSortChildren) StackPart(parent, adopted);
    }

    void StackPart(DepthSort parent, DepthSort part)
    {
        if (!part.Node.Active) return;

        if (part.IsBase || part.HasAdoptedChildren()) StackWhole(part);
        else StackChildren(part);

        if (part.SortInHierarchy is DepthSort.SortOrder.Front or DepthSort.SortOrder.Back) outermost.Add(part);
        else Grow(parent, part);
    }

    void Grow(DepthSort anchor, DepthSort part)
    {
        var isChild = part.Node.Parent == anchor.Node;
        var scale = isChild || anchor.Node.Scale.Z == 0f ? part.Node.LocalScale.Z : part.Node.Scale.Z / anchor.Node.Scale.Z;
        var (stack, slab) = (anchor.Thickness, part.Thickness * scale);

        var z = part.GrowsForward ? stack.Front - slab.Back : stack.Back - slab.Front;
        anchor.Thickness = part.GrowsForward ? stack with { Front = z + slab.Front } : stack with { Back = z + slab.Back };
        part.Stacked = (anchor, z);

        if (isChild) part.Node.LocalPosition = part.Node.LocalPosition with { Z = z };
        else displaced.Add(part);
    }
}
