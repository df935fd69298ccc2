namespace Quarn.Locations;

/// <summary>Opens a statue's hidden shelf when its touch points are tapped in order. It is shut again at each visit.</summary>
/// <remarks>It belongs on the shelf's doors, because it blocks only what lies behind its node.</remarks>
public sealed class SightseeingStatue : ComponentContainer, IMeshAnimatorDelegate
{
    public enum StateEnum : byte { Closed, TransitionToClosed, TransitionToOpen, Open }

    public readonly record struct TouchPoint(
        [property: Authored] TouchInputParser TouchParser, [property: Authored] PlayRandomClip Sound);

    [Authored] public TouchPoint[] TouchPoints = [];

    /// <summary>Indices into <see cref="TouchPoints"/>.</summary>
    [Authored] public int[] TapOrder = [];

    /// <summary>Frame n shows that n right taps have been made.</summary>
    [Authored] public MeshAnimator? Progress;

    /// <summary>Played forward to open and backward to close. The first one says when that is done.</summary>
    [Authored] public MeshAnimator[] Animators = [];

    /// <summary>Uses its alternative area unless the shelf is open.</summary>
    [Authored] public TouchInputParser CloseArea = null!;

    // These two keep things and fingers from the shelf, and use their alternative areas while it is open.
    [Authored] public SceneBlocker ShelfBlocker = new();
    [Authored] public TouchInputParser ShelfTouchBlocker = null!;

    [Authored] public PlayRandomClip OpenSound = new(), CloseSound = new();
    [Authored] public ParticleSystem? OpenParticles;

    [Reported] public StateEnum State { get; private set; }

    /// <summary>The right taps so far.</summary>
    [Reported] public int TapAmount { get; private set; }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (TapOrder.Length == 0 || TapOrder.Any(index => index < 0 || index >= TouchPoints.Length))
            complain("The TapOrder must list indices of TouchPoints.");
        if (Animators.Length == 0 || CloseArea is null || ShelfTouchBlocker is null)
            complain("A statue needs Animators, a CloseArea and a ShelfTouchBlocker.");
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        ShelfBlocker.Enable();
        ShowShelf(State == StateEnum.Open);
    }

    protected override void Start()
    {
        base.Start();
        Animators[0].Delegate = this;
        CloseArea.OnRelease += CloseAreaReleased;
        foreach (var (index, point) in TouchPoints.Index())
            point.TouchParser.OnRelease += (touch, _) => TouchPointReleased(index, touch);
        ScrollingBackground.RegisterFallthrough(CloseArea);
        ScrollingBackground.RegisterFallthrough(ShelfTouchBlocker);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        ShelfBlocker.Disable();
    }

    void IMeshAnimatorDelegate.OnMeshAnimatorStop(MeshAnimator animator)
    {
        if (State == StateEnum.TransitionToOpen)
        {
            State = StateEnum.Open;
            ShowShelf(true);
        }
        else if (State == StateEnum.TransitionToClosed)
        {
            State = StateEnum.Closed;
            Progress?.Jump(0);
            foreach (var point in TouchPoints) point.TouchParser.ActivateDefaultTouchArea();
        }
    }

    void TouchPointReleased(int index, Touch touch)
    {
        if (State != StateEnum.Closed || !touch.IsTap) return;

        var isRight = index == TapOrder[TapAmount];
        Log.Info(isRight ? $"Puzzle progress {index + 1}/{TouchPoints.Length}" : "Wrong sequence, puzzle reset");
        TouchPoints[index].Sound.Stop();
        TouchPoints[index].Sound.PlayAt(Node);
        TapAmount = isRight ? TapAmount + 1 : 0;
        Progress?.Jump(TapAmount);
        if (TapAmount == TapOrder.Length) Open();
    }

    void Open()
    {
        TapAmount = 0;
        State = StateEnum.TransitionToOpen;
        foreach (var point in TouchPoints) point.TouchParser.ActivateAlternativeArea();
        foreach (var animator in Animators) animator.Play();
        OpenSound.Play();
        OpenParticles?.Play();
    }

    void CloseAreaReleased(Touch touch, bool insideTouchArea)
    {
        if (State != StateEnum.Open || !touch.IsTapNotSwipe) return;

        State = StateEnum.TransitionToClosed;
        ShowShelf(false);
        foreach (var animator in Animators) animator.PlayReversed();
        CloseSound.Play();
    }

    void ShowShelf(bool isOpen)
    {
        if (isOpen)
        {
            CloseArea.ActivateDefaultTouchArea();
            ShelfBlocker.ActivateAlternativeArea();
            ShelfTouchBlocker.ActivateAlternativeArea();
        }
        else
        {
            CloseArea.ActivateAlternativeArea();
            ShelfBlocker.ActivateDefaultArea();
            ShelfTouchBlocker.ActivateDefaultTouchArea();
        }
    }
}
