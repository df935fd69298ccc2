/*
 * Checks how window events become touches, keys, wheel turns and pauses of the game. A test builds
 * SDL events and gives them to Tell, which queues them, lets the window pump them into the world
 * and takes one step. Then it reads the world's input, mostly through Touches, which writes the
 * touches as text. Since a Tell is one step, a phase such as Began can be seen only until the next
 * Tell.
 */
using Quarn.Desktop;
using SDL;
using static SDL.SDL_EventType;

namespace Quarn.Tests.Desktop;

/// <summary>Events go through SDL's queue. The window is half the widest screen of the game, plus bars of 20 pixels.</summary>
public sealed unsafe class WindowEventTests : IDisposable
{
    /// <summary>
    /// One window pixel is two units of the game, and the game counts upwards from the bottom. A
    /// finger at (0.5, 0.25) lies at pixel (604.5, 135), which gives (604.5 - 20) * 2 = 1169 and
    /// (540 - 135) * 2 = 810.
    /// </summary>
    readonly GameWindow window = new("Test", new(1209, 540));
    readonly TestGame game = new();

    /// <summary>
    /// Pumps what opening the window may have queued and takes a first step, before a test sends
    /// its own events.
    /// </summary>
    public WindowEventTests() => Tell();

    public void Dispose()
    {
        window.Dispose();
        game.Dispose();
    }

    [WindowFact]
    public void Fingers_keep_their_numbers_and_a_free_number_is_used_again()
    {
        Tell(Finger(SDL_EVENT_FINGER_DOWN, 900, 0.5f, 0.25f), Finger(SDL_EVENT_FINGER_DOWN, 901, 0.26f, 1f));
        Assert.Equal("4 Began 1169 810, 5 Began 589 0", Touches());

        // The cancelled finger stays at its last place, although its event says (0, 0).
        Tell(Finger(SDL_EVENT_FINGER_CANCELED, 900, 0f, 0f), Finger(SDL_EVENT_FINGER_MOTION, 901, 0.5f, 0.5f));
        Assert.Equal("4 Cancelled 1169 810, 5 Moved 1169 540", Touches());

        // Number 4 became free in the step before, so the new finger 902 gets it, while 901 keeps
        // 5 to its end.
        Tell(Finger(SDL_EVENT_FINGER_DOWN, 902, 0.5f, 0f), Finger(SDL_EVENT_FINGER_UP, 901, 0.5f, 0.5f));
        Assert.Equal("5 Ended 1169 540, 4 Began 1169 1080", Touches());
    }

    [WindowFact]
    public void A_finger_that_wobbles_rests_until_it_has_really_moved()
    {
        Tell(Finger(SDL_EVENT_FINGER_DOWN, 900, 0.5f, 0.5f));
        // 0.504 of the width is 9.67 units from the start, too little to count as a movement, so
        // even the reported place stays.
        Tell(Finger(SDL_EVENT_FINGER_MOTION, 900, 0.504f, 0.5f));
        Assert.Equal("4 Stationary 1169 540", Touches());

        Tell(Finger(SDL_EVENT_FINGER_MOTION, 900, 0.51f, 0.5f));
        // Once the finger has gone 24 units, it is followed exactly: the same 0.504 that was
        // ignored before now counts.
        Tell(Finger(SDL_EVENT_FINGER_MOTION, 900, 0.504f, 0.5f));
        Assert.Equal("4 Moved 1179 540", Touches());
    }

    [WindowFact]
    public void The_wheel_turns_where_the_mouse_is_and_for_one_step()
    {
        Tell(new SDL_Event { wheel = new() { type = SDL_EVENT_MOUSE_WHEEL, y = -2f, mouse_x = 120f, mouse_y = 40f } });
        Assert.Equal(new Vector2(0f, -2f), game.World.Input.Wheel);
        Assert.Equal(new Vector2(200f, 1000f), game.World.Input.WheelPosition.Rounded);

        // A step without a wheel event must bring the wheel back to zero.
        Tell();
        Assert.Equal(Vector2.Zero, game.World.Input.Wheel);
    }

    [WindowFact]
    public void The_mouse_and_left_control_are_touches_which_end_with_the_focus()
    {
        // Mouse button 3 is touch 2 and left control is touch 3. A key event has no place, so that
        // touch begins where the mouse was last seen.
        Tell(
            new() { button = new() { type = SDL_EVENT_MOUSE_BUTTON_DOWN, button = 3, down = true, x = 120f, y = 40f } },
            new() { key = new() { type = SDL_EVENT_KEY_DOWN, scancode = SDL_Scancode.SDL_SCANCODE_LCTRL, down = true } });
        Assert.Equal("2 Began 200 1000, 3 Began 200 1000", Touches());

        Tell(Plain(SDL_EVENT_WINDOW_FOCUS_LOST));
        Assert.Equal("2 Cancelled 200 1000, 3 Cancelled 200 1000", Touches());
        Assert.False(game.World.App.IsPaused);
    }

    [WindowFact]
    public void A_click_that_slips_a_pixel_rests_and_alt_enter_is_no_key_of_the_game()
    {
        Tell(new SDL_Event { button = new() { type = SDL_EVENT_MOUSE_BUTTON_DOWN, button = 1, down = true, x = 120f, y = 40f } });
        // The slip of one pixel would be (202, 998) in the game; the touch rests at (200, 1000).
        Tell(
            new() { motion = new() { type = SDL_EVENT_MOUSE_MOTION, x = 121f, y = 41f } },
            new()
            {
                key = new()
                {
                    type = SDL_EVENT_KEY_DOWN,
                    scancode = SDL_Scancode.SDL_SCANCODE_RETURN,
                    mod = SDL_Keymod.SDL_KMOD_LALT,
                    down = true,
                },
            });

        Assert.Equal("1 Stationary 200 1000", Touches());
        Assert.False(game.World.Input.IsHeld(Key.Return));
    }

    [WindowFact]
    public void Minimising_pauses_and_closing_asks_to_quit()
    {
        var app = game.World.App;
        Tell(Plain(SDL_EVENT_WINDOW_MINIMIZED));
        Assert.Equal((true, false), (app.IsPaused, app.WantsToQuit));

        Tell(Plain(SDL_EVENT_WINDOW_RESTORED), Plain(SDL_EVENT_WINDOW_CLOSE_REQUESTED));
        Assert.Equal((false, true), (app.IsPaused, app.WantsToQuit));
    }

    /// <summary>
    /// Several events in one call reach the game in the same step; to spread them over steps, call
    /// it several times.
    /// </summary>
    void Tell(params SDL_Event[] events)
    {
        foreach (var each in events)
        {
            // The loop variable is read-only, so its address cannot be taken. SDL copies the event
            // into its queue, so the local may go afterwards.
            var news = each;
            SDL3.SDL_PushEvent(&news);
        }
        window.PumpEvents(game.World);
        game.Step();
    }

    string Touches() => string.Join(", ", game.World.Input.Touches.Select(touch =>
        $"{touch.Finger} {touch.Phase} {touch.Position.X:0} {touch.Position.Y:0}"));

    static SDL_Event Plain(SDL_EventType type) => new() { type = (uint)type };

    /// <summary>
    /// SDL_Event is a union whose kinds all begin with the type, so setting it in tfinger sets it
    /// for the whole event. Here x and y are fractions of the window, with y counted downwards.
    /// </summary>
    static SDL_Event Finger(SDL_EventType type, ulong id, float x, float y) =>
        new() { tfinger = new() { type = type, fingerID = (SDL_FingerID)id, x = x, y = y } };
}
