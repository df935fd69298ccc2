/*
 * Offers the ground just in front of each draggable item and each character as a goal, if a floor
 * is there and the neighbour is in view. Landing anywhere counts as reached, so a drop fails only
 * when the trial's onlooker complains that something is hidden.
 */
using Quarn.Characters;

namespace Quarn.Qa;

/// <summary>
/// For the drop trial: the floor, rug, ice or water right before people, pets and things, where another might hide them.
/// </summary>
sealed class CompanyGoals : IDropGoals
{
    const float JustInFront = 0.15f;

    public IEnumerable<DropGoal> Find(Chance chance)
    {
        var company = Item.AllItemsInScene.Where(item => item.Drag.Enabled).Concat<PlaysetObject>(Character.AllInScene);
        foreach (var one in company.ToList())
        {
            // With its foot at -2, the spot is at -2.15: lower on the screen, and so nearer to the
            // viewer.
            var foot = one.DepthSorting.GetRootDepthSort()!.GetTheY();
            var spot = new Vector2(Things.BoxOf(one.Node).Center.X, foot - JustInFront);
            if (FloorAt(spot) is not { } floor || !Reach.IsInView(one.Node, Things.BoxOf(one.Node).Center)) continue;

            var goal = new DropGoal("company", floor.Node, spot, Suits<Character>)
            {
                Lead = Lead.Feet,
                MustStayInSight = true,
                IsReachedBy = _ => true,
            };
            if (one.IsCreature) yield return goal;
            // The copy keeps the spot and the sight rule, but takes items instead of characters.
            // Neighbours held by anything other than a floor are left out.
            if (one.Holder is null || (one.Holder is WorldSurface { SurfaceCollider: var ground } && RoomBeside.IsFloor(ground)))
                yield return goal with { Kind = "in front", Suits = Suits<Item> };

            bool Suits<T>(PlaysetObject thing) => thing is T && thing != one && floor.IsAllowedToAttach(thing);
        }
    }

    /// <summary>
    /// True sorts after false, so descending order puts water or ice before the normal floor it
    /// overlaps. Null where there is no ground.
    /// </summary>
    static WorldSurface? FloorAt(Vector2 spot) => WorldSurface.WorldColliders
        .Where(ground => (ground.Type == SurfaceType.Normal || ground.IsWaterOrIce) && ground.Collider.Contains(spot))
        .OrderByDescending(ground => ground.IsWaterOrIce).FirstOrDefault()?.WorldSurface;
}
