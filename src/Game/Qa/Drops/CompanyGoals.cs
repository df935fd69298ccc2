using Quarn.Characters;

namespace Quarn.Qa;

/// <summary>For the drop trial: the floor, ice or water right before people and pets, where somebody else might hide them.</summary>
sealed class CompanyGoals : IDropGoals
{
    const float JustInFront = 0.15f;

    public IEnumerable<DropGoal> Find(Chance chance)
    {
        foreach (var one in Item.AllItemsInScene.Where(item => item.IsPet).Concat<PlaysetObject>(Character.AllInScene).ToList())
        {
            var foot = one.DepthSorting.GetBasiestDepthSort()!.GetTheY();
            var spot = new Vector2(Things.BoxOf(one.Node).Center.X, foot - JustInFront);
            if (FloorAt(spot) is not { } floor || !Drawn.IsInView(one.Node, Things.BoxOf(one.Node).Center)) continue;

            yield return new("company", floor.Node, spot, Suits) { Lead = Lead.Feet, MustStayInSight = true, IsReachedBy = _ => true };

            bool Suits(PlaysetObject thing) => thing is Character && thing != one && floor.IsAllowedToAttach(thing);
        }
    }

    static WorldSurface? FloorAt(Vector2 spot) => WorldSurface.WorldColliders
        .Where(ground => (ground.Type == SurfaceType.Normal || ground.IsWaterOrIce) && ground.Collider.Contains(spot))
        .OrderByDescending(ground => ground.IsWaterOrIce).FirstOrDefault()?.WorldSurface;
}
