namespace Quarn.Engine;

/// <summary>
/// Turns what the window or the robot reported into the touches and keys of one step.
/// A finger comes down, moves and lifts in steps of their own, however late all that is reported: nothing is lost or doubled.
/// </summary>
public sealed class Input
{
    /// <summary>Screen units by which a new touch may slip and still rest. No finger or mouse is quite still in a tap.</summary>
    public const float Slack = 12f;

    const int LongestUsualDelay = 2; // At 30 pictures a second, a swipe glides on as it does at 60.
    const int TooManyFingers = 12; // This many touches are a palm or a cat, and all are ignored.

    readonly List<Touch> reported = [];
    readonly List<Touch> touches = [];
    readonly List<Touch> none = [];
    readonly HashSet<int> waiting = [];
    readonly List<(Key Key, bool IsDown)> reportedKeys = [];
    readonly HashSet<Key> held = [];
    readonly HashSet<Key> changed = [];
    string typedSinceStep = "";
    Vector2 wheelSinceStep;
    int delay = 1; // Of the reports that are being handed on, in steps.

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

    public void FingerUp(int finger, Vector2 position)
    {
        FingerMoved(finger, position);
        reported.Add(new(finger, position, default, TouchPhase.Ended));
    }

    public void FingerCancelled(int finger) => reported.Add(new(finger, default, default, TouchPhase.Cancelled));

    public void KeyChanged(Key key, bool isDown) => reportedKeys.Add((key, isDown));

    public void Type(string text) => typedSinceStep += text;

    public void TurnWheel(Vector2 notches, Vector2 position)
    {
        wheelSinceStep += notches;
        WheelPosition = position;
    }

    /// <summary>
    /// Tells that a slow picture has held up the reports for so many steps. Whoever moved meanwhile rests as long before lifting:
    /// a way that comes all at once would else be taken for a throw.
    /// </summary>
    public void NoteDelay(int steps)
    {
        if (steps > LongestUsualDelay) delay = Math.Max(delay, steps);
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
        for (var i = 0; i < touches.Count; i++) touches[i] = touches[i].StepLater();
        TakeTouches();
        TakeKeys();
        TypedText = typedSinceStep;
        typedSinceStep = "";
        Wheel = wheelSinceStep;
        wheelSinceStep = default;
    }

    // A report that must wait holds up all later ones on the same finger.
    void TakeTouches()
    {
        var kept = 0;
        waiting.Clear();
        for (var i = 0; i < reported.Count; i++)
        {
            if (!waiting.Contains(reported[i].Finger) && TryApply(reported[i])) continue;

            waiting.Add(reported[i].Finger);
            reported[kept++] = reported[i];
        }
        reported.RemoveRange(kept, reported.Count - kept);
        if (kept == 0) delay = 1;
    }

    // False for a report that must wait for a later step.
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

        if (report.IsOver)
        {
            // Its age stands still meanwhile, or a quick tap that slipped would be too old for one.
            var mustRest = report.Phase == TouchPhase.Ended && touch.HasMoved && touch.StepsAtRest < delay;
            touches[index] = mustRest ? touch with { Age = touch.Age - 1 } : touch with { Phase = report.Phase };
            return !mustRest;
        }

        var way = report.Position - touch.Position;
        if (touch.HasMoved ? way != default : way.Length() >= Slack) touches[index] = touch.MovedBy(way);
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
