namespace Quarn.Characters;

/// <summary>Whoever sits down takes what lies there into their arms. What they cannot hold hops down in front of them.</summary>
static class Lap
{
    const float JustInFront = 0.01f, JustInFrontAfloat = 0.5f; // In water, things are sorted by their water lines.
    const float MostHidden = 0.3f; // As a share of the thing's width.

    public static void TakeFrom(WorldSurface seat, Character sitter)
    {
        if (seat.GetBaseObject() is not { } furniture) return;

        foreach (var thing in furniture.DepthSorting.AttachedBases.ToArray())
            if (thing is Item { Drag.Enabled: true } item && LiesOnSeatOf(furniture, item) && Hides(sitter, item))
                Take(item, sitter, furniture);
    }

    /// <summary>Lets a thing that was in somebody's way hop down to the ground before the furniture it lay on.</summary>
    public static void PutDownInFront(PlaysetObject thing, ComponentContainer furniture)
    {
        var (detector, start) = (thing.WorldCollisionDetector, thing.Node.Position2D);
        var floats = furniture is PlaysetObject { IsInWater: true };
        var foot = furniture.DepthSorting.SortArea?.GetBottomWorldPoint().Y ?? furniture.Node.Y;
        var front = MathF.Max(foot, furniture.DepthSorting.GetTheY()) - (floats ? JustInFrontAfloat : JustInFront);
        thing.DepthSorting.DetachFromParentDepthSorter();
        thing.Node.Y += front - detector.Footprint.Min.Y;

        var mask = detector.LayerMask;
        detector.LayerMask &= floats ? LayerFlags.Water : LayerFlags.Normal | LayerFlags.Ice;
        thing.BoxCastDown();
        detector.LayerMask = mask;
        thing.Fall.RestartFrom(start);
    }

    static bool LiesOnSeatOf(ComponentContainer furniture, Item item) =>
        item.DepthSorting.ParentCC is WorldSurface { SurfaceCollider.IsSeat: true } seat && seat.GetBaseObject() == furniture;

    static bool Hides(Character sitter, Item item)
    {
        var (body, thing) = (sitter.WorldCollisionDetector.Footprint, item.WorldCollisionDetector.Footprint);
        var hidden = MathF.Min(body.Max.X, thing.Max.X) - MathF.Max(body.Min.X, thing.Min.X);
        return hidden > MostHidden * thing.Width;
    }

    static void Take(Item item, Character sitter, ComponentContainer furniture)
    {
        // The hand towards the middle first: the other may be behind a cabin's frame.
        var inner = furniture.Node.X < sitter.Node.X ? DirectionX.Left : DirectionX.Right;
        var hand = sitter.Arms.On(inner)?.Hand is { IsVacant: true } free ? free : sitter.Arms.VacantHand;
        if (hand is not null && CanHold(hand, item)) item.DepthSorting.AttachToParentDepthSorter(hand.Node);
        else PutDownInFront(item, furniture);
    }

    // Clothes unfold in a hand, and would hang down behind the next table. A loaded cushion would hide the face.
    static bool CanHold(Hand hand, Item item) =>
        item is { ClothingComponent.Enabled: false, DepthSorting.AttachedBases.Count: 0 }
        && HandSearch.CanAttachToHand(item.Attachable) && HandSearch.Accepts(hand, item.Attachable);
}
