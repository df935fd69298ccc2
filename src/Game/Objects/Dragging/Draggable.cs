namespace Quarn.Objects;

/// <summary>Moves its owner with a finger: freely, or along one axis and within limits like a drawer.</summary>
public sealed class Draggable : VornComponent
{
    public enum Axis { X, Y }

    public enum MirrorDirection { Nope, OnMoveLeft, OnMoveRight }

    /// <summary>The direction in which the finger last moved fast.</summary>
    public enum HorizontalDirection { None, Right, Left }

    const float TurningSpeed = 475f; // Screen units a second.

    [Authored] public bool Enabled;

    /// <summary>
    /// The owner moves to the finger plus <see cref="DragOffset"/>. If false, it stays gripped where it was touched.
    /// </summary>
    [Authored] public bool CenterTouch = true;

    [Authored] public Vector2 DragOffset = new(0f, 1f);
    [Authored] public bool LockedX, LockedY;

    /// <summary>
    /// How far the owner may move to each side of <see cref="OriginalPosition"/>. An axis with both at 0 has no limits.
    /// </summary>
    [Authored] public float MinX, MaxX, MinY, MaxY;

    /// <summary>
    /// The finger is read in the space of <see cref="BaseLocalPositionOnThis"/>, and local positions are written.
    /// </summary>
    [Authored] public bool LocalSpace;

    [Authored] public Node? BaseLocalPositionOnThis;
    [Authored] public List<Node> Followers = [];
    [Authored] public float FollowerXOffset;

    /// <summary>Only the followers move.</summary>
    [Authored] public bool LockOnlyBase;

    [Authored] public Vector2 LerpTarget;
    [Authored] public float LerpSpeed = 3f;
    [Authored] public float LerpThreshold = 0.05f;
    [Authored] public bool AutoScrollingEnabled = true;
    [Authored] public MirrorDirection MirrorInDragDirection;

    /// <summary>A thing that mirrors scrolls the place only the way it faces, unless this is set.</summary>
    [Authored] public bool ScrollsBackwards;

    [Authored] public ParticleSystem? WhileHoldingParticles;
    [Authored] public bool ClearParticlesOnDrop;

    /// <summary>Shows frame 1 while the owner is dragged, and frame 0 otherwise.</summary>
    [Authored] public MeshAnimator? OnTouchAnimator;

    /// <summary>The character on this surface gets the drag's move and release events too.</summary>
    [Authored] public WorldSurface? PassDragEventsToSurface;

    readonly AutoScrolling autoScroll = new();
    Vector2 target, easingTarget, touchPoint, positionAtTouch;
    bool isOnlyPressed; // By a finger that has not moved yet, and so scrolls nothing.

    public event Action<Vector3>? OnMovedToPos;

    /// <summary>Raised with the old position minus the new one.</summary>
    public event Action<Vector3>? OnMovedDelta;

    public event Action<HorizontalDirection>? OnChangedHorizontalDirection;

    /// <summary>It is easing to a place, with or without a finger.</summary>
    [Authored] public bool LerpToTarget { get; private set; }

    /// <summary>The things being dragged, in the order in which they were taken.</summary>
    public static ListView<Draggable> CurrentlyDraggedObjects => new(InHands);

    /// <summary>Set by the owner while it follows the finger.</summary>
    public bool IsDragging { get; set; }

    public HorizontalDirection Direction { get; private set; }

    /// <summary>The owner's position when the scene started.</summary>
    public Vector2 StartPosition { get; set; }

    /// <summary>The owner's authored position, from its save record. The limits are measured from here.</summary>
    public Vector2 OriginalPosition { get; set; }

    static List<Draggable> InHands => Game.State<List<Draggable>>();

    bool IgnoresFingers => Owner.HasTag(Tag.LockManualDragging);

    /// <summary>
    /// The only direction in which the drag may scroll the place: the way a mirroring thing faces. Null for both.
    /// </summary>
    HorizontalDirection? Heading => MirrorInDragDirection == MirrorDirection.Nope || ScrollsBackwards ? null : Direction;

    /// <param name="distance">The squared distance; infinite when nothing is dragged.</param>
    public static bool TryGetClosestDraggableInfo(Vector2 referencePoint, out float distance, out Vector2 direction)
    {
        (distance, direction) = (float.PositiveInfinity, Vector2.Zero);
        foreach (var drag in InHands)
        {
            var way = drag.Node.Position2D - referencePoint;
            if (way.LengthSquared() <= distance) (distance, direction) = (way.LengthSquared(), way.Normalized);
        }
        return float.IsFinite(distance);
    }

    public override void Awake(ComponentContainer owner)
    {
        base.Awake(owner);
        easingTarget = LerpTarget;
    }

    public void Start()
    {
        target = StartPosition = PositionOf(Node);
        autoScroll.ShouldUseFastScrolling = Owner.HasTag(Tag.FastScroller);
    }

    public void SetTouchPoint(Vector2 screenPoint) => touchPoint = ToWorld(screenPoint);

    public void SetOnTouchTransformPos() => positionAtTouch = Node.Position2D;

    public void TouchStart()
    {
        if (IgnoresFingers) return;

        if (!InHands.Contains(this)) InHands.Add(this);
        (Owner as PlaysetObject)?.Touched = true;
        if (Owner is Item item && item.HasTag(Tag.FastScrollerWhenTappableOn))
            autoScroll.ShouldUseFastScrolling = item.Tappable.IsOn;

        if (Owner is not PlaysetObject thing) OnTouchAnimator?.Jump(1);
        else if (thing.CanShowHeldDrawing) ShowFrame(1);
    }

    public void TryMove(Touch touch)
    {
        if (IgnoresFingers) return;

        isOnlyPressed = !touch.HasMoved;
        var finger = ToWorld(touch.Position);
        if (LocalSpace) finger = (BaseLocalPositionOnThis ?? Node.Parent)?.PointToLocal(finger) ?? finger;

        var followsFinger = CenterTouch && Owner is not PlaysetObject { IsPushedAlong: true };
        var wanted = finger + (followsFinger ? DragOffset : positionAtTouch - touchPoint);
        target = new(Limit(wanted.X, OriginalPosition.X, MinX, MaxX), Limit(wanted.Y, OriginalPosition.Y, MinY, MaxY));
        TurnWith(touch);
        PassDragEventsToSurface?.PublicOnMove(touch);
    }

    public void ForceMovePos(Vector2 newPos) => target = newPos;

    /// <summary>Eases to a place in the world: to <see cref="LerpTarget"/> unless one is given.</summary>
    public void LerpTo(bool ease, Vector2 place = default)
    {
        LerpToTarget = ease;
        easingTarget = place == default ? LerpTarget : place;
    }

    public bool HasLerpedToTarget(Axis axis, Vector2 place = default) =>
        MathF.Abs((Node.Position2D - (place == default ? easingTarget : place))[(int)axis]) < LerpThreshold;

    /// <summary>Scrolls the place as if the thing were dragged there.</summary>
    public void AutoScroll(Vector2 targetPos) => autoScroll.AutoScroll(targetPos, Heading);

    public void Update(float dt)
    {
        if (!Enabled || !(IsDragging || LerpToTarget)) return;

        if (WhileHoldingParticles is { IsPlaying: false }) WhileHoldingParticles.Play();

        var before = Node.Position;
        if (!IsDragging) target = PositionOf(Node);
        if (AutoScrollingEnabled && !isOnlyPressed) target = autoScroll.AutoScroll(target, Heading);
        if (LerpToTarget) Ease(dt);

        if (!LockOnlyBase) Place(Node, target);
        foreach (var follower in Followers) Place(follower, target with { X = target.X - FollowerXOffset });

        OnMovedDelta?.Invoke(before - Node.Position);
        OnMovedToPos?.Invoke(Node.Position);
    }

    public void Release()
    {
        LeaveHand();
        if (IgnoresFingers) return;

        if (ClearParticlesOnDrop) WhileHoldingParticles?.Clear();
        WhileHoldingParticles?.Stop();
        ShowFrame(0);
        PassDragEventsToSurface?.PublicOnRelease();
    }

    /// <summary>Leaves the list of dragged things, and stops scrolling the place.</summary>
    public void LeaveHand()
    {
        InHands.Remove(this);
        isOnlyPressed = false;
        autoScroll.StopAutoScrolling();
    }

    internal Vector2 PositionOf(Node node) => LocalSpace ? node.LocalPosition.XY : node.Position2D;

    static Vector2 ToWorld(Vector2 screenPoint) => Game.MainCamera!.ScreenToWorld(screenPoint);

    static float Limit(float value, float middle, float below, float above) =>
        below == 0f && above == 0f ? value : MathF.Max(middle - below, MathF.Min(value, middle + above));

    void Ease(float dt)
    {
        var hasArrived = (LockedX || HasLerpedToTarget(Axis.X)) && (LockedY || HasLerpedToTarget(Axis.Y));
        if (hasArrived)
        {
            LerpTo(false);
            if (!IsDragging) autoScroll.StopAutoScrolling(); // Without a drag there will be no release to stop it.
            return;
        }

        var next = Maths.Lerp(Node.Position2D, easingTarget, LerpSpeed * dt);
        target = LocalSpace && Node.Parent is { } parent ? parent.PointToLocal(next) : next;
    }

    void Place(Node node, Vector2 place)
    {
        var now = PositionOf(node);
        var next = new Vector2(LockedX ? now.X : place.X, LockedY ? now.Y : place.Y);
        if (LocalSpace) node.LocalXY = next;
        else node.Position2D = next;
    }

    void TurnWith(Touch touch)
    {
        var speed = touch.Movement.X / Clock.StepSeconds;
        var direction = speed > 0f ? HorizontalDirection.Right : HorizontalDirection.Left;
        if (MathF.Abs(speed) <= TurningSpeed || direction == Direction) return;

        Direction = direction;
        OnChangedHorizontalDirection?.Invoke(direction);
        if (MirrorInDragDirection == MirrorDirection.Nope || Owner is not PlaysetObject { ScaleComponent: var scale }) return;

        var mirrored = (direction == HorizontalDirection.Left) == (MirrorInDragDirection == MirrorDirection.OnMoveLeft);
        if (scale.Mirrored != mirrored) scale.Mirror(mirrored);
    }

    void ShowFrame(int frame)
    {
        if (OnTouchAnimator is null) return;

        OnTouchAnimator.Jump(frame);
        Node.Get<OnTouchAnimationExtender>()?.Jump(frame);
    }
}
