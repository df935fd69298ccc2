using static Quarn.Behaviours.TappableObject;

namespace Quarn.Locations;

/// <summary>The right knobs uncover a start button, which plays an authored show that ends with the slime mask.</summary>
/// <remarks>It keeps no record: on entering, the show for the button's state is run through at once.</remarks>
public sealed partial class HauntedHouseSlimeMachine : ComponentContainer, IUpdate
{
    const float SecondsOfLoading = 1f;
    const float SecondsForThingsToLoad = 0.1f;

    [Authored] public EffectObject[] Knobs = [];
    [Authored] public StateEnum[] SolutionKnobStates = [];

    /// <summary>One for each of the knobs.</summary>
    [Authored] public StepLight[] KnobLights = [];

    /// <summary>Covers the start button; on is open.</summary>
    [Authored] public EffectObject Door = null!;

    [Authored] public Item StartButton = null!;

    /// <summary>Points at the start button until that has been touched once.</summary>
    [Authored] public ParticleSystem OnFirstTimeSolvePuzzleParticles = null!;

    /// <summary>Where the camera goes for the show.</summary>
    [Authored] public float ForceMoveCameraPosX;

    [Authored] public EventRequest[] EventsOnTurnedOn = [], EventsOnTurnedOff = [];

    Routine? sequence;

    [Reported] public bool IsChangingState => sequence is { IsRunning: true };

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (SolutionKnobStates.Length != Knobs.Length || KnobLights.Length != Knobs.Length)
            complain("Each of the Knobs needs one of the SolutionKnobStates and one of the KnobLights.");
    }

    public void Update(float dt)
    {
        var isSolved = ShowRightKnobs();
        if (isSolved == Door.Tappable.IsOn) return;

        Door.Tappable.SetOn(isSolved, silently: !LoadingManager.PlaceTakesTouches);
        if (isSolved && !StartButton.Touched) OnFirstTimeSolvePuzzleParticles.Play();
        else OnFirstTimeSolvePuzzleParticles.Stop();
    }

    protected override void Created()
    {
        foreach (var type in Enum.GetValues<EventType>()) GetEventFromEventType(type)?.SetOwner(this);
        base.Created();
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        StartButton.Tappable.OnSwitched += OnButtonSwitched;
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        StartButton.Tappable.OnSwitched -= OnButtonSwitched;
        sequence?.Stop();
    }

    /// <returns>Whether all knobs are right.</returns>
    bool ShowRightKnobs()
    {
        var areAllRight = true;
        for (var i = 0; i < Knobs.Length; i++)
        {
            var isRight = Knobs[i].Tappable.State == SolutionKnobStates[i];
            KnobLights[i].Show(isRight);
            areAllRight &= isRight;
        }
        return areAllRight;
    }

    void OnButtonSwitched(bool silently, bool remotely)
    {
        if (!silently) StartButton.Touched = true; // A fixed item is never lifted, which marks other items as touched.
        if (StartButton.Tappable.IsOn) OnFirstTimeSolvePuzzleParticles.Stop();
        sequence?.Stop();
        sequence = Run(SetMachineState(StartButton.Tappable.IsOn, instantly: silently));
    }

    IEnumerator<Wait> SetMachineState(bool on, bool instantly)
    {
        var scrolling = on && !instantly ? ScrollingBackground.GetInstance() : null;
        StartButton.Tappable.MyEnabled = false;
        try
        {
            if (Game.Time.SinceSceneLoad < SecondsOfLoading) yield return Wait.Seconds(SecondsForThingsToLoad);

            scrolling?.StartForceMoveCamera(ForceMoveCameraPosX);
            while (scrolling is { IsForceMovingCamera: true }) yield return Wait.NextStep;

            scrolling?.LockAllScrolling();
            foreach (var request in on ? EventsOnTurnedOn : EventsOnTurnedOff)
            {
                GetEventFromEventType(request.Type)?.Run(request.Enable, instantly);
                if (!instantly && request.Duration > 0f) yield return Wait.Seconds(request.Duration);
            }
        }
        finally
        {
            StartButton.Tappable.MyEnabled = true; // Also frees a button that was saved in mid-show.
            if (scrolling.Exists()) scrolling.UnlockAllScrolling();
        }
    }
}
