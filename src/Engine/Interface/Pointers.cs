namespace Quarn.Engine;

/// <summary>Offers each new finger to the screen interface before the world sees it, and follows those that it took.</summary>
public sealed class Pointers
{
    readonly List<PointerTarget> targets = [];
    readonly List<Hold> holds = [];

    public bool HoldsAny => holds.Count > 0;

    /// <summary>
    /// Tells whether something with its own touch handling covers a canvas at a screen point, so that its targets get no finger.
    /// </summary>
    public Func<Canvas, Vector2, bool>? IsCovered { get; set; }

    /// <summary>Whether this finger came down on the screen interface; still true in the step in which it is lifted.</summary>
    public bool Holds(int finger)
    {
        foreach (var hold in holds)
            if (hold.Finger == finger) return true;
        return false;
    }

    /// <summary>The live target that a finger would meet at this point of the screen.</summary>
    public PointerTarget? TargetAt(Vector2 screenPoint)
    {
        PointerTarget? front = null;
        foreach (var target in targets)
            if (target.IsAt(screenPoint) && (front is null || IsInFront(target, front))) front = target;
        return front is not null && IsCovered?.Invoke(front.Canvas!, screenPoint) == true ? null : front;
    }

    internal void Add(PointerTarget target) => targets.Add(target);

    internal void Remove(PointerTarget target)
    {
        targets.Remove(target);
        foreach (var hold in holds)
            if (hold.Target == target) hold.Target = null;
    }

    internal void TakeTouches(ListView<Touch> touches)
    {
        holds.RemoveAll(static hold => hold.IsOver);
        foreach (var hold in holds) Follow(hold, TouchOf(hold.Finger, touches));
        foreach (var touch in touches)
            if (touch.Phase == TouchPhase.Began && TargetAt(touch.Position) is { } target) Begin(touch.Finger, target);
    }

    void Begin(int finger, PointerTarget target)
    {
        var hold = new Hold(finger) { Target = target.IsInteractable ? target : null, IsInside = true };
        holds.Add(hold);
        hold.Target?.Enter();
        hold.Target?.Press();
    }

    // Any handler may turn the target off, so hold.Target is read again on each line.
    void Follow(Hold hold, Touch touch)
    {
        // A cancelled finger leaves first, so that nobody takes its release for a tap.
        var isInside = touch.Phase != TouchPhase.Cancelled && TargetAt(touch.Position) == hold.Target;
        if (isInside && !hold.IsInside) hold.Target?.Enter();
        if (!isInside && hold.IsInside) hold.Target?.Leave();
        hold.IsInside = isInside;
        hold.IsOver = touch.IsOver;
        if (!touch.IsOver) return;

        hold.Target?.Release(isInside);
        if (isInside) hold.Target?.Leave();
    }

    // A finger that is not reported, as under a whole palm, counts as cancelled.
    static Touch TouchOf(int finger, ListView<Touch> touches)
    {
        foreach (var touch in touches)
            if (touch.Finger == finger) return touch;
        return new(finger, default, default, TouchPhase.Cancelled);
    }

    /// <summary>Compares in drawing order: by canvas, then by z, then in tree order.</summary>
    static bool IsInFront(PointerTarget target, PointerTarget other)
    {
        var (canvas, otherCanvas) = (target.Canvas!, other.Canvas!);
        if (canvas != otherCanvas) return canvas.Order >= otherCanvas.Order;

        return target.Node.Z != other.Node.Z ? target.Node.Z < other.Node.Z : target.Node.ComesAfter(other.Node);
    }

    sealed class Hold(int finger)
    {
        public int Finger => finger;

        /// <summary>Null when the target is off or gone. The finger still stays with the screen interface.</summary>
        public PointerTarget? Target { get; set; }

        public bool IsInside { get; set; }

        public bool IsOver { get; set; }
    }
}
