namespace Quarn.Attachment;

/// <summary>Finds the container that takes an item which was let go.</summary>
public static class ContainerSearch
{
    /// <summary>Whether the container takes an item that is released while touching its ContainerArea.</summary>
    public static bool TakesOnTouch(Container container, Item item) =>
        item.Attachable.AttachToContainer
        && item.Attachable.Touches(container.ContainerArea)
        && !IsBlockedByScene(container, item)
        && Accepts(container, item);

    /// <summary>The first container on the item's way down (or up) that is within its drop distance and accepts it.</summary>
    public static Container? FindAmong(ReadOnlySpan<CollisionHit> hits, bool goingUp, Item item)
    {
        (Container? Container, float Height) first = default;
        foreach (var hit in hits)
        {
            var height = hit.Point.Y;
            if (hit.Collider.Node.Get<Container>() is not { } container) continue;
            if (first.Container is not null && (goingUp ? height >= first.Height : height <= first.Height)) continue;

            if (IsWithinDrop(container, item, height) && !IsBlockedByScene(container, item) && Accepts(container, item))
                first = (container, height);
        }
        return first.Container;
    }

    /// <summary>Whether the container would take the item. Asking a full container makes it shake.</summary>
    public static bool Accepts(Container container, Item item) =>
        container.IsEnabled
        && !container.Node.IsWithin(item.Node)
        && container.HasRoomFor(item)
        && IsBigEnough(container, item)
        && (item.IsEdible || container.Owner is not Item { IsEdible: true })
        && container.Owner is not Item { ClothingComponent.Enabled: true, IsBeingTouched: true }
        && item.Attachable.HasAllowingTagSet(container);

    static bool IsBigEnough(Container container, Item item)
    {
        if (item.Attachable.AttachToHead && container.Owner is Item { Attachable.AttachToHead: true })
            return true; // Hats stack on any hat.

        using var trial = new Trial(item.Node);
        if (!item.RotationLocked) item.Node.LocalAngle = ContainerFit.PlainAngle(container, item);
        return container.IsWideEnoughToContain(item);
    }

    static bool IsWithinDrop(Container container, Item item, float floorHeight)
    {
        using var trial = new Trial(item.Node);
        item.Node.LocalAngle = ContainerFit.PlainAngle(container, item);
        return MathF.Abs(item.WorldCollisionDetector.GroundCollisionBox!.WorldRect.Min.Y - floorHeight) <= item.MaxDropDistance;
    }

    static bool IsBlockedByScene(Container container, Item item)
    {
        if (item.WorldCollisionDetector.GroundCollisionBox is not { } foot) return false;

        using var trial = new Trial(item.Node);
        item.Node.Position2D =
            item.WorldCollisionDetector.GetClampedPosition(container.Floor, new(item.Node.X, container.Floor.Bounds.Max.Y));
        return SceneBlocker.DoesOverlapWithSceneBlockers(foot, container.Node.Z, item.Node);
    }
}
