namespace Quarn.Objects;

// Where a released item falls when no target took it, and at what angle it lands.
public partial class Item
{
    const float MostCovered = 0.5f; // Of the box around a toy's drawing.

    /// <summary>A container or a bin below the item wins over any plain surface, also over a higher one.</summary>
    public override bool FindRelevantSurface(ReadOnlySpan<CollisionHit> hits, bool goingUp, FallPurpose purpose) =>
        Attachable.FindSpecialSurfaces(hits, goingUp)
        || (!IsInWater && Trashable.FindSpecialSurface(hits, goingUp))
        || base.FindRelevantSurface(hits, goingUp, purpose);

    public override void MoveToCollider(Vector2 point, SurfaceCollider surface, FallPurpose purpose = default)
    {
        if (surface.Owner is ISwallower swallower)
        {
            StopAllRoutinesAndCleanDelegates();
            Trashable.ThrowAway(swallower, destroy: true);
            return;
        }

        if (surface.Type == SurfaceType.Container)
        {
            StopAllRoutinesAndCleanDelegates();
            AttachTo(surface.Node);
            return;
        }

        var isTurned = (surface.Type == SurfaceType.Shelf || surface.ForceRotation != ForceRotationEnum.None) && !HasContent;
        SurfaceRotation = isTurned ? AngleFor(surface.ForceRotation) : OnGroundRotation;
        if (!isTurned) SetContainerEnabled(true);
        else if (!Maths.Nearly(SurfaceRotation, 0f)) SetContainerEnabled(false); // Nothing stays in a tilted thing.

        if (surface.Owner is WrappingSpot table && CanBeWrapped) Motions.PostBounce = table.CreateWrapper;
        else if (surface is { Type: SurfaceType.Normal, ForceRotation: ForceRotationEnum.None }
                 && ItemSurface is { } top && !surface.Owner.HasAnyTag(top.DontToggleOnTag))
            Motions.PostBounce = top.OnLanded;
        base.MoveToCollider(point, surface, purpose);
    }

    protected internal override void OnHitSurface()
    {
        OnHitSurfaceSound.Play();
        // Behind an aquarium's glass things bob without being in the water.
        if (Holder is WorldSurface { Type: SurfaceType.BobSurface, WaterContents.AllAmount: > 0 } tank) OnAttachToWater(tank);
        CookableComponent.OnMove();
        LiquidHolder.OnMove();
        if (IsSettling) return;

        if (Pile is { } pile) ClearCoveredRugs(pile);
        if (IsPet && Holder is WorldSurface { Type: SurfaceType.Chair or SurfaceType.Sofa or SurfaceType.Bed } seat
            && seat.GetBaseObject() is { } furniture) BringOutToysOf(furniture);
    }

    /// <summary>Where rugs overlap, what stood on the lower one hops onto the upper, or nobody would see it.</summary>
    void ClearCoveredRugs(WorldSurface own)
    {
        foreach (var ground in WorldSurface.WorldColliders)
        {
            if (ground.WorldSurface is not { OwnerItem: { IsRug: true } rug } other || rug.Node.IsWithin(Node)) continue;
            if (rug is not { IsInTheAir: false, Holder: null or WorldSurface }) continue;

            var (upper, lower) = Node.Z < rug.Node.Z ? (own, other) : (other, own);
            for (var i = lower.AttachedThings.Count - 1; i >= 0; i--)
                if (lower.AttachedThings[i] is PlaysetObject { Footprint: var foot } load && !upper.Node.IsWithin(load.Node)
                    && foot.Overlaps(upper.SurfaceCollider.Collider.Bounds)) load.MoveToCollider(foot.Min, upper.SurfaceCollider);
        }
    }

    /// <summary>What this one, spread out on the ground, now hides hops down before it.</summary>
    internal void BringOutWhatItCovers()
    {
        foreach (var item in Live.ToArray())
            if (item.Node.Z > Node.Z && item is { MayHideThings: false, IsRug: false }) BringOut(item, before: this);
    }

    /// <summary>A pet sits before the toys on a chair or bed, so that its face is seen. What it hides there hops down.</summary>
    void BringOutToysOf(ComponentContainer furniture)
    {
        foreach (var carried in furniture.DepthSorting.AttachedBases.ToArray())
            if (carried is Item toy) BringOut(toy, before: furniture);
    }

    void BringOut(Item covered, ComponentContainer before)
    {
        if (covered is not { Drag.Enabled: true, IsInTheAir: false, Holder: null or WorldSurface }) return;
        if (SceneBlocker.Hides(covered.Node.Position2D, covered.Node.Z)) return; // As in a shut wardrobe.
        if (Node.IsWithin(covered.Node) || covered.Node.IsWithin(Node) || Node.DrawnBounds()?.Rect is not { } own) return;

        if (covered.Node.DrawnBounds()?.Rect.ShareUnder(own) > MostCovered) covered.Fall.BeginBefore(before);
    }

    protected internal override void OnAttachToWater(WorldSurface water)
    {
        LiquidHolder.FillAndFish(water.WaterContents, water.FishableItemTemplateReferences);
        LiquidHolder.AddLiquid(water.WaterContents);
    }

    public override bool MayRestOn(WorldSurface surface) =>
        surface.AllowItems && MayBringItsAnimals(surface) && (GoesOntoShelves || surface.Type != SurfaceType.Shelf);

    /// <summary>Whether the item goes there with all that lives in it. A plate takes no cat while it stands on a hob.</summary>
    public bool MayBringItsAnimals(ComponentContainer place)
    {
        if (!BringsAnimal) return true;

        for (var node = place.Node; node is not null && node.Get<IPerson>() is null; node = node.Parent)
            if (node.Get<ComponentContainer>() is WorldSurface { AllowPets: false } or Container { AllowPets: false })
                return false;
        return true;
    }

    public override float GetShelfRotation() => OnShelfRotation;

    public override float GetStackRotation() => Attachable.StackedRotationAngle;

    /// <summary>The item's angle on a surface that forces one; its shelf angle unless the surface names another.</summary>
    public float AngleFor(ForceRotationEnum forced) => forced switch
    {
        ForceRotationEnum.StackRotation => Attachable.StackedRotationAngle,
        ForceRotationEnum.ContainerRotation => Attachable.ContainedRotationAngle,
        _ => OnShelfRotation,
    };
}
