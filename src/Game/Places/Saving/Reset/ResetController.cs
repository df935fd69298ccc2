/*
 * Holds no prompt state itself: showing and dismissing only set the start screen's popup state,
 * whose change event is passed on to listeners as true or false.
 */
using Quarn.Navigation;

namespace Quarn.Places;

/// <summary>Shows and hides the start screen's reset prompt, and carries out the reset.</summary>
public sealed class ResetController
{
    readonly StartScreenState startScreenState;

    public ResetController(StartScreenState startScreenState)
    {
        this.startScreenState = startScreenState;
        // Switching to another popup also reports false, not just None.
        startScreenState.OnPopupStateChanged += popup =>
            OnPromptActiveStateChanged?.Invoke(popup == StartScreenPopup.ResetConfirmation);
    }

    public event Action<bool>? OnPromptActiveStateChanged;

    public event Action? OnWorldReset;

    public void ShowPrompt() => startScreenState.PopupState = StartScreenPopup.ResetConfirmation;

    public void DismissPrompt() => startScreenState.PopupState = StartScreenPopup.None;

    public void ResetWorld()
    {
        // With withJoinedFiles left false, the joined files are not retired. The call waits for
        // its writes, so OnWorldReset listeners run after the records are cleared.
        GameManager.Instance.WorldSave.DestroyWorldData();
        Sun.SetIsDay(true);
        Guarded.Raise(OnWorldReset, "resetting the world");
        Analytics.TrackEvent("Reset");
    }
}
