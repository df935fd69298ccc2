/*
 * Moves the alpha of a renderer's colour in a straight line over world time. Fade stores the one
 * current fade, Update advances it once its delay has passed, and End clears it and reports to its
 * callback.
 */
namespace Quarn.Presentation;

/// <summary>Fades the renderer on its node, and tells the caller whether the fade reached its end.</summary>
public sealed class FadeQuad : Component, IUpdate
{
    public delegate void FadeCallback(bool isCompleted, float alpha);

    const float ShortestFade = 0.001f;

    Fading? fading;

    Renderer Quad => field ??= Node.Need<Renderer>();

    public float GetAlpha() => Quad.Color.A;

    public void SetAlpha(float alpha) => Quad.Color = Quad.Color.WithAlpha(alpha);

    public void FadeIn(float duration, float delay = 0f, FadeCallback? callback = null) =>
        Fade(GetAlpha(), 1f, duration, delay, callback);

    public void FadeOut(float duration, float delay = 0f, FadeCallback? callback = null) =>
        Fade(GetAlpha(), 0f, duration, delay, callback);

    /// <summary>It interrupts a running fade.</summary>
    public void Fade(float startAlpha, float targetAlpha, float duration, float delay = 0f, FadeCallback? callback = null)
    {
        End(isCompleted: false);
        // Equal alphas report completion before Fade returns, without waiting for the delay.
        if (startAlpha == targetAlpha) callback?.Invoke(true, targetAlpha);
        else fading = new(startAlpha, targetAlpha, World.Time.Now + delay, MathF.Max(ShortestFade, duration), callback);
    }

    public void Update(float dt)
    {
        if (fading is null || World.Time.Now <= fading.Begins) return;

        var progress = (World.Time.Now - fading.Begins) / fading.Duration;
        // From 1 to 0 over 2 s, 0.5 s in gives progress 0.25 and alpha 0.75; the cap stops a late
        // step overshooting the target.
        SetAlpha(float.Lerp(fading.From, fading.To, MathF.Min(progress, 1f)));
        if (progress >= 1f) End(isCompleted: true);
    }

    void End(bool isCompleted)
    {
        var callback = fading?.Callback;
        // Cleared before the callback runs, so that a fade started inside the callback is not
        // wiped.
        fading = null;
        callback?.Invoke(isCompleted, GetAlpha());
    }

    sealed record Fading(float From, float To, float Begins, float Duration, FadeCallback? Callback);
}
