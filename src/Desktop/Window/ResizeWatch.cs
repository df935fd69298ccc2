using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Quarn.Desktop;

/// <summary>Windows and macOS hold the main loop while the window is moved or resized; this calls back meanwhile.</summary>
sealed unsafe class ResizeWatch : IDisposable
{
    const int DuringResize = 1;

    static readonly delegate* unmanaged[Cdecl]<nint, SDL_Event*, SDLBool> Watcher = &Watch;

    GCHandle callback;

    public ResizeWatch(Action wantsPicture)
    {
        callback = GCHandle.Alloc(wantsPicture);
        SDL_AddEventWatch(Watcher, GCHandle.ToIntPtr(callback));
    }

    public void Dispose()
    {
        SDL_RemoveEventWatch(Watcher, GCHandle.ToIntPtr(callback));
        callback.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool Watch(nint callback, SDL_Event* news)
    {
        // Guarded, for no exception may pass through SDL.
        if (news->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && news->window.data1 == DuringResize)
            Guarded.Raise((Action?)GCHandle.FromIntPtr(callback).Target, "drawing while the window is resized");
        return true;
    }
}
