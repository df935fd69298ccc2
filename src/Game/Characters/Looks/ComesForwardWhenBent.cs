namespace Quarn.Characters;

/// <summary>Sorts the far arm in front of the body while it is bent, so that what it holds can be seen.</summary>
public sealed class ComesForwardWhenBent : Component
{
    [Authored] public MeshAnimator Arm = null!;

    protected override void Created() => Arm.OnSwitchFrame += Sort;

    void Sort(int frame)
    {
        var sorter = Node.Need<ComponentContainer>().DepthSorting;
        var order = frame == 0 ? DepthSort.SortOrder.AheadParent : DepthSort.SortOrder.Front;
        if (sorter.SortInHierarchy != order) sorter.UpdateInternalHierarchy(order);
    }
}
