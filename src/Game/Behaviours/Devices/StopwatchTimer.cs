namespace Quarn.Behaviours;

/// <summary>A stopwatch that counts hundredths of a second, and remembers its reading and whether it runs.</summary>
public sealed class StopwatchTimer : ComponentContainer, IUpdate
{
    const float CountsPerSecond = 100f;
    const int StoppedLook = 0, RunningLook = 1;

    /// <summary>The lowest digit first. Each counts as far as it has frames, and frame 0 shows zero.</summary>
    [Authored] public MeshAnimator[] NumberAnimators = [];

    /// <summary>Starts and stops it. Its <see cref="AnimationSwitcher"/> has the stopped look, then the running one.</summary>
    [Authored] public EffectObject? TimerStartButton;

    [Authored] public EffectObject? TimerResetButton;

    /// <summary>A second display, which starts, stops and is reset with this one.</summary>
    [Authored] public StopwatchTimer? SynchedTimer;

    bool reachedLimit;
    float countsOwed;

    [Reported] public bool IsRunning { get; internal set; }

    /// <summary>The digits as they are shown, the highest first.</summary>
    [Reported] public string Reading => string.Concat(NumberAnimators.Select(digit => digit.CurrentFrame).Reverse());

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableStopwatchTimer();

    protected override void TurnedOn()
    {
        base.TurnedOn();
        TimerStartButton?.StatelessTappable.OnTapped += StartStopTimer;
        TimerResetButton?.StatelessTappable.OnTapped += ResetTimer;
    }

    protected override void Start()
    {
        base.Start();
        SetIsRunning(IsRunning);
        reachedLimit = !IsRunning && Array.TrueForAll(NumberAnimators, digit => digit.CurrentFrame == digit.LastIndex);
    }

    public void Update(float dt)
    {
        if (!IsRunning) return;

        countsOwed += dt * CountsPerSecond;
        var counts = (int)countsOwed;
        countsOwed -= counts;
        if (counts > 0) IncreaseFrameLooping(counts);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        TimerStartButton?.StatelessTappable.OnTapped -= StartStopTimer;
        TimerResetButton?.StatelessTappable.OnTapped -= ResetTimer;
    }

    // The start button changes its own look when it is tapped.
    void StartStopTimer()
    {
        if (reachedLimit)
        {
            ShowZero();
            SynchedTimer?.ShowZero();
        }

        IsRunning = !IsRunning;
        SynchedTimer?.SetIsRunning(IsRunning);
    }

    void ResetTimer()
    {
        SetReset();
        SynchedTimer?.SetReset();
    }

    void SetReset()
    {
        ShowZero();
        SetIsRunning(false);
    }

    void SetIsRunning(bool running)
    {
        IsRunning = running;
        TimerStartButton?.Node.Get<AnimationSwitcher>()?.SwitchInstant(running ? RunningLook : StoppedLook);
    }

    // A digit carries 1 at most, however far it has wrapped.
    void IncreaseFrameLooping(int framesToMove)
    {
        foreach (var digit in NumberAnimators)
        {
            var sum = digit.CurrentFrame + framesToMove;
            digit.Jump(sum % digit.FrameCount);
            if (sum < digit.FrameCount) return;

            framesToMove = 1;
        }

        SetMaxNumber();
        SynchedTimer?.SetMaxNumber();
    }

    void SetMaxNumber()
    {
        SetIsRunning(false);
        reachedLimit = true;
        foreach (var digit in NumberAnimators) digit.Jump(digit.LastIndex);
    }

    void ShowZero()
    {
        reachedLimit = false;
        countsOwed = 0f;
        foreach (var digit in NumberAnimators) digit.Jump(0);
    }
}
