namespace Quarn.Attachment;

/// <summary>Holds one magnetic item, which is attached to it. The node has no other children.</summary>
public class Magnet : ComponentContainer, IAttachTarget
{
    /// <summary>The area that a released item must touch.</summary>
    [Authored] public CollisionArea? MagnetArea;

    /// <summary>Every item turns to <see cref="ForcedRotation"/> instead of its own angle.</summary>
    [Authored] public bool ForceRotation;

    [Authored] public float ForcedRotation;
    [Authored] public PlayRandomClip OnAttachSound = new();

    [Reported] public bool IsVacant => Node.Children.Count == 0;

    Vector2? IAttachTarget.Middle => Node.Position2D;

    TargetKind IAttachTarget.Kind => TargetKind.Magnet;

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (MagnetArea is null) complain($"{Node.Name} is missing it's magnet area!");
    }

    public bool Accepts(AttachableComponent thing) => thing.Magnetic && thing.HasAllowingTagSet(this);

    bool IAttachTarget.Wants(AttachableComponent thing) =>
        Accepts(thing) && thing.Touches(MagnetArea) && (IsVacant || (thing.DetachPreviouslyAttached && CanLetGo()));

    bool IAttachTarget.IsBehindPeople(AttachableComponent thing) =>
        thing.WouldVanishAt(Node, thing.MagnetTransform, AngleOf(thing), ItemAnimator.StateEnum.Held);

    void IAttachTarget.Take(AttachableComponent thing)
    {
        if (!IsVacant) LetGo(Node.Children[0].Need<PlaysetObject>());
        thing.Owner.AttachTo(Node, processLater: true);
    }

    protected virtual void AttachObject(ComponentContainer newObject)
    {
        if (newObject is not PlaysetObject { Attachment: { } thing }) return;

        thing.SnapToParent(thing.MagnetTransform, AngleOf(thing));
        thing.SafeAnimate(ItemAnimator.StateEnum.Held);
        thing.Magnimate(ItemAnimator.StateEnum.Held);
        if (!newObject.IsSettling) OnAttachSound.Play();
    }

    protected virtual void DetachObject(ComponentContainer obj)
    {
        if (obj is PlaysetObject { Holder: not Magnet } left) left.Attachment?.Magnimate(ItemAnimator.StateEnum.Default);
    }

    protected override void Created()
    {
        base.Created();

        // Never unsubscribed: the magnets of an open fridge door are hidden while their items are loaded.
        DepthSorting.OnAttachPost += AttachObject;
        DepthSorting.OnDetachPost += DetachObject;
    }

    float AngleOf(AttachableComponent thing) => ForceRotation ? ForcedRotation : thing.MagnetRotation;

    void LetGo(PlaysetObject replaced)
    {
        var offset = replaced.Footprint.Center.X - Node.X;
        replaced.Detach();
        replaced.Node.X += 2f * offset; // A length further out, or the two items would hide each other.
        replaced.BoxCastDown();
    }

    bool CanLetGo()
    {
        if (Node.Children.Count == 1) return Node.Children[0].Get<PlaysetObject>() is { Falling: false };

        Log.Warning(
            "this part of the attach-code was made for tractor tools and might break with more than 1 child. Please fix me.");
        return false;
    }
}
