namespace Quarn.Characters;

/// <summary>The far arm hangs behind the body. Bent, it comes to the front, so that what it holds is seen.</summary>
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
