namespace Quarn.Qa;

/// <summary>For the drop trial: the middles of wrapping tables that are not yet full of presents.</summary>
sealed class WrappingGoals : IDropGoals
{
    const float AboveTop = 0.2f;
    const int MostPresents = 2;

    public IEnumerable<DropGoal> Find(Chance chance)
    {
        foreach (var table in Game.Scenes.FindAll<WrappingSpot>())
        {
            var top = table.SurfaceCollider.Collider.Bounds;
            var spot = top.Center with { Y = top.Max.Y + AboveTop };
            if (table.AttachedThings.Count < MostPresents && Reach.IsInView(table.Node, spot))
                yield return new("wrapping", table.Node, spot, thing => thing is Item { CanBeWrapped: true })
                {
                    IsReachedBy = thing => thing.Holder is Item { WrappingComponent.Enabled: true },
                };
        }
    }
}
