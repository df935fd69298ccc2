namespace Quarn.Places;

/// <summary>A light that is on or off: it throws a pool in the dark, adds to the place's brightness, and shows a halo.</summary>
/// <remarks>A thing or prop that names it as its <c>LightComponent</c> switches it with its tappable and saves it.</remarks>
public sealed class LightSource : CountedBehaviour
{
    /// <summary>A drawing whose least brightness follows the light.</summary>
    public readonly record struct GlowingObjectInfo(
        [property: Authored] SvgMeshInterface Target,
        [property: Authored] float MinBrightnessOn,
        [property: Authored] float MinBrightnessOff);

    /// <summary>Changes at the end of a fade.</summary>
    [Authored, Reported] public bool IsTurnedOn = true;

    /// <summary>The seconds of a fade.</summary>
    [Authored] public float ToggleTime;

    /// <summary>What it adds to the brightness of the whole place while off. 70 is full daylight.</summary>
    [Authored] public float SceneBrightnessMin;

    [Authored] public float SceneBrightnessMax = 20f;

    /// <summary>What it adds to the night's blue in the middle of its pool. Together these two make a warm lamplight.</summary>
    [Authored] public Color LightColor = Color.Parse("#907234");

    [Authored] public float Brightness = 1f;
    [Authored] public float LightRangeSquared = 10f;

    /// <summary>The middle of its pool; null for its own node.</summary>
    [Authored] public Node? LightOriginTransform;

    /// <summary>It shines only along its origin's up direction.</summary>
    [Authored] public bool LightCone;

    /// <summary>1 minus the cosine of the angle from the cone's middle to its edge: 1 is a half circle.</summary>
    [Authored] public float ConeSize = 0.25f;

    /// <summary>Drawn unlit while it shines. Left empty, that is the drawing of its own node.</summary>
    [Authored] public List<SvgMeshInterface> LightingObjects = [];

    /// <summary>Its halo: active only while it is on.</summary>
    [Authored] public Node? RasterLight;

    [Authored] public List<Node> ExtraRasterLights = [];
    [Authored] public List<GlowingObjectInfo> GlowingObjects = [];

    const float InnerWhiteness = 0.75f;
    const float InnerStrength = 0.75f;

    Routine? fade;
    bool isFadingOn;
    bool hasToggledOnce;

    /// <summary>From 0 while off to 1 while on, and between them during a fade.</summary>
    public float Share { get; internal set; }

    public float SceneBrightnessCurrent => Maths.Lerp(SceneBrightnessMin, SceneBrightnessMax, Share);

    public LightSourceExtender? LightSourceExtender { get; set; }

    /// <summary>Its pool in this step.</summary>
    internal Lamp Lamp { get; private set; }

    /// <summary>What it adds to the things that it is a part of, in place of its pool.</summary>
    internal Vector3 InnerLight { get; private set; }

    bool CanFade => hasToggledOnce && ToggleTime > 0f && HasStarted && IsLive;

    bool IsFading => fade is { IsRunning: true };

    /// <summary>The first switch of a light is instant, so that a place opens as it was left.</summary>
    public void TurnOn(bool silently = false, bool remotely = false)
    {
        if (!CanFade) TurnOnOffInstantly(true);
        else if (LightSourceExtender is { } extender) extender.TurnOn();
        else FadeTo(true);
    }

    public void TurnOff(bool silently = false, bool remotely = false)
    {
        if (LightSourceExtender is { } extender) extender.TurnOff();
        else if (CanFade) FadeTo(false);
        else TurnOnOffInstantly(false);
    }

    public void TurnOnOffInstantly(bool on)
    {
        fade?.Stop();
        Share = on ? 1f : 0f;
        TurnOnOffInternal(on);
    }

    /// <summary>What changes at the end of a switch.</summary>
    public void TurnOnOffInternal(bool on)
    {
        ShowState(on);
        foreach (var (target, whileOn, whileOff) in GlowingObjects) target.Lit.MinimumBrightness = on ? whileOn : whileOff;
        hasToggledOnce = true;
    }

    internal void ShowState(bool on)
    {
        IsTurnedOn = on;
        RasterLight?.Active = on;
        foreach (var extra in ExtraRasterLights) extra.Active = on;
        foreach (var drawn in LightingObjects)
        {
            drawn.UpdateLightShader(useLighting: !on);
            drawn.Lit.CurrentLightSource = on ? this : null;
        }
    }

    /// <param name="darkness">From 0 in full daylight to 1.</param>
    internal void Shine(float darkness)
    {
        var origin = LightOriginTransform.OrNull() ?? Node;
        var place = origin.Position2D;
        var strength = Brightness * darkness;
        var direction = LightCone && ConeSize > 0f ? origin.Up : Vector2.Zero;
        var color = (LightColor * strength).Channels.AsVector3();
        Lamp = new(place, LightRangeSquared, color, direction, ConeSize, LightRoom.Around(place), Share);
        InnerLight = (Color.Lerp(LightColor, Color.White, InnerWhiteness) * (strength * InnerStrength)).Channels.AsVector3();
    }

    protected override void Created()
    {
        if (LightingObjects.Count == 0) Node.GetAll(LightingObjects);
    }

    protected override void TurnedOn() => Game.State<Lights>().Sources.Add(this);

    protected override void Start()
    {
        if (IsTurnedOn) TurnOn();
        else TurnOff();
    }

    protected override void TurnedOff()
    {
        Game.State<Lights>().Sources.Remove(this);

        // A torch that is put away in the middle of a fade.
        if (isFadingOn != IsTurnedOn && fade is { State: not RoutineState.Finished } && !Game.Scenes.IsUnloading)
            TurnOnOffInstantly(isFadingOn);
        fade = null;
    }

    void FadeTo(bool on)
    {
        if (on == (IsFading ? isFadingOn : IsTurnedOn)) return;

        fade?.Stop();
        isFadingOn = on;
        fade = StartCountedRoutine(Fade(on));
    }

    IEnumerator<Wait> Fade(bool on)
    {
        var (start, target) = (Share, on ? 1f : 0f);
        for (var elapsed = 0f; elapsed < ToggleTime;)
        {
            elapsed += Game.Time.Delta;
            Share = Maths.Lerp(start, target, elapsed / ToggleTime);
            yield return Wait.NextStep;
        }
        TurnOnOffInternal(on);
    }
}
