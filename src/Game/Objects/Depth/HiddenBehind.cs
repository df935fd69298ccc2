namespace Quarn.Objects;

/// <summary>Tells a drop whether the thing would vanish behind something wider.</summary>
readonly struct HiddenBehind
{
    /// <summary>No loose thing reaches farther to a side of its pivot.</summary>
    public const float WidestLoose = 3f;

    // Raises the tested foot a little, so that one exactly level with another thing's counts as behind it.
    const float Lift = 0.0005f;
    // A gap between two pieces of furniture that is narrower than this is too narrow for a finger.
    const float NarrowestGap = 0.3f;

    readonly CollisionArea tested;
    readonly float depth, width;
    readonly Vector2 left, foot, right;

    /// <param name="depth">Only things nearer than this z can hide the area.</param>
    public HiddenBehind(CollisionArea tested, float depth)
    {
        this.tested = tested;
        this.depth = depth;
        width = tested.GetWorldWidth();
        (left, right) = (tested.GetLeftmostWorldPoint(), tested.GetRightmostWorldPoint());
        foot = new((left.X + right.X) / 2f, tested.GetBottomWorldPoint().Y + Lift);
        if (tested.Node.Get<PlaysetObject>() is { Water.AttachedToWaterSurface: { } water } bather)
            left.Y = right.Y = foot.Y = WaterLevels.Of(bather, water).Line + Lift;
    }

    public bool Test(ICollection<CollisionArea>? hiders)
    {
        var isHidden = false;
        for (var node = SceneDepthHandler.Instance.BaseDepthHandlers.First; node is not null; node = node.Next)
        {
            var root = node.Value;
            isHidden |= Note(root, hiders);

            foreach (var carried in root.AttachedBases)
            {
                if (root.Owner.HidingArea is null) break;
                if (!StandsOrSits(carried) || !Note(carried.DepthSorting, hiders)) continue;

                // A sitter is sorted with the seat, whose foot may be further in front.
                // What stands on a deck hides only the deck.
                if (IsOnSeat(carried)) hiders?.Add(root.Owner.HidingArea);
                isHidden = true;
            }
        }
        return isHidden;
    }

    /// <summary>Whether something on a rug or a seat hides others just as things on the floor do.</summary>
    static bool StandsOrSits(ComponentContainer carried) =>
        carried.Holder is WorldSurface { Type: SurfaceType.Normal } || (IsOnSeat(carried) && carried is IPerson);

    static bool IsOnSeat(ComponentContainer carried) => carried.Holder is WorldSurface { SurfaceCollider.IsSeat: true };

    bool Note(DepthSort other, ICollection<CollisionArea>? hiders)
    {
        if (other.Node.Z >= depth || IsFar(other) || !other.Node.ActiveInTree) return false;
        if (other.Owner.HidingArea is not { } area || !Covers(other, area)) return false;
        if (other.SortArea == tested || other.Node.IsWithin(tested.Node)) return false;

        hiders?.Add(area);
        return true;
    }

    // Spares measuring most things of a full place.
    bool IsFar(DepthSort other) =>
        MathF.Abs(other.Node.X - foot.X) > WidestLoose + width / 2f && other.Owner is PlaysetObject { Drag.Enabled: true };

    bool Covers(DepthSort other, CollisionArea area)
    {
        if (other.Owner is PlaysetObject { IsInWater: true } bather && foot.Y < bather.Water.WaterLineHeight) return false;
        if (other.NeverPartlyInFront) return (area.Contains(left) || area.Contains(right)) && area.GetWorldWidth() > width;
        if (other.Owner is not PlaysetObject { Drag.Enabled: false }) return area.Contains(foot) && area.GetWorldWidth() > width;

        // Fixed furniture cannot be moved aside, and hides a thing together with its neighbours, as in a row of cupboards.
        var aside = new Vector2(NarrowestGap / 2f, 0f);
        return (area.Contains(foot - aside) || area.Contains(foot + aside)) && area.GetWorldWidth() > width / 2f;
    }
}
