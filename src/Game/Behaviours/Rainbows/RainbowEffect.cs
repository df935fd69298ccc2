namespace Quarn.Behaviours;

/// <summary>
/// Tints drawings, particles, liquids and lights in changing colours. On an item that can be switched it runs only while
/// that is on.
/// </summary>
public sealed class RainbowEffect : Component, IUpdate
{
    const float SecondsPerColor = 0.5f;
    const float Full = 255f;

    // From magenta, each differs from the one before it in one channel.
    static readonly Vector3[] Hues =
        [new(0, 0, Full), new(0, Full, Full), new(0, Full, 0), new(Full, Full, 0), new(Full, 0, 0), new(Full, 0, Full)];

    [Authored] public List<SvgMeshInterface> Svgs = [];

    /// <summary>Each particle keeps the colour that it was born in.</summary>
    [Authored] public List<ParticleSystem> ParticleSystems = [];

    [Authored] public List<LiquidSource> LiquidSources = [];
    [Authored] public List<Item> ItemLights = [];
    [Authored] public List<SceneLamp> SceneLamps = [];

    /// <summary>Two or more are shown in turn; otherwise it goes round the hues.</summary>
    [Authored] public List<Color> Colors = [];

    /// <summary>How far a hue's channel moves in a step, of 255.</summary>
    [Authored] public float Speed = 5f;

    /// <summary>The lights' halos and lit drawings are tinted too.</summary>
    [Authored] public bool SetLightsMeshAndSpriteColors = true;

    [Authored] public bool RandomStartColor;

    Vector3 channels = Hues[^1];
    int hueIndex;
    int colorIndex;
    float tick;
    TappableObject? toggle;

    [Reported] public bool IsRunning { get; private set; } = true;

    /// <summary>A paused effect leaves its targets in their last colour.</summary>
    public void Pause(bool pause) => IsRunning = !pause;

    public void TurnOn(bool silently = false, bool remotely = false) => IsRunning = true;

    public void TurnOff(bool silently = false, bool remotely = false)
    {
        IsRunning = false;
        ApplyColor(Color.White);
    }

    protected override void TurnedOn()
    {
        toggle = Node.Get<Item>()?.Tappable is { IsEnabled: true } tappable ? tappable : null;
        toggle?.OnTurnedOn += TurnOn;
        toggle?.OnTurnedOff += TurnOff;
        IsRunning = toggle?.IsOn ?? IsRunning;
        if (!RandomStartColor || Colors.Count == 0) return;

        colorIndex = Game.Random.Range(0, Colors.Count);
        ApplyColor(Colors[colorIndex]);
    }

    public void Update(float dt)
    {
        if (IsRunning) ApplyColor(Colors.Count > 1 ? NextListedColor(dt) : NextHue());
    }

    protected override void TurnedOff()
    {
        toggle?.OnTurnedOn -= TurnOn;
        toggle?.OnTurnedOff -= TurnOff;
    }

    // The blend only gets halfway before the next colour is taken whole, which gives the change a beat.
    Color NextListedColor(float dt)
    {
        tick += dt;
        if (tick > SecondsPerColor || Maths.Nearly(tick, SecondsPerColor))
        {
            tick = 0f;
            colorIndex = (colorIndex + 1) % Colors.Count;
        }
        return Color.Lerp(Colors[colorIndex], Colors[(colorIndex + 1) % Colors.Count], tick);
    }

    Color NextHue()
    {
        channels += Vector3.Clamp(Hues[hueIndex] - channels, new(-Speed), new(Speed));
        if (channels == Hues[hueIndex]) hueIndex = (hueIndex + 1) % Hues.Length;
        return Color.From(new(channels / Full, 1f));
    }

    void ApplyColor(Color color)
    {
        foreach (var svg in Svgs) svg.SetColor(color);
        foreach (var system in ParticleSystems) system.Birth.Tint = color;
        foreach (var source in LiquidSources) source.LiquidComponent.Randomize(color);
        foreach (var item in ItemLights) Tint(item.LightComponent, color);
        foreach (var lamp in SceneLamps) Tint(lamp.LightComponent, color);
    }

    void Tint(LightSource? light, Color color)
    {
        if (light is null) return;

        light.LightColor = color;
        if (!SetLightsMeshAndSpriteColors) return;

        TintHalo(light.RasterLight, color);
        foreach (var halo in light.ExtraRasterLights) TintHalo(halo, color);
        foreach (var svg in light.LightingObjects) svg.SetColor(color);
    }

    static void TintHalo(Node? halo, Color color)
    {
        if (halo?.Get<Renderer>() is { } renderer) renderer.Color = color with { A = renderer.Color.A };
    }
}
