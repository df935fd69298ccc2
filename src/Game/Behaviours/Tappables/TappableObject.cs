namespace Quarn.Behaviours;

/// <param name="silently">Show the end state without sound or animation.</param>
/// <param name="remotely">Another object asked for it.</param>
public delegate void StateSwitchDelegate(bool silently, bool remotely);

/// <summary>The on/off switch of lamps, doors, lids and machines.</summary>
public sealed partial class TappableObject : VornComponent
{
    public enum StateEnum { On, Off }

    readonly ToggleAnimations animations;
    readonly ToggleEffects effects;
    bool hasStarted;
    bool hasShownState;
    int lastRelayStep = -1;
    Routine? delayedSet;
    StateEnum stateAfterDelay;

    public TappableObject()
    {
        animations = new(this);
        effects = new(this);
    }

    /// <summary>Raised before anything is shown or heard; <see cref="State"/> is still the old one.</summary>
    public event StateSwitchDelegate? PreTurnedOn, PreTurnedOff;

    /// <summary>
    /// Raised once <see cref="State"/> and the areas have changed, before containers, remote props and machines follow.
    /// </summary>
    public event StateSwitchDelegate? OnTurnedOn, OnTurnedOff;

    /// <summary>Listens to both <see cref="OnTurnedOn"/> and <see cref="OnTurnedOff"/>.</summary>
    public event StateSwitchDelegate OnSwitched
    {
        add
        {
            OnTurnedOn += value;
            OnTurnedOff += value;
        }
        remove
        {
            OnTurnedOn -= value;
            OnTurnedOff -= value;
        }
    }

    public bool IsEnabled => Enabled && MyEnabled;

    [Reported] public bool IsOn => State == StateEnum.On;

    /// <summary>Set by an extension that plays its own animations on the animator, so that those do not block taps.</summary>
    public bool IsExtended { get; set; }

    public override void Awake(ComponentContainer owner)
    {
        if (!IsEnabled) return;

        base.Awake(owner);
    }

    /// <summary>
    /// <param name="ownersParser">Given by an owner that detects taps itself. If null, every pick switches the toggle.</param>
    /// </summary>
    public void Enable(TouchInputParser? ownersParser)
    {
        if (!IsAwake) return;

        if (ownersParser is not null) TouchParser ??= ownersParser;
        else TouchParser?.OnPick += SwitchOnPick;
        Blocker.Enable();
        if (hasStarted) ShowState();
    }

    public void Start()
    {
        hasStarted = true;
        if (!hasShownState) ShowState();
    }

    public void Disable()
    {
        if (!IsAwake) return;

        TouchParser?.OnPick -= SwitchOnPick;
        Blocker.Disable();
        effects.StopLoops();
    }

    /// <summary>Makes a light follow the toggle from now on. It switches before anything else does.</summary>
    public void SwitchAlong(LightSource? light)
    {
        if (light is null) return;

        PreTurnedOn += light.TurnOn;
        PreTurnedOff += light.TurnOff;
    }

    /// <summary>
    /// Silently makes everything agree with <see cref="State"/>, except remote props, which save their own state.
    /// </summary>
    public void ShowState() => Switch(IsOn, silently: true, remotely: false, relay: false);

    /// <summary>Runs the whole switch even if the toggle is on already.</summary>
    public void TurnOn(bool silently = false, bool remotely = false) => Switch(true, silently, remotely);

    public void TurnOff(bool silently = false, bool remotely = false) => Switch(false, silently, remotely);

    public void SetOn(bool on, bool silently = false, bool remotely = false) => Switch(on, silently, remotely);

    public void SetState(StateEnum state, bool silently = false, bool remotely = false) =>
        Switch(state == StateEnum.On, silently, remotely);

    /// <summary>
    /// Flips the toggle, as a tap does. Refused while another behaviour uses the animator, things lie on a part that would
    /// vanish (these hop), or the owner's new shape would not fit its container.
    /// </summary>
    public void SwitchState(bool silently = false)
    {
        if (!IsEnabled || (animations.IsAnimatorTaken && !IsExtended)) return;
        if (ThingsOn(OffObject).Concat(ThingsOn(OnObject)).ToList() is { Count: > 0 } load)
        {
            if (!silently) load.ForEach(Hop);
            return;
        }
        if (IsAwake && Node.Get<ReplaceCollisionAreasOnTap>()?.IsTooWideToSwitch(!IsOn) == true) return;

        Switch(!IsOn, silently, remotely: false);
    }

    /// <summary>
    /// Sets the state after a delay. While one call waits, further calls only change the state that it will set.
    /// </summary>
    public void SetStateWithDelay(StateEnum state, float delay, bool silently = false, bool remotely = false)
    {
        stateAfterDelay = state;
        if (delayedSet is not { IsRunning: true }) delayedSet = After(delay, () => SetState(stateAfterDelay, silently, remotely));
    }

    public void SwitchStateWithDelay(float delay, bool silently = false) => After(delay, () => SwitchState(silently));

    /// <summary>
    /// Switches <see cref="RemoteActivate"/>, skipping props that have relayed in this step, so that a ring of props ends.
    /// </summary>
    public void RemoteToggle(bool on, bool silently)
    {
        foreach (var target in RemoteActivate)
        {
            if (!target.Exists() || target.Tappable.lastRelayStep == Game.Time.StepNumber) continue;

            lastRelayStep = Game.Time.StepNumber;
            target.Tappable.Switch(on, silently, remotely: false);
        }
    }

    public void PlayOnAnimationRegardlessOfState()
    {
        if (IsOn) PlayAnimationFromStart();
        else SwitchState();
    }

    public void PlayAnimationFromStart()
    {
        OnSoundLoop.Play();
        Animator?.Play(0, 1f);
    }

    /// <summary>Puts the toggle's animation back on an animator that it shares with others, without playing it.</summary>
    public void BecomeActiveAnimation()
    {
        if (IsEnabled) animations.TakeAnimator();
    }

    // The one way in which the state changes. Listeners rely on the order of these steps.
    void Switch(bool on, bool silently, bool remotely, bool relay = true)
    {
        if (!IsAwake || (!remotely && Owner.HasTag(Tag.ObeysOnlyWires))) return;

        hasShownState = true;
        (on ? PreTurnedOn : PreTurnedOff)?.Invoke(silently, remotely);
        effects.Begin(on, silently);
        animations.Show(on, silently);
        if (on && !silently) Onlookers.React(TurnOnReactions);
        effects.End(!on);

        State = on ? StateEnum.On : StateEnum.Off;
        SwapAreas(on);
        (on ? OnTurnedOn : OnTurnedOff)?.Invoke(silently, remotely);

        ToggleContainer?.SetLidOpen(on);
        SwapObjects(on);
        if (relay) RemoteToggle(on, silently);
        SwitchMachines(on, silently);
        if (on) WakeOwner();
    }

    void SwapAreas(bool on)
    {
        if (on)
        {
            Blocker.ActivateAlternativeArea();
            TouchParser?.ActivateAlternativeArea();
        }
        else
        {
            Blocker.ActivateDefaultArea();
            TouchParser?.ActivateDefaultTouchArea();
        }
    }

    void SwapObjects(bool on)
    {
        if (OnObject is null && OffObject is null) return;

        OffObject?.Active = !on;
        OnObject?.Active = on;
        Owner.Restack();
    }

    void SwitchMachines(bool on, bool silently)
    {
        CookingArea?.TurnOn(on);
        CookingSurface?.TurnOnCooking(on);
        CookingContainer?.TurnOnCooking(on);
        foreach (var forcer in FacialExpressionForcers) forcer.SetIsEnabled(on);
        foreach (var shake in ShakeBehaviours)
        {
            if (on) shake.Shake(silently);
            else shake.StopShaking(silently);
        }
    }

    void WakeOwner()
    {
        if (Owner is PlaysetObject { OnFirstTouch: { Enabled: true, IgnoreDraggableRequirement: true } firstTouch })
            firstTouch.OnTouch();
        (Owner as Item)?.SetContainerEnabled(true);
    }

    void SwitchOnPick(Touch touch, bool insideTouchArea) => SwitchState();

    Routine? After(float seconds, Action act)
    {
        return IsAwake ? Owner.StartCountedRoutine(Steps()) : null;

        IEnumerator<Wait> Steps()
        {
            yield return Wait.Seconds(seconds);
            act();
        }
    }

    static IEnumerable<ComponentContainer> ThingsOn(Node? part) =>
        part is { Active: true } ? part.GetAllInChildren<WorldSurface>().SelectMany(surface => surface.AttachedThings) : [];

    static void Hop(ComponentContainer load)
    {
        if (load is PlaysetObject { Falling: false, IsBeingTouched: false } thing) thing.Motions.Bounce(thing.Holder, 0.2f, 0.5f);
    }
}
