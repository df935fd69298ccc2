/*
 * Pours from a carried spawner into containers under its detection area. Each OnTouching first
 * settles the containers already tracked, then looks for new ones, and keeps the item upright if
 * none remain. A container must stay suitable for PourTime before DoInstantiation puts a thing
 * into it. OnRelease drops all progress.
 */
namespace Quarn.Attachment;

/// <summary>A spawner that is carried over containers tips, or shakes, and drops a thing into each after a moment.</summary>
sealed class SpawnerPouring(ObjectSpawner spawner, Item item)
{
    const float TiltAngle = 45f;
    const float PourTime = 0.4f;
    const float SecondsBeforePouring = 0.1f;

    /// <summary>
    /// Containers waiting for their thing, with the time each was found. Without
    /// FillAllContainersInArea there is at most one.
    /// </summary>
    readonly List<(Container Container, float Since)> tracked = [];
    readonly Tilt tilt = new(item);
    float? heldSince;

    /// <summary>
    /// Falls back to the plain area if the item is not mirrored or has no mirrored one. That area
    /// is set, because the spawner makes this object only then.
    /// </summary>
    CollisionArea Area =>
        (item.ScaleComponent.Mirrored ? spawner.ContainerDetectionAreaMirrored : null) ?? spawner.ContainerDetectionArea!;

    /// <summary>
    /// Serves the checks on room and food only; DoInstantiation chooses the thing itself. With
    /// UseInstances it indexes the first stored child, so callers must rule out an empty spawner
    /// first.
    /// </summary>
    Item NextThing =>
        spawner.UseInstances ? spawner.SpawnObjectInstances[0] : spawner.SpawnObjectTemplateReferences[0].Root.Need<Item>();

    public void OnTouching()
    {
        heldSince ??= Game.Time.Now;
        if (!item.Drag.Enabled || Game.Time.Now < heldSince + SecondsBeforePouring) return;

        // Backwards, because PourOrForget may remove the entry at the index. Pouring before
        // tracking lets a container that still has room be found again in the same call, for
        // another thing PourTime later.
        for (var i = tracked.Count - 1; i >= 0; i--) PourOrForget(i);
        if (!spawner.IsEmpty) TrackNewContainers();
        if (tracked.Count == 0) tilt.KeepUpright();
    }

    public void OnRelease()
    {
        heldSince = null;
        tracked.Clear();
        tilt.Right();
    }

    public void RightAtOnce() => tilt.RightAtOnce();

    void PourOrForget(int index)
    {
        var (container, since) = tracked[index];
        var isBelow = container.IsLive && Area.Touches(container.ContainerArea);
        // The test for emptiness must stay ahead of the calls that read NextThing.
        var takesOne = isBelow && !spawner.IsEmpty
            && CanPourInto(container) && container.HasRoomFor(NextThing, forceNoShake: true);
        // Found at 3.0, a container is served by the first call at 3.4 or later. Every call until
        // then checks it anew, and one that no longer qualifies is forgotten at once.
        if (takesOne && Game.Time.Now < since + PourTime) return;

        tracked.RemoveAt(index);
        if (takesOne) spawner.DoInstantiation(container);
        else if (isBelow && spawner.IsEmpty) spawner.ShowThatNoneIsLeft(); // Another container has just got the last one.
    }

    void TrackNewContainers()
    {
        foreach (var container in Container.AllContainers)
        {
            if (tracked.Count > 0 && !spawner.FillAllContainersInArea) return;
            if (!Area.Touches(container.ContainerArea) || IsTracked(container) || !CanPourInto(container)) continue;
            if (!container.HasRoomFor(NextThing)) continue; // A full one shakes.

            tracked.Add((container, Game.Time.Now));
            // The item tips only when it fills one container at a time; when it fills several it
            // stays level and may shake.
            if (!spawner.FillAllContainersInArea) tilt.TipTo(TiltAngle, PourTime);
            else if (spawner.ShakeOnFoundContainers) Array.ForEach(spawner.ShakeBehaviours, shake => shake.ShakeForDuration());
        }
    }

    bool IsTracked(Container container)
    {
        foreach (var entry in tracked)
            if (entry.Container == container) return true;
        return false;
    }

    /// <summary>
    /// Refuses containers inside the carried item itself, and keeps inedible things out of
    /// containers that belong to edible items.
    /// </summary>
    bool CanPourInto(Container container) =>
        container.IsEnabled
        && !container.Node.IsWithin(item.Node)
        && (!spawner.OnlyFillGrowers || container is GrowHole)
        && (NextThing.IsEdible || container.Owner is not Item { IsEdible: true })
        && !SceneBlocker.DoesOverlapWithSceneBlockers(container.ContainerArea!, container.Node.Z, container.Node);
}
