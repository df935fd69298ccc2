/*
 * Turns events of the owner into delayed switches, flips and taps of the targets. TurnedOn hooks
 * the events that Type asks for; their handlers do not relay, but store a Pending with a due time
 * and a trail. Update fires what is due, once the required toggles allow it, and hands it to the
 * RemoteTargets lists, the spawners and the props. LateUpdate then tells the touch parser whether
 * the owner is locked, from flags that the switch handlers and Update have set.
 */
namespace Quarn.Behaviours;

/// <summary>Relays what happens to the thing on its node to other things in the place. See the README beside this.</summary>
public sealed partial class RemoteTapper : Component, IUpdate, ILateUpdate
{
    // At most one relay of each kind waits: a newer event replaces the older one.
    Pending? switching, pick, statelessTap, stepTap;

    /// <summary>
    /// Changed by ArmSwitch alone. A tapper of type OnStatelessTap arms no switch, so this stays
    /// true there and rules for an owner that is off are skipped.
    /// </summary>
    bool isOwnerOn = true;
    /// <summary>
    /// These describe the latest switch, not a particular Pending; Update and MeetRequirements read
    /// them later.
    /// </summary>
    bool wasSwitchSilent, wasSwitchRemote;
    /// <summary>
    /// Stateless taps have no state to copy, so they alternate: the first relays on, the second
    /// off, the third on.
    /// </summary>
    bool nextStatelessState = true;
    /// <summary>
    /// The first two are reasons to lock the owner; isLocking is what the parser was last told.
    /// </summary>
    bool isStateOnAndCantSetStateOff, isRequiredTappableOff, isLocking;

    /// <summary>
    /// Built at first use and then kept, so a wire list that is replaced afterwards is not noticed.
    /// </summary>
    RemoteTargets[] Targets => field ??= RemoteTargets.Of(this);

    // The possible owners.
    EffectObject? Prop => Node.Get<EffectObject>();

    TappableObject? Toggle => Node.Get<ISwitchable>()?.Toggle;

    StatelessTappableObject? Stateless => Prop?.StatelessTappable ?? Node.Get<Item>()?.StatelessTappable;

    LiquidSource? Source => Node.Get<LiquidSource>();

    ComponentContainer? Hook => Node.Get<IAttachTarget>() is { Kind: TargetKind.Hook } hook ? hook as ComponentContainer : null;

    TouchInputParser? Parser => Node.Get<TouchInputParser>();

    public void Update(float dt)
    {
        // Returning here keeps the pending relays. Those whose time has passed meanwhile fire in
        // the first update that finds the requirements met.
        isRequiredTappableOff = !MeetRequirements();
        if (isRequiredTappableOff) return;

        if (TakeIfDue(ref switching) is { } switched)
            using (switched.Fire()) OnSwitched(isOwnerOn, wasSwitchSilent, wasSwitchRemote);
        if (TakeIfDue(ref pick) is { } picked)
            using (picked.Fire()) OnPick();
        if (TakeIfDue(ref statelessTap) is { } tapped)
            using (tapped.Fire()) OnStatelessTapped(tapped);
        if (TakeIfDue(ref stepTap) is { } stepped)
            using (stepped.Fire()) OnStepTapped();
    }

    public void LateUpdate(float dt)
    {
        // The parser is called only when the answer changes, not at every frame.
        if (isLocking == (isStateOnAndCantSetStateOff || isRequiredTappableOff)) return;

        isLocking = !isLocking;
        Parser?.SetTouchBusy(this, isLocking);
    }

    protected override void TurnedOn()
    {
        switch (Type)
        {
            case TapTypeEnum.OnTap:
                Toggle?.OnTurnedOn += OnTurnedOnDelayed;
                Toggle?.OnTurnedOff += OnTurnedOffDelayed;
                Source?.OnTurnedOn += OnTurnedOnDelayed;
                Source?.OnTurnedOff += OnTurnedOffDelayed;
                Parser?.OnPick += OnPickDelayed;
                break;
            case TapTypeEnum.OnStatelessTap:
                Stateless?.OnTapped += OnStatelessTappedDelayed;
                break;
            case TapTypeEnum.OnStepTap:
                // Only one source is heard, or one tap would step the targets twice.
                if (Prop is { StepTappable: { Enabled: true } stepper }) stepper.OnTapped += OnStatelessTappedDelayed;
                else if (Stateless is { Enabled: true } stateless) stateless.OnTapped += OnStepTappedDelayed;
                else Parser?.OnPick += OnStepTappedDelayed;
                break;
            case TapTypeEnum.OnHangObject:
                Hook?.DepthSorting.OnAttachPost += OnHangOnHook;
                Hook?.DepthSorting.OnDetachPost += OnUnhangFromHook;
                break;
        }
    }

    protected override void Start()
    {
        if (Hook is not { } socket) return;

        // Plugs that are loading are ignored by OnHangOnHook, so the glows get their first state
        // here, whatever rule their wires have.
        var isPluggedIn = socket.Node.GetInChildren<PlaysetObject>() is not null;
        foreach (var wire in GlowInTheDarks) wire.Object.Get<GlowInTheDark>()?.SetGlow(isPluggedIn);
    }

    protected override void TurnedOff()
    {
        // Unhooks the handlers of every Type without asking which was hooked; removing one that
        // was not added does nothing.
        Toggle?.OnTurnedOn -= OnTurnedOnDelayed;
        Toggle?.OnTurnedOff -= OnTurnedOffDelayed;
        Source?.OnTurnedOn -= OnTurnedOnDelayed;
        Source?.OnTurnedOff -= OnTurnedOffDelayed;
        Stateless?.OnTapped -= OnStatelessTappedDelayed;
        Stateless?.OnTapped -= OnStepTappedDelayed;
        Prop?.StepTappable.OnTapped -= OnStatelessTappedDelayed;
        Parser?.OnPick -= OnPickDelayed;
        Parser?.OnPick -= OnStepTappedDelayed;
        Hook?.DepthSorting.OnAttachPost -= OnHangOnHook;
        Hook?.DepthSorting.OnDetachPost -= OnUnhangFromHook;
    }

    static RelayTrail? TakeIfDue(ref Pending? pending)
    {
        if (pending is not { } due || Game.Time.Now < due.Time) return null;

        // Cleared before the relay runs, so that an event raised by the relay can arm a new one
        // without its being wiped.
        pending = null;
        return due.Trail;
    }

    void OnTurnedOnDelayed(bool silently, bool remotely) => ArmSwitch(true, silently, remotely);

    void OnTurnedOffDelayed(bool silently, bool remotely) => ArmSwitch(false, silently, remotely);

    void OnPickDelayed(Touch touch, bool insideTouchArea) => pick = Arm();

    /// <summary>
    /// Without a trail, the relay that already waits is kept. ArmSwitch instead drops its old one,
    /// because the state that it was to relay is out of date.
    /// </summary>
    void OnStatelessTappedDelayed() => statelessTap = Arm() ?? statelessTap;

    void OnStepTappedDelayed() => stepTap = Arm() ?? stepTap;

    void OnStepTappedDelayed(Touch touch, bool insideTouchArea) => OnStepTappedDelayed();

    void OnHangOnHook(ComponentContainer plug)
    {
        if (!plug.IsLoading) ArmSwitch(true, silently: false, remotely: false);
    }

    void OnUnhangFromHook(ComponentContainer plug)
    {
        if (!plug.IsLoading) ArmSwitch(false, silently: false, remotely: false);
    }

    void ArmSwitch(bool on, bool silently, bool remotely)
    {
        isOwnerOn = on;
        wasSwitchSilent = silently;
        wasSwitchRemote = remotely;
        switching = Arm(atOnce: silently);
        if (switching is null) UpdateLatch(on, silently, remotely); // An echo is not relayed, but it may release the owner.
    }

    /// <summary>
    /// With a delay of 2 to 3 seconds, an event at time 10 falls due between 12 and 13, but a
    /// silent switch at 10, that is, in the next update that relays.
    /// </summary>
    Pending? Arm(bool atOnce = false) => RelayTrail.Through(this) is { } trail
        ? new(Game.Time.Now + (atOnce ? 0f : RandomDelay.GetRandomValueInRange()), trail)
        : null;

    bool MeetRequirements()
    {
        foreach (var required in TappablesRequiredToBeStateOn)
        {
            if (required.Toggle.IsOn) continue;
            if (!SetRequiredTappablesToTrue) return false;

            // A waiting tap switches the required toggles on audibly, even if silent taps are not
            // allowed. With nothing waiting, they are switched on only if AllowTapsCalledSilently
            // is set, and silently after a silent switch or while they settle.
            var isTapWaiting = (switching is not null && !wasSwitchSilent) || (pick ?? statelessTap ?? stepTap) is not null;
            var silently = !isTapWaiting && (wasSwitchSilent || required.IsSettling);
            if (isTapWaiting || AllowTapsCalledSilently) required.Toggle.TurnOn(silently, wasSwitchRemote);
        }
        return true;
    }

    void OnSwitched(bool on, bool silently, bool remotely)
    {
        if (silently && !AllowTapsCalledSilently) return;

        UpdateLatch(on, silently, remotely);
        TapThings(on, silently, remotely);
    }

    // A load does not tell who switched the owner on, so it never locks.
    void UpdateLatch(bool on, bool silently, bool remotely)
    {
        // With CanTurnOffLocally false, an audible local switch to on sets the latch, and only a
        // remote switch to off clears it. A local off, or an on that is silent or remote, leaves
        // it as it was.
        if (on && !remotely && !silently) isStateOnAndCantSetStateOff = !CanTurnOffLocally;
        else if (!on && remotely) isStateOnAndCantSetStateOff = false;
    }

    void TapThings(bool on, bool silently, bool remotely)
    {
        foreach (var targets in Targets) targets.Relay(on, isOwnerOn, silently || !PlayEffectsIfAny, remotely);
        if (!silently) OnStepTapped(); // Else every visit to the place would count as a step.
    }

    void OnPick()
    {
        foreach (var targets in Targets) targets.FlipThoseThatFlip(silently: !PlayEffectsIfAny);
    }

    void OnStatelessTapped(RelayTrail trail)
    {
        TapThings(nextStatelessState, silently: false, remotely: false);
        nextStatelessState = !nextStatelessState;
        foreach (var spawner in ObjectSpawnersToTrigger) spawner.OrNull()?.SpawnerComponent.SpawnObject();
        // A prop that the tap came from is left out, or two props wired to each other would tap
        // back and forth.
        foreach (var prop in StatelessTappablesToTap)
            if (prop.IsLive && !trail.CameFrom(prop.Node)) prop.StatelessTappable.OnTap();
    }

    void OnStepTapped()
    {
        foreach (var prop in StepTappablesToTap) prop.OrNull()?.StepTappable.OnTap();
    }

    readonly record struct Pending(float Time, RelayTrail Trail);
}
