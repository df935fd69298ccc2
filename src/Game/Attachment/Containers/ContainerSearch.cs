namespace Quarn.Attachment;

/// <summary>Finds the container that takes an item which was let go.</summary>
public static class ContainerSearch
{
    /// <summary>Whether the container takes an item that is released while touching its ContainerArea.</summary>
    public static bool TakesOnTouch(Container container, Item item) =>
        item.Attachable.AttachToContainer
        && item.Attachable.IsHeldOver(container.ContainerArea)
        && !IsPartedByBoard(container, item)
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

            if (!IsWithinDrop(container, item, height) || IsPartedByBoard(container, item)) continue;

            if (!IsBlockedByScene(container, item) && Accepts(container, item)) first = (container, height);
        }
        return first.Container;
    }

    /// <summary>Whether the container would take the item. Asking a full container makes it shake.</summary>
    public static bool Accepts(Container container, Item item) =>
        container.IsEnabled
        && !container.Node.IsWithin(item.Node)
        && !Immersion.IsOnTheBottom(container.Node)
        && item.MayBringItsAnimals(container)
        && container.HasRoomFor(item)
        && IsBigEnough(container, item)
        && (item.IsEdible || container.Owner is not Item { IsEdible: true })
        && container.Owner is not Item { ClothingComponent.Enabled: true, IsBeingTouched: true }
        && !IsJugOverCup(container, item)
        && item.Attachable.HasAllowingTagSet(container);

    /// <summary>Whether the item fits in size, however full or shut the container is.</summary>
    public static bool IsBigEnough(Container container, Item item)
    {
        if (item.Attachable.AttachToHead && container.Owner is Item { Attachable.AttachToHead: true })
            return true; // Hats stack on any hat.

        using var trial = new Trial(item.Node);
        if (!item.RotationLocked) item.Node.LocalAngle = ContainerFit.PlainAngle(container, item);
        return container.IsWideEnoughToContain(item);
    }

    /// <summary>A jug that has filled a cup is put beside it. Only cups and bowls stack.</summary>
    static bool IsJugOverCup(Container container, Item item) =>
        container is { IsStack: true, Owner: Item { LiquidHolder.Enabled: true } }
        && item.LiquidHolder.CanFillOthers && item.MyContainers.Count == 0;

    static bool IsWithinDrop(Container container, Item item, float floorHeight)
    {
        using var trial = new Trial(item.Node);
        item.Node.LocalAngle = ContainerFit.PlainAngle(container, item);
        return MathF.Abs(item.WorldCollisionDetector.GroundCollisionBox!.WorldRect.Min.Y - floorHeight) <= item.MaxDropDistance;
    }

    /// <summary>A bowl in a cupboard takes nothing that is held in the compartment above or below it.</summary>
    static bool IsPartedByBoard(Container container, Item item)
    {
        const float Overreach = 0.2f; // A finger just under a board may still mean the plate on it.
        if (item.Attachable.GripPoint is not { } finger) return false;

        var standsOn = container.Node.GetInParents<WorldSurface>();
        var furniture = standsOn is { Type: not SurfaceType.Normal } ? standsOn.OwnerItem : null;
        var floor = container.Floor.Bounds.Max.Y;
        return IsParting(furniture) || IsParting(container.Owner as Item);

        bool IsParting(Item? owner) => owner is not null && owner.MyWorldSurfaces.Exists(surface =>
            surface is { IsLive: true, SurfaceCollider.Collider.Bounds: var top } && top.Min.X < finger.X && finger.X < top.Max.X
            && (floor < top.Min.Y ? top.Max.Y < finger.Y : finger.Y < top.Min.Y - Overreach));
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
