namespace Quarn.Attachment;

/// <summary>Which hands would take a dragged thing, and so reach for it.</summary>
public static class HandSearch
{
    const float Overreach = 0.3f; // So far below a top a finger may still mean it.

    /// <summary>Arms that would take the thing now reach for it; the others stop reaching.</summary>
    public static void Reach(AttachableComponent thing)
    {
        var canBeHeld = Hand.AllHands.Count > 0 && CanAttachToHand(thing);
        foreach (var hand in Hand.AllHands)
        {
            if (canBeHeld && IsWithinReach(hand, thing) && hand.FollowLimb is { IsAllowedToMove: true } arm)
                arm.TargetItem = thing.Node;
            else
                StopReaching(hand, thing);
        }
    }

    public static void StopReaching(AttachableComponent thing)
    {
        foreach (var hand in Hand.AllHands) StopReaching(hand, thing);
    }

    /// <summary>Whether a hand may take the thing at all. A seat with somebody on it cannot be taken.</summary>
    public static bool CanAttachToHand(AttachableComponent thing) =>
        thing.AttachToHand && thing.Owner switch
        {
            Item { MyWorldSurfaces: [{ CanHaveCharacterOnIt: true, AttachedThings.Count: > 0 }, ..] } => false,
            Item item => item.HasContent || !thing.OnlyWhenStacked,
            _ => true,
        };

    /// <summary>Whether the hand would take the thing if it were near enough.</summary>
    public static bool Accepts(Hand hand, AttachableComponent thing)
    {
        if (hand.Sleeping || !hand.IsVacant || hand.Node.IsWithin(thing.Node)) return false;
        if (hand.Owner is not Character holder) return thing.Owner is not Character;

        return thing.CanBeHeldByCharacter(holder) && !(holder.IsBaby && thing.Owner is Character);
    }

    /// <summary>
    /// Whether the thing is offered to the hand: at the fist, which hangs when it is empty, or where the hand has held it before.
    /// </summary>
    public static bool IsWithinReach(Hand hand, AttachableComponent thing) =>
        Accepts(hand, thing)
        && ((thing.IsHeldOver(hand.HandArea) && !HangsBehindTop(hand, thing))
            || (thing.Owner is PlaysetObject given && given.IsBackIn(hand)));

    /// <summary>A fist below the rim of a bath, or under a table, leaves alone what is held above that.</summary>
    static bool HangsBehindTop(Hand hand, AttachableComponent thing)
    {
        if (thing.GripPoint is not { } finger) return false;

        var fist = hand.HandArea!.GetWorldCenter();
        foreach (var surface in WorldSurface.WorldColliders)
        {
            var top = surface.Collider.Bounds;
            if (surface.Reach == 0f || surface.Node.Z >= hand.Node.Z || surface.Node.IsWithin(thing.Node)) continue;
            if (finger.X < top.Min.X || finger.X > top.Max.X) continue;
            if (fist.Y < top.Max.Y && finger.Y > top.Max.Y - MathF.Min(Overreach, (top.Max.Y - fist.Y) / 2f)) return true;
        }
        return false;
    }

    static void StopReaching(Hand hand, AttachableComponent thing)
    {
        if (hand.FollowLimb is { } arm && arm.TargetItem == thing.Node) arm.TargetItem = null;
    }
}
