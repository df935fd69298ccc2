/*
 * Counts how many spots hold a thing of their template, and runs the water animation to match.
 * Attach and detach events lead to CheckSpotsForMatches, which updates the lights and starts
 * SetStateRoutine when the wanted state differs from the current one. That routine waits for the
 * animation, sets the new state and checks once more. DelayedStart makes the first check, without
 * show.
 */
namespace Quarn.Locations;

/// <summary>A waterfall that stops, and opens the cave behind it, while each spot holds the thing that it wants.</summary>
/// <remarks>Whether it is solved is not saved: that follows from what lies on the spots.</remarks>
public sealed partial class WaterfallPuzzle : ComponentContainer
{
    public enum PuzzleState { NotSet, Unsolved, Solved }

    /// <param name="Light">Shown while the right thing lies here.</param>
    public readonly record struct Spot(
        [property: Authored] WorldSurface Surface, [property: Authored] Template Item, [property: Authored] Node? Light = null);

    [Authored] public Spot[] Spots = [];

    [Authored] public MeshAnimator Animator = null!;
    [Authored] public MeshAnimationAsset AnimationAssetLoop = null!, AnimationAssetStart = null!, AnimationAssetStop = null!;

    /// <summary>Keeps fingers and things out of the cave. Active until the water has stopped.</summary>
    [Authored] public Node Blocker = null!;

    [Authored] public PlaySoundLoop Audio_WaterfallLoop = new();
    [Authored] public PlayRandomClip Audio_WaterfallStart = new(), Audio_WaterfallStop = new(), Audio_PuzzleSolved = new();

    // These answer a thing that is put on a spot without solving the puzzle.
    [Authored] public PlayRandomClip Audio_RightItem = new(), Audio_WrongItem = new();

    /// <summary>
    /// While this is set, spot changes still update lights and counts, but start no second routine
    /// that would compete for the animator.
    /// </summary>
    bool isTransitioningBetweenPuzzleStates;
    int prevMatchCount, prevItemCount;

    [Reported] public PuzzleState CurrentPuzzleState { get; private set; }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableWaterPuzzle();

    protected override void TurnedOn()
    {
        base.TurnedOn();
        foreach (var spot in Spots)
        {
            spot.Surface.OnAttachPost += OnSpotContentUpdated;
            spot.Surface.OnDetachPost += OnSpotContentUpdated;
        }
        CrystalTouchInputParser.OnRelease += OnCrystalTouched;
    }

    protected override void Start()
    {
        base.Start();
        Run(DelayedStart());
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        foreach (var spot in Spots)
        {
            spot.Surface.OnAttachPost -= OnSpotContentUpdated;
            spot.Surface.OnDetachPost -= OnSpotContentUpdated;
        }
        CrystalTouchInputParser.OnRelease -= OnCrystalTouched;
        Audio_WaterfallLoop.Stop();
    }

    IEnumerator<Wait> DelayedStart()
    {
        // Both calls below rely on restored data: the things on the spots, and the CrystalActive
        // that Load has set.
        yield return Place.UntilRestored;
        CheckSpotsForMatches(withShow: false);
        ShowCrystal(CrystalActive, silently: true);
        Run(PlayCrystalAmbience());
    }

    void OnSpotContentUpdated(ComponentContainer thing)
    {
        // NotSet lasts until the first routine has set a state; what changes before that is caught
        // by the check at its end.
        if (CurrentPuzzleState != PuzzleState.NotSet && !OvraDestroyer.IsPlaceClosing)
            CheckSpotsForMatches(withShow: !Place.IsSettling);
    }

    void CheckSpotsForMatches(bool withShow)
    {
        var matches = 0;
        var items = 0;
        foreach (var spot in Spots)
        {
            var isRight = HoldsItsItem(spot);
            spot.Light?.SetActiveAndRestack(isRight);
            if (isRight) matches++;
            items += spot.Surface.AttachedThings.Count;
        }

        // Without any spots this compares 0 with 0, which counts as solved.
        var wanted = matches == Spots.Length ? PuzzleState.Solved : PuzzleState.Unsolved;
        if (withShow && wanted == PuzzleState.Unsolved)
        {
            // With three spots, a right thing on the first raises matches from 0 to 1 and plays
            // the right sound. A wrong one on the second leaves matches at 1 but raises items from
            // 1 to 2, so the wrong sound plays. Taking a thing away raises neither and stays
            // silent.
            if (matches > prevMatchCount) Audio_RightItem.Play();
            else if (items > prevItemCount) Audio_WrongItem.Play();
        }
        prevMatchCount = matches;
        prevItemCount = items;
        if (wanted != CurrentPuzzleState && !isTransitioningBetweenPuzzleStates) Run(SetStateRoutine(wanted, withShow));
    }

    /// <summary>
    /// One thing of the right template is enough, whatever else lies there; an empty spot gives
    /// false.
    /// </summary>
    static bool HoldsItsItem(Spot spot)
    {
        foreach (var thing in spot.Surface.AttachedThings)
            if (thing.GetTemplate() == spot.Item) return true;
        return false;
    }

    IEnumerator<Wait> SetStateRoutine(PuzzleState state, bool withShow)
    {
        isTransitioningBetweenPuzzleStates = true;
        try
        {
            if (state == PuzzleState.Solved) StopWater(withShow);
            else StartWater(withShow);
            while (Animator.IsPlaying) yield return Wait.NextStep;

            if (state == PuzzleState.Solved) Blocker.SetActiveAndRestack(false);
            else KeepWaterRunning();
        }
        finally
        {
            isTransitioningBetweenPuzzleStates = false;
        }
        // The flag is down and the state is set before the last check, because that check compares
        // with the state and may have to run this routine again the other way.
        CurrentPuzzleState = state;
        Restack();
        CheckSpotsForMatches(withShow: !Place.IsSettling); // The spots may have changed meanwhile.
    }

    void StopWater(bool withShow)
    {
        Audio_WaterfallLoop.Stop();
        PlayOnce(AnimationAssetStop, withShow);
        if (!withShow) return;

        Audio_PuzzleSolved.Play();
        Audio_WaterfallStop.Play();
    }

    void StartWater(bool withShow)
    {
        // Blocks the cave before the water starts, whereas solving unblocks it only after the
        // animation.
        Blocker.SetActiveAndRestack(true);
        PlayOnce(AnimationAssetStart, withShow);
        if (withShow) Audio_WaterfallStart.Play();
    }

    void KeepWaterRunning()
    {
        Animator.Animation = AnimationAssetLoop;
        Animator.PlayForever(0);
        Audio_WaterfallLoop.Play();
    }

    /// <summary>
    /// Without show nothing is played: the animator is stopped at the last index of the clip just
    /// assigned.
    /// </summary>
    void PlayOnce(MeshAnimationAsset animation, bool withShow)
    {
        Animator.Animation = animation;
        Animator.Loop = 0;
        if (withShow) Animator.Play(0, 1f);
        else Animator.Stop(Animator.LastIndex);
    }
}
