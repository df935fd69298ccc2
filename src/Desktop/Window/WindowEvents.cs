/*
 * Translates SDL's events into calls on the world that comes with them. GameWindow calls SetHints
 * before it opens its surface, then passes polled events to Tell one at a time. Mouse buttons and
 * the left control key become touches with fixed numbers at the last known mouse place, while
 * fingers get numbers of their own. The two collections remember which touches are down, so a move
 * or release of a touch that is not in them goes no further.
 */
using SDL;
using static SDL.SDL_EventType;
using static SDL.SDL_Scancode;
using static SDL.SDL3;

namespace Quarn.Desktop;

/// <summary>Turns what SDL reports into a world's touches, keys, pauses and focus.</summary>
sealed class WindowEvents(GlSurface surface)
{
    /// <summary>
    /// The numbers differ so that both buttons, the control key and several fingers can be down at
    /// once.
    /// </summary>
    const int LeftButtonTouch = 1;
    const int RightButtonTouch = 2;
    const int ControlKeyTouch = 3;
    const int FirstFingerTouch = 4;

    readonly HashSet<int> mouseTouches = [];
    readonly Dictionary<(SDL_TouchID, SDL_FingerID), int> fingerTouches = [];
    /// <summary>
    /// In the coordinates that Screen.FromWindow returns. It is kept because a key event carries no
    /// position.
    /// </summary>
    Vector2 mouse;

    /// <summary>Call it before the window opens.</summary>
    public static void SetHints()
    {
        // A finger or a pen must count once, not as a mouse as well.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        SDL_SetHint(SDL_HINT_PEN_MOUSE_EVENTS, "0"u8);
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        SDL_SetHint(SDL_HINT_ENABLE_SCREEN_KEYBOARD, "0"u8);
        // SDL would otherwise turn SIGINT and SIGTERM into quit events; GameWindow registers its
        // own handlers for them.
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"u8);
    }

    public void Tell(World world, in SDL_Event news)
    {
        switch (news.Type)
        {
            case SDL_EVENT_QUIT or SDL_EVENT_WINDOW_CLOSE_REQUESTED or SDL_EVENT_TERMINATING:
                world.App.WantsToQuit = true;
                break;
            case SDL_EVENT_WINDOW_MINIMIZED or SDL_EVENT_WINDOW_HIDDEN or SDL_EVENT_WILL_ENTER_BACKGROUND:
                world.App.SetPaused(true);
                break;
            case SDL_EVENT_WINDOW_RESTORED or SDL_EVENT_WINDOW_MAXIMIZED or SDL_EVENT_WINDOW_SHOWN
                or SDL_EVENT_DID_ENTER_FOREGROUND:
                world.App.SetPaused(false);
                break;
            case SDL_EVENT_WINDOW_FOCUS_GAINED or SDL_EVENT_WINDOW_FOCUS_LOST:
                SetFocused(world, news.Type == SDL_EVENT_WINDOW_FOCUS_GAINED);
                break;
            case SDL_EVENT_MOUSE_MOTION:
                MoveMouse(world, new(news.motion.x, news.motion.y));
                break;
            case SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EVENT_MOUSE_BUTTON_UP:
                TellButton(world, news.button);
                break;
            case SDL_EVENT_MOUSE_WHEEL:
                // The wheel event brings its own pointer position, so the place is brought up to
                // date before the turn is reported there.
                MoveMouse(world, new(news.wheel.mouse_x, news.wheel.mouse_y));
                world.Input.TurnWheel(new(news.wheel.x, news.wheel.y), mouse);
                break;
            case SDL_EVENT_FINGER_DOWN or SDL_EVENT_FINGER_MOTION or SDL_EVENT_FINGER_UP or SDL_EVENT_FINGER_CANCELED:
                TellFinger(world, news.tfinger);
                break;
            // This stands before the general key case, so the press that toggles full screen is
            // not also reported as a key. Repeats end here too: holding F11 toggles once.
            case SDL_EVENT_KEY_DOWN when AsksForFullScreen(news.key):
                if (!news.key.repeat) surface.ToggleFullScreen();
                break;
            case SDL_EVENT_KEY_DOWN or SDL_EVENT_KEY_UP when !news.key.repeat:
                if (KeyOf(news.key.scancode) is { } key) world.Input.KeyChanged(key, news.key.down);
                if (news.key.scancode == SDL_SCANCODE_LCTRL) PressAtMouse(world, ControlKeyTouch, news.key.down);
                break;
            case SDL_EVENT_TEXT_INPUT:
                world.Input.Type(news.text.GetText() ?? "");
                break;
        }
    }

    void SetFocused(World world, bool focused)
    {
        world.App.SetFocused(focused);
        if (focused) return;

        // No FingerUp is sent for these. A move or release that arrives later finds no entry and
        // is dropped.
        mouseTouches.Clear();
        fingerTouches.Clear();
    }

    void MoveMouse(World world, Vector2 inWindow)
    {
        // SDL gives window units, and FromWindow takes pixels: at a density of 2, (100, 50)
        // becomes (200, 100) first.
        mouse = world.Screen.FromWindow(inWindow * surface.PixelDensity);
        foreach (var touch in mouseTouches) world.Input.FingerMoved(touch, mouse);
    }

    void TellButton(World world, in SDL_MouseButtonEvent button)
    {
        MoveMouse(world, new(button.x, button.y));
        if (button.Button == SDLButton.SDL_BUTTON_LEFT) PressAtMouse(world, LeftButtonTouch, button.down);
        else if (button.Button == SDLButton.SDL_BUTTON_RIGHT) PressAtMouse(world, RightButtonTouch, button.down);
    }

    void PressAtMouse(World world, int touch, bool isDown)
    {
        // Add and Remove return false when nothing changes, so a repeated press or an unmatched
        // release is not reported.
        if (isDown && mouseTouches.Add(touch)) world.Input.FingerDown(touch, mouse);
        else if (!isDown && mouseTouches.Remove(touch)) world.Input.FingerUp(touch, mouse);
    }

    void TellFinger(World world, in SDL_TouchFingerEvent finger)
    {
        var id = (finger.touchID, finger.fingerID);
        // SDL gives finger positions as shares of the window: (0.5, 0.5) in 1280 by 720 pixels is
        // (640, 360).
        var place = world.Screen.FromWindow(new Vector2(finger.x, finger.y) * world.Screen.WindowSize);
        // The number is entered before the lookup, which then fails only for fingers whose press
        // is unknown or was forgotten.
        if (finger.type == SDL_EVENT_FINGER_DOWN) fingerTouches[id] = FreeFingerTouch();
        if (!fingerTouches.TryGetValue(id, out var touch)) return;

        if (finger.type == SDL_EVENT_FINGER_DOWN) world.Input.FingerDown(touch, place);
        else if (finger.type == SDL_EVENT_FINGER_MOTION) world.Input.FingerMoved(touch, place);
        else
        {
            fingerTouches.Remove(id);
            if (finger.type == SDL_EVENT_FINGER_UP) world.Input.FingerUp(touch, place);
            else world.Input.FingerCancelled(touch);
        }
    }

    int FreeFingerTouch()
    {
        // Takes the lowest free number: with 4 and 6 in use, the next finger gets 5.
        var touch = FirstFingerTouch;
        while (fingerTouches.ContainsValue(touch)) touch++;
        return touch;
    }

    static bool AsksForFullScreen(in SDL_KeyboardEvent key) =>
        key.scancode == SDL_SCANCODE_F11 || (KeyOf(key.scancode) == Key.Return && (key.mod & SDL_Keymod.SDL_KMOD_ALT) != 0);

    /// <summary>
    /// Null means the key is not reported. The function keys rely on both enums running in the same
    /// order: F3 is Key.F1 + 2.
    /// </summary>
    static Key? KeyOf(SDL_Scancode code) => code switch
    {
        SDL_SCANCODE_ESCAPE or SDL_SCANCODE_AC_BACK => Key.Escape,
        SDL_SCANCODE_RETURN or SDL_SCANCODE_KP_ENTER => Key.Return,
        SDL_SCANCODE_BACKSPACE => Key.Backspace,
        SDL_SCANCODE_TAB => Key.Tab,
        SDL_SCANCODE_SPACE => Key.Space,
        SDL_SCANCODE_LEFT => Key.Left,
        SDL_SCANCODE_RIGHT => Key.Right,
        SDL_SCANCODE_UP => Key.Up,
        SDL_SCANCODE_DOWN => Key.Down,
        SDL_SCANCODE_LCTRL => Key.LeftControl,
        SDL_SCANCODE_LSHIFT => Key.LeftShift,
        SDL_SCANCODE_LALT => Key.LeftAlt,
        >= SDL_SCANCODE_F1 and <= SDL_SCANCODE_F12 => Key.F1 + (code - SDL_SCANCODE_F1),
        _ => null,
    };
}
