namespace Quarn.Qa;

/// <summary>For the drop trial: every mouth in view, with food that it may eat.</summary>
sealed class MouthGoals : IDropGoals
{
    public IEnumerable<DropGoal> Find(Chance chance)
    {
        foreach (var mouth in Mouth.AllMouths)
        {
            if (!Reach.IsInView(mouth.Node, mouth.Node.Position2D) || Immersion.IsOnTheBottom(mouth.Node)) continue;

            yield return new("mouth", mouth.Node, mouth.Node.Position2D, IsFood)
            {
                IsReachedBy = static food => !food.Exists() || !food.Node.Active, // The beast keeps its food switched off.
            };
        }
    }

    static bool IsFood(PlaysetObject thing) =>
        thing is Item { IsEdible: true, IsInWater: false, Trashable.CanBeThrownAway: true };
}
