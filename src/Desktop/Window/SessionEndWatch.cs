using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Quarn.Desktop;

/// <summary>
/// Windows asks each window whether its user may log off, and soon after ends the program. SDL passes the question on to nobody.
/// </summary>
sealed unsafe class SessionEndWatch : IDisposable
{
    const string WindowSystem = "user32.dll";
    const uint MayTheSessionEnd = 0x11, TheSessionEnds = 0x16; // WM_QUERYENDSESSION, WM_ENDSESSION
    const int WindowProcedure = -4;

    static readonly delegate* unmanaged[Stdcall]<nint, uint, nint, nint, nint> Listener = &Listen;

    static Action<bool>? onNews;
    static nint earlierListener;

    readonly nint window;

    /// <param name="onNews">Is told true before the session ends, false when it goes on after all. It has some seconds.</param>
    public SessionEndWatch(SDL_Window* window, Action<bool> onNews)
    {
        if (!OperatingSystem.IsWindows()) return;

        SessionEndWatch.onNews = onNews;
        this.window = SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_WIN32_HWND_POINTER, 0);
        earlierListener = SetWindowLongPtrW(this.window, WindowProcedure, (nint)Listener);
    }

    public void Dispose()
    {
        if (window != 0) SetWindowLongPtrW(window, WindowProcedure, earlierListener);
        onNews = null;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvStdcall)])]
    static nint Listen(nint window, uint message, nint first, nint second)
    {
        // Guarded, for no exception may pass through the window system.
        if (message == MayTheSessionEnd) Guarded.Raise(onNews, true, "saving before the session ends");
        if (message == TheSessionEnds) Guarded.Raise(onNews, first != 0, "the end of the session");
        return CallWindowProcW(earlierListener, window, message, first, second);
    }

    [DllImport(WindowSystem)]
    static extern nint SetWindowLongPtrW(nint window, int index, nint value);

    [DllImport(WindowSystem)]
    static extern nint CallWindowProcW(nint procedure, nint window, uint message, nint first, nint second);
}
