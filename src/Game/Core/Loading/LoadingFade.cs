/*
 * Moves the overlay's opacity and the listener's volume together, step by step. In or InAtOnce
 * must run before Out, since only they create the overlay. If none can be made, Alpha and the
 * sound still change.
 */
namespace Quarn.Core;

/// <summary>Fades the overlay in and the sound out, and back.</summary>
sealed class LoadingFade
{
    const float Seconds = 0.8f;

    LoadingOverlay? overlay;
    /// <summary>
    /// A null overlay may mean that Make found none, so this flag stops a second try.
    /// </summary>
    bool hasLookedForOverlay;

    /// <summary>The overlay's opacity: 0 is lifted, 1 is closed.</summary>
    public float Alpha { get; private set; }

    public IEnumerator<Wait> In()
    {
        Prepare();
        // Starting from the current opacity keeps a fade that replaces an unfinished one from
        // jumping.
        var start = Alpha;
        var volume = Game.World.Listener.Volume;
        foreach (var progress in RoutineUtils.ZeroToOne(Seconds))
        {
            Show(progress < 1f ? Maths.Lerp(start, 1f, progress) : 1f);
            // The minimum keeps the fade from raising the sound: a volume of 0.3 holds until
            // progress passes 0.7.
            Game.World.Listener.Volume = MathF.Min(volume, 1f - progress);
            yield return Wait.NextStep;
        }
    }

    public void InAtOnce()
    {
        Prepare();
        Show(1f);
        Game.World.Listener.Volume = 0f;
    }

    /// <param name="halfway">Called once, when the sound comes back.</param>
    public IEnumerator<Wait> Out(Action halfway)
    {
        var isPastHalfway = false;
        foreach (var progress in RoutineUtils.ZeroToOne(Seconds))
        {
            Show(1f - progress);
            if (progress > 0.5f)
            {
                Game.World.Listener.Volume = progress;
                if (!isPastHalfway) halfway();
                isPastHalfway = true;
            }
            yield return Wait.NextStep;
        }
    }

    void Prepare()
    {
        if (!hasLookedForOverlay)
        {
            overlay = LoadingOverlay.Make();
            hasLookedForOverlay = true;
        }
        if (Alpha == 0f) overlay?.ChooseIcon();
    }

    void Show(float alpha)
    {
        Alpha = alpha;
        overlay?.Show(alpha);
    }
}
