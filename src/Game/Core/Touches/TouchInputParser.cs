namespace Quarn.Core;

public enum DepthTestType { None = 0, TransformDepth = 1, TransformHeight = 2 }

public delegate void TouchHandler(Touch touch, bool insideTouchArea);

public delegate void TouchHandlerWithParser(Touch touch, bool insideTouchArea, TouchInputParser parser);

/// <summary>Competes for new fingers with its area, and turns those that it wins into events for its owner.</summary>
public partial class TouchInputParser : Component
{
    /// <summary>
    /// Checked by owners before they subscribe. To stop the parser competing for fingers, use <see cref="Component.On"/>.
    /// </summary>
    [Authored] public bool Enabled = true;

    /// <summary>A tap-only parser shares its finger with the parser behind it.</summary>
    [Authored] public bool IsTapOnly;

    [Authored] public DepthTestType DepthTest = DepthTestType.TransformDepth;
    [Authored] public int AllowedTouches = 1;
    [Authored] public CollisionArea? CBArea;
    [Authored] public CollisionArea? AlternativeArea;

    /// <summary>The camera through which the area is touched; by default the main camera.</summary>
    [Authored] public Camera? OverrideCamera;

    readonly OwnedLock busy = new();
    CollisionArea? activeArea;

    public Camera? TargetCamera => OverrideCamera.OrNull() ?? Game.MainCamera;

    /// <summary>
    /// A busy parser still keeps fingers from what lies behind it, but raises no events. See <see cref="SetTouchBusy"/>.
    /// </summary>
    public bool TouchBusy => busy.IsLocked;

    internal virtual float Depth => GetActiveArea()!.Node.Z;

    /// <summary>
    /// Makes the parser busy while any owner wants it so. It releases its fingers first, or a dragged thing would hang in the
    /// air.
    /// </summary>
    public void SetTouchBusy(object owner, bool isBusy)
    {
        if (isBusy) ForceRelease();
        busy.Set(owner, isBusy);
    }

    public CollisionArea? GetActiveArea() => (activeArea ?? CBArea).OrNull();

    public void ActivateDefaultTouchArea() => activeArea = null;

    public void ActivateAlternativeArea() => activeArea = AlternativeArea ?? activeArea;

    /// <summary>Where the finger is in the world, as this parser's camera sees it.</summary>
    public Vector2 WorldPointOf(Touch touch) => TargetCamera?.ScreenToWorld(touch.Position) ?? default;

    /// <summary>Whether the finger is inside the active area. An area without a shape is everywhere.</summary>
    public bool PassTouchTest(Touch touch) =>
        GetActiveArea() is not { TestType: not AreaTestType.None } area
        || TargetCamera is null
        || area.Contains(WorldPointOf(touch));

    /// <summary>Whether this is a loose thing that is seen there beside its area, as curls, skirts and handles are.</summary>
    public bool IsSeenBeside(Vector2 point) =>
        Node.Get<PlaysetObject>() is { Drag.Enabled: true } thing && Silhouette.BodyOf(thing).IsDrawnAt(point)
        && !Game.Scenes.Active.Roots.Any(root => root.Active && root.IsDrawnAt(point, nearerThan: Node.Z, except: Node));

    protected override void TurnedOn() => TouchParserManager.Instance.Add(this);

    protected override void TurnedOff() => TouchParserManager.Existing?.Drop(this);

    protected override void Paused(bool paused)
    {
        if (paused) ForceRelease();
    }

    /// <summary>Called for every new finger; enters the contest if the parser wants it.</summary>
    protected internal virtual void MyTouchTest(Touch touch, TouchContest contest)
    {
        if (!HasStarted || fingers.Count >= AllowedTouches || GetActiveArea() is not { } area) return;

        var isCandidate = PassesAreaTest(area, touch, contest) && DepthTest switch
        {
            DepthTestType.TransformDepth => true,
            DepthTestType.TransformHeight => contest.PassesByHeight(Node.Y),
            _ => false,
        };
        if (isCandidate) contest.Enter(this);
    }

    bool PassesAreaTest(CollisionArea area, Touch touch, TouchContest contest)
    {
        if (area.TestType == AreaTestType.None) return true;
        if (TargetCamera is null) return false;

        var point = WorldPointOf(touch);
        return area.TestType == AreaTestType.Box
            ? area.Contains(point) || IsSeenBeside(point)
            : contest.PassesAsCircle(area.RadiusTestCircle.GetDistSqr(point - Node.Position2D), area.Contains(point));
    }
}
