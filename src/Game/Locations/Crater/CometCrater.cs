namespace Quarn.Locations;

/// <summary>Shoots a couch out of the picture, has its photo taken up there, and lets it crash back into the crater.</summary>
public sealed class CometCrater : ComponentContainer, IUpdate
{
    public enum CometCraterState { None, MovingUp, MovingDown, MovingBackUp, Finished }

    const float SecondsAtTop = 0.5f, SecondsInCrater = 0.3f, SecondsToSettle = 0.8f;
    const float SoundFadesFrom = 9f, SoundFadesTo = 20f; // Heights of the couch.
    const float GlowShare = 0.6f; // Of the glow's whole way; the rest is room for its overshoot.
    const float ClimbTilt = 0.2f;

    /// <summary>Moves in its local y. It needs a <see cref="ShakeBehaviour"/>, whose duration is the countdown.</summary>
    [Authored] public Node Couch = null!;

    /// <summary>The couch's local y at rest, in space, and on the crater's floor.</summary>
    [Authored] public float DefaultPosition, TopPosition, BottomPosition;

    [Authored] public float MoveUpAcceleration = 3f, MoveUpMaxSpeed = 10f, FallAcceleration = 5f;

    /// <summary>The seconds from one jerk of the climb to the next.</summary>
    [Authored] public float JaggednessFrequency = 0.2f;

    /// <summary>Wells up after the crash, between the two local heights below.</summary>
    [Authored] public Node GlowGradient = null!;

    [Authored] public float TopGradientPos, BottomGradientPos;
    [Authored] public ParticleSystem RocksParticles = null!;
    [Authored] public EffectObject PlayButton = null!;
    [Authored] public CameraTrigger CameraTrigger = null!;
    [Authored] public Node ScreenshotPosition = null!;

    /// <summary>The sky behind the photo, far above the place's own.</summary>
    [Authored] public SkyGradient Sky = null!;

    [Authored] public AudioParameters IntroSfx = new(), UpLoopSfx = new(), DownLoopSfx = new();
    [Authored] public AudioParameters CrashSfx = new(), OuttroSfx = new();

    float delay = 1f, delayCounter;
    float speed; // While it settles, the size of the bounce.
    AudioParams? loop;

    [Reported] public CometCraterState State { get; set; }

    [Reported] public float CouchHeight { get => Couch.LocalY; set => Couch.LocalY = value; }

    bool IsWaiting => delayCounter < delay;

    public void Update(float dt)
    {
        switch (State)
        {
            case CometCraterState.MovingUp: MoveUp(dt); break;
            case CometCraterState.MovingDown: MoveDown(dt); break;
            case CometCraterState.MovingBackUp: MoveBackUp(dt); break;
            case CometCraterState.Finished: Settle(dt); break;
        }
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableCometCrater();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Couch?.Get<ShakeBehaviour>() is not { Duration: > 0f }) complain("The Couch needs a ShakeBehaviour with a Duration.");
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        PlayButton.Tappable.OnTurnedOn += Play;
    }

    protected override void Start()
    {
        base.Start();
        LockButton(State is CometCraterState.MovingUp or CometCraterState.MovingDown);
        UpdateSkyMeshColors();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        PlayButton.Tappable.OnTurnedOn -= Play;
        AudioManager.Stop(loop);
    }

    // A load switches the button silently. Whether the ride is under way is then told by its own record.
    void Play(bool silently, bool remotely)
    {
        if (silently || State != CometCraterState.None) return;

        var shake = Couch.Need<ShakeBehaviour>();
        shake.ShakeForDuration();
        delay = shake.Duration;
        State = CometCraterState.MovingUp;
        LockButton(true);
        PlayOnce(IntroSfx);
    }

    void MoveUp(float dt)
    {
        if (SpendWait(dt, UpLoopSfx)) return;

        Climb(dt);
        if (CouchHeight < TopPosition) return;

        State = CometCraterState.MovingDown;
        delay = SecondsAtTop;
        StartLoop(DownLoopSfx);
        UpdateSkyMeshColors();
        CameraTrigger.TakePhoto(ScreenshotPosition.Position2D);
    }

    void MoveDown(float dt)
    {
        if (SpendWait(dt, DownLoopSfx)) return;

        speed += FallAcceleration * dt;
        CouchHeight = MathF.Max(BottomPosition, CouchHeight - speed * dt);
        if (CouchHeight <= BottomPosition) Crash();
    }

    void Crash()
    {
        State = CometCraterState.MovingBackUp;
        speed = 0f;
        BeginWait(SecondsInCrater);
        LockButton(false);
        StartLoop(UpLoopSfx);
        PlayOnce(CrashSfx);
        RocksParticles.Play();
        ScrollingBackground.GetInstance()?.CamShake(ShakeType.CubicDecrease, new(0.25f, 0.85f), duration: 0.6f, interval: 0.07f);
    }

    void MoveBackUp(float dt)
    {
        if (SpendWait(dt, UpLoopSfx))
        {
            RaiseGlow(BackOut(delayCounter / delay));
            return;
        }

        Climb(dt);
        var risen = Maths.InverseLerp(BottomPosition, DefaultPosition, CouchHeight);
        RaiseGlow(1f - risen * risen);
        if (CouchHeight < DefaultPosition) return;

        State = CometCraterState.Finished;
        speed *= dt;
        BeginWait(SecondsToSettle);
        AudioManager.Stop(loop);
        PlayOnce(OuttroSfx);
        ReleaseButton();
    }

    void Settle(float dt)
    {
        if (IsWaiting)
        {
            CouchHeight = DefaultPosition + Settling.Elastic(delayCounter / delay) * speed;
            delayCounter += dt;
            return;
        }

        State = CometCraterState.None;
        delayCounter = 0f;
        speed = 0f;
        ReleaseButton();
    }

    void Climb(float dt)
    {
        UpdateSoundLoopVolume();
        var phase = Maths.Repeat(Game.Time.Now, JaggednessFrequency) / JaggednessFrequency;
        var side = Maths.Repeat(Game.Time.Now, 2f * JaggednessFrequency) < JaggednessFrequency ? -1f : 1f;
        var jerk = Maths.Lerp(0.5f, 1f, phase * phase);
        Couch.LocalAngle = side * MathF.Sin(phase * MathF.PI) * ClimbTilt;
        speed = MathF.Min(speed + jerk * MoveUpAcceleration * dt, MoveUpMaxSpeed);
        CouchHeight += jerk * speed * dt;
    }

    void BeginWait(float seconds)
    {
        delay = seconds;
        delayCounter = 0f;
    }

    /// <summary>True if this step was spent waiting. The loop starts when the wait ends.</summary>
    bool SpendWait(float dt, AudioParameters nextLoop)
    {
        if (!IsWaiting) return false;

        delayCounter += dt;
        if (!IsWaiting) StartLoop(nextLoop);
        return true;
    }

    void RaiseGlow(float amount) => GlowGradient.LocalY = float.Lerp(BottomGradientPos, TopGradientPos, amount * GlowShare);

    void UpdateSkyMeshColors()
    {
        if (Sun.GetInstance()?.Colors is not { } colors) return;

        if (Sun.IsDay) Sky.Paint(colors.SkyColorDay2, colors.SkyColorDay);
        else Sky.Paint(colors.SkyColorNight2, colors.SkyColorNight);
    }

    void LockButton(bool locked) => PlayButton.TouchParser?.SetTouchBusy(this, locked);

    void ReleaseButton()
    {
        if (PlayButton.Tappable.IsOn) PlayButton.Tappable.TurnOff();
    }

    void PlayOnce(AudioParameters sound) => AudioManager.Play(AudioParams.Create(Node, sound));

    void StartLoop(AudioParameters sound)
    {
        AudioManager.Stop(loop);
        loop = AudioParams.Create(Node, sound with { Loop = true });
        AudioManager.Play(loop);
    }

    void UpdateSoundLoopVolume()
    {
        var away = Maths.InverseLerp(SoundFadesFrom, SoundFadesTo, CouchHeight);
        loop?.Source?.Volume = 1f - away * away;
    }

    // From 0 to 1, overshooting by half on the way.
    static float BackOut(float p) => p * (7.25f + p * (-8.5f + p * (-2.4f + p * (6f - 1.35f * p))));
}
