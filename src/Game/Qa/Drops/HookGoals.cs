namespace Quarn.Qa;

/// <summary>For the drop trial: the tips of free hooks, and free magnets.</summary>
sealed class HookGoals : IDropGoals
{
    public IEnumerable<DropGoal> Find(Chance chance)
    {
        foreach (var hook in Game.Scenes.FindAll<Hook>())
            if (hook.IsVacant && Reach.IsClear(hook.Node, hook.Node.Position2D))
                yield return new("hook", hook.Node, hook.Node.Position2D, thing => thing is Item item && hook.Accepts(item));

        // The spots of one door are all the same to a child.
        foreach (var magnet in Game.Scenes.FindAll<Magnet>())
            if (magnet.IsVacant && Reach.IsInView(magnet.Node, magnet.Node.Position2D))
                yield return new("magnet", magnet.Node, magnet.Node.Position2D, thing => magnet.Accepts(thing.Attachment!))
                {
                    IsReachedBy = thing => thing.Node.Parent?.Parent == magnet.Node.Parent,
                };
    }
}
