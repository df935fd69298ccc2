/*
 * Yields one drop goal for each chair or bed surface whose chosen spot is neither covered by
 * another thing nor hidden by a scene blocker. Find walks Places, which the floor and water goals
 * also read to keep people's standing spots away from seats and beds.
 */
namespace Quarn.Qa;

/// <summary>Free seats and beds. Some children bring a person's feet there, others the hips or the chest.</summary>
sealed class RestGoals : IDropGoals
{
    const float AboveMattress = 0.3f; // The middle of the bedding.

    public static IEnumerable<WorldSurface> Places =>
        WorldSurface.ChairColliders.Concat(WorldSurface.BedColliders).Select(collider => collider.WorldSurface!);

    public IEnumerable<DropGoal> Find(Chance chance)
    {
        foreach (var place in Places)
        {
            var isBed = place.Type == SurfaceType.Bed;
            var top = place.SurfaceCollider.Collider.Bounds;
            // A bed's spot strays up to 0.3 of its width from the centre, so on one 2 wide by at
            // most 0.6; a seat's is the middle of its top edge.
            var spot = isBed
                ? new Vector2(top.Center.X + chance.Range(-0.3f, 0.3f) * top.Width, top.Max.Y + AboveMattress)
                : top.Center with { Y = top.Max.Y };
            if (!Reach.IsInView(place.Node, spot) || SceneBlocker.Hides(spot, place.Node.Z)) continue;

            var kind = isBed ? "bed" : "seat";
            yield return new(kind, place.Node, spot, thing => thing is Character && place.IsAllowedToAttach(thing))
            {
                Lead = chance.Pick<Lead>(isBed ? [Lead.Feet, Lead.Hips, Lead.Chest] : [Lead.Feet, Lead.Hips]),
            };
        }
    }
}
