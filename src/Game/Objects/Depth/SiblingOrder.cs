namespace Quarn.Objects;

/// <summary>Finds a newly attached thing its place among its holder's children, which are stacked in that order.</summary>
static class SiblingOrder
{
    const float SameHeight = 0.0005f;

    public static void Place(DepthSort thing, DepthSort holder)
    {
        if (thing.Owner.LoadedThis == LoadType.LOADING && thing.SiblingIndex >= 0) thing.Node.SiblingIndex = AsSaved(thing);
        else if (holder.SortAttachedBasesBy == DepthSort.SortBasesBy.Height) thing.Node.SiblingIndex = ByHeight(thing);
    }

    // The thing's saved index, adjusted to keep the saved order with the siblings that are attached already.
    static int AsSaved(DepthSort thing)
    {
        thing.Node.SiblingIndex = -1;
        var (row, place) = (thing.Node.Parent!.Children, thing.SiblingIndex);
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
        var (row, height) = (thing.Node.Parent!.Children, thing.GetTheY());
        var place = thing.GrowsForward ? 0 : -1;
        for (var i = 0; i < row.Count - 1; i++)
        {
            if (BaseOn(row[i]) is not { } other || !BelongsBehind(other, height, WidthOf(thing))) continue;
            if (!thing.GrowsForward) return i;

            place = i + 1;
        }
        return place;
    }

    // The higher thing goes behind. At equal height, as on a table, the wider one does, so that both stay visible; then the
    // older.
    static bool BelongsBehind(DepthSort other, float height, float width)
    {
        other.ForgetFutureYAtRest();
        var higherBy = other.GetTheY() - height;
        return MathF.Abs(higherBy) < SameHeight ? WidthOf(other) >= width : higherBy > 0f;
    }

    static float WidthOf(DepthSort thing) => thing.SortArea?.GetWidth() ?? 0f;

    static DepthSort? BaseOn(Node node) =>
        node.Get<ComponentContainer>()?.DepthSorting is { IsBase: true } sorter ? sorter : null;
}
