/*
 * Moves the gate's panel and fades the overlay behind it. The slide tween writes away and the
 * shake writes shakeOffset; Place combines both into the panel's position, so neither overwrites
 * the other. Update drives the shake and the fade, and does so only while the gate is not Hidden,
 * so Show has to come before TransitionIn.
 */
namespace Quarn.Navigation;

// How the gate slides, shakes and darkens the screen.
public sealed partial class ParentalLockKeypad
{
    const float RotationOffset = 22.5f;
    const float TransitionDuration = 0.5f;
    const float OverlayAlpha = 0.43359375f;
    const float OverlayFadeDuration = 0.6f;
    const float ShakeStep = 20f / 90f;
    const float ShakeRate = 50f;

    /// <summary>Keeps fingers from the start screen. A tap on it cancels.</summary>
    [Authored] public GenericVornResponderView Overlay = null!;

    [Authored] public Renderer OverlayImage = null!;
    [Authored] public float ShakeDuration = 0.45f;

    float overlayTargetAlpha;
    /// <summary>
    /// Starting at the full duration means that no fade is running.
    /// </summary>
    float overlayFadeClock = OverlayFadeDuration;
    float shakeBeganAt;
    float shakeOffset;

    /// <summary>From 0, at rest, to 1, below the screen. It holds for whichever layout is chosen.</summary>
    float away;

    public void Shake()
    {
        shakeBeganAt = Game.Time.Now;
        AudioManager.Play(BadInputClip);
        ChangeState(State.Shaking);
    }

    public void TransitionIn()
    {
        OverlayImage.Color = OverlayImage.Color with { A = 0f };
        BeginOverlayFade(OverlayAlpha);
        // The slide waits for the overlay's fade, so the panel must be put below the screen at
        // once.
        SetAway(1f);
        SlideTo(0f).With(Ease.BackOut).After(OverlayFadeDuration);
    }

    public void TransitionOut(Action onComplete)
    {
        BeginOverlayFade(0f);
        SlideTo(1f).With(Ease.BackIn).Then(onComplete);
    }

    void CancelFromOverlay()
    {
        if (away == 0f) OnButtonPressed(ButtonId.Cancel);
    }

    Tween SlideTo(float target) => this.Tween(nameof(away), () => away, SetAway, target, TransitionDuration);

    void SetAway(float share)
    {
        away = share;
        Place();
    }

    void Place()
    {
        var panel = layout.Background;
        // Half the canvas plus the panel's diagonal clears the edge even when tilted: height 1000
        // and a panel of 300 by 400 give -500 - 500 = -1000.
        var offScreenY = -Node.Need<Canvas>().Size.Y / 2f - panel.Size.Length();
        panel.SetUIPosition(new(shakeOffset, offScreenY * away));
        panel.Node.LocalAngle = RotationOffset * away;
    }

    void GoOnShaking()
    {
        var isOver = Game.Time.Now - shakeBeganAt > ShakeDuration;
        // The offset adds up from frame to frame, so it is set to 0 at the end to bring the panel
        // back to the middle.
        shakeOffset = isOver ? 0f : shakeOffset + ShakeStep * MathF.Sin(ShakeRate * Game.Time.Now);
        Place();
        if (isOver) ChangeState(State.ShakingFinished);
    }

    // A fade that turns round takes as long as the one before had run.
    void BeginOverlayFade(float alpha)
    {
        overlayTargetAlpha = alpha;
        // Turned round after 0.2 s, the clock starts at 0.4 and 0.2 s remain; after a finished
        // fade it starts at 0.
        overlayFadeClock = OverlayFadeDuration - MathF.Min(overlayFadeClock, OverlayFadeDuration);
    }

    void FadeOverlay(float dt)
    {
        if (overlayFadeClock >= OverlayFadeDuration) return;

        var color = OverlayImage.Color;
        OverlayImage.Color = color with { A = Maths.Lerp(color.A, overlayTargetAlpha, overlayFadeClock / OverlayFadeDuration) };
        overlayFadeClock += dt;
    }
}
