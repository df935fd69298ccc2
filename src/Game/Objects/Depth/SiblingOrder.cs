namespace Quarn.Objects;

/// <summary>Finds a newly attached thing its place among its holder's children, which are stacked in that order.</summary>
static class SiblingOrder
{
    const float SameHeight = 0.0005f;
    const float AboutAsLarge = 0.85f;

    public static void Place(DepthSort thing, DepthSort holder)
    {
        if (thing.Owner.IsLoading && thing.SiblingIndex >= 0) thing.Node.SiblingIndex = AsSaved(thing);
        else if (holder.SortAttachedBasesBy == DepthSort.SortBasesBy.Height) thing.Node.SiblingIndex = ByHeight(thing);
    }

    // The thing's saved index, adjusted to keep the saved order with the siblings that are attached already.
    static int AsSaved(DepthSort thing)
    {
        thing.Node.SiblingIndex = -1;
        var row = thing.Node.Parent!.Children;
        var place = thing.SiblingIndex;
        for (var i = 0; i < row.Count - 1; i++)
        {
            if (BaseOn(row[i]) is not { SiblingIndex: >= 0 } other) continue;
            if (other.SiblingIndex > thing.SiblingIndex) return Math.Min(place, i);

            place = Math.Max(place, i + 1);
        }
        return place;
    }

    // The index that puts the thing in front of all siblings that belong behind it, whichever way the row grows.
    static int ByHeight(DepthSort thing)
    {
        thing.Node.SiblingIndex = -1;
        var row = thing.Node.Parent!.Children;
        var height = thing.GetTheY();
        var size = DrawnSizeOf(thing);
        var place = thing.GrowsForward ? 0 : -1;
        for (var i = 0; i < row.Count - 1; i++)
        {
            if (BaseOn(row[i]) is not { } other || !(BelongsBehind(other, height, size) || IsToyOfPet(other, thing))) continue;
            if (!thing.GrowsForward) return i;

            place = i + 1;
        }
        return place;
    }

    // A pet on a chair sits before what lies there, or its face would be covered.
    static bool IsToyOfPet(DepthSort other, DepthSort thing) => thing.ParentCC is WorldSurface { SurfaceCollider.IsSeat: true }
        && thing.Owner is Item { IsPet: true } && other.Owner is Item { IsPet: false };

    // The higher thing goes behind. At equal height, as on a table, the larger one does, so that both stay visible; of two about
    // as large, the older.
    static bool BelongsBehind(DepthSort other, float height, float size)
    {
        other.ForgetFutureYAtRest();
        var higherBy = other.GetTheY() - height;
        return MathF.Abs(higherBy) < SameHeight ? DrawnSizeOf(other) > AboutAsLarge * size : higherBy > 0f;
    }

    /// <summary>The area of the box around all that is drawn, load included. A thing still shrinks after it was let go.</summary>
    static float DrawnSizeOf(DepthSort thing)
    {
        var size = thing.Node.DrawnBounds()?.Size.XY ?? default;
        if (thing.Owner is PlaysetObject carried) size /= carried.Enlargement;
        return size.X * size.Y;
    }

    static DepthSort? BaseOn(Node node) =>
        node.Get<ComponentContainer>()?.DepthSorting is { IsBase: true } sorter ? sorter : null;
}
