namespace Quarn.Places;

/// <summary>Flashes the screen, to hide a sudden change of a place's look.</summary>
public sealed class PlaySceneUI : CountedBehaviour
{
    [Authored] public SpriteRenderer FlashImage = null!;

    /// <summary>The image's alpha over the seconds of a flash.</summary>
    [Authored] public Curve FlashAlphaCurve = new();

    [Authored] public RandomizedAudioClip? FlashSound;

    [Authored] public SeasonalToggleButton? SeasonalToggleButton;

    const float LatestOpaque = 0.5f;

    Routine? flash;

    public static PlaySceneUI? Instance => Game.Scenes.Find<PlaySceneUI>();

    /// <summary>A flash that is still running ends without its callbacks.</summary>
    /// <param name="onFlashOpaque">The moment to change what the flash hides.</param>
    public void FlashScreen(Action? onFlashOpaque = null, Action? onFlashComplete = null)
    {
        StopCountedRoutine(flash);
        flash = StartCountedRoutine(Flash(onFlashOpaque, onFlashComplete));
    }

    IEnumerator<Wait> Flash(Action? onOpaque, Action? onComplete)
    {
        FlashImage.Node.Active = true;
        ShowFlash(0f);
        AudioManager.Play(FlashSound?.GetClip());
        for (var seconds = 0f; seconds < FlashAlphaCurve.Duration;)
        {
            seconds += Game.Time.Delta;
            ShowFlash(FlashAlphaCurve.Evaluate(seconds));
            if (FlashImage.Color.A >= 1f || seconds > LatestOpaque)
            {
                onOpaque?.Invoke();
                onOpaque = null;
            }

            yield return Wait.NextStep;
        }

        onOpaque?.Invoke();
        FlashImage.Node.Active = false;
        onComplete?.Invoke();
    }

    // At night it doesn't dazzle.
    void ShowFlash(float alpha) =>
        FlashImage.Color = (SceneLighting.Instance?.GlobalLightColor ?? Color.White).WithAlpha(alpha);
}
