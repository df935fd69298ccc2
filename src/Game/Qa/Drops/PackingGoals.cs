namespace Quarn.Qa;

/// <summary>For the drop trial: bags, boxes, pails and baskets that can be carried, with what looks small enough.</summary>
sealed class PackingGoals : IDropGoals
{
    const float AboveRim = 0.15f;

    public IEnumerable<DropGoal> Find(Chance chance)
    {
        foreach (var bag in Container.AllContainers)
        {
            if (bag is not { IsEnabled: true, HasRoomForSomething: true, IsStack: false }) continue;
            if (bag.Owner is not Item { Drag.Enabled: true } owner) continue;

            // Such a bag is made for one sort of thing.
            if (bag.AcceptableTagsBehaviour is not null || bag.GetType() != typeof(Container)) continue;

            // Such a bag keeps nothing as it is.
            if (owner.SpawnerComponent.Enabled || owner.Node.GetInChildren<CropCollector>() is not null) continue;

            var spot = new Vector2(bag.Floor.Bounds.Center.X, bag.VisualBlockingArea!.WorldRect.Max.Y + AboveRim);
            if (Reach.IsInView(bag.Node, spot))
                yield return new("packing", bag.Node, spot, thing => LooksSmallEnough(thing, Things.BoxOf(owner.Node)))
                {
                    IsReachedBy = thing => thing.Node.IsWithin(bag.Node), // Also on what lies in it.
                };
        }
    }

    static bool LooksSmallEnough(PlaysetObject thing, Rect bag) =>
        thing is Item { Attachable.AttachToHand: true, IsAlive: false, HasContent: false } && Things.BoxOf(thing.Node) is var size
        && MathF.Min(size.Width, size.Height) <= bag.Width && MathF.Max(size.Width, size.Height) <= 1.5f * bag.Height;
}
