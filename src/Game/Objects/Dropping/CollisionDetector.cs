namespace Quarn.Objects;

/// <summary>A thing's footprint: what it may stand on, and where it would stand there.</summary>
public sealed class CollisionDetector : VornComponent
{
    const float EdgeMargin = 0.05f; // How far a thing is set back from a surface's end, as a share of its width.
    const float ReachOfHands = 0.5f; // Beyond a person's footprint, to each side.

    /// <summary>The area whose bottom edge stands on surfaces.</summary>
    [Authored] public CollisionArea? GroundCollisionBox;

    [Authored] public CollisionArea? AltWidthCollisionBox;

    /// <summary>What counts as a surface for this thing.</summary>
    [Authored] public LayerFlags LayerMask;

    LayerFlags originalMask;

    public PlaysetObject Thing => (PlaysetObject)Owner;

    /// <summary>The upright rectangle around the ground box, as the thing is placed just now.</summary>
    public Rect Footprint => GroundCollisionBox!.WorldRect;

    /// <summary>The footprint that the thing has when it is turned as it stands.</summary>
    public Rect UprightFootprint
    {
        get
        {
            if (Node.LocalAngle == Thing.SurfaceRotation) return Footprint;

            using var trial = new Trial(Node);
            Node.LocalAngle = Thing.SurfaceRotation;
            return Footprint;
        }
    }

    /// <summary>The upright rectangle around the thing and all that it carries.</summary>
    public Rect BoxWithLoad => GetBoxWithLoadBelow(float.PositiveInfinity);

    /// <summary>The footprint, widened by a person's hands, or by those of all who sit on the thing.</summary>
    Rect FootprintWithHands
    {
        get
        {
            var foot = Footprint;
            if (Thing is IPerson) return Rect.Around(foot.Center, foot.Size + new Vector2(2f * ReachOfHands, 0f));

            foreach (var carried in Owner.DepthSorting.AttachedBases)
                if (carried is IPerson and PlaysetObject { WorldCollisionDetector.FootprintWithHands: var sitter })
                    foot = foot.Including(sitter);
            return foot;
        }
    }

    public override void Awake(ComponentContainer owner)
    {
        base.Awake(owner);
        originalMask = LayerMask;
    }

    /// <summary>
    /// Looks for a surface below, then above, then both again from inside the place, until the owner accepts one.
    /// </summary>
    public void SmartCollide(FallPurpose purpose)
    {
        if (GroundCollisionBox is null || WaterSlide.TryCatch(Thing)) return;

        var search = new DropSearch(this, purpose);
        if (Offer(clamp: false, up: false) || Offer(clamp: false, up: true)) return;

        var start = Node.Position2D;
        Node.X = search.InsideEnds();
        if (!Offer(clamp: true, up: false) && !Offer(clamp: true, up: true)) Owner.DepthSorting.Sort();
        if (Node.X != start.X) Thing.Fall.RestartFrom(start);

        bool Offer(bool clamp, bool up)
        {
            var hits = search.Run(clamp, up);
            return hits.Length > 0 && Thing.IsLive && Thing.FindRelevantSurface(hits, up, purpose);
        }
    }

    /// <summary>The upright rectangle around the thing and what it carries that reaches down to this height.</summary>
    public Rect GetBoxWithLoadBelow(float height)
    {
        var box = GetWidthTestArea()!.WorldRect;
        foreach (var carried in Owner.DepthSorting.AttachedBases)
            if (carried is PlaysetObject { Node.ActiveInTree: true } load
                && load.WorldCollisionDetector.GetWidthTestArea() is { WorldRect: var its } && its.Min.Y <= height)
                box = box.Including(its);
        return box;
    }

    public CollisionArea? GetWidthTestArea() => AltWidthCollisionBox ?? GroundCollisionBox;

    public bool IsInLayerMask(Node node) => LayerMask.Holds(node.Layer);

    public void ModifyLayermask(bool setState, bool applyToOriginal, LayerFlags layersToChange)
    {
        LayerMask = setState ? LayerMask | layersToChange : LayerMask & ~layersToChange;
        if (applyToOriginal) originalMask = setState ? originalMask | layersToChange : originalMask & ~layersToChange;
    }

    public void ResetToOriginalLayermask() => LayerMask = originalMask;

    /// <summary>Whether the thing may land on this container. It never lands on itself or on what it carries.</summary>
    public bool IsAllowedToAttach(ComponentContainer place, FallPurpose purpose = default) =>
        !place.Node.IsWithin(Node) && purpose.Allows(place)
        && (place is not WorldSurface surface || surface.IsAllowedToAttach(Thing))
        && place.AcceptsTagsOf(Owner);

    /// <summary>How far the thing's pivot lies above the bottom of an area, by default its ground box.</summary>
    public float GetOffsetYToTransformWorldPosY(CollisionArea? area = null) => Node.Y - (area?.WorldRect ?? Footprint).Min.Y;

    /// <summary>
    /// Where the thing stands at the point's height: at its present x, or as near as the collider's ends allow.
    /// </summary>
    public Vector2 GetClampedPosition(Collider collider, Vector2 point, CollisionArea? area = null, bool isMirrored = false) =>
        GetNonStrictClampedPosition(collider, point, EdgeMargin, area, isMirrored);

    /// <summary>
    /// <param name="margin">How far the thing is set back from an end that it overhangs, as a share of its width.</param>
    /// </summary>
    public Vector2 GetNonStrictClampedPosition(
        Collider collider, Vector2 point, float margin, CollisionArea? area = null, bool isMirrored = false)
    {
        var (box, room) = (area?.WorldRect ?? Footprint, RoomOn(collider));
        var (near, far) = isMirrored ? (box.Max.X, box.Min.X) : (box.Min.X, box.Max.X);
        var toFarEnd = room.Max.X - far;
        var toNearEnd = room.Min.X - near;
        var setBack = margin * box.Width;

        // A thing is shifted until it is inside the collider or, if it is wider, until it covers the collider.
        var shift = (IsWider: box.Width > room.Width, ToFarEnd: toFarEnd, ToNearEnd: toNearEnd) switch
        {
            { IsWider: true, ToFarEnd: > 0f } => toFarEnd + setBack,
            { IsWider: true, ToNearEnd: < 0f } => toNearEnd - setBack,
            { IsWider: false, ToFarEnd: < 0f } => toFarEnd - setBack,
            { IsWider: false, ToNearEnd: > 0f } => toNearEnd + setBack,
            _ => 0f,
        };

        // A rug's foot is its back edge, so its front is kept from hanging over the front of the floor.
        var reachesForward = box.Min.Y - Node.Y;
        var y = point.Y + Node.Y - box.Min.Y;
        return new(Node.X + shift, reachesForward > 0f && reachesForward < room.Height ? MathF.Max(y, room.Min.Y) : y);
    }

    /// <summary>Like <see cref="GetClampedPosition"/>, but from the point's x instead of the thing's own.</summary>
    public Vector2 GetClampedPositionOverrideX(Collider collider, Vector2 point, CollisionArea? area = null)
    {
        using var trial = new Trial(Node);
        Node.X = point.X;
        return GetClampedPosition(collider, point, area);
    }

    /// <summary>The footprint that the thing would have if it stood on the collider at the point's height.</summary>
    public Rect FootprintOn(Collider collider, Vector2 point) =>
        Footprint.MovedBy(GetClampedPosition(collider, point) - Node.Position2D);

    /// <summary>Where the thing's pivot is once it has come straight down onto a slope, or to this point in it.</summary>
    public Vector2 GetPositionWithTopEdgePositionY(Collider collider, Vector2 point) =>
        collider is PolygonCollider slope && TopEdge.Over(slope, Node.X) is { } edge
            ? new(Node.X, MathF.Min(MathF.Max(point.Y, Footprint.Min.Y), edge.Height) + GetOffsetYToTransformWorldPosY())
            : point;

    // Where on a collider the thing may stand: at the ends of the place, hands stay in the picture.
    Rect RoomOn(Collider collider)
    {
        var (room, foot, seen) = (collider.Bounds, Footprint, FootprintWithHands);
        if (seen == foot || ScrollingBackground.GetInstance()?.Range is not { } place) return room;

        var left = MathF.Max(room.Min.X, place.LeftMostClampX + foot.Min.X - seen.Min.X);
        var right = MathF.Min(room.Max.X, place.RightMostClampX + foot.Max.X - seen.Max.X);
        return right - left < foot.Width ? room : new(room.Min with { X = left }, room.Max with { X = right });
    }
}
