namespace Quarn.Engine;

public enum TouchPhase { Began, Moved, Stationary, Ended, Cancelled }

/// <summary>One finger in one step. Places are screen units from the lower left.</summary>
public readonly record struct Touch(int Finger, Vector2 Position, Vector2 Movement, TouchPhase Phase)
{
    const int LongestTap = Clock.StepsPerSecond / 5;
    const int LongestJab = Clock.StepsPerSecond / 10;

    /// <summary>The steps since the finger came down.</summary>
    public int Age { get; init; }

    /// <summary>The finger has left the spot where it came down, by more than <see cref="Input.Slack"/>.</summary>
    public bool HasMoved { get; init; }

    public bool IsOver => Phase is TouchPhase.Ended or TouchPhase.Cancelled;

    /// <summary>The finger is lifted in this step, within 0.2 s of coming down.</summary>
    public bool IsTap => Phase == TouchPhase.Ended && Age <= LongestTap;

    /// <summary>A tap on something that a moving finger drags or scrolls: it kept still, or was over within 0.1 s.</summary>
    public bool IsTapNotSwipe => IsTap && (!HasMoved || Age < LongestJab);
}
