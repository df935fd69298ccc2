namespace Quarn.Attachment;

/// <summary>Holds one hanging item, which is attached to it. The node is the tip, and has no other children.</summary>
public class Hook : ComponentContainer, IAttachTarget
{
    [Authored] public bool CanHangClothes = true;

    /// <summary>Items that are not clothes may hang here.</summary>
    [Authored] public bool CanHangMisc = true;

    [Authored] public float AdditionToHangRotation;

    /// <summary>The area that a released item must touch. Without one, the item must cover the tip.</summary>
    [Authored] public CollisionArea? HookArea;

    [Authored] public Node? DisableWhenHasObject;

    /// <summary>The hook takes items even when scenery covers it.</summary>
    [Authored] public bool IgnoreBlockerAreas;

    [Authored] public PlayRandomClip OnHangSound = new();
    [Authored] public PlayRandomClip OnUnhangSound = new();

    public event AttachDelegate? OnHangObject, OnUnhangObject;

    [Reported] public bool IsVacant => Node.Children.Count == 0;

    Vector2? IAttachTarget.Middle => Node.Position2D;

    TargetKind IAttachTarget.Kind => TargetKind.Hook;

    /// <summary>Whether the item is of a kind that may hang here, and holds nothing that would spill.</summary>
    public bool Accepts(Item item) =>
        item.Attachable.Hangable && (item.ClothingComponent.Enabled ? CanHangClothes : CanHangMisc)
        && !WouldSpill(item) && item.Attachable.HasAllowingTagSet(this);

    /// <summary>Whether the thing would hang here if it were near enough.</summary>
    public bool HasPlaceFor(AttachableComponent thing) =>
        thing.Owner is Item item && IsVacant && Accepts(item) && (IgnoreBlockerAreas || !thing.IsBlockedFrom(this))
        && Immersion.BatherAround(Node) is null;

    bool IAttachTarget.Wants(AttachableComponent thing) => IsWithinReach(thing) && HasPlaceFor(thing);

    bool IAttachTarget.IsBehindPeople(AttachableComponent thing) =>
        thing.WouldVanishAt(Node, thing.HangTransform, AngleOf(thing), ItemAnimator.StateEnum.Hanging);

    protected virtual void HangObject(ComponentContainer newObject)
    {
        if (newObject is not Item item) return;

        item.ScaleComponent.Mirror(false);
        item.Attachable.SnapToParent(item.Attachable.HangTransform, AngleOf(item.Attachable));
        if (!item.IsSettling && IsLive) Run(SoundWhenHanging(item));
        item.Attachable.SafeAnimate(ItemAnimator.StateEnum.Hanging);
        DisableWhenHasObject?.Active = false;
        OnHangObject?.Invoke(item);
    }

    protected virtual void UnhangObject(ComponentContainer obj)
    {
        DisableWhenHasObject?.Active = IsVacant; // Another finger may have hung the next item in this step.
        OnUnhangObject?.Invoke(obj);
        if (!LoadingManager.ScreenIsFading) OnUnhangSound.Play();
    }

    protected override void Created()
    {
        base.Created();

        // Never unsubscribed: a hook may be hidden while its item is loaded.
        DepthSorting.OnAttachPost += HangObject;
        DepthSorting.OnDetachPost += UnhangObject;
    }

    static bool WouldSpill(Item item) =>
        item is { MyContainers: [{ IsStack: true, HasContent: true }, ..] } or { ItemSurface.HasLoad: true };

    float AngleOf(AttachableComponent thing) => thing.HangRotation + AdditionToHangRotation;

    bool IsWithinReach(AttachableComponent thing) =>
        HookArea is null ? thing.AttachDetectionArea?.Contains(Node.Position2D) == true : thing.Touches(HookArea);

    IEnumerator<Wait> SoundWhenHanging(Item item)
    {
        while (item.Exists() && item.Falling) yield return Wait.NextStep;
        if (item.Holder == this) OnHangSound.Play();
    }
}
