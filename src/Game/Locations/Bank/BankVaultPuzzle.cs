namespace Quarn.Locations;

/// <summary>A vault whose door opens when its three knobs point the right way, or by a hidden switch.</summary>
public sealed class BankVaultPuzzle : ComponentContainer, INeedsRest
{
    public enum KnobState { Up, Right, Down, Left }

    const int Directions = 4;
    const float DegreesPerTap = -90f;
    const float SecondsToTurn = 0.5f;

    [Authored] public TouchInputParser SecretSwitch = null!;

    /// <summary>Its mover opens it.</summary>
    [Authored] public EffectObject VaultDoor = null!;

    /// <summary>Behind the door; their toggle is on while they are open.</summary>
    [Authored] public EffectObject VaultBars = null!;

    /// <summary>Closes the vault.</summary>
    [Authored] public EffectObject VaultButton = null!;

    // The laser is on from when the door begins to open until it is shut again.
    [Authored] public ItemBeeper LaserBeeper = null!;
    [Authored] public SceneLamp LaserLight = null!;

    [Authored] public EffectObject Knob0 = null!, Knob1 = null!, Knob2 = null!;
    [Authored] public KnobState KnobSolution0, KnobSolution1, KnobSolution2;

    /// <summary>Shown while its knob points the right way.</summary>
    [Authored] public Node VaultLight0 = null!, VaultLight1 = null!, VaultLight2 = null!;

    [Authored] public PlayRandomClip KnobCorrectSound = new();

    Knob[] knobs = [];
    Tween? turn;
    Routine? closing;

    [Reported] public bool IsOpen => Door.HasMoved;

    internal KnobState[] KnobStates { get; } = new KnobState[3];

    bool INeedsRest.IsAtRest => CanTap && closing is not { IsRunning: true };

    ObjectMover Door => VaultDoor.Mover;

    TappableObject Bars => VaultBars.Tappable;

    bool CanTap => turn is not { IsRunning: true };

    bool AreBarsMoving => Bars.Animator is { IsPlaying: true };

    bool IsBusy => Door.IsMoving || AreBarsMoving || closing is { IsRunning: true };

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableBankVaultPuzzle();

    protected override void Created()
    {
        knobs =
        [
            new(Knob0, KnobSolution0, VaultLight0, () => TappedKnob(0)),
            new(Knob1, KnobSolution1, VaultLight1, () => TappedKnob(1)),
            new(Knob2, KnobSolution2, VaultLight2, () => TappedKnob(2)),
        ];
        base.Created();
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        foreach (var knob in knobs) knob.Prop.StatelessTappable.OnTapped += knob.Tapped;
        SecretSwitch.OnRelease += ToggleVaultDoor;
        VaultButton.StatelessTappable.OnTapped += ToggleVaultDoorOff;
        Door.OnMoveFinished += OpenVaultBars;
        Door.OnMoveBackFinished += SwitchLaserOff;
        OvraSerialization.Instance.GoingToSaveWorld += OnWillSaveWorld;
    }

    protected override void Start()
    {
        base.Start();
        ShowKnobs();
        SwitchLaser(IsOpen, silently: true);
        if (IsOpen && !Bars.IsOn) Bars.TurnOn(silently: true); // It was saved while the door was opening.
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        foreach (var knob in knobs) knob.Prop.StatelessTappable.OnTapped -= knob.Tapped;
        SecretSwitch.OnRelease -= ToggleVaultDoor;
        VaultButton.StatelessTappable.OnTapped -= ToggleVaultDoorOff;
        Door.OnMoveFinished -= OpenVaultBars;
        Door.OnMoveBackFinished -= SwitchLaserOff;
        OvraSerialization.Instance.GoingToSaveWorld -= OnWillSaveWorld;
    }

    void TappedKnob(int index)
    {
        if (!CanTap) return;

        KnobStates[index] = (KnobState)(((int)KnobStates[index] + 1) % Directions);
        var node = knobs[index].Prop.Node;
        turn = node.TweenAngle(node.LocalAngle + DegreesPerTap, SecondsToTurn)
            .With(Ease.BackInOut).Then(() => KnobHasTurned(index));
    }

    void KnobHasTurned(int index)
    {
        ShowKnobs();
        if (IsRight(index)) KnobCorrectSound.Play();
        if (IsRight(0) && IsRight(1) && IsRight(2)) OpenVaultDoor();
    }

    bool IsRight(int index) => KnobStates[index] == knobs[index].Solution;

    void ShowKnobs()
    {
        foreach (var (index, knob) in knobs.Index())
        {
            knob.Prop.Node.LocalAngle = (int)KnobStates[index] * DegreesPerTap;
            knob.Light.SetActiveAndRestack(IsRight(index));
        }
    }

    void ResetKnobs()
    {
        turn?.Stop();
        Array.Clear(KnobStates);
        ShowKnobs();
    }

    void ToggleVaultDoor(Touch touch, bool insideTouchArea)
    {
        if (!touch.IsTapNotSwipe) return; // A scroll may begin on the switch.

        if (IsOpen) ToggleVaultDoorOff();
        else OpenVaultDoor();
    }

    // The right code on a vault that stands open moves the door back, and leaves the bars as they are.
    void OpenVaultDoor()
    {
        if (IsBusy) return;

        SwitchLaser(on: true, silently: false);
        Door.SwitchState();
    }

    void OpenVaultBars()
    {
        if (HasStarted && !Bars.IsOn) Bars.TurnOn();
    }

    void ToggleVaultDoorOff()
    {
        if (IsOpen && !IsBusy) closing = StartCountedRoutine(CloseVaultBars());
    }

    IEnumerator<Wait> CloseVaultBars()
    {
        Bars.TurnOff();
        yield return Wait.While(() => AreBarsMoving);
        CloseVaultDoor(silently: false);
        yield return Wait.While(() => Door.IsMoving);
    }

    void CloseVaultDoor(bool silently)
    {
        ResetKnobs();
        Door.MoveBack(silently: silently);
    }

    void SwitchLaserOff() => SwitchLaser(on: false, silently: !HasStarted);

    void SwitchLaser(bool on, bool silently)
    {
        LaserBeeper.On = on;
        if (LaserLight.Tappable.IsOn != on) LaserLight.Tappable.SetOn(on, silently);
    }

    // The save must hold neither a solved vault that stayed shut, nor shut bars behind an open door.
    void OnWillSaveWorld(bool pauseSaving)
    {
        if (!CanTap) turn!.Finish();
        if (closing is not { IsRunning: true }) return;

        StopCountedRoutines();
        Bars.TurnOff(silently: true);
        CloseVaultDoor(silently: true);
    }

    sealed record Knob(EffectObject Prop, KnobState Solution, Node Light, Action Tapped);
}
