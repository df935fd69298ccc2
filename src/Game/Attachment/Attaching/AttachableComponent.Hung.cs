namespace Quarn.Attachment;

// How the thing hangs on a hook or sticks to a magnet. Each pivot is a child of the thing.
public sealed partial class AttachableComponent
{
    const float HalfHidden = 0.5f;

    [Authored] public Node? HangTransform;
    [Authored] public float HangRotation;

    [Authored] public bool Magnetic { get => field && !Suspension.IsLocked; set; }
    [Authored] public Node? MagnetTransform;
    [Authored] public float MagnetRotation;

    /// <summary>Frame 0 lies about, and frame 1 is on a magnet.</summary>
    [Authored] public MeshAnimator? MagnetAnimator;

    /// <summary>The thing pushes another one off a magnet, as one tractor tool replaces the next.</summary>
    [Authored] public bool DetachPreviouslyAttached;

    public void Magnimate(ItemAnimator.StateEnum state) => MagnetAnimator?.Jump((int)state);

    /// <summary>Glides until the pivot is on the parent's origin. A loaded thing keeps its saved place, if it has one.</summary>
    public void SnapToParent(Node? pivot, float angle)
    {
        if (Owner is not PlaysetObject thing || (thing.IsLoading && Node.LocalXY != Vector2.Zero)) return;

        thing.Motions.MoveToPivotAndRotate(angle, pivot?.LocalXY ?? Vector2.Zero);
    }

    /// <summary>Whether people would hide most of the thing if it hung there by this pivot, in this pose.</summary>
    public bool WouldVanishAt(Node place, Node? pivot, float angle, ItemAnimator.StateEnum pose)
    {
        if (Owner is not PlaysetObject thing || pivot is null) return false;

        var people = new Fronts();
        foreach (var person in Character.AllInScene) people.Add(person.Node, height: 0f, nearerThan: place.Z);

        var drawing = Silhouette.BodyOf(thing);
        using var hanging = new Trial(Node);
        using var unlifted = new Trial(drawing);
        Node.LocalAngle = angle;
        Node.Position2D += place.Position2D - pivot.Position2D;
        drawing.LocalScale = thing.OriginalScale;
        var carried = (thing as Item)?.Animator?.State ?? default;
        SafeAnimate(pose); // Clothes are folded until they hang.
        var hidden = drawing.DrawnBounds() is { Rect: var box } ? people.ShareOver(box, float.PositiveInfinity, drawing) : 0f;
        SafeAnimate(carried);
        return hidden > HalfHidden;
    }

    void CheckPivots()
    {
        if (Hangable && HangTransform is null) Log.Error($"{Node.Name} has no hangable transform!");
        if (Magnetic && MagnetTransform is null) Log.Error($"{Node.Name} has no magnetic transform!");
    }
}
