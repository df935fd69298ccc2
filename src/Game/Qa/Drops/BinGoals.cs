namespace Quarn.Qa;

/// <summary>For the drop trial: the tops of bins. Only while the place has things to spare, for each hit costs one.</summary>
sealed class BinGoals : IDropGoals
{
    const float AboveRim = 0.15f;
    const int FewestItems = 25;

    public IEnumerable<DropGoal> Find(Chance chance)
    {
        if (Item.AllItemsInScene.Count(item => item.Trashable.Enabled) < FewestItems) yield break;

        foreach (var bin in Game.Scenes.FindAll<Trash>())
        {
            if (Things.OwnerOf(bin.Node).DrawnBounds() is not { Rect: var drawn }) continue;

            var spot = drawn.Center with { Y = drawn.Max.Y + AboveRim };
            if (Reach.IsInView(bin.Node, spot))
                yield return new("bin", bin.Node, spot, thing =>
                    thing is Item { Trashable.CanBeThrownAway: true } item && bin.Catches(item, distance: 0f))
                {
                    IsReachedBy = thing => !thing.Exists(),
                };
        }
    }
}
