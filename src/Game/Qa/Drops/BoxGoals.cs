using Quarn.Locations;

namespace Quarn.Qa;

/// <summary>The openings of boxes, pots and drawers, and the tops of plates and other things that stack.</summary>
sealed class BoxGoals : IDropGoals
{
    const float AboveRim = 0.15f;

    public IEnumerable<DropGoal> Find(Chance chance)
    {
        foreach (var box in Container.AllContainers)
        {
            if (box is not { IsEnabled: true, HasRoomForSomething: true, DropContentOnReceive: false }) continue;

            var rim = (box.VisualBlockingArea?.WorldRect ?? box.Floor.Bounds).Max.Y;
            var spot = new Vector2(box.Floor.Bounds.Center.X, rim + AboveRim);
            if (!Reach.IsInView(box.Node, spot) || IsUnderOpenDrawer(box)) continue;

            var keeper = box.IsHopper ? box.Owner!.Node : box.Node; // A hopper passes things on to its machine.
            yield return new(box.IsStack ? "stack" : "box", box.Node, spot, thing =>
                thing is Item { Attachable.AttachToContainer: true } item && ContainerSearch.Accepts(box, item))
            {
                IsReachedBy = thing => thing.Node.IsWithin(keeper), // Also on or in what lies there.
            };
        }
    }

    static bool IsUnderOpenDrawer(Container box) =>
        box.Owner is Item chest && chest.MyContainers.Exists(other =>
            other.IsEnabled && other.Floor.Bounds.Max.Y - box.Floor.Bounds.Max.Y is > 0f and < 1f);
}
