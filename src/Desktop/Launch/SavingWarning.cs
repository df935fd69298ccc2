using Quarn.Core;
using Quarn.Ui;
using SDL;

namespace Quarn.Desktop;

/// <summary>Tells once in a small window that nothing can be saved, and where, as long as it can still be mended.</summary>
sealed class SavingWarning
{
    bool isShown;

    /// <summary>Ask after every step. Play waits until the window is closed.</summary>
    public void ShowWhenNothingIsSaved()
    {
        if (isShown || !GameManager.Instance.IsNothingSaved) return;

        isShown = true;
        var text = MessageWindow.TextFor("PARENTS_NOTHING_SAVED", LocaleService.Instance);
        MessageWindow.Show(SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING, $"{text}\n\n{Game.Platform.Data.Location}");
    }
}
