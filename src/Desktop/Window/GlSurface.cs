using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Quarn.Desktop;

/// <summary>There is no display, or none that can draw the game. The message is written for whoever started it.</summary>
public sealed class NoDisplayException(string message) : Exception(message);

/// <summary>The system's window with an OpenGL 3.3 context.</summary>
sealed unsafe class GlSurface : IDisposable
{
    const SDL_WindowFlags Flags =
        SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;

    const SDL_WindowFlags Unseen =
        SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED;

    const int LeastWidth = 640, LeastHeight = 360;

    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    readonly SessionEndWatch sessionEndWatch;
    bool? waitsForScreen;
    bool hasIcon;

    /// <exception cref="NoDisplayException"/>
    public GlSurface(string title, Vector2? size)
    {
        // Left to itself, SDL falls back to a screen that nobody can see.
        if (OperatingSystem.IsLinux())
            SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, "x11,wayland,kmsdrm"u8, SDL_HintPriority.SDL_HINT_DEFAULT);
        SDL_SetHint(SDL_HINT_APP_ID, "quarn"u8); // The class by which a desktop groups windows.
        SDL_SetHint(SDL_HINT_APP_NAME, title);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
        {
            throw new NoDisplayException(
                SystemLibraries.MissingForWindow()
                ?? $"There is no display for a window ({SDL_GetError()}). Start it from a desktop.");
        }

        AskForOpenGl();
        window = size is { } asked ? SDL_CreateWindow(title, (int)asked.X, (int)asked.Y, Flags) : OpenLarge(title);
        context = window is null ? null : SDL_GL_CreateContext(window);
        if (context is null)
        {
            var reason = SDL_GetError();
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
            throw new NoDisplayException(
                SystemLibraries.MissingForWindow()
                ?? $"This display offers no OpenGL 3.3 ({reason}). Install its graphics driver.");
        }

        SDL_SetWindowMinimumSize(window, LeastWidth, LeastHeight);
        SDL_StartTextInput(window);
        sessionEndWatch = new(window, ends => SessionEnds?.Invoke(ends));
        Gl = GL.GetApi(name => SDL_GL_GetProcAddress(name));
    }

    /// <summary>See <see cref="GameWindow.SessionEnds"/>.</summary>
    public event Action<bool>? SessionEnds;

    public GL Gl { get; }

    public Vector2 PixelSize
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return new(Math.Max(width, 1), Math.Max(height, 1));
        }
    }

    /// <summary>False while the window is minimised, hidden or covered, and so nobody can see a picture.</summary>
    public bool IsVisible => (SDL_GetWindowFlags(window) & Unseen) == 0;

    /// <summary>Pixels for one unit of SDL's mouse coordinates.</summary>
    public float PixelDensity => SDL_GetWindowPixelDensity(window);

    public void ToggleFullScreen() =>
        SDL_SetWindowFullscreen(window, !SDL_GetWindowFlags(window).HasFlag(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN));

    public void Show(bool waitForScreen)
    {
        if (waitsForScreen != waitForScreen) SDL_GL_SetSwapInterval(waitForScreen ? 1 : 0);
        waitsForScreen = waitForScreen;
        SDL_GL_SwapWindow(window);
        if (!hasIcon) WindowIcon.Give(window); // Only now, so that the first picture does not wait for it.
        hasIcon = true;
    }

    public void Dispose()
    {
        sessionEndWatch.Dispose();
        Gl.Dispose();
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    static SDL_Window* OpenLarge(string title)
    {
        var (corner, size) = OpeningPlace.Find();
        var window = SDL_CreateWindow(title, (int)size.X, (int)size.Y, Flags | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        if (window is null) return null; // Or the next call would replace the error's text.

        SDL_SetWindowPosition(window, (int)corner.X, (int)corner.Y);
        SDL_ShowWindow(window);
        return window;
    }

    static void AskForOpenGl()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG); // Required on macOS.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0); // The paint target has its own depth buffer.
    }
}
