namespace Quarn.Core;

// What a parser does with a finger that it has won.
public partial class TouchInputParser
{
    /// <summary>No release is raised after a path longer than <see cref="TouchMoveThreshold"/> world units.</summary>
    [Authored] public bool PressDisableIfMove;
    [Authored] public float TouchMoveThreshold = 0.2f;

    /// <summary>No release is raised after <see cref="TouchTimeDelay"/> seconds or more.</summary>
    [Authored] public bool PressDisableIfTimer;
    [Authored] public float TouchTimeDelay = 0.2f;

    readonly List<Press> fingers = [];
    bool isPicked;

    public event TouchHandler? OnPick;

    public event TouchHandler? OnMove;

    /// <summary>Raised in every step in which the finger rests.</summary>
    public event TouchHandler? OnHold;

    public event TouchHandler? OnRelease;

    /// <summary>
    /// Raised instead of <see cref="OnRelease"/> when the finger is taken from the parser. The touch has only the finger's
    /// number.
    /// </summary>
    public event TouchHandler? OnForceRelease;

    public event TouchHandlerWithParser? OnPickWithParser;

    public event TouchHandlerWithParser? OnReleaseWithParser;

    /// <summary>Raised with the parser's node whenever any parser is picked.</summary>
    public static event Action<Node>? OnObjectPickStatic
    {
        add => Game.State<Listeners>().Picked += value;
        remove => Game.State<Listeners>().Picked -= value;
    }

    internal bool IsMoveWatched => OnMove is not null;

    internal bool IsReleaseWatched => OnReleaseWithParser is not null;

    internal bool HoldsFinger => fingers.Count > 0;

    public bool IsTouching() => isPicked;

    /// <summary>Lets go of all fingers; what they do from now on is ignored. Does nothing when busy or not picked.</summary>
    public void ForceRelease()
    {
        if (!isPicked || TouchBusy) return;

        isPicked = false;
        while (HoldsFinger)
        {
            var finger = fingers[0].Finger;
            fingers.RemoveAt(0);
            OnForceRelease?.Invoke(new(finger, default, default, TouchPhase.Cancelled), false);
        }
    }

    /// <summary>Lets go when a finger has vanished without its end being seen.</summary>
    public void FixStaleTouches()
    {
        for (var i = fingers.Count - 1; i >= 0; i = Math.Min(i, fingers.Count) - 1)
        {
            if (TouchParserManager.HasTouchIndex(fingers[i].Finger)) continue;

            if (isPicked && !TouchBusy) ForceRelease();
            else fingers.RemoveAt(i);
        }
    }

    /// <summary>Called for every phase of a finger that the parser has won.</summary>
    protected internal virtual void MyTouchFunction(Touch touch)
    {
        var slot = fingers.Count - 1;
        while (slot >= 0 && fingers[slot].Finger != touch.Finger) slot--;

        if (touch.Phase == TouchPhase.Began) TouchBegin(touch, slot);
        else if (slot < 0) return;
        else if (touch.IsOver) TouchFinish(touch, slot);
        else if (!isPicked || TouchBusy || !IsLive) return;
        else if (touch.Phase == TouchPhase.Moved) TouchMove(touch, slot);
        else OnHold?.Invoke(touch, PassTouchTest(touch));
    }

    void TouchBegin(Touch touch, int slot)
    {
        if (slot >= 0) fingers.RemoveAt(slot);
        if (fingers.Count >= AllowedTouches) return;

        fingers.Add(new(touch.Finger, Game.Time.Now + TouchTimeDelay, WorldPointOf(touch)));
        if (TouchBusy || !IsLive || (PressDisableIfMove && TargetCamera is null)) return;

        isPicked = true;
        OnPick?.Invoke(touch, PassTouchTest(touch));
        Game.State<Listeners>().Picked?.Invoke(Node);
        OnPickWithParser?.Invoke(touch, PassTouchTest(touch), this);
    }

    void TouchMove(Touch touch, int slot)
    {
        if (PressDisableIfMove) fingers[slot] = fingers[slot].MovedTo(WorldPointOf(touch));
        OnMove?.Invoke(touch, PassTouchTest(touch));
    }

    void TouchFinish(Touch touch, int slot)
    {
        var press = fingers[slot];
        var wasPicked = isPicked;
        fingers.RemoveAt(slot);
        isPicked &= HoldsFinger;

        var isTooLate = PressDisableIfTimer && press.TooLateAt <= Game.Time.Now;
        var isTooFar = PressDisableIfMove && press.PathLength > TouchMoveThreshold;
        if (!wasPicked || TouchBusy || !IsLive || isTooLate || isTooFar) return;

        OnRelease?.Invoke(touch, PassTouchTest(touch));
        OnReleaseWithParser?.Invoke(touch, PassTouchTest(touch), this);
    }

    sealed class Listeners
    {
        public Action<Node>? Picked { get; set; }
    }

    /// <summary>Each finger has its own clock and path, so that one child's drag does not spoil the other's tap.</summary>
    readonly record struct Press(int Finger, float TooLateAt, Vector2 Point, float PathLength = 0f)
    {
        public Press MovedTo(Vector2 point) =>
            this with { Point = point, PathLength = PathLength + Vector2.Distance(Point, point) };
    }
}
