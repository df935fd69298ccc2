namespace Quarn.Locations;

/// <summary>The handle that calls up one set, by a tap or a pull. Its pivot is the top of its rope.</summary>
public sealed class TheatricCurtainTrigger : SceneObject
{
    const float RetractedY = 6.87f;
    const float PulledY = 5.8f;
    const float Briskness = 5f;

    [Authored] public TheatricCurtain ConnectedCurtain = null!;

    /// <summary>A dragged handle counts as pulled when it is let go closer than this to the bottom of its range.</summary>
    [Authored] public float PullTriggerThreshold = 0.7f;

    Routine? movement;

    /// <summary>Down, or on its way there. A pulled handle takes no touches.</summary>
    [Reported] public bool IsPulled { get; private set; }

    bool IsNearBottom => Node.Y - (Drag.OriginalPosition.Y - Drag.MinY) < PullTriggerThreshold;

    internal Routine Pull() => Move(pulled: true);

    internal void Retract() => Move(pulled: false);

    protected override void TurnedOn()
    {
        base.TurnedOn();
        TouchParser?.OnForceRelease += OnForceRelease;
    }

    protected override void Start()
    {
        IsPulled = ConnectedCurtain.CurrentTrigger == this;
        Node.Y = IsPulled ? PulledY : RetractedY;
        TouchParser?.SetTouchBusy(this, IsPulled);
        base.Start();
    }

    protected override void TurnedOff()
    {
        TouchParser?.OnForceRelease -= OnForceRelease;
        base.TurnedOff();
    }

    protected override void OnRelease(Touch touch, bool insideTouchArea)
    {
        base.OnRelease(touch, insideTouchArea);
        OnDropped(asksForSet: touch.Phase == TouchPhase.Ended && (touch.IsTap || IsNearBottom));
    }

    void OnForceRelease(Touch touch, bool insideTouchArea) => OnDropped(asksForSet: IsNearBottom);

    void OnDropped(bool asksForSet)
    {
        // Making the parser busy for a move releases its finger once more.
        if (movement is { IsRunning: true }) return;

        if (!asksForSet || !ConnectedCurtain.TriggerPulled(this)) Retract();
    }

    Routine Move(bool pulled)
    {
        IsPulled = pulled;
        StopCountedRoutine(movement);
        movement = StartCountedRoutine(Slide());
        TouchParser?.SetTouchBusy(this, true);
        return movement;
    }

    IEnumerator<Wait> Slide()
    {
        yield return Wait.NextStep;
        yield return Run(Hoist.To(Node, IsPulled ? PulledY : RetractedY, Briskness));
        TouchParser?.SetTouchBusy(this, IsPulled);
    }
}
