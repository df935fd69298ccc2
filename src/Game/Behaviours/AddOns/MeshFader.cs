namespace Quarn.Behaviours;

/// <summary>Fades drawings, such as a lamp's glow, in and out as the prop on its node is switched on and off.</summary>
public sealed class MeshFader : Component, ILateUpdate
{
    [Authored] public List<SvgMeshInterface> Svgs = [];

    /// <summary>They rest while the drawings are faded out, or their next colour would show the drawings again.</summary>
    [Authored] public List<RainbowEffect> RainbowEffects = [];

    [Authored] public float FadeSpeed = 1f;

    TappableObject? toggle;
    float alpha;
    float? goal;

    // Fades even when the switch is silent, as in a load.
    public void FadeIn(bool silently = false, bool remotely = false)
    {
        PauseRainbows(false);
        goal = 1f;
    }

    public void FadeOut(bool silently = false, bool remotely = false) => goal = 0f;

    public void ApplyAlpha(float value)
    {
        foreach (var svg in Svgs) svg.SetAlpha(value);
    }

    protected override void Created() => toggle = Node.Get<EffectObject>()?.Tappable;

    protected override void TurnedOn()
    {
        toggle?.OnTurnedOn += FadeIn;
        toggle?.OnTurnedOff += FadeOut;
    }

    public void LateUpdate(float dt)
    {
        if (goal is not { } target || Svgs.Count == 0) return;

        alpha = Maths.MoveTowards(alpha, target, dt * FadeSpeed);
        ApplyAlpha(alpha);
        if (alpha != target) return;

        goal = null;
        if (alpha == 0f) PauseRainbows(true);
    }

    protected override void TurnedOff()
    {
        toggle?.OnTurnedOn -= FadeIn;
        toggle?.OnTurnedOff -= FadeOut;
    }

    void PauseRainbows(bool pause)
    {
        foreach (var rainbow in RainbowEffects) rainbow.Pause(pause);
    }
}
