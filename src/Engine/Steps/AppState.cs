namespace Quarn.Engine;

/// <summary>Whether the app is paused, focused or quitting, as the window reports. Change it only between steps.</summary>
public sealed class AppState(World world)
{
    const float SecondsUnfocusedToPause = 30f; // Losing the focus for this long counts as a pause, so that the world is saved.

    float focusLostAt;

    /// <summary>Raised last in a pause, when fingers have let go and destroyed nodes are gone: the moment to save.</summary>
    public event Action? CameToRest;

    public bool IsPaused { get; private set; }

    public bool HasFocus { get; private set; } = true;

    public bool IsQuitting { get; private set; }

    /// <summary>The game would like the program to end.</summary>
    public bool WantsToQuit { get; set; }

    public void SetPaused(bool paused)
    {
        if (IsPaused == paused) return;

        IsPaused = paused;
        world.Listener.Mixer.IsPaused = paused;
        focusLostAt = world.Time.Unscaled;
        if (paused) world.Input.CancelTouches();
        TellAll(component => component.Paused(paused));
        world.Lifecycle.BuryDoomed();
        if (paused) Guarded.Raise(CameToRest, "pausing");
    }

    /// <summary>Tells all components that the app is back, without a pause before: what they read may have changed.</summary>
    public void NoticeResumed() => TellAll(component => component.Paused(false));

    public void SetFocused(bool focused)
    {
        if (HasFocus == focused) return;

        HasFocus = focused;
        focusLostAt = world.Time.Unscaled;
        if (focused) SetPaused(false);
        else world.Input.CancelTouches();
        TellAll(component => component.Focused(focused));
    }

    internal void Quit()
    {
        SetPaused(true);
        IsQuitting = true;
        TellAll(component => component.Quitting());
    }

    internal void PauseIfLongUnfocused()
    {
        if (!HasFocus && world.Time.Unscaled - focusLostAt >= SecondsUnfocusedToPause) SetPaused(true);
    }

    void TellAll(Action<Component> hook)
    {
        foreach (var component in world.Scenes.FindAll<Component>().OrderBy(component => component.StepOrder))
            if (component.IsLive) Hooks.Call(component, hook);
    }
}
