namespace Quarn.Engine;

/// <summary>
/// Turns what the window or the robot reported into the touches and keys of one step.
/// Down and up between two steps become two steps: nothing is lost or doubled.
/// </summary>
public sealed class Input
{
    /// <summary>Screen units by which a new touch may slip and still rest. No finger or mouse is quite still in a tap.</summary>
    public const float Slack = 12f;

    const int TooManyFingers = 12; // This many touches are a palm or a cat, and all are ignored.

    readonly List<Touch> reported = [];
    readonly List<Touch> touches = [];
    readonly List<Touch> none = [];
    readonly List<(Key Key, bool IsDown)> reportedKeys = [];
    readonly HashSet<Key> held = [];
    readonly HashSet<Key> changed = [];
    string typedSinceStep = "";
    Vector2 wheelSinceStep;

    /// <summary>Every held touch, also at rest, and those that ended in this step.</summary>
    public ListView<Touch> Touches => new(touches.Count < TooManyFingers ? touches : none);

    public string TypedText { get; private set; } = "";

    /// <summary>The notches that the mouse wheel turned in this step: positive to see what lies to the right, or above.</summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>Where the mouse was when the wheel last turned.</summary>
    public Vector2 WheelPosition { get; private set; }

    public bool IsHeld(Key key) => held.Contains(key);

    public bool WentDown(Key key) => changed.Contains(key) && held.Contains(key);

    /// <summary>Whether the key went down in this step, which nobody learns who asks later.</summary>
    public bool Take(Key key) => WentDown(key) && changed.Remove(key);

    public bool WentUp(Key key) => changed.Contains(key) && !held.Contains(key);

    public void FingerDown(int finger, Vector2 position) => reported.Add(new(finger, position, default, TouchPhase.Began));

    public void FingerMoved(int finger, Vector2 position) => reported.Add(new(finger, position, default, TouchPhase.Moved));

    public void FingerUp(int finger, Vector2 position) => reported.Add(new(finger, position, default, TouchPhase.Ended));

    public void FingerCancelled(int finger) => reported.Add(new(finger, default, default, TouchPhase.Cancelled));

    public void KeyChanged(Key key, bool isDown) => reportedKeys.Add((key, isDown));

    public void Type(string text) => typedSinceStep += text;

    public void TurnWheel(Vector2 notches, Vector2 position)
    {
        wheelSinceStep += notches;
        WheelPosition = position;
    }

    /// <summary>Ends every touch and releases every key, for when their releases may go to another window.</summary>
    internal void CancelTouches()
    {
        reported.Clear();
        foreach (var touch in touches) FingerCancelled(touch.Finger);
        foreach (var key in held) KeyChanged(key, false);
    }

    internal void BeginStep()
    {
        touches.RemoveAll(static touch => touch.IsOver);
        for (var i = 0; i < touches.Count; i++)
            touches[i] = touches[i] with { Movement = default, Phase = TouchPhase.Stationary, Age = touches[i].Age + 1 };
        TakeTouches();
        TakeKeys();
        TypedText = typedSinceStep;
        typedSinceStep = "";
        Wheel = wheelSinceStep;
        wheelSinceStep = default;
    }

    void TakeTouches()
    {
        var kept = 0;
        for (var i = 0; i < reported.Count; i++)
            if (!TryApply(reported[i])) reported[kept++] = reported[i];
        reported.RemoveRange(kept, reported.Count - kept);
    }

    // False for a further report on a finger that began or ended in this step: it must wait for the next.
    bool TryApply(Touch report)
    {
        var index = touches.Count - 1;
        while (index >= 0 && touches[index].Finger != report.Finger) index--;
        if (index < 0)
        {
            if (report.Phase == TouchPhase.Began) touches.Add(report);
            return true;
        }

        var touch = touches[index];
        if (touch.Phase == TouchPhase.Began || touch.IsOver) return false;

        var moves = report.Phase != TouchPhase.Cancelled
            && (touch.HasMoved || Vector2.Distance(report.Position, touch.Position) >= Slack);
        var position = moves ? report.Position : touch.Position;
        var movement = touch.Movement + position - touch.Position;
        var phase = report.IsOver ? report.Phase : movement == default ? TouchPhase.Stationary : TouchPhase.Moved;
        var hasMoved = touch.HasMoved || moves;
        touches[index] = touch with { Position = position, Movement = movement, Phase = phase, HasMoved = hasMoved };
        return true;
    }

    void TakeKeys()
    {
        changed.Clear();
        var kept = 0;
        for (var i = 0; i < reportedKeys.Count; i++)
        {
            var (key, isDown) = reportedKeys[i];
            if (changed.Contains(key)) reportedKeys[kept++] = reportedKeys[i];
            else if (isDown ? held.Add(key) : held.Remove(key)) changed.Add(key);
        }
        reportedKeys.RemoveRange(kept, reportedKeys.Count - kept);
    }
}
