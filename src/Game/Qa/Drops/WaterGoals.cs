/*
 * Picks one random spot on each patch of water or ice and, if it is clear, yields a goal there for
 * items and, away from seats and beds, one for people let down feet first. Covers serves the floor
 * goals, which leave out spots that are on or near such a patch.
 */
namespace Quarn.Qa;

/// <summary>Open spots on pools, ponds, tubs and rinks, for the drop trial.</summary>
sealed class WaterGoals : IDropGoals
{
    const float FromShore = 0.6f;
    const float Elbowroom = 0.25f;

    /// <summary>Whether a water or rink, with its rim, is drawn over this spot of a floor.</summary>
    public static bool Covers(Vector2 spot) => WorldSurface.WorldColliders.Any(ground =>
        ground.IsWaterOrIce && ground.Collider.Bounds.Overlaps(Rect.Around(spot, new(2f * FromShore))));

    public IEnumerable<DropGoal> Find(Chance chance)
    {
        foreach (var patch in WorldSurface.WorldColliders.Where(ground => ground.IsWaterOrIce).ToList())
        {
            var box = patch.Collider.Bounds;
            // The margin of 0.6 stops at zero, so a tub 1 wide is tried on its centre line instead
            // of getting a negative reach.
            var reach = Vector2.Max(box.Size / 2f - new Vector2(FromShore), Vector2.Zero);
            var spot = box.Center + reach * new Vector2(chance.Range(-1f, 1f), chance.Range(-1f, 1f));
            // The bounds are a rectangle, so a spot within them can still lie outside the patch's
            // own shape.
            if (!patch.Collider.Contains(spot) || !Reach.IsClear(patch.Node, spot, Elbowroom)) continue;

            var goal = new DropGoal(patch.Type == SurfaceType.Water ? "water" : "ice", patch.Node, spot, Suits<Item>)
            {
                IsReachedBy = thing => thing.Water.AttachedToWaterSurface == patch || thing.Ice.IceSurface?.Patch == patch,
            };
            yield return goal;
            // No person is let go where anything with a seat or bed overlaps an area 2 wide and 5
            // high around the spot.
            if (!RestGoals.Places.Any(seat => Things.BoxOf(Things.OwnerOf(seat.Node)).Overlaps(Rect.Around(spot, new(2f, 5f)))))
                yield return goal with { Lead = Lead.Feet, Suits = Suits<Character> };

            bool Suits<T>(PlaysetObject thing) =>
                thing is T && thing.WorldCollisionDetector.IsInLayerMask(patch.Node)
                && patch.WorldSurface!.IsAllowedToAttach(thing) && Things.BoxOf(thing.Node).Width < box.Width;
        }
    }
}
