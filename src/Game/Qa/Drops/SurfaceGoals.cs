/*
 * Walks the nodes of the world's colliders and turns their surfaces into drop goals. A deep box of
 * type Normal is sampled as a floor, with a try per stretch of width; any other surface goes by
 * its top edge and gives at most one random spot and one in front of a thing that is already
 * there. The generators are lazy, so a spot is chosen and checked only when the caller asks for
 * the next goal.
 */
namespace Quarn.Qa;

/// <summary>Free spots on floors, tables and shelves, and in cupboards.</summary>
sealed class SurfaceGoals : IDropGoals
{
    const float ShallowestFloor = 0.2f;
    const float Elbowroom = 0.25f; // About half a small thing.
    const float AboveTop = 0.2f;
    const float TallestCompartment = 2f;
    const float NearEnough = 1.2f;

    public IEnumerable<DropGoal> Find(Chance chance)
    {
        // The list is a snapshot, so colliders may come and go while the caller acts between two
        // goals; the test of IsLive then skips surfaces that are gone, and colliders without a
        // surface.
        foreach (var surface in Game.World.Colliders.All.Select(collider => collider.Node.Get<WorldSurface>()).ToList())
        {
            if (surface is not { IsLive: true } || surface.Node.Get<MovementCurve>() is not null) continue;

            var isFloor = surface.Type == SurfaceType.Normal
                && surface.SurfaceCollider.Collider is BoxCollider { Bounds.Height: > ShallowestFloor };
            foreach (var goal in isFloor ? OnFloor(surface, chance) : OnTop(surface, chance)) yield return goal;
        }
    }

    static IEnumerable<DropGoal> OnFloor(WorldSurface floor, Chance chance)
    {
        var strip = floor.SurfaceCollider.Collider.Bounds;
        // One try for each started 5 units of width: a strip 12 wide gets three. The stretch only
        // counts the tries, as each spot is drawn from the whole strip, and a spot that is not
        // free is not drawn again.
        for (var stretch = 0f; stretch < strip.Width; stretch += 5f)
        {
            var spot = new Vector2(Along(strip, chance), chance.Range(strip.Min.Y, strip.Max.Y));
            if (!Reach.IsClear(floor.Node, spot, Elbowroom) || WaterGoals.Covers(spot)) continue;

            var goal = new DropGoal("floor", floor.Node, spot, thing => Fits(thing, floor, spot))
            {
                IsReachedBy = thing => IsOnFloor(thing) && Vector2.Distance(Things.FootOf(thing.Node), spot) < NearEnough,
            };
            yield return goal;
            // The copy keeps the spot and IsReachedBy, so a person too must end on a floor with
            // the foot within 1.2 of the spot.
            yield return goal with { Lead = Lead.Feet, Suits = thing => CanStand(thing, floor, spot) };
        }
    }

    static IEnumerable<DropGoal> OnTop(WorldSurface surface, Chance chance)
    {
        if (KindOf(surface) is not { } kind) yield break;

        var strip = surface.SurfaceCollider.Collider.Bounds;
        // Both points are tested because they differ in a low compartment, where the goal's spot
        // is at half height and the top could be hidden although that spot is clear.
        if (TopAt(Along(strip, chance), surface) is { } top && GoalAt(top, surface, kind) is var goal
            && Reach.IsClear(surface.Node, goal.Spot, Elbowroom) && Reach.IsClear(surface.Node, top + new Vector2(0f, AboveTop)))
            yield return goal;

        if (kind is not ("table" or "shelf") || surface.AttachedThings.Count == 0) yield break;

        // Aims at the top beneath the middle of a thing that is already there, clamped to the
        // strip for things that jut out. Any landing counts as reached, since what matters here is
        // that the dropped thing stays in sight.
        var neighbour = chance.Pick(surface.AttachedThings).Node;
        var itsBox = Things.BoxOf(neighbour);
        if (TopAt(strip.Clamp(itsBox.Center).X, surface) is { } foot && Reach.IsInView(neighbour, itsBox.Center))
            yield return GoalAt(foot, surface, "in front") with { IsReachedBy = _ => true, MustStayInSight = true };
    }

    /// <summary>
    /// Casts a ray straight down from 1 above the bounds, so an uneven top gives its own height at
    /// x; null where the ray meets nothing.
    /// </summary>
    static Vector2? TopAt(float x, WorldSurface surface)
    {
        var collider = surface.SurfaceCollider.Collider;
        return collider.Raycast(new(x, collider.Bounds.Max.Y + 1f), -Vector2.UnitY)?.Point;
    }

    static DropGoal GoalAt(Vector2 top, WorldSurface surface, string kind)
    {
        var room = MathF.Min(surface.SurfaceCollider.Headroom, surface.RoomUnderNextBoard(top));
        // With less than 2 of room the spot is halfway up, so 1.2 of room puts it 0.6 above the
        // top; with more it is 0.2 above.
        return new(kind, surface.Node, top + new Vector2(0f, room < TallestCompartment ? room / 2f : AboveTop), Suits)
        {
            // A bed's pillow and cover, or two niches side by side, are one to a child.
            IsReachedBy = thing => thing.Holder is WorldSurface reached
                ? reached == surface || AreNeighbours(reached, surface) || IsPetBedOn(reached, surface)
                : Whereabouts.RestsOn(thing.Node, surface.Node),
            MustStayInSight = true,
        };

        bool Suits(PlaysetObject thing) => Fits(thing, surface, top) && Things.BoxOf(thing.Node).Height <= room;
    }

    /// <summary>
    /// The first arm ignores the type, so a shelf with finite headroom is a cupboard. Null means no
    /// goals at all, as for a bed or a chair that already holds something.
    /// </summary>
    static string? KindOf(WorldSurface surface) => surface.Type switch
    {
        _ when float.IsFinite(surface.SurfaceCollider.Headroom) => "cupboard",
        SurfaceType.Shelf => "shelf",
        SurfaceType.Normal or SurfaceType.Counter or SurfaceType.CookingSurface => "table",
        SurfaceType.Sofa => "on a seat",
        SurfaceType.Chair when surface.AttachedThings.Count == 0 => "on a seat", // One thing may fill it.
        _ => null,
    };

    /// <summary>
    /// Stays 0.5 away from both ends: a surface 3 wide gives x within 1 of its centre, and one of
    /// width 1 or less gives the centre itself.
    /// </summary>
    static float Along(Rect surface, Chance chance) =>
        surface.Center.X + chance.Range(-1f, 1f) * MathF.Max(0f, surface.Width / 2f - 2f * Elbowroom);

    static bool AreNeighbours(WorldSurface one, WorldSurface other)
    {
        var (a, b) = (one.SurfaceCollider.Collider.Bounds, other.SurfaceCollider.Collider.Bounds);
        // The distance is sideways only: two niches 1 wide are neighbours when their centres are
        // more than 0.75 apart, while two boards straight above each other are not.
        return one.OwnerItem is not null && one.OwnerItem == other.OwnerItem && one.Type == other.Type
            && MathF.Abs(a.Center.X - b.Center.X) > (a.Width + b.Width) / 2f - Elbowroom;
    }

    // A pet that is let go on a blanket goes to sleep there, which is what the child meant.
    static bool IsPetBedOn(WorldSurface bed, WorldSurface top) => bed.Type == SurfaceType.Bed && bed.Node.Parent == top.Node;

    static bool Fits(PlaysetObject thing, WorldSurface surface, Vector2 point) =>
        thing is Item && thing.WorldCollisionDetector.IsInLayerMask(surface.Node) && SurfaceChoice.Takes(thing, surface, point)
        && SurfaceChoice.IsWideEnough(surface.SurfaceCollider, thing, Things.BoxOf(thing.Node).Width);

    static bool IsOnFloor(PlaysetObject thing) => thing.Holder is null or WorldSurface { Type: SurfaceType.Normal };

    // Who is let go over a seat or a bed looks the same whether meant to stand before it or not, so such spots are no goals.
    static bool CanStand(PlaysetObject person, WorldSurface floor, Vector2 spot)
    {
        var size = person.WorldCollisionDetector.GroundCollisionBox!.GetLocalSize();
        // Raised by half its height, the box stands on the spot. It is held against the whole box
        // of what a seat or bed belongs to, not just the seat's surface.
        var body = Rect.Around(spot + new Vector2(0f, size.Y / 2f), size);
        return person is Character && floor.IsAllowedToAttach(person)
            && !RestGoals.Places.Any(place => Things.BoxOf(Things.OwnerOf(place.Node)).Overlaps(body));
    }
}
