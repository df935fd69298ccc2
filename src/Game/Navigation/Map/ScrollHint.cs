namespace Quarn.Navigation;

/// <summary>Nudges a resting map to either side in turn, until the child has once moved it.</summary>
public sealed class ScrollHint
{
    public const string HasScrolledKey = "has_scrolled_map";

    [Authored] public float Amount = 2f;
    [Authored] public float ScrollDuration = 0.6f;

    /// <summary>Seconds from the first nudge of a pair to the second.</summary>
    [Authored] public float AlternateInterval = 3f;

    /// <summary>Seconds from the second nudge to the next pair.</summary>
    [Authored] public float Interval = 6f;

    const float SecondsBeforeFirst = 2f;

    float? dueAt;
    bool isSecondOfPair;

    public void Enable()
    {
        if (Game.Preferences.GetInt(HasScrolledKey) != 0) return;

        dueAt = Game.Time.Now + SecondsBeforeFirst;
        isSecondOfPair = false;
    }

    public void Disable() => dueAt = null;

    internal void SetPlayerHasScrolled()
    {
        Disable();
        Game.Preferences.Set(HasScrolledKey, 1);
        Game.Preferences.Flush();
    }

    internal void NudgeIfDue(GlobeMapScroller scroller)
    {
        if (dueAt is not { } due || Game.Time.Now <= due) return;

        scroller.MoveTo(scroller.Position + (isSecondOfPair ? -Amount : Amount), ScrollDuration, thenRelease: true);
        dueAt = Game.Time.Now + (isSecondOfPair ? Interval : AlternateInterval);
        isSecondOfPair = !isSecondOfPair;
    }
}
