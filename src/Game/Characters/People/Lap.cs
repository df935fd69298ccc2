namespace Quarn.Characters;

/// <summary>Whoever sits down takes what lies there into their arms. What they cannot hold hops down in front of them.</summary>
static class Lap
{
    const float MostHidden = 0.3f; // As a share of the thing's width.

    public static void TakeFrom(WorldSurface seat, Character sitter)
    {
        if (seat.GetBaseObject() is not { } furniture) return;

        foreach (var thing in furniture.DepthSorting.AttachedBases.ToArray())
            if (thing is Item { Drag.Enabled: true } item && LiesOnSeatOf(furniture, item) && Hides(sitter, item)) Take(item, sitter);
    }

    /// <summary>Lets a thing that was in somebody's way fall to the ground before them.</summary>
    public static void PutDownInFront(PlaysetObject thing)
    {
        thing.DepthSorting.DetachFromParentDepthSorter();
        thing.BoxCastDown();
    }

    static bool LiesOnSeatOf(ComponentContainer furniture, Item item) =>
        item.DepthSorting.ParentCC is WorldSurface { SurfaceCollider.IsSeat: true } seat && seat.GetBaseObject() == furniture;

    static bool Hides(Character sitter, Item item)
    {
        var (body, thing) = (sitter.WorldCollisionDetector.Footprint, item.WorldCollisionDetector.Footprint);
        var hidden = MathF.Min(body.Max.X, thing.Max.X) - MathF.Max(body.Min.X, thing.Min.X);
        return hidden > MostHidden * thing.Width;
    }

    static void Take(Item item, Character sitter)
    {
        if (FreeHandFor(item, sitter) is { } hand) item.DepthSorting.AttachToParentDepthSorter(hand.Node);
        else PutDownInFront(item);
    }

    // Clothes unfold in a hand, and would hang down behind the next table. A loaded cushion would hide the face.
    static Hand? FreeHandFor(Item item, Character sitter) =>
        item is { ClothingComponent.Enabled: false, DepthSorting.AttachedBases.Count: 0 } && sitter.Arms.VacantHand is { } hand
        && HandSearch.CanAttachToHand(item.Attachable) && HandSearch.Accepts(hand, item.Attachable)
            ? hand
            : null;
}
