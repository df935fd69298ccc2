/*
 * Builds two full sets of angles and areas when created, one read from the item and one with the
 * authored replacements laid over it, and copies the matching set onto the item whenever its
 * toggle switches. The ground area is swapped separately, because depth sorting may use the same
 * area and the item's foot may have to stay where it is. Apart from the shapes, a container tagged
 * BlockTapOnContents disables the item's toggle on attaching and enables it again on detaching.
 */
namespace Quarn.Behaviours;

/// <summary>Gives the item on its node another shape while it is on, as an umbrella. What is not set stays as it is.</summary>
public sealed class ReplaceCollisionAreasOnTap : Component
{
    /// <summary>
    /// Only null means not set: an authored 0 replaces the item's angle with 0.
    /// </summary>
    [Authored] public float? OnGroundRotationNew, OnShelfRotationNew, TouchRotationNew, ContainerRotationNew, StackRotationNew;
    [Authored] public CollisionArea? TouchAreaNew, WorldCollisionAreaNew, ContainerDetectionAreaNew;

    Item item = null!;
    Shape shapeWhileOff, shapeWhileOn;

    // In a hand, in a container or on a hook, the holder decides where the item is.
    bool StandsByItself => item.Holder is null or WorldSurface;

    /// <summary>Whether the shape that the item would take is too wide for the container that it lies in.</summary>
    public bool IsTooWideToSwitch(bool on) =>
        Node.Parent?.Get<Container>()?.ContainerArea is { } room
        && room.WorldRect.Width < (on ? shapeWhileOn : shapeWhileOff).Ground?.WorldRect.Width;

    protected override void Created()
    {
        item = Node.Need<Item>();
        // Has to be read before the first switch, since OnSwitched overwrites these same
        // properties and the shape for off could not be recovered from them later.
        var off = new Shape(
            item.OnGroundRotation, item.OnShelfRotation, item.TouchRotation,
            item.Attachable.ContainedRotationAngle, item.Attachable.StackedRotationAngle,
            Node.Get<TouchInputParser>()?.CBArea, item.WorldCollisionDetector.GroundCollisionBox,
            item.Attachable.AttachDetectionArea);
        shapeWhileOff = off;
        shapeWhileOn = new(
            OnGroundRotationNew ?? off.OnGround, OnShelfRotationNew ?? off.OnShelf, TouchRotationNew ?? off.Touched,
            ContainerRotationNew ?? off.Contained, StackRotationNew ?? off.Stacked,
            TouchAreaNew ?? off.Touch, WorldCollisionAreaNew ?? off.Ground, ContainerDetectionAreaNew ?? off.Detection);
    }

    protected override void TurnedOn()
    {
        item.Tappable.OnSwitched += OnSwitched;
        item.Attachable.OnAttachToContainer += AttachToContainer;
        item.Attachable.OnDetachFromContainer += DetachFromContainer;
    }

    protected override void TurnedOff()
    {
        item.Tappable.OnSwitched -= OnSwitched;
        item.Attachable.OnAttachToContainer -= AttachToContainer;
        item.Attachable.OnDetachFromContainer -= DetachFromContainer;
    }

    void OnSwitched(bool silently, bool remotely)
    {
        // Relies on IsOn already holding the new state when OnSwitched is raised.
        var shape = item.Tappable.IsOn ? shapeWhileOn : shapeWhileOff;
        item.OnGroundRotation = shape.OnGround;
        item.OnShelfRotation = shape.OnShelf;
        item.TouchRotation = shape.Touched;
        item.Attachable.ContainedRotationAngle = shape.Contained;
        item.Attachable.StackedRotationAngle = shape.Stacked;
        item.Attachable.AttachDetectionArea = shape.Detection;
        if (item.Tappable.IsOn && ContainerDetectionAreaNew is not null && item.HasTag(Tag.Paper))
            item.Attachable.Hangable = true;

        item.TouchParser?.CBArea = shape.Touch;
        if (TouchAreaNew is not null) item.TouchParser?.ActivateDefaultTouchArea();

        // A loaded item already stands where its shape belongs.
        var settles = !silently && StandsByItself;
        // If the shape has no ground area, the detector and the depth sorting keep the one they
        // have.
        if (shape.Ground is { } ground) SwitchWorldCollisionArea(ground, keepFoot: settles);
        if (settles && !item.IsInTheAir && !LoadingManager.ScreenIsFading) item.BoxCastDown();
    }

    void SwitchWorldCollisionArea(CollisionArea next, bool keepFoot)
    {
        var old = item.WorldCollisionDetector.GroundCollisionBox;
        // Sorting follows only if it used the old ground area; a different sort area is left
        // alone.
        if (item.DepthSorting.SortArea == old) item.DepthSorting.ChangeSortArea(next);
        item.WorldCollisionDetector.GroundCollisionBox = next;
        // Shifts the node by the difference between the lower edges, so that the new area's bottom
        // lands where the old one's was: with the old edge at 2.0 and the new one at 1.5, Y grows
        // by 0.5.
        if (keepFoot && old is not null) Node.Y += old.WorldRect.Min.Y - next.WorldRect.Min.Y;
    }

    void AttachToContainer(Container container)
    {
        if (container.HasTag(Tag.BlockTapOnContents)) item.Tappable.MyEnabled = false;
    }

    void DetachFromContainer(Container container)
    {
        if (container.HasTag(Tag.BlockTapOnContents)) item.Tappable.MyEnabled = true;
    }

    readonly record struct Shape(
        float OnGround, float OnShelf, float Touched, float Contained, float Stacked,
        CollisionArea? Touch, CollisionArea? Ground, CollisionArea? Detection);
}
