namespace Quarn.Places;

/// <summary>Day or night for the whole game, and the turn from one to the other in this scene: sky, light and ambience.</summary>
/// <remarks>A scene has one. The suns that a child sees and taps are <see cref="SkyWheel"/>s, which follow it.</remarks>
public sealed class Sun : ComponentContainer, IUpdate
{
    [Authored] public float RotationTime = 3f;

    /// <summary>On by day and off at night.</summary>
    [Authored] public LightSource LightComponent = null!;

    [Authored] public SkyColors Colors = new();
    [Authored] public NightSky NightSky = new();

    /// <summary>Each step's chance that a <see cref="SunStateRendererController"/> switches, by the turn's progress.</summary>
    [Authored] public Curve TurningToDayGlowToggleDistribution = Curve.Line(0f, 0f, 1f, 0.2f);

    [Authored] public Curve TurningToNightGlowToggleDistribution = Curve.Line(0f, 0f, 1f, 0.2f);

    [Authored] public SoundClip? TurnToDaySound;
    [Authored] public SoundClip? TurnToNightSound;

    const string Preference = "SunStateIsDay";
    const float HalfTurn = 180f;

    readonly List<AmbienceDayAndNight> ambienceDayNightList = [];
    bool showsDay;
    float currentRotationTime;
    float startTime;
    float rotationProgress = 1f;

    /// <summary>Changes at the beginning of a turn. When it is set from outside, the scene's sun turns to follow.</summary>
    public static bool IsDay
    {
        get => Game.State<Hour>().IsDay;
        set => Game.State<Hour>().IsDay = value;
    }

    /// <summary>From 0 by day to 1 at night, also in a scene without a sun.</summary>
    public static float DayToNight => GetInstance() is { IsCreated: true } sun ? sun.GetDayToNightLerp() : IsDay ? 0f : 1f;

    [Reported] public bool IsRotating { get; private set; }

    [Reported] public bool ShowsDay => showsDay;

    /// <summary>Degrees. The sky always turns the same way: from 0 to -180 into the night, from 180 to 0 into the day.</summary>
    public float SkyAngle => Maths.SmoothStep(0f, -HalfTurn, rotationProgress) + (showsDay ? HalfTurn : 0f);

    public static Sun? GetInstance() => OnePerScene<Sun>.Find();

    public static bool HasInstance() => GetInstance() is not null;

    /// <summary>Sets <see cref="IsDay"/>, and keeps it for the next start of the game.</summary>
    public static void SetIsDay(bool isDay)
    {
        IsDay = isDay;
        Game.Preferences.Set(Preference, isDay ? 1 : 0);
    }

    public float GetRotationProgress() => rotationProgress;

    public float GetDayToNightLerp() => showsDay ? 1f - rotationProgress : rotationProgress;

    /// <summary>Turns day into night or night into day. Ignored during a turn.</summary>
    public void Toggle(float speedModifier = 1f)
    {
        if (IsRotating) return;

        SetIsDay(!showsDay);
        BeginTurn(RotationTime / speedModifier);
    }

    public void SetStarAlphaModAndApply(float alphaMod) => NightSky.SetStarAlphaMod(alphaMod);

    public void SetAuroraAlphaModAndApply(float alphaMod) => NightSky.SetAuroraAlphaMod(alphaMod);

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableSun();

    protected override void Created()
    {
        showsDay = IsDay;
        Colors.Show(GetDayToNightLerp());
        LightComponent.IsTurnedOn = showsDay;
        base.Created();
    }

    protected override void Start()
    {
        base.Start();
        foreach (var ambience in Game.Scenes.FindAll(into: ambienceDayNightList)) ambience.Init(showsDay);
        NightSky.Init(showsDay);
        SwitchRenderers();
    }

    public void Update(float dt)
    {
        if (!IsRotating && showsDay != IsDay) BeginTurn(RotationTime);
        if (!IsRotating) return;

        rotationProgress = Maths.Clamp01((Game.Time.Now - startTime) / currentRotationTime);
        IsRotating = rotationProgress < 1f;
        Colors.Show(GetDayToNightLerp());
        NightSky.Turn(showsDay, rotationProgress);
        FadeLight();
        SwitchRenderers();
    }

    void BeginTurn(float seconds)
    {
        showsDay = IsDay;
        IsRotating = true;
        rotationProgress = 0f;
        currentRotationTime = seconds;
        startTime = Game.Time.Now;

        if (!showsDay) NightSky.BeginNightfall();
        foreach (var ambience in ambienceDayNightList) ambience.CrossFade(showsDay, seconds);
        AudioManager.Play(showsDay ? TurnToDaySound : TurnToNightSound);
    }

    // Not by the light's own fade: the child could not leave the place before that had ended.
    void FadeLight()
    {
        if (IsRotating) LightComponent.Share = 1f - GetDayToNightLerp();
        else LightComponent.TurnOnOffInstantly(showsDay);
    }

    void SwitchRenderers() => SunStateRendererController.TrySetStateGlobal(
        !showsDay, rotationProgress, showsDay ? TurningToDayGlowToggleDistribution : TurningToNightGlowToggleDistribution);

    sealed class Hour
    {
        public bool IsDay = Game.Preferences.GetInt(Preference, 1) == 1;
    }
}
