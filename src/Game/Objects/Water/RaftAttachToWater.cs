namespace Quarn.Objects;

/// <summary>A raft that is packed on land and unfolds on water. Pulled ashore, it stays open until it is empty.</summary>
public sealed class RaftAttachToWater : Component
{
    /// <summary>The unfolded look, with the seats and the box.</summary>
    [Authored] public Node InWaterObject = null!;

    [Authored] public Node OnLandObject = null!;

    /// <summary>The ground box of the packed raft, and that of the unfolded one.</summary>
    [Authored] public CollisionArea DefaultWorldCollisionArea = null!, AlternateWorldCollisionArea = null!;

    [Authored] public PlayRandomClip UnfoldSound = new(), PackSound = new();

    Item item = null!;
    Container childContainer = null!;
    List<WorldSurface> childSurfaces = [];

    /// <summary>Null until the raft has started. Till then both looks are active, so that riders can be loaded.</summary>
    bool? isUnfolded;

    [Reported] public bool IsUnfolded => isUnfolded == true;

    bool HasContent => childContainer.HasContent || childSurfaces.Exists(static surface => surface.AttachedThings.Count > 0);

    protected override void Created()
    {
        item = Node.Need<Item>();
        childContainer = Node.GetAllInChildren<Container>(includeInactive: true)[0];
        childSurfaces = Node.GetAllInChildren<WorldSurface>(includeInactive: true);
    }

    protected override void TurnedOn()
    {
        item.Water.OnAttachedToWater += AttachedToWater;
        item.Water.OnDetachedFromWater += DetachedFromWater;
        childContainer.OnRemoveContent += DetachedThing;
        foreach (var surface in childSurfaces) surface.OnDetachPost += DetachedThing;
        if (World.IsPlaying) Run(TakeShape());
    }

    protected override void TurnedOff()
    {
        item.Water.OnAttachedToWater -= AttachedToWater;
        item.Water.OnDetachedFromWater -= DetachedFromWater;
        childContainer.OnRemoveContent -= DetachedThing;
        foreach (var surface in childSurfaces) surface.OnDetachPost -= DetachedThing;
        InWaterObject.Active = OnLandObject.Active = true;
        isUnfolded = null;
    }

    // Riders and water are known only after the first step.
    IEnumerator<Wait> TakeShape()
    {
        yield return Wait.NextStep;
        if (item.IsInWater || HasContent) AttachedToWater();
        else DetachedFromWater();
    }

    void AttachedToWater()
    {
        item.Attachable.AttachToHand = false; // For good.
        Show(unfolded: true);
    }

    void DetachedFromWater()
    {
        if (!HasContent) Show(unfolded: false);
    }

    void DetachedThing(ComponentContainer thing)
    {
        if (!item.IsInWater) DetachedFromWater();
    }

    void Show(bool unfolded)
    {
        if (isUnfolded == !unfolded && !Place.IsSettling) (unfolded ? UnfoldSound : PackSound).PlayAt(Node);
        isUnfolded = unfolded;

        InWaterObject.SetActiveAndRestack(unfolded);
        OnLandObject.SetActiveAndRestack(!unfolded);
        if (unfolded) item.TouchParser?.ActivateAlternativeArea();
        else item.TouchParser?.ActivateDefaultTouchArea();

        item.WorldCollisionDetector.GroundCollisionBox = unfolded ? AlternateWorldCollisionArea : DefaultWorldCollisionArea;
        item.WorldCollisionDetector.ModifyLayermask(!unfolded, applyToOriginal: false, LayerFlags.Shelf);
        item.Attachable.AttachToContainer = !unfolded;
    }
}
