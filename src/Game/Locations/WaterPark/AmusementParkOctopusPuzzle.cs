namespace Quarn.Locations;

/// <summary>Opens a chest for as long as each bucket holds the one thing that it wants. The buckets are its only memory.</summary>
public sealed class AmusementParkOctopusPuzzle : Component, IChecksContent
{
    public sealed class WinCondition
    {
        [Authored] public Container Container = null!;
        [Authored] public ThingReference CorrectItemID = null!;

        // Asks the node, because a container lists its contents only after the first step.
        public bool IsFulfilled() => Container.Node.GetAllInChildren<Item>().Exists(HasCorrectID);

        bool HasCorrectID(Item item) => item.Node.Parent == Container.Node && CorrectItemID.Is(item);
    }

    [Authored] public WinCondition[] WinConditions = [];

    /// <summary>Its toggles are on while the puzzle is solved.</summary>
    [Authored] public ComponentContainer TappableToTrigger = null!;

    [Authored] public ShakeBehaviour OnProgressShake = null!;

    /// <summary>The chest opens when this shake is over.</summary>
    [Authored] public ShakeBehaviour OnWinShake = null!;

    [Authored] public PlayRandomClip OpenSfx = new(), CloseSfx = new(), FeedbackSfx = new();

    Routine? turnOnRoutine;

    [Reported] public int FulfilledCount { get; private set; }

    [Reported] public bool IsSolved => FulfilledCount == WinConditions.Length;

    public void CheckContent(Action<string> complain)
    {
        if (WinConditions.Length == 0) complain("An octopus puzzle needs WinConditions.");
    }

    // Never unsubscribed: the buckets are parts of the octopus.
    protected override void Start()
    {
        UpdateOnOffState(silently: true);
        foreach (var condition in WinConditions)
        {
            condition.Container.DepthSorting.OnAttachPost += HandleAddOrRemoveContents;
            condition.Container.DepthSorting.OnDetachPost += HandleAddOrRemoveContents;
        }
    }

    void HandleAddOrRemoveContents(ComponentContainer thing) => UpdateOnOffState(silently: !LoadingManager.PlaceTakesTouches);

    void UpdateOnOffState(bool silently)
    {
        var (previous, wasSolved) = (FulfilledCount, IsSolved);
        FulfilledCount = WinConditions.Count(static condition => condition.IsFulfilled());

        if (silently) SetTappableState(IsSolved, silently: true);
        else if (IsSolved && !wasSolved) turnOnRoutine = Run(TurnOnTappableDelayedRoutine());
        else if (wasSolved && !IsSolved) Close();
        else if (FulfilledCount > previous) ShowProgress();
    }

    void ShowProgress()
    {
        OnProgressShake.ShakeForDuration();
        FeedbackSfx.Stop();
        FeedbackSfx.PlayAt(Node);
    }

    IEnumerator<Wait> TurnOnTappableDelayedRoutine()
    {
        OnWinShake.ShakeForDuration();
        CloseSfx.Stop();
        OpenSfx.PlayAt(Node);
        yield return Wait.Seconds(OnWinShake.Duration);
        SetTappableState(on: true, silently: false);
    }

    void Close()
    {
        turnOnRoutine?.Stop();
        OpenSfx.Stop();
        CloseSfx.PlayAt(Node);
        OnProgressShake.StopShaking();
        OnWinShake.StopShaking();
        SetTappableState(on: false, silently: false);
    }

    void SetTappableState(bool on, bool silently)
    {
        foreach (var toggle in TappableToTrigger.MyComponents.OfType<TappableObject>())
            if (toggle.IsOn != on) toggle.SetOn(on, silently, remotely: true);
    }
}
