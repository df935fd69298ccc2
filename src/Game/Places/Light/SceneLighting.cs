namespace Quarn.Places;

/// <summary>Gives a place its light: one colour from all light sources together, and the pools of lamps.</summary>
/// <remarks>The sun is one of the sources. A place without a scene lighting is as bright as day.</remarks>
public sealed class SceneLighting : Component
{
    public enum BrightnessCalcMethod { Average, AdditiveWithDiminishingReturns, Disabled }

    [Authored] public BrightnessCalcMethod Method = BrightnessCalcMethod.AdditiveWithDiminishingReturns;

    [Authored] public Color MaxLightColor = Color.White;
    [Authored] public Color MinLightColor = Color.Parse("#8B88B0");

    /// <summary>Multiplies walls and floors where no lamp reaches them in the dark, so that things stand out.</summary>
    [Authored] public Color SceneryShade = Color.Parse("#A2B2E6");

    /// <summary>People, pets and what they carry are never darker than this, so that faces keep their own colours.</summary>
    [Authored] public Color LeastLightOnCreatures = Color.Parse("#CDAFB0");

    /// <summary>The light passes through this colour while the sun sets.</summary>
    [Authored] public Color EveningColor = Color.Parse("#FFC9A8");

    [Authored] public Color MorningColor = Color.Parse("#F4C6D6");

    /// <summary>Tints what dips into the place's open water. Pools and tubs have the colour of their liquid.</summary>
    [Authored] public Color WaterColor = new(0.36f, 0.7f, 0.68f);

    const float FullBrightness = 70f;
    const float Knee = 16f; // The smaller, the more the first lamp counts.
    const float TwilightStrength = 0.7f;

    (Color Min, Color Max)? colorOverrides;
    float? levelOverride;

    /// <summary>None in a place without lighting.</summary>
    public static SceneLighting? Instance => Game.State<Lights>().Scene;

    /// <summary>Lamps throw no pools: all is lit by the global light alone.</summary>
    public static bool OnlyAmbientLighting =>
        Instance is not { Method: not BrightnessCalcMethod.Disabled } || TooBadForPerObjectLighting();

    /// <summary>1 halfway through a turn of the sky, and 0 while it rests.</summary>
    public static float Twilight => 4f * Sun.DayToNight * (1f - Sun.DayToNight);

    public Color TwilightColor => Sun.IsDay ? MorningColor : EveningColor;

    /// <summary>From 0 in the dark to 1 in full daylight, in which lamps add nothing.</summary>
    [Reported]
    public float GlobalLightLevel => LevelOfSources() is { } level ? levelOverride ?? level : 1f;

    public Color GlobalLightColor
    {
        get
        {
            if (LevelOfSources() is null) return Color.White;

            var (min, max) = colorOverrides ?? (MinLightColor, MaxLightColor);
            return Color.Lerp(min, max, GlobalLightLevel) * Color.Lerp(Color.White, TwilightColor, Twilight * TwilightStrength);
        }
    }

    public static bool TooBadForPerObjectLighting() => GameManager.IsLowEndDevice;

    /// <summary>0 without light; rises steeply at first, and reaches 1 at <paramref name="max"/>.</summary>
    public static float CalcAdditiveLightingWithDiminishingReturns(float sum, float max) =>
        Maths.InverseLerp(MathF.Sqrt(Knee / (max + Knee)), 1f, MathF.Sqrt((sum + Knee) / (max + Knee)));

    public void EnableLightColorOverrides(Color min, Color max) => colorOverrides = (min, max);

    /// <summary>Holds the level, whatever the lights do.</summary>
    public void EnableLightLevelOverride(float level) => levelOverride = level;

    public void DisableLightLevelOverride() => levelOverride = null;

    /// <summary>Hands the light to all that is drawn. It runs by itself before each picture.</summary>
    public void UpdateLights()
    {
        var globals = World.Stage.Globals;
        var darkness = 1f - GlobalLightLevel;
        var lampStrength = OnlyAmbientLighting ? 0f : darkness;
        globals.Light = globals.ParticleLight = GlobalLightColor;
        globals.SceneryShade = Color.Lerp(Color.White, SceneryShade, darkness * darkness); // Late, or dusk would be grey.
        globals.DayToNight = Sun.DayToNight;

        globals.Lamps.Clear();
        foreach (var source in Game.State<Lights>().Sources)
        {
            source.Shine(lampStrength);
            if (lampStrength > 0f && source is { Share: > 0f, LightRangeSquared: > 0f }) globals.Lamps.Add(source.Lamp);
        }
    }

    protected override void TurnedOn()
    {
        Game.State<Lights>().Scene = this;
        World.Stage.AboutToDraw += UpdateLights;
    }

    protected override void TurnedOff()
    {
        World.Stage.AboutToDraw -= UpdateLights;
        World.Stage.ResetGlobals();
        if (Instance == this) Game.State<Lights>().Scene = null;
    }

    // None where there is nothing to go by, and the light is plain white.
    float? LevelOfSources()
    {
        var (current, max) = (0f, 0f);
        foreach (var source in Game.State<Lights>().Sources)
        {
            current += source.SceneBrightnessCurrent;
            max += source.SceneBrightnessMax;
        }

        return Method switch
        {
            BrightnessCalcMethod.Average => max == 0f ? null : current / max,
            BrightnessCalcMethod.AdditiveWithDiminishingReturns =>
                CalcAdditiveLightingWithDiminishingReturns(current, FullBrightness),
            BrightnessCalcMethod.Disabled => null,
            _ => throw new ArgumentOutOfRangeException(nameof(Method), Method, null),
        };
    }
}

/// <summary>The lighting of the present scene, and its live light sources, on or off.</summary>
sealed class Lights
{
    public SceneLighting? Scene { get; set; }

    public List<LightSource> Sources { get; } = [];
}
