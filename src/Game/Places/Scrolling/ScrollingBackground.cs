namespace Quarn.Places;

/// <summary>
/// Owns the camera of a location: it follows the finger, stays inside the place, and moves and shakes on request.
/// </summary>
public sealed class ScrollingBackground : ComponentContainer, ILateUpdate
{
    const float ForcedMoveSeconds = 1f;

    /// <summary>The area that takes drags. The view never shows anything to its left or right.</summary>
    [Authored] public CollisionArea TouchArea = null!;

    /// <summary>Things released outside this area are moved back into it.</summary>
    [Authored] public CollisionArea ClampArea = null!;

    /// <summary>The touch and clamp areas once the place's hidden part is open, if it has one.</summary>
    [Authored] public CollisionArea? AlternativeTouchArea, AlternativeClampArea;

    /// <summary>How far the view moves on when the hidden part opens.</summary>
    [Authored] public float RevealAreaDistance = 2f;

    /// <summary>The camera's height from the left end of the place (0) to its right end (1).</summary>
    [Authored] public Curve? CameraPosYCurve;

    [Authored] public List<DragThreshold> SlowDragThresholds = [];

    /// <summary>Called when the running forced move ends, and then forgotten.</summary>
    public Action? OnCurrentForceMoveCameraComplete;

    readonly ScrollFinger finger;
    readonly Fallthrough fallthrough;
    readonly SlowDrag slowDrag = new();
    TouchInputParser parser = null!;
    ScrollRange? defaultRange, alternativeRange;
    (float From, float To, float StartTime)? forcedMove;
    CameraShake shake;
    float screenWidth;

    public ScrollingBackground()
    {
        finger = new(this);
        fallthrough = new(finger);
        DepthSorting.SortingType = DepthSort.SortType.None;
    }

    public event Action? OnBackGroundTap;

    public ScrollRange Range => ShouldUseAlternativeAreas ? alternativeRange! : DefaultRange;

    public bool ShouldUseAlternativeAreas { get; private set; }

    /// <summary>What the camera shows of the world.</summary>
    public Rect View => Game.MainCamera!.WorldRect;

    public float CameraOffsetY { get; set; }

    /// <summary>Whether a finger drags the place. One that rests no longer does.</summary>
    public bool HasTouch => finger.IsPulling;

    public bool HasLockedScrolling { get; private set; }

    public bool IsForceMovingCamera => forcedMove is not null;

    public bool IsShaking => shake.StopTime > Game.Time.Now;

    /// <summary>The auto-scroller of the dragged thing that scrolls the place now, if any.</summary>
    public AutoScrolling? AutoScrollController { get; private set; }

    /// <summary>How far the camera will still rise in this step, to meet its curve.</summary>
    internal float HeightToMakeUp => GetCameraPosYFromCurve() + CameraOffsetY - CameraNode.Y;

    protected override int UpdateOrder => StepOrders.Things;

    static Node CameraNode => Game.MainCamera!.Node;

    ScrollRange DefaultRange => defaultRange ??= new(TouchArea, ClampArea);

    /// <summary>The scene's background; null in scenes that do not scroll.</summary>
    public static ScrollingBackground? GetInstance() => Game.State<Present>().Background.OrNull();

    public float GetDefaultAreaScrolledPercentage() => DefaultRange.ScrolledShare(View);

    public float GetAltAreaScrolledPercentage() => (alternativeRange ?? DefaultRange).ScrolledShare(View);

    /// <summary>The higher of the heights at the two edges of the view, so that the view never sinks into a hill.</summary>
    public float GetCameraPosYFromCurve() => CameraPosYCurve is { } curve
        ? MathF.Max(curve.Evaluate(DefaultRange.ShareAt(View.Min.X)), curve.Evaluate(DefaultRange.ShareAt(View.Max.X)))
        : 0f;

    /// <inheritdoc cref="SlowDrag.DivisorAt"/>
    public float GetDragThresholdValue() => slowDrag.DivisorAt(CameraNode.X, SlowDragThresholds);

    public float GetCurrentShakeMod() => shake.StrengthAt(Game.Time.Now);

    public void SetCameraPosClampedToScene(float x, float y) => CameraNode.Position2D = new(Range.KeepInside(x, View.Width), y);

    /// <summary>Moves the place to the right, and so the camera to the left. Returns the distance really moved.</summary>
    public float MoveIt(float move)
    {
        var before = CameraNode.X;
        var divisor = GetDragThresholdValue();
        SetCameraPosClampedToScene(before - (divisor == 0f ? move : move / divisor), CameraNode.Y);
        return before - CameraNode.X;
    }

    public void OnPick(Touch touch, bool inside) => finger.Pick();

    public void OnMove(Touch touch, bool inside) => finger.Move(touch);

    public void OnRelease(Touch touch, bool inside) => finger.Release(touch);

    /// <summary>Glides to a stop from this speed, in world units a step.</summary>
    public void StopMoving(float speed) => finger.Glide(speed);

    public void OnTap() => OnBackGroundTap?.Invoke();

    /// <summary>
    /// Lets drags that begin on this parser scroll the place, unless it is tap-only or its releases are watched.
    /// </summary>
    public static void RegisterFallthrough(TouchInputParser? other)
    {
        if (other is { IsTapOnly: false, IsReleaseWatched: false }) GetInstance()?.fallthrough.Watch(other);
    }

    public static void ReleaseFallthrough(TouchInputParser? other)
    {
        if (other is not null) GetInstance()?.fallthrough.Forget(other);
    }

    public void LockTouch() => parser.SetTouchBusy(this, true);

    public void UnLockTouch() => parser.SetTouchBusy(this, false);

    /// <summary>Stops scrolling by drags, and also by things held at the edge of the screen.</summary>
    public void LockAllScrolling()
    {
        LockTouch();
        HasLockedScrolling = true;
    }

    public void UnlockAllScrolling()
    {
        UnLockTouch();
        HasLockedScrolling = false;
    }

    public void SwitchToAlternativeArea(bool useAlternative, bool shouldTryMoveCamera)
    {
        if (alternativeRange is null)
        {
            Log.Warning("Ah, something tried to toggle ScrollingBackground's areas, but some were null! Aborting!");
            return;
        }

        ShouldUseAlternativeAreas = useAlternative;
        if (useAlternative) parser.ActivateAlternativeArea();
        else parser.ActivateDefaultTouchArea();

        if (!shouldTryMoveCamera || Place.IsSettling) return;

        var nearerEnd = CameraNode.X > Range.CenterX ? Range.RightMostTouchX : Range.LeftMostTouchX;
        StartForceMoveCamera(useAlternative ? CameraNode.X + RevealAreaDistance : nearerEnd);
    }

    /// <summary>
    /// Moves the camera to x, unless a forced move is running. Its end unlocks all scrolling, whoever locked it.
    /// </summary>
    public void StartForceMoveCamera(float targetX) =>
        forcedMove ??= (CameraNode.X, ScrollRange.KeepInside(Range.TouchArea.WorldRect, targetX, View.Width), Game.Time.Now);

    public void CamShake(ShakeType type, Vector2 magnitude, float duration, float interval) =>
        shake = new(type, CameraNode.Position2D, magnitude, Game.Time.Now, Game.Time.Now + duration, interval);

    public void LateUpdate(float dt)
    {
        FollowWindow();
        finger.LetGoIfLifted();
        ContinueForcedMove();
        CameraNode.Y += HeightToMakeUp;
        if (IsShaking && shake.PlaceAt(Game.Time.Now) is var place) SetCameraPosClampedToScene(place.X, place.Y);
    }

    internal void BeginAutoScrolling(AutoScrolling scroller)
    {
        AutoScrollController = scroller;
        finger.Halt();
    }

    internal void EndAutoScrolling(float speed)
    {
        AutoScrollController = null;
        StopMoving(speed);
    }

    protected override void Created()
    {
        Game.State<Present>().Background = this;
        screenWidth = World.Screen.Width;
        defaultRange = DefaultRange;
        if (AlternativeTouchArea is not null) alternativeRange = new(AlternativeTouchArea, AlternativeClampArea ?? ClampArea);

        parser = Node.Need<TouchInputParser>();
        if (parser.CBArea is not null)
            Log.Error("Backgrounds touch parser already has an area assigned! "
                + "This is not allowed, the area will be generated by code!");
        parser.CBArea = TouchArea;
        parser.AlternativeArea = AlternativeTouchArea;
        parser.ActivateDefaultTouchArea();
        base.Created();
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        parser.OnPick += OnPick;
        parser.OnMove += OnMove;
        parser.OnHold += OnMove;
        parser.OnRelease += OnRelease;
    }

    protected override void Start()
    {
        base.Start();
        Run(DelayedCameraClamp());
    }

    protected override void Focused(bool focused)
    {
        finger.LetGo();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        parser.OnPick -= OnPick;
        parser.OnMove -= OnMove;
        parser.OnHold -= OnMove;
        parser.OnRelease -= OnRelease;
    }

    /// <summary>A step late, so that a hidden part which was saved open has opened again.</summary>
    IEnumerator<Wait> DelayedCameraClamp()
    {
        yield return Wait.NextStep;
        SetCameraPosClampedToScene(CameraNode.X, CameraNode.Y);
    }

    // A wider window may show what lies beyond the place's end.
    void FollowWindow()
    {
        if (World.Screen.Width == screenWidth) return;

        screenWidth = World.Screen.Width;
        SetCameraPosClampedToScene(CameraNode.X, CameraNode.Y);
    }

    void ContinueForcedMove()
    {
        if (forcedMove is not var (from, to, startTime)) return;

        var progress = (Game.Time.Now - startTime) / ForcedMoveSeconds;
        LockAllScrolling();
        SetCameraPosClampedToScene(Maths.Lerp(from, to, progress), CameraNode.Y);
        if (progress < 1f) return;

        forcedMove = null;
        UnlockAllScrolling();
        var complete = OnCurrentForceMoveCameraComplete;
        OnCurrentForceMoveCameraComplete = null;
        complete?.Invoke();
    }

    sealed class Present
    {
        public ScrollingBackground? Background;
    }
}
