namespace Quarn.Objects;

/// <summary>An item's top that is there only in some situations: a skateboard's deck on the ground, but not on a hook.</summary>
public sealed class ToggleableItemSurface : WorldSurface
{
    /// <summary>The number is the frame.</summary>
    public enum StateEnum { Off, On }

    [Authored] public StateEnum InHandState, OnHookState, TouchingState, GroundState;

    [Authored] public MeshAnimator? Animator;
    [Authored] public MeshAnimationAsset? MeshAnimationAsset;
    [Authored] public bool CanBeLiftedWhenThingsAreAttached;

    /// <summary>A shelf counts as a hook.</summary>
    [Authored] public bool UseHookStateOnShelf;

    /// <summary>Landing on ground with one of these tags leaves the state as it is.</summary>
    [Authored] public Tag[] DontToggleOnTag = [];

    [Reported] public StateEnum State { get; private set; } = StateEnum.On;

    /// <summary>Something stands here or is falling here. Changes at once, unlike the list of attached things.</summary>
    public bool HasLoad
    {
        get
        {
            foreach (var child in Node.Children)
                if (child.Get<PlaysetObject>() is not null) return true;
            return false;
        }
    }

    /// <summary>Switches the surface, the item's touch area and its drawing. A load keeps the surface on.</summary>
    /// <param name="force">Also shows a state that the surface has already.</param>
    public void SetState(StateEnum state, bool force = false)
    {
        if ((state == State && !force) || (state == StateEnum.Off && HasLoad)) return;

        State = state;
        Node.Active = state == StateEnum.On;
        if (state == StateEnum.On) OwnerItem!.TouchParser?.ActivateDefaultTouchArea();
        else OwnerItem!.TouchParser?.ActivateAlternativeArea();
        if (MeshAnimationAsset is not null) Animator?.Hold(MeshAnimationAsset, (int)state);
    }

    /// <summary>Called in every step in which the child holds the item.</summary>
    public void Touching() => SetState(TouchingState);

    public void OnLanded(PlaysetObject item)
    {
        var isSpreadOut = State == StateEnum.Off && GroundState == StateEnum.On;
        SetState(GroundState);
        if (isSpreadOut) OwnerItem!.BringOutWhatItCovers();
    }

    public override void AttachThing(ComponentContainer thing)
    {
        base.AttachThing(thing);
        OwnerItem!.TouchParser?.SetTouchBusy(this, !CanBeLiftedWhenThingsAreAttached);
    }

    public override void DetachThing(ComponentContainer thing)
    {
        base.DetachThing(thing);
        if (HasLoad) return;

        OwnerItem!.TouchParser?.SetTouchBusy(this, false);
        TrySetEnabledState(OwnerItem.Holder); // The load may have kept it on in a hand.
    }

    public override void OnOwnerItemAttachedToCC(ComponentContainer place)
    {
        base.OnOwnerItemAttachedToCC(place);
        TrySetEnabledState(place);
    }

    public override void OnOwnerItemDetachedFromCC(ComponentContainer place)
    {
        base.OnOwnerItemDetachedFromCC(place);
        TrySetEnabledState(place);
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableToggleableItemSurface();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Node.GetInParents<Item>() is null) complain("A ToggleableItemSurface must be a part of an item.");
    }

    protected override void Created()
    {
        base.Created();
        OwnerItem!.ItemSurface = this;
    }

    protected override void Start()
    {
        base.Start();
        SetState(State, force: true);
    }

    void TrySetEnabledState(ComponentContainer? place)
    {
        if (place is Hand) SetState(InHandState);
        else if (place is Hook || (UseHookStateOnShelf && place is WorldSurface { Type: SurfaceType.Shelf }))
            SetState(OnHookState);
    }
}
