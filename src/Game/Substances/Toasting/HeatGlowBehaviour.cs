/*
 * Polls a toggle and, when it differs from the remembered state, starts a fade from the alpha
 * showing at that moment. Each update turns the time since then into CurrentAlpha, which sets both
 * the glows' opacity and the strength of their pulse. Once faded out, the drawings are left alone
 * until the next fade in.
 */
namespace Quarn.Substances;

/// <summary>An appliance's glow: fades in when it is switched on, pulses, and fades out when it is switched off.</summary>
public sealed class HeatGlowBehaviour : Component, IUpdate
{
    public readonly record struct GlowObject(
        [property: Authored] SvgMeshInterface SVGMeshInterface,
        [property: Authored] bool ShouldChangeScale = false);

    /// <summary>The item or part whose toggle the glow follows.</summary>
    [Authored] public ISwitchable Tappable = null!;

    [Authored] public GlowObject[] Glows = [];

    /// <summary>Fades a second.</summary>
    [Authored] public float AlphaSpeed = 2f;

    /// <summary>Radians a second; one pulse is half a turn.</summary>
    [Authored] public float ScaleSpeed = 4f;

    [Authored] public RangeFloat MinMaxScale = new(1f, 1.1f);

    bool isOn;
    float sinceSwitched;
    float startAlpha;
    float targetAlpha;

    [Reported] public float CurrentAlpha { get; private set; }

    public void Update(float seconds)
    {
        sinceSwitched += seconds;
        if (Tappable.Toggle.IsOn != isOn) BeginFade();
        if (CurrentAlpha == 0f && targetAlpha == 0f) return;

        // A fade lasts 1 / AlphaSpeed seconds from any start: switched off at alpha 0.5 with speed
        // 2, it shows 0.25 after 0.25 seconds.
        CurrentAlpha = float.Lerp(startAlpha, targetAlpha, Maths.Clamp01(sinceSwitched * AlphaSpeed));
        Show();
    }

    protected override void Created()
    {
        foreach (var (svg, _) in Glows)
            if (!GlowsInTheDark(svg.Node)) svg.Node.Add(new GlowInTheDark());
        // Hides the glows from the outset, since Update draws nothing while alpha and target are
        // both zero.
        Show();
    }

    protected override void Start() => isOn = Tappable.Toggle.IsOn;

    /// <summary>
    /// A GlowInTheDark on a parent counts only if it applies to all child drawings.
    /// </summary>
    static bool GlowsInTheDark(Node drawing) => drawing.GetInParents<GlowInTheDark>() is { } glow
        && (glow.Node == drawing || glow.ApplyToAllChildSvgs);

    void BeginFade()
    {
        isOn = Tappable.Toggle.IsOn;
        sinceSwitched = 0f;
        startAlpha = CurrentAlpha;
        targetAlpha = isOn ? 1f : 0f;
    }

    void Show()
    {
        // Multiplied by alpha so that the size settles at the minimum as the glow fades; at alpha
        // 0.5 the default range peaks at 1.05.
        var pulse = MathF.Abs(MathF.Sin((float)Game.Time.Now * ScaleSpeed)) * CurrentAlpha;
        var scale = float.Lerp(MinMaxScale.Min, MinMaxScale.Max, pulse);
        foreach (var (svg, shouldChangeScale) in Glows)
        {
            svg.SetAlpha(CurrentAlpha);
            if (shouldChangeScale) svg.Node.LocalScale = svg.Node.LocalScale with { X = scale, Y = scale };
        }
    }
}
