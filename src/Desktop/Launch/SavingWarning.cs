using Quarn.Core;
using Quarn.Ui;
using Quarn.VectorArt;
using SDL;
using static SDL.SDL3;

namespace Quarn.Desktop;

/// <summary>Tells once in a small window that nothing can be saved, and where, as long as it can still be mended.</summary>
sealed class SavingWarning
{
    public const float EmsInALine = 28f; // Not every system breaks the lines of such a window.

    bool isShown;

    /// <summary>Ask after every step. Play waits until the window is closed.</summary>
    public unsafe void ShowWhenNothingIsSaved()
    {
        if (isShown || !GameManager.Instance.IsNothingSaved) return;

        isShown = true;
        var text = TextCuts.Wrap(Locale.GetLocalizedString("PARENTS_NOTHING_SAVED"), new(), EmsInALine);
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING, "Quarn", $"{text}\n\n{Game.Platform.Data.Location}", null);
    }
}
