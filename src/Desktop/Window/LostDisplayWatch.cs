using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Quarn.Desktop;

/// <summary>
/// When the connection to an X server breaks, Xlib ends the process from inside whatever call notices it. This gets a last
/// word in first. Other systems report a lost display as a request to quit.
/// </summary>
sealed unsafe class LostDisplayWatch : IDisposable
{
    const string Xlib = "libX11.so.6";

    static Action? onLost;

    readonly bool isX11 = SDL_GetCurrentVideoDriver() == "x11";
    readonly delegate* unmanaged<nint, int> earlierHandler;

    /// <param name="lastWord">Called on the window's thread, while it pumps events or draws. The process ends after it.</param>
    public LostDisplayWatch(Action lastWord)
    {
        onLost = lastWord;
        if (isX11) earlierHandler = XSetIOErrorHandler(&OnConnectionBroken);
    }

    public void Dispose()
    {
        if (isX11) XSetIOErrorHandler(earlierHandler);
        onLost = null;
    }

    [DllImport(Xlib)]
    static extern delegate* unmanaged<nint, int> XSetIOErrorHandler(delegate* unmanaged<nint, int> handler);

    [UnmanagedCallersOnly]
    static int OnConnectionBroken(nint display)
    {
        try
        {
            Log.Warning("The display is gone.");
            Interlocked.Exchange(ref onLost, null)?.Invoke();
        }
        catch (Exception error)
        {
            Log.Exception(error, "After the display was lost");
        }
        return 0;
    }
}
