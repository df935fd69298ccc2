namespace Quarn.Places;

/// <summary>Gives a place its light: white by day, through dusk to the night's blue, and the pools of its lamps.</summary>
/// <remarks>A place without one is as bright as day.</remarks>
public sealed class SceneLighting : Component, IUpdate
{
    [Authored] public Color MaxLightColor = Color.White;
    [Authored] public Color MinLightColor = Color.Parse("#646BAE");
    [Authored] public Color EveningColor = Color.Parse("#FFC9A8");
    [Authored] public Color MorningColor = Color.Parse("#F4C6D6");

    /// <summary>Hides what is under water. Give it an alpha for clear water.</summary>
    [Authored] public Color WaterColor = new(0.36f, 0.7f, 0.68f);

    /// <summary>Lamps throw no pools: all is lit by the global light alone.</summary>
    [Authored] public bool OnlyAmbientLighting;

    const float SecondsToTurn = 1.5f;

    Color twilight;

    /// <summary>None in a place without lighting.</summary>
    public static SceneLighting? Instance => Game.State<Lights>().Scene;

    /// <summary>0 by day, 1 at night, and between them while the one turns into the other.</summary>
    public float DayToNight { get; private set; }

    /// <summary>1 is full daylight, in which lamps add nothing.</summary>
    public float GlobalLightLevel => 1f - DayToNight;

    public Color GlobalLightColor => DayToNight < 0.5f
        ? Color.Lerp(MaxLightColor, twilight, DayToNight * 2f)
        : Color.Lerp(twilight, MinLightColor, DayToNight * 2f - 1f);

    protected override void TurnedOn()
    {
        DayToNight = Sun.IsDay ? 0f : 1f;
        Game.State<Lights>().Scene = this;
        World.Stage.AboutToDraw += UpdateLights;
    }

    public void Update(float dt)
    {
        // Chosen only at rest, or the light would jump when the sun turns back halfway.
        if (DayToNight is 0f or 1f) twilight = Sun.IsDay ? MorningColor : EveningColor;
        DayToNight = Maths.MoveTowards(DayToNight, Sun.IsDay ? 0f : 1f, dt / SecondsToTurn);
    }

    protected override void TurnedOff()
    {
        World.Stage.AboutToDraw -= UpdateLights;
        World.Stage.ResetGlobals();
        if (Instance == this) Game.State<Lights>().Scene = null;
    }

    void UpdateLights()
    {
        var globals = World.Stage.Globals;
        globals.Light = globals.ParticleLight = GlobalLightColor;
        globals.WaterTint = WaterColor;
        globals.DayToNight = DayToNight;

        globals.Lamps.Clear();
        var darkness = OnlyAmbientLighting ? 0f : 1f - GlobalLightLevel;
        foreach (var source in Game.State<Lights>().Sources)
        {
            source.Shine(darkness);
            if (darkness > 0f && source.LightRangeSquared > 0f) globals.Lamps.Add(source.Lamp);
        }
    }
}

/// <summary>The lighting of the present scene, and the light sources that are on.</summary>
sealed class Lights
{
    public SceneLighting? Scene { get; set; }

    public List<LightSource> Sources { get; } = [];
}
