namespace Quarn.Attachment;

/// <summary>Turns a thing and lets it hop to its place in a container.</summary>
sealed class ContainerArrivals(Container container)
{
    const float FlyTime = 0.25f;
    const float ArcHeight = 1.5f;

    readonly Dictionary<Item, (Vector2 Place, float Angle)> goals = [];

    public void Begin(Item item, Vector3 from, Action<Item> onLanded)
    {
        var (place, angle) = goals[item] = FindGoal(item);
        if (!item.RotationLocked) item.Motions.LerpAngle(angle, item.RotateLerpTime);
        item.SetContainerEnabled(true);

        if (container.HasTag(Tag.NoArcSurface))
        {
            item.Node.LocalPosition = new(place, item.Node.LocalPosition.Z);
            onLanded(item);
            return;
        }

        item.Motions.PostArc += Landed;
        item.Motions.ArcToGoal(
            container, from, place, FlyTime, ArcHeight,
            bounce: !container.DropContentOnReceive, playSound: true,
            instantSortAtLerptime: container.HasTag(Tag.InstantSortOnAttachToThis) ? 0f : 0.5f);

        void Landed(PlaysetObject _)
        {
            item.Motions.PostArc -= Landed;
            onLanded(item);
        }
    }

    /// <summary>A lid that shuts on a thing in mid-hop must not leave it hanging there.</summary>
    public void Settle(Item item)
    {
        if (!goals.TryGetValue(item, out var goal)) return;

        item.Node.LocalPosition = new(goal.Place, item.Node.LocalPosition.Z);
        item.Node.LocalAngle = goal.Angle;
    }

    public void Forget(Item item) => goals.Remove(item);

    /// <summary>In the container's space; measured with the container level and the item turned as it will lie.</summary>
    (Vector2 Place, float Angle) FindGoal(Item item)
    {
        var carrier = (container.Owner ?? container).Node;
        var (itemAngle, carrierAngle) = (item.Node.LocalAngle, carrier.LocalAngle);
        if (container.Owner is not null) carrier.Angle = (container.Owner as PlaysetObject)?.OnGroundRotation ?? 0f;
        if (!item.RotationLocked) item.Node.Angle = ContainerFit.RestingAngle(container, item);

        var goal = (container.Node.PointToLocal(container.CalculateContainedPosition(item)), item.Node.LocalAngle);
        (item.Node.LocalAngle, carrier.LocalAngle) = (itemAngle, carrierAngle);
        return goal;
    }
}
