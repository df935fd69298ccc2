namespace Quarn.Locations;

/// <summary>A stage's spotlights. Their beams fade with a button, and change colour at each frame of an animation.</summary>
public sealed class ColoredSpotlightController : Component, IUpdate, IChecksContent
{
    const float ColoredAlpha = 0.8f;

    [Authored] public SvgMeshInterface[] InnerSvgs = [], OuterSvgs = [];

    /// <summary>The inner lamps take the outer beams' colour and the other way round, so that the two colours mix.</summary>
    [Authored] public SceneLamp[] InnerLamps = [], OuterLamps = [];

    [Authored] public EffectObject ButtonObject = null!;

    /// <summary>Each of its frames brings the next colours.</summary>
    [Authored] public MeshAnimator PaceAnimator = null!;

    [Authored] public Color[] SpotLightColors = [];

    /// <summary>Alpha a second.</summary>
    [Authored] public float FadeSpeed = 2f;

    /// <summary>The alpha of lit beams.</summary>
    [Authored] public float FadeMax = 0.9f;

    /// <summary>Colour changes a second.</summary>
    [Authored] public float BlinkSpeed = 2f;

    Color outerColor, innerColor;
    float? blinkProgress;

    [Reported] public float FadeAlpha { get; private set; }

    /// <summary>The palette entry of the outer beams. The inner ones are one ahead.</summary>
    [Reported] public int ColorIndex { get; private set; }

    float WantedAlpha => ButtonObject.Tappable.IsOn ? FadeMax : 0f;

    bool IsFullyLit => ButtonObject.Tappable.IsOn && FadeAlpha >= FadeMax;

    Color FirstColor => SpotLightColors[ColorIndex];

    Color SecondColor => SpotLightColors[(ColorIndex + 1) % SpotLightColors.Length];

    public void CheckContent(Action<string> complain)
    {
        if (SpotLightColors.Length < 2) complain("Spotlights need at least two SpotLightColors.");
    }

    public void Update(float dt)
    {
        if (FadeAlpha != WantedAlpha)
        {
            FadeAlpha = Maths.MoveTowards(FadeAlpha, WantedAlpha, FadeSpeed * dt);
            PaintBeams(FadeAlpha);
        }
        else if (IsFullyLit && blinkProgress is { } before) Blend(before + BlinkSpeed * dt);
    }

    protected override void TurnedOn() => PaceAnimator.OnSwitchFrame += ChangeColor;

    protected override void Start()
    {
        (outerColor, innerColor) = (FirstColor, SecondColor);
        FadeAlpha = WantedAlpha;
        PaintBeams(FadeAlpha);
        PaintLamps();
    }

    protected override void TurnedOff() => PaceAnimator.OnSwitchFrame -= ChangeColor;

    void ChangeColor(int frame)
    {
        if (!IsFullyLit) return;

        ColorIndex = (ColorIndex + 1) % SpotLightColors.Length;
        blinkProgress = 0f;
        PaintLamps();
    }

    void Blend(float progress)
    {
        outerColor = Color.Lerp(outerColor, FirstColor, progress);
        innerColor = Color.Lerp(innerColor, SecondColor, progress);
        PaintBeams(ColoredAlpha);
        blinkProgress = progress < 1f ? progress : null;
    }

    void PaintBeams(float alpha)
    {
        foreach (var beam in OuterSvgs) beam.SetColor(outerColor with { A = alpha });
        foreach (var beam in InnerSvgs) beam.SetColor(innerColor with { A = alpha });
    }

    void PaintLamps()
    {
        foreach (var lamp in InnerLamps) lamp.LightComponent?.LightColor = FirstColor;
        foreach (var lamp in OuterLamps) lamp.LightComponent?.LightColor = SecondColor;
    }
}
