namespace Quarn.Objects;

/// <summary>Tells a drop whether the thing would vanish behind something wider.</summary>
static class HiddenBehind
{
    public static bool Test(CollisionArea tested, float depth, ICollection<CollisionArea>? hiders)
    {
        Vector2 left = tested.GetLeftmostWorldPoint(), right = tested.GetRightmostWorldPoint();
        var foot = new Vector2((left.X + right.X) / 2f, tested.GetBottomWorldPoint().Y);
        var (width, isHidden) = (tested.GetWorldWidth(), false);

        for (var node = SceneDepthHandler.Instance.BaseDepthHandlers.First; node is not null; node = node.Next)
        {
            var other = node.Value;
            if (other.Node.Z >= depth || !other.Node.ActiveInTree || other.SortArea is null || other.SortArea == tested) continue;
            if (other.Owner.HidingArea is not { } area) continue;

            var covers = other.NeverPartlyInFront ? area.Contains(left) || area.Contains(right) : area.Contains(foot);
            if (!covers || area.GetWorldWidth() <= width) continue;

            isHidden = true;
            hiders?.Add(area);
        }
        return isHidden;
    }
}
