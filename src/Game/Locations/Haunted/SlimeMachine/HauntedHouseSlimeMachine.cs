namespace Quarn.Locations;

/// <summary>A start button, behind a locked door, that plays an authored show which ends with the slime mask.</summary>
/// <remarks>It keeps no record: on entering, the show for the button's state is run through at once.</remarks>
public sealed partial class HauntedHouseSlimeMachine : ComponentContainer
{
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

    protected override void Created()
    {
        foreach (var type in Enum.GetValues<EventType>()) GetEventFromEventType(type)?.SetOwner(this);
        base.Created();
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Door.Tappable.OnSwitched += OnDoorSwitched;
        StartButton.Tappable.OnSwitched += OnButtonSwitched;
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Door.Tappable.OnSwitched -= OnDoorSwitched;
        StartButton.Tappable.OnSwitched -= OnButtonSwitched;
        sequence?.Stop();
    }

    void OnDoorSwitched(bool silently, bool remotely)
    {
        if (Door.Tappable.IsOn && !silently && !StartButton.Touched) OnFirstTimeSolvePuzzleParticles.Play();
        else OnFirstTimeSolvePuzzleParticles.Stop();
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
            yield return Place.UntilRestored;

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
