using SDL;
using static SDL.SDL3;

namespace Quarn.Desktop;

/// <summary>Where the window opens when nobody asks for a size: large, in the screen's shape, its whole frame in sight.</summary>
static unsafe class OpeningPlace
{
    const float ShareOfScreen = 0.9f; // The rest is for the frame. Its size is only known once the window is there.
    const float ShareAbove = 0.75f; // The title bar is the thickest part of the frame.

    public static (Vector2 Corner, Vector2 Size) Find()
    {
        SDL_Rect screen, usable;
        var display = SDL_GetPrimaryDisplay();
        if (!SDL_GetDisplayBounds(display, &screen) || !SDL_GetDisplayUsableBounds(display, &usable))
            throw new NoDisplayException($"The display has no size ({SDL_GetError()}).");

        var aspect = Math.Clamp((float)screen.w / screen.h, Screen.NarrowestAspect, Screen.WidestAspect);
        var room = new Vector2(usable.w, usable.h);
        var size = new Vector2(aspect, 1f) * ShareOfScreen * MathF.Min(room.X / aspect, room.Y);
        return (new Vector2(usable.x, usable.y) + (room - size) * new Vector2(0.5f, ShareAbove), size);
    }
}
