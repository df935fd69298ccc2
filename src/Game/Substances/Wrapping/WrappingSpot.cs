namespace Quarn.Substances;

/// <summary>A table top that wraps what lands on it. Machines and creatures wrap things through the static method.</summary>
public sealed class WrappingSpot : WorldSurface, IAttachTarget
{
    const float FlyTime = 0.25f;
    const float ArcHeight = 1.5f;

    /// <summary>The presents, of which one is chosen at random.</summary>
    [Authored] public Template[] WrappingTemplateReferences = [];

    /// <summary>The present for a pet, or for anything with a pet in it.</summary>
    [Authored] public Template? PetSpecificWrappingTemplateReference;

    /// <summary>An item that touches this area when it is released hops to the free spot nearest to the table's middle.</summary>
    [Authored] public CollisionArea? WrappingArea;

    TargetKind IAttachTarget.Kind => TargetKind.Wrapping;

    /// <summary>Puts a new present in the item's place, with the item inside.</summary>
    /// <param name="delayed">Waits a step first.</param>
    /// <returns>The present; null when it is delayed.</returns>
    public static Item? CreateWrapper(Item item, Template wrapper, bool delayed, bool useItemRotation, bool playFx)
    {
        if (!delayed) return Wrap(item, wrapper, useItemRotation, playFx);

        item.StartCountedRoutine(WrapNextStep());
        return null;

        IEnumerator<Wait> WrapNextStep()
        {
            yield return Wait.NextStep;
            Wrap(item, wrapper, useItemRotation, playFx);
        }
    }

    /// <summary>Wraps an item that has come to rest on this table.</summary>
    public void CreateWrapper(PlaysetObject thing)
    {
        if (thing is not Item item || item.Holder != this) return;

        var petWrapper = item.BringsAnimal ? PetSpecificWrappingTemplateReference : null;
        var wrapper = petWrapper ?? Game.Random.Pick(WrappingTemplateReferences);
        var present = Wrap(item, wrapper, useItemRotation: false, playFx: true);

        // The paper makes it wider, and so may bury the next present.
        var place = present.Node.Position2D;
        if (RoomBeside.Near(place, present, this) != place) present.MoveToCollider(place, SurfaceCollider);
    }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (WrappingArea is null) complain($"{Node.Name} is missing it's wrapping area!");
        if (WrappingTemplateReferences is []) complain($"{Node.Name} is missing it's Wrappings objects!");
        foreach (var wrapper in WrappingTemplateReferences.Append(PetSpecificWrappingTemplateReference).OfType<Template>())
            if (wrapper.Root.Get<Item>() is not { WrappingComponent.Enabled: true }) complain($"\"{wrapper}\" is no present.");
    }

    bool IAttachTarget.Wants(AttachableComponent thing) =>
        thing.Touches(WrappingArea) && thing.Owner is Item { CanBeWrapped: true } item && IsAllowedToAttach(item);

    void IAttachTarget.Take(AttachableComponent thing)
    {
        var item = (Item)thing.Owner;
        var top = SurfaceCollider.Collider;
        item.SurfaceRotation = item.OnGroundRotation;
        item.AttachTo(Node);
        var middle = item.StandingPlace(top, top.Bounds.Max) with { X = top.Bounds.Center.X };
        var goal = RoomBeside.Near(middle, item, this) ?? middle;
        item.Motions.LerpAngle(item.SurfaceRotation, item.RotateLerpTime);
        item.Motions.ArcToGoal(
            this, item.Node.LocalPosition, Node.PointToLocal(goal), FlyTime, ArcHeight,
            bounce: true, playSound: true, instantSortAtLerptime: 1f);
        item.Motions.PostBounce = CreateWrapper;
    }

    protected override void Created()
    {
        SurfaceCollider.Type = SurfaceType.WrappingArea;
        base.Created();
    }

    static Item Wrap(Item item, Template wrapper, bool useItemRotation, bool playFx)
    {
        var present = wrapper.SpawnUnique(item.Node.Position2D).Need<Item>();
        if (useItemRotation) present.Node.LocalAngle = item.Node.LocalAngle;
        var foot = item.Footprint.Min.Y;
        present.Node.Y = foot + present.WorldCollisionDetector.GetOffsetYToTransformWorldPosY();
        present.Node.Z = item.Node.Z;
        if (playFx) present.WrappingComponent.PlayWrapping();

        var holder = item.Holder;
        var place = item.Node.SiblingIndex;
        present.WrappingComponent.Enclose(item);
        if (holder is null) present.BoxCastDown();
        else present.AttachTo(holder.Node, processLater: true, siblingIndex: place);
        return present;
    }
}
