using static SDL.SDL3;

namespace Quarn.Desktop;

/// <summary>The system's clipboard and browser. They need the window to be open.</summary>
static class Outside
{
    public static void CopyToClipboard(string text)
    {
        if (!SDL_SetClipboardText(text)) Log.Warning($"The clipboard took nothing: {SDL_GetError()}");
    }

    public static void OpenAddress(Uri address)
    {
        if (!SDL_OpenURL(address.AbsoluteUri)) Log.Warning($"The browser did not open: {SDL_GetError()}");
    }
}
