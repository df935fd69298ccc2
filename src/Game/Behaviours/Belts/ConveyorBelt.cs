namespace Quarn.Behaviours;

/// <summary>A chain of belt sections that runs both ways at three speeds, and may loop. A new one runs slowly forward.</summary>
public sealed class ConveyorBelt : ComponentContainer, IUpdate
{
    public enum SpeedEnum { None = 0, Slow = 1, Medium = 2, Fast = 3 }

    public enum MotionEnum { None = 0, Backward = -1, Forward = 1 }

    const int TopGear = (int)SpeedEnum.Fast;
    const float TolerancePerSpeed = 0.1f;
    const float PitchPerSpeed = 1f / 6f;

    // By speed.
    static readonly float[] UnitsPerSecond = [0f, 1f, 2.4f, 6.4f];
    static readonly float[] AnimationSpeeds = [0f, 0.7f, 1.7f, 4.5f];

    [Authored] public BeltSection[] Sections = [];

    /// <summary>Where things reappear after the last section, and after the first on the way back. Else they stop.</summary>
    [Authored] public Node? LoopStartTransform, LoopEndTransform;

    /// <summary>An <see cref="AnimationSwitcher"/> on a button shows the speed in the button's direction.</summary>
    [Authored] public EffectObject[] SpeedUpButtons = [], SpeedDownButtons = [];

    /// <summary>Their toggles are on while the belt stands.</summary>
    [Authored] public EffectObject[] StopButtons = [];

    [Authored] public MeshAnimator[] OnMoveAnimators = [];
    [Authored] public PlayRandomClip ButtonTapSound = new(), TurnOnSound = new(), TurnOffSound = new();

    /// <summary>The loops for running forward and backward.</summary>
    [Authored] public PlaySoundLoop OnMoveSoundLeft = new(), OnMoveSoundRight = new();

    readonly BeltCargo cargo;
    float baseBeltSoundPitch;
    int? shownGear;

    public ConveyorBelt() => cargo = new(this);

    [Reported] public SpeedEnum CurrentSpeed { get; internal set; }

    /// <summary>Kept through a power cut, so that the belt goes on the same way.</summary>
    [Reported] public MotionEnum Motion { get; internal set; } = MotionEnum.Forward;

    [Reported] public bool HasPower { get; private set; } = true;

    /// <summary>From -3, fast backward, to 3, fast forward.</summary>
    [Reported] public int Gear => (int)CurrentSpeed * (int)Motion;

    [Operation]
    public void SpeedUp() => Shift(Gear + 1);

    [Operation]
    public void SpeedDown() => Shift(Gear - 1);

    [Operation]
    public void Stop()
    {
        if (Motion != MotionEnum.None) Shift(0);
    }

    /// <param name="announce">The belt is heard to stop even if it stands already.</param>
    public void TogglePower(bool powered, bool announce = false)
    {
        HasPower = powered;
        if (powered) return;

        CurrentSpeed = SpeedEnum.None;
        if (announce) TurnOffSound.Play();
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableConveyorBelt();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Sections is [] || Sections.Any(section => section.Start is null || section.End is null))
            complain("A conveyor belt needs Sections, each with a Start and an End.");
    }

    public void Update(float dt)
    {
        if (HasPower && Motion != MotionEnum.None && CurrentSpeed == SpeedEnum.None) CurrentSpeed = SpeedEnum.Slow;
        if (shownGear != Gear) ShowGear();

        cargo.DropWhatHasLeft();
        if (Gear != 0) cargo.Carry(Gear > 0, UnitsPerSecond[(int)CurrentSpeed] * dt, TolerancePerSpeed * (int)CurrentSpeed);
    }

    protected override void Created()
    {
        baseBeltSoundPitch = OnMoveSoundLeft.Parameters.Pitch;
        base.Created();

        // Never unsubscribed: the surfaces and buttons live as long as the belt.
        foreach (var section in Sections) section.SectionSurface?.DepthSorting.OnAttachPost += cargo.Admit;
        foreach (var button in SpeedUpButtons) button.StatelessTappable.OnTapped += SpeedUp;
        foreach (var button in SpeedDownButtons) button.StatelessTappable.OnTapped += SpeedDown;
        foreach (var button in StopButtons) button.Tappable.OnSwitched += OnStopButtonSwitched;
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        StopLoops();
        shownGear = null;
    }

    void OnStopButtonSwitched(bool silently, bool remotely)
    {
        if (silently || remotely) return;

        Stop();
        ShowStopButtons(); // A tap on a pressed stop button must not leave it released.
    }

    // A speed button runs even an unplugged belt, so that no child is stuck who has carried the plug off.
    void Shift(int gear)
    {
        gear = Math.Clamp(gear, -TopGear, TopGear);
        (CurrentSpeed, Motion) = ((SpeedEnum)Math.Abs(gear), (MotionEnum)Math.Sign(gear));
        HasPower |= gear != 0;
        ButtonTapSound.Stop();
        ButtonTapSound.Play();
    }

    void ShowGear()
    {
        var isHeard = shownGear is not null && !Place.IsSettling;
        if (Gear == 0) StoppedMoving(isHeard);
        else StartedMoving(isHeard && shownGear == 0);

        shownGear = Gear;
        ShowStopButtons();
        foreach (var button in SpeedUpButtons) button.Node.Get<AnimationSwitcher>()?.SwitchInstant(Math.Max(0, Gear));
        foreach (var button in SpeedDownButtons) button.Node.Get<AnimationSwitcher>()?.SwitchInstant(Math.Max(0, -Gear));
    }

    void ShowStopButtons()
    {
        foreach (var button in StopButtons)
            if (button.Tappable.IsOn != (Gear == 0)) button.Tappable.SetOn(Gear == 0, silently: true, remotely: true);
    }

    void StartedMoving(bool withStartSound)
    {
        var speed = (int)CurrentSpeed;
        foreach (var animator in OnMoveAnimators)
        {
            if (Gear > 0) animator.Play(AnimationSpeeds[speed]);
            else animator.PlayReversed(AnimationSpeeds[speed]);
        }

        if (withStartSound) TurnOnSound.Play();
        StopLoops();
        var loop = Gear > 0 ? OnMoveSoundLeft : OnMoveSoundRight;
        loop.Parameters.Pitch = baseBeltSoundPitch + (CurrentSpeed == SpeedEnum.Slow ? 0f : speed * PitchPerSpeed);
        loop.Parameters.Delay = withStartSound ? TurnOnSound.ClipLength : 0f;
        loop.Play();
    }

    void StoppedMoving(bool withSound)
    {
        foreach (var animator in OnMoveAnimators) animator.Stop();
        TurnOnSound.Stop();
        StopLoops();
        if (withSound) TurnOffSound.Play();
    }

    void StopLoops()
    {
        OnMoveSoundLeft.Stop();
        OnMoveSoundRight.Stop();
    }
}
