namespace Quarn.Characters;

/// <summary>
/// Whoever sits down takes what lies there into their arms. What they cannot hold, and what they would hide behind the seat, hops
/// down in front of them. A neighbour's pet that they would hide goes over to the other hand, or hops down too.
/// </summary>
static class Lap
{
    const float MostHidden = 0.3f; // As a share of the thing's width.
    const float MostHiddenByLimb = 0.36f; // As a share of the box around its drawing; then less than half of it is seen.
    const float MostHiddenBehind = 0.6f; // As a share of the box around its drawing.
    const float JustBehind = 1f;
    const float SameSeat = 1f; // Other baskets of a big wheel are higher or lower.

    public static void TakeFrom(WorldSurface seat, Character sitter)
    {
        if (seat.GetBaseObject() is not { } furniture) return;

        foreach (var item in Item.AllItemsInScene.ToArray())
        {
            if (!item.Drag.Enabled) continue;

            if (LiesOn(seat, item) && (Hides(sitter, item) || ReachesOver(sitter, item))) Take(item, sitter, furniture);
            else if (item is { IsPet: true, HeldBy.Owner: Character holder }
                && SitsBeside(seat, holder) && IsBehindOther(item, holder, seat)) Take(item, holder, furniture);
            else if (StandsBehind(furniture, item) && Buries(sitter, item)) item.Fall.BeginBefore(furniture);
        }
    }

    /// <summary>Whether the thing lies on the seat, or on another part of it: a sofa has one for things.</summary>
    public static bool LiesOn(WorldSurface seat, Item item) =>
        item.Holder is WorldSurface { SurfaceCollider.IsSeat: true } place && place.GetBaseObject() == seat.GetBaseObject()
        && MathF.Abs(place.Node.Y - seat.Node.Y) < SameSeat;

    static bool StandsBehind(ComponentContainer furniture, Item item) =>
        item is { DepthSorting.IsAttached: false, IsInTheAir: false } && item != furniture
        && item.DepthSorting.GetTheY() - furniture.DepthSorting.GetTheY() is >= 0f and < JustBehind;

    static bool Buries(Character sitter, Item item) =>
        item.Node.DrawnBounds()?.Rect.ShareUnder(sitter.Node.DrawnBounds()!.Value.Rect) > MostHiddenBehind;

    static bool Hides(Character sitter, Item item)
    {
        var (body, thing) = (sitter.Footprint, item.Footprint);
        var hidden = MathF.Min(body.Max.X, thing.Max.X) - MathF.Max(body.Min.X, thing.Min.X);
        return hidden > MostHidden * thing.Width;
    }

    /// <summary>Whether an arm, a leg or the head is before the thing. An arm counts with what it holds.</summary>
    static bool ReachesOver(Character sitter, Item item)
    {
        if (item.Node.DrawnBounds()?.Rect is not { } box) return false;

        foreach (var limb in sitter.ScaleComponent.ScaleTransform!.Children)
            if (limb.Z < item.Node.Z && limb.DrawnBounds()?.Rect is { } drawn && box.ShareUnder(drawn) > MostHiddenByLimb)
                return true;
        return false;
    }

    // Not in another car of a carousel, which soon comes round.
    static bool SitsBeside(WorldSurface seat, Character other) => other.Holder?.Node.Parent == seat.Node.Parent;

    static bool IsBehindOther(Item pet, Character holder, WorldSurface seat)
    {
        foreach (var other in Character.AllInScene)
            if (other != holder && SitsBeside(seat, other) && ReachesOver(other, pet)) return true;
        return false;
    }

    static void Take(Item item, Character sitter, ComponentContainer furniture)
    {
        // The hand towards the middle first: the other may be behind a cabin's frame.
        var inner = furniture.Node.X < sitter.Node.X ? DirectionX.Left : DirectionX.Right;
        var hand = sitter.Arms.On(inner)?.Hand is { IsVacant: true } free ? free : sitter.Arms.VacantHand;
        if (hand is not null && CanHold(hand, item)) item.AttachTo(hand.Node);
        else item.Fall.BeginBefore(furniture);
    }

    // Clothes unfold in a hand, and would hang down behind the next table. A loaded cushion would hide the face.
    static bool CanHold(Hand hand, Item item) =>
        item is { ClothingComponent.Enabled: false, DepthSorting.AttachedBases.Count: 0 }
        && HandSearch.CanAttachToHand(item.Attachable) && HandSearch.Accepts(hand, item.Attachable);
}
