namespace Quarn.Locations;

/// <summary>
/// Eels on this surface fill a power bar, and a pool party runs while the bar is full. The eels are its only memory.
/// </summary>
public sealed class ElectricEelTank : Component, IUpdate
{
    const float PowerUpSpeed = 0.3f, PowerDownSpeed = -1f; // Shares of the full power a second.
    const float WobbleX = 0.01f, WobbleY = 0.017f;
    const float BobSpeedNormal = 1f, BobSpeedDisco = 10f;
    const float BobLengthNormal = 0.1f, BobLengthDisco = 0.3f;
    const float DiscoBallHiddenY = 5f;
    const float DiscoBallSeconds = 1.5f;
    const float BlipPitchMin = 0.77f, BlipPitchMax = 1.1f;
    const float BlipVolume = 0.5f;

    /// <summary>The share of the bar that is lit, over the power.</summary>
    [Authored] public Curve PowerupCurve = Curve.Line(0f, 0f, 1f, 1f);

    /// <summary>The bar's segments, from the first that lights up.</summary>
    [Authored] public Node[] PowerupBarStates = [];

    /// <summary>Trembles while an eel is in the tank.</summary>
    [Authored] public Node PowerupWobbler = null!;

    /// <summary>Shown during the party.</summary>
    [Authored] public Node PoolParty = null!;

    [Authored] public BobStuffOnSurfaceModifiable SurfaceBob = null!;

    /// <summary>Comes down to its local y 0 for the party.</summary>
    [Authored] public Node DiscoBallMover = null!;

    [Authored] public SceneLamp DiscoBallLamp = null!;
    [Authored] public GlowInTheDark GlowInTheDark = null!;
    [Authored] public PlaySoundLoop DiscoLoop = new();

    /// <summary>The place's own tune, which is silent while the disco loop plays.</summary>
    [Authored] public MapMusic? Music;

    [Authored] public LoopingAudioIntensityContainer GeneratorLoop = new();
    [Authored] public SoundClip? PanelBlipSound;
    [Authored] public PlayRandomClip TurnOffSound = new();

    List<ElectricEel> eels = [], formerEels = [];
    float powerupValue;
    float musicVolume;

    [Reported] public int EelCount => eels.Count;

    /// <summary>How many segments of the bar are lit.</summary>
    [Reported] public int Level { get; private set; }

    [Reported] public bool IsPoolParty { get; private set; }

    public void Update(float dt)
    {
        CountEels();
        var isPowered = eels.Count > 0;
        powerupValue = Maths.Clamp01(powerupValue + dt * (isPowered ? PowerUpSpeed : PowerDownSpeed));
        RefreshPowerupState(isFromSceneStartup: false);

        PowerupWobbler.LocalScale = isPowered ? new(Wobbled(WobbleX), Wobbled(WobbleY), 1f) : Vector3.One;
        if (powerupValue > 0f || GeneratorLoop.Audio is not null) GeneratorLoop.SetIntensity(powerupValue);
    }

    protected override void Start()
    {
        DiscoLoop.Awake(Node.Need<ComponentContainer>());
        musicVolume = Music?.MaxVolume ?? 0f;
        CountEels();
        powerupValue = eels.Count > 0 ? 1f : 0f;
        RefreshPowerupState(isFromSceneStartup: true);
    }

    static float Wobbled(float amount) => Game.Random.Range(1f - amount, 1f + amount);

    // Looked up at each step, because eels also come and go in a swimmer's hand or on a float.
    void CountEels()
    {
        (eels, formerEels) = (formerEels, eels);
        eels.Clear();
        foreach (var eel in Node.GetAllInChildren(into: eels))
            if (!formerEels.Contains(eel)) eel.AddedToTank();
        foreach (var eel in formerEels)
            if (eel.Exists() && !eels.Contains(eel)) eel.RemovedFromTank();
    }

    void RefreshPowerupState(bool isFromSceneStartup)
    {
        var segments = PowerupBarStates.Length;
        var level = (int)(segments * Maths.Clamp01(PowerupCurve.Evaluate(powerupValue)));
        if (level == Level && !isFromSceneStartup) return;

        Level = level;
        for (var i = 0; i < segments; i++) PowerupBarStates[i].SetActiveAndRestack(i < level);
        if (!isFromSceneStartup) Blip((float)level / segments);

        var isFull = level == segments;
        if (isFromSceneStartup || isFull != IsPoolParty) SetParty(isFull, isFromSceneStartup);
    }

    void Blip(float fill) => AudioManager.Play(
        AudioParams.Create(PanelBlipSound, Node, BlipVolume, pitch: float.Lerp(BlipPitchMin, BlipPitchMax, fill)),
        allowDuplicates: true);

    void SetParty(bool on, bool atOnce)
    {
        IsPoolParty = on;
        PoolParty.SetActiveAndRestack(on);
        SurfaceBob.SetValues(on ? BobLengthDisco : BobLengthNormal, on ? BobSpeedDisco : BobSpeedNormal);
        SurfaceBob.ChangeFacialExpressionSettings(on, on ? FaceExpressionEnum.Happy : FaceExpressionEnum.Neutral);
        GlowInTheDark.SetGlow(on);
        DiscoBallLamp.Tappable.SetOn(on, silently: true);

        var lowering = DiscoBallMover.TweenLocalY(on ? 0f : DiscoBallHiddenY, DiscoBallSeconds).With(Ease.CubicInOut);
        if (atOnce) lowering.Finish();

        Music?.MaxVolume = on ? 0f : musicVolume;
        if (on) DiscoLoop.Play();
        else DiscoLoop.Stop();
        if (!on && !atOnce) TurnOffSound.PlayAt(Node);
    }
}
