/*
 * Decodes the embedded picture and hands it to SDL as the window's icon, which GlSurface requests
 * once, after its first swap.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quarn.Desktop;

/// <summary>Gives a window Quarn.png, which is the drawing "Start/app-icon" at 128 pixels.</summary>
static unsafe class WindowIcon
{
    public static void Give(SDL_Window* window)
    {
        using var file = typeof(WindowIcon).Assembly.GetManifestResourceStream("Quarn.png")!;
        using var codec = SKCodec.Create(file);
        var format = codec.Info.WithColorType(SKColorType.Rgba8888).WithAlphaType(SKAlphaType.Unpremul);
        using var icon = SKBitmap.Decode(codec, format);
        // The surface borrows the bitmap's pixels without copying them, so it is destroyed before
        // the bitmap is.
        var pixels = SDL_CreateSurfaceFrom(icon.Width, icon.Height, SDL_PIXELFORMAT_RGBA32, icon.GetPixels(), icon.RowBytes);
        SDL_SetWindowIcon(window, pixels);
        SDL_DestroySurface(pixels);
    }
}
