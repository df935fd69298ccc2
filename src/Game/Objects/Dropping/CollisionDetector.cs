namespace Quarn.Objects;

/// <summary>A thing's footprint: what it may stand on, and where it would stand there.</summary>
public sealed class CollisionDetector : VornComponent
{
    const float EdgeMargin = 0.05f; // Of the thing's width, so that it never stands on the very brink.

    /// <summary>Its bottom edge stands on surfaces.</summary>
    [Authored] public CollisionArea? GroundCollisionBox;

    [Authored] public CollisionArea? AltWidthCollisionBox;

    /// <summary>What counts as a surface for this thing.</summary>
    [Authored] public LayerFlags LayerMask;

    LayerFlags originalMask;

    public PlaysetObject Thing => (PlaysetObject)Owner;

    /// <summary>The upright rectangle around the ground box, as the thing is placed just now.</summary>
    public Rect Footprint => GroundCollisionBox!.WorldRect;

    public override void Awake(ComponentContainer owner)
    {
        base.Awake(owner);
        originalMask = LayerMask;
    }

    /// <summary>
    /// Searches below, then above, then both again from inside the place, until the owner takes one of the finds.
    /// </summary>
    public void SmartCollide()
    {
        if (GroundCollisionBox is null) return;

        var search = new DropSearch(this);
        var isTaken = Offer(clamp: false, up: false) || Offer(clamp: false, up: true)
            || Offer(clamp: true, up: false) || Offer(clamp: true, up: true);
        if (!isTaken) Owner.DepthSorting.Sort();

        bool Offer(bool clamp, bool up)
        {
            var hits = search.Run(clamp, up);
            return hits.Length > 0 && Thing.IsLive && Thing.FindRelevantSurface(hits, up);
        }
    }

    public CollisionArea? GetWidthTestArea() => AltWidthCollisionBox ?? GroundCollisionBox;

    public bool IsInLayerMask(Node node) => LayerMask.Holds(node.Layer);

    public void ModifyLayermask(bool setState, bool applyToOriginal, LayerFlags layersToChange)
    {
        LayerMask = setState ? LayerMask | layersToChange : LayerMask & ~layersToChange;
        if (applyToOriginal) originalMask = setState ? originalMask | layersToChange : originalMask & ~layersToChange;
    }

    public void ResetToOriginalLayermask() => LayerMask = originalMask;

    /// <summary>Nothing lands on itself or on what it carries.</summary>
    public bool IsAllowedToAttach(ComponentContainer place) =>
        !place.Node.IsWithin(Node)
        && (place is not WorldSurface surface || surface.IsAllowedToAttach(Thing))
        && place.AcceptsTagsOf(Owner);

    /// <summary>How far the thing's pivot lies above the bottom of an area, by default its ground box.</summary>
    public float GetOffsetYToTransformWorldPosY(CollisionArea? area = null) => Node.Y - (area?.WorldRect ?? Footprint).Min.Y;

    /// <summary>
    /// Where the thing stands at the point's height: at its present x, or as near as the collider's ends allow.
    /// </summary>
    public Vector2 GetClampedPosition(Collider collider, Vector2 point, CollisionArea? area = null, bool isMirrored = false) =>
        GetNonStrictClampedPosition(collider, point, EdgeMargin, area, isMirrored);

    /// <param name="margin">The share of its width by which it is set back from an end that it overhangs.</param>
    public Vector2 GetNonStrictClampedPosition(
        Collider collider, Vector2 point, float margin, CollisionArea? area = null, bool isMirrored = false)
    {
        var (box, room) = (area?.WorldRect ?? Footprint, collider.Bounds);
        var (near, far) = isMirrored ? (box.Max.X, box.Min.X) : (box.Min.X, box.Max.X);
        var (toFarEnd, toNearEnd, setBack) = (room.Max.X - far, room.Min.X - near, margin * box.Width);

        // A thing that is wider than the collider covers it instead.
        var shift = box.Width > room.Width
            ? toFarEnd > 0f ? toFarEnd + setBack : toNearEnd < 0f ? toNearEnd - setBack : 0f
            : toFarEnd < 0f ? toFarEnd - setBack : toNearEnd > 0f ? toNearEnd + setBack : 0f;

        // A rug stands by its back edge, and its front must not hang over the front of the floor.
        var (reachesForward, y) = (box.Min.Y - Node.Y, point.Y + Node.Y - box.Min.Y);
        return new(Node.X + shift, reachesForward > 0f && reachesForward < room.Height ? MathF.Max(y, room.Min.Y) : y);
    }

    /// <summary>The same for a thing that comes from the point's x.</summary>
    public Vector2 GetClampedPositionOverrideX(Collider collider, Vector2 point, CollisionArea? area = null)
    {
        using var trial = new Trial(Node);
        Node.X = point.X;
        return GetClampedPosition(collider, point, area);
    }

    /// <summary>The footprint that the thing would have if it stood on the collider at the point's height.</summary>
    public Rect FootprintOn(Collider collider, Vector2 point)
    {
        var (footprint, way) = (Footprint, GetClampedPosition(collider, point) - Node.Position2D);
        return new(footprint.Min + way, footprint.Max + way);
    }

    /// <summary>Where the thing's pivot is when its foot stands on this point of a slope.</summary>
    public Vector2 GetPositionWithTopEdgePositionY(Collider collider, Vector2 point) =>
        collider is PolygonCollider slope && TopEdge.Over(slope, point.X) is not null
            ? point with { Y = point.Y + GetOffsetYToTransformWorldPosY() }
            : point;
}
