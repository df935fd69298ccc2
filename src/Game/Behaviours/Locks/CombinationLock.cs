namespace Quarn.Behaviours;

/// <summary>
/// Keeps a prop switched on for as long as every switch is in its right state and every box holds the thing that it wants. It
/// remembers nothing itself: switches, boxes and prop do.
/// </summary>
public class CombinationLock : Component, IChecksContent
{
    [Authored] public PuzzleSwitch[] PuzzleSwitches = [];
    [Authored] public WinCondition[] WinConditions = [];

    /// <summary>On while the lock is open.</summary>
    [Authored] public ISwitchable TappableToTrigger = null!;

    /// <summary>Answers a right step.</summary>
    [Authored] public ShakeBehaviour? OnProgressShake;

    /// <summary>Answers the last right step. The prop is switched on when this shake is over.</summary>
    [Authored] public ShakeBehaviour? OnWinShake;

    [Authored] public PlayRandomClip OpenSfx = new(), CloseSfx = new(), FeedbackSfx = new();

    Routine? opening;

    public int FulfilledCount { get; private set; }

    [Reported] public bool IsSolved => FulfilledCount == PuzzleSwitches.Length + WinConditions.Length;

    public void CheckContent(Action<string> complain)
    {
        if (PuzzleSwitches.Length + WinConditions.Length == 0 || TappableToTrigger is null)
            complain("A lock needs PuzzleSwitches or WinConditions, and a TappableToTrigger.");
        if (Array.Exists(WinConditions, static box => box.CorrectItemID is null == box.CorrectTemplate is null))
            complain("Each of the WinConditions needs either a CorrectItemID or a CorrectTemplate.");
    }

    // Listens from here on, when all switches have been loaded.
    protected override void Start()
    {
        UpdateOnOffState(silently: true);
        foreach (var each in PuzzleSwitches) each.SwitchObject.Toggle.OnSwitched += HandleSwitchToggle;
        foreach (var each in WinConditions)
        {
            each.Container.DepthSorting.OnAttachPost += HandleAddOrRemoveContents;
            each.Container.DepthSorting.OnDetachPost += HandleAddOrRemoveContents;
        }
    }

    protected override void Removed()
    {
        foreach (var each in PuzzleSwitches) each.SwitchObject.Toggle.OnSwitched -= HandleSwitchToggle;
        foreach (var each in WinConditions)
        {
            each.Container.DepthSorting.OnAttachPost -= HandleAddOrRemoveContents;
            each.Container.DepthSorting.OnDetachPost -= HandleAddOrRemoveContents;
        }
    }

    void HandleSwitchToggle(bool silently, bool remotely) => UpdateOnOffState(Place.IsSettling);

    void HandleAddOrRemoveContents(ComponentContainer thing) => UpdateOnOffState(Place.IsSettling);

    void UpdateOnOffState(bool silently)
    {
        var previous = FulfilledCount;
        var wasSolved = IsSolved;
        FulfilledCount = PuzzleSwitches.Count(static each => each.Check()) + WinConditions.Count(static each => each.Check());

        if (silently) Switch(IsSolved, silently: true);
        else if (IsSolved && !wasSolved) opening = Run(Open());
        else if (wasSolved && !IsSolved) Close();
        else if (FulfilledCount > previous) ShowProgress();
    }

    void ShowProgress()
    {
        OnProgressShake?.ShakeForDuration();
        FeedbackSfx.Stop();
        FeedbackSfx.PlayAt(Node);
    }

    IEnumerator<Wait> Open()
    {
        CloseSfx.Stop();
        OpenSfx.PlayAt(Node);
        if (OnWinShake is not null)
        {
            OnWinShake.ShakeForDuration();
            yield return Wait.Seconds(OnWinShake.Duration);
        }
        Switch(on: true, silently: false);
    }

    void Close()
    {
        opening?.Stop();
        OpenSfx.Stop();
        CloseSfx.PlayAt(Node);
        OnProgressShake?.StopShaking();
        OnWinShake?.StopShaking();
        Switch(on: false, silently: false);
    }

    // On entering, a prop that obeys wires only has not shown its loaded state yet.
    void Switch(bool on, bool silently)
    {
        if (silently || TappableToTrigger.Toggle.IsOn != on) TappableToTrigger.Toggle.SetOn(on, silently, remotely: true);
    }
}
