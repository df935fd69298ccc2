namespace Quarn.Presentation;

/// <summary>Fades drawings, such as a lamp's glow, in and out as the prop on its node is switched on and off.</summary>
public sealed class MeshFader : Component, ILateUpdate
{
    [Authored] public List<SvgMeshInterface> Svgs = [];
    [Authored] public float FadeSpeed = 1f;

    TappableObject? toggle;
    float alpha;
    float? goal;

    // Fades even when the switch is silent, as in a load.
    public void FadeIn(bool silently = false, bool remotely = false) => goal = 1f;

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
        if (goal is not { } target) return;

        alpha = Maths.MoveTowards(alpha, target, dt * FadeSpeed);
        ApplyAlpha(alpha);
        if (alpha == target) goal = null;
    }

    protected override void TurnedOff()
    {
        toggle?.OnTurnedOn -= FadeIn;
        toggle?.OnTurnedOff -= FadeOut;
    }
}
