namespace Quarn.Attachment;

/// <summary>Turns a thing and lets it hop to its place in a container, or on through a chute.</summary>
sealed class ContainerArrivals(Container container)
{
    const float FlyTime = 0.25f;

    public void Begin(Item item, ContainerHop hop, Action<Item> onLanded)
    {
        var (place, angle) = FindGoal(item);
        if (!item.RotationLocked) item.Motions.LerpAngle(angle, item.RotateLerpTime);
        item.SetContainerEnabled(!ContainerFit.StandsOnEnd(container, item, angle));

        if (container.HasTag(Tag.NoArcSurface))
        {
            item.Node.LocalXY = place;
            onLanded(item);
            return;
        }

        item.Motions.PostArc += Landed;
        item.Motions.ArcToGoal(
            container, hop.From, place, FlyTime, hop.HeightOffset,
            bounce: !container.DropContentOnReceive, playSound: true,
            instantSortAtLerptime: container.HasTag(Tag.InstantSortOnAttachToThis) ? 0f : hop.InstantSortAtLerptime);
        if (item.Falling) item.Destination = (place, angle); // Used if the world is saved, or the lid shuts, during the hop.

        void Landed(PlaysetObject _)
        {
            item.Motions.PostArc -= Landed;
            onLanded(item);
        }
    }

    /// <summary>
    /// Drops the item through a chute. It stays attached, and so behind the chute's front, until it has bounced.
    /// </summary>
    public void LetFallThrough(Item item)
    {
        var wasEnabled = container.IsEnabled;
        container.SetEnabled(false);
        item.BoxCastDown();
        item.Motions.PostBounce += Release;
        container.SetEnabled(wasEnabled);
    }

    /// <summary>
    /// Drops an item that was saved on its way through a chute. Waits a step, as the ground may not be loaded yet.
    /// </summary>
    public IEnumerator<Wait> LetFallThroughAfterLoad(Item item)
    {
        yield return Wait.NextStep;
        if (item.Holder != container) yield break;

        Release(item); // Behind the loading screen there is no bounce to wait for.
        LetFallThrough(item);
    }

    void Release(PlaysetObject thing)
    {
        if (thing.Holder != container) return;

        thing.Detach();
        thing.DepthSorting.Sort();
    }

    /// <summary>
    /// The item's place and angle in the container's space, measured with the container level and the item turned as it will lie.
    /// </summary>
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
