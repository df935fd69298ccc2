namespace Quarn.Engine;

public enum TouchPhase { Began, Moved, Stationary, Ended, Cancelled }

/// <summary>One finger in one step. Places are screen units from the lower left.</summary>
public readonly record struct Touch(int Finger, Vector2 Position, Vector2 Movement, TouchPhase Phase)
{
    const int LongestStillTap = Clock.StepsPerSecond * 6 / 10; // A child's finger on a mouse button is slow.
    const int LongestTap = Clock.StepsPerSecond / 5;
    const int LongestJab = Clock.StepsPerSecond / 10;
    const float LongestSlip = 60f; // In one step. On a computer that stalls, a whole swipe may come in one.

    /// <summary>The steps since the finger came down.</summary>
    public int Age { get; init; }

    /// <summary>The finger has left the spot where it came down, by more than <see cref="Input.Slack"/>.</summary>
    public bool HasMoved { get; init; }

    public bool IsOver => Phase is TouchPhase.Ended or TouchPhase.Cancelled;

    /// <summary>The steps since it last moved.</summary>
    internal int StepsAtRest { get; init; }

    /// <summary>The finger has gone too far at once to be slipping in a tap, however soon it lifts.</summary>
    bool HasSwiped { get; init; }

    /// <summary>The finger is lifted in this step, within 0.6 s of coming down, or 0.2 s if it has moved.</summary>
    public bool IsTap => Phase == TouchPhase.Ended && !HasSwiped && Age <= (HasMoved ? LongestTap : LongestStillTap);

    /// <summary>The finger is lifted in this step, so soon that whatever it did was meant as a tap.</summary>
    public bool IsJab => Phase == TouchPhase.Ended && !HasSwiped && Age < LongestJab;

    /// <summary>A tap on something that a moving finger drags or scrolls: it kept still, or was over within 0.1 s.</summary>
    public bool IsTapNotSwipe => HasMoved ? IsJab : IsTap;

    /// <summary>The same finger a step later, before it is known to do anything.</summary>
    internal Touch StepLater() =>
        this with { Movement = default, Phase = TouchPhase.Stationary, Age = Age + 1, StepsAtRest = StepsAtRest + 1 };

    internal Touch MovedBy(Vector2 way) => this with
    {
        Position = Position + way,
        Movement = Movement + way,
        Phase = TouchPhase.Moved,
        HasMoved = true,
        HasSwiped = HasSwiped || (Movement + way).Length() > LongestSlip,
        StepsAtRest = 0,
    };
}
