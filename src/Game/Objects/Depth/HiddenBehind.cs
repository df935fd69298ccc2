namespace Quarn.Objects;

/// <summary>Tells a drop whether the thing would vanish behind something wider.</summary>
readonly struct HiddenBehind
{
    const float Lift = 0.0005f; // A foot on the very line on which the other stands is behind it, however that rounds.
    const float NarrowestGap = 0.3f; // No finger reaches through less.

    readonly CollisionArea tested;
    readonly float depth, width;
    readonly Vector2 left, foot, right;

    /// <param name="depth">Only what is nearer can hide the area.</param>
    public HiddenBehind(CollisionArea tested, float depth)
    {
        this.tested = tested;
        this.depth = depth;
        width = tested.GetWorldWidth();
        (left, right) = (tested.GetLeftmostWorldPoint(), tested.GetRightmostWorldPoint());
        foot = new((left.X + right.X) / 2f, tested.GetBottomWorldPoint().Y + Lift);
    }

    public bool Test(ICollection<CollisionArea>? hiders)
    {
        var isHidden = false;
        for (var node = SceneDepthHandler.Instance.BaseDepthHandlers.First; node is not null; node = node.Next)
        {
            var root = node.Value;
            if (root.Owner.HidingArea is null) continue;

            isHidden |= Note(root, hiders);

            // A sofa on a rug hides as much as one on the floor.
            foreach (var carried in root.AttachedBases)
                if (carried.DepthSorting.ParentCC is WorldSurface { Type: SurfaceType.Normal })
                    isHidden |= Note(carried.DepthSorting, hiders);
        }
        return isHidden;
    }

    bool Note(DepthSort other, ICollection<CollisionArea>? hiders)
    {
        if (other.Node.Z >= depth || !other.Node.ActiveInTree || other.Owner.HidingArea is not { } area) return false;
        if (!Covers(other, area) || other.SortArea == tested || other.Node.IsWithin(tested.Node)) return false;

        hiders?.Add(area);
        return true;
    }

    bool Covers(DepthSort other, CollisionArea area)
    {
        if (other.NeverPartlyInFront) return (area.Contains(left) || area.Contains(right)) && area.GetWorldWidth() > width;
        if (other.Owner is not PlaysetObject { Drag.Enabled: false }) return area.Contains(foot) && area.GetWorldWidth() > width;

        // Fixed furniture hides for good, and may do so together with its neighbour in a row of cupboards.
        var aside = new Vector2(NarrowestGap / 2f, 0f);
        return (area.Contains(foot - aside) || area.Contains(foot + aside)) && area.GetWorldWidth() > width / 2f;
    }
}
