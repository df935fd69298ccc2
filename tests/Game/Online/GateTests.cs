/*
 * Checks the two gates that keep children out of the grown-ups' pages, and the update and reset
 * buttons of the start screen. The tiles lead to the swipe gate, ParentalLock, and the buttons to
 * the year gate, ParentalLockKeypad; a gate that is passed opens a modal page or popup. Each test
 * begins on the start screen, where the constructor takes the game, and plays robot commands with
 * waits long enough for the panels to slide. Swipe also serves the host tests.
 */
namespace Quarn.Tests;

using State = ParentalLockKeypad.State;

public sealed class GateTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so no game is shared between
    /// cases.
    /// </summary>
    readonly TestGame game = new();

    public GateTests() => game.Robot.Play("goto \"Start\"\nwait 0.5");

    /// <summary>
    /// Looked up on each use, because a test may load the start screen again and with it another
    /// keypad.
    /// </summary>
    ParentalLockKeypad Keypad => game.Get<ParentalLockKeypad>("Year gate");

    public void Dispose() => game.Dispose();

    /// <summary>As a mouse does it with both buttons held: two fingers on one spot, which swipe once for each argument.</summary>
    internal static void Swipe(TestGame game, params bool[] rightWay)
    {
        // The direction is read from the gate itself, so a gate must be in the scene before Swipe
        // is called.
        var asked = Game.Scenes.Find<ParentalLock>()!.Direction switch
        {
            SwipeDirection.Right => Vector2.UnitX,
            SwipeDirection.Left => -Vector2.UnitX,
            SwipeDirection.Up => Vector2.UnitY,
            _ => -Vector2.UnitY,
        };
        var (input, place) = (game.World.Input, Game.Screen.Size / 2f);
        Both(input.FingerDown);
        // Each argument becomes ten moves of 25, with a step of the game after each, and the
        // fingers stay down between arguments. For false, true they go 250 the wrong way and then
        // 250 back to where they began.
        foreach (var isRight in rightWay.SelectMany(isRight => Enumerable.Repeat(isRight, 10)))
        {
            place += asked * (isRight ? 25f : -25f);
            Both(input.FingerMoved);
        }
        Both(input.FingerUp);

        void Both(Action<int, Vector2> report)
        {
            report(1, place);
            report(2, place);
            game.Step();
        }
    }

    /// <summary>
    /// The third case ends where it began and still passes, so the gate judges the last stretch and
    /// not the whole distance. A wrong swipe closes the gate as well, only without opening a page.
    /// </summary>
    [Theory]
    [InlineData(true, true)]
    [InlineData(false, true, false)]
    [InlineData(true, false, true)]
    [InlineData(false)]
    public void Only_the_last_swipe_counts(bool passes, params bool[] swipes)
    {
        game.Robot.Play("tap \"Settings tile\"\nwait 0.1");
        Swipe(game, swipes);
        game.Robot.Play("wait 0.5");
        Assert.Equal((false, passes), (ParentalLock.Visible, Facade.IsModalOpen));
    }

    /// <summary>
    /// Finger 5 goes down on the play button before the gate opens and is lifted while it is open.
    /// Neither the button nor the gate may take that as a touch of its own.
    /// </summary>
    [Fact]
    public void A_finger_from_before_neither_closes_the_swipe_gate_nor_presses_what_it_was_on()
    {
        game.Robot.Play("down 5 \"Play button\"\ntap \"Parents tile\"\nwait 0.2\nup 5\nwait 2\nexpect place \"Start\"");
        Assert.True(ParentalLock.Visible);
    }

    [Theory]
    [InlineData(ParentalLockKeypad.YoungestAge - 1, false)]
    [InlineData(ParentalLockKeypad.YoungestAge, true)]
    [InlineData(ParentalLockKeypad.OldestAge, true)]
    [InlineData(ParentalLockKeypad.OldestAge + 1, false)]
    public void A_year_within_the_bounds_passes_and_another_shakes_and_clears(int age, bool passes)
    {
        // Delete is tapped while nothing has been entered, which must do no harm. The keypad
        // judges the year on its last digit, with no key to confirm it.
        game.Robot.Play("tap \"Settings button\"\nwait 1.2\ntap \"Delete\"");
        foreach (var digit in $"{Game.Time.Local.Year - age}") game.Robot.Play($"tap \"Key {digit}\"");
        Assert.Equal(passes ? State.Success : State.Shaking, Keypad.CurrentState);

        game.Robot.Play("wait 0.6");
        Assert.Equal((passes ? State.Hidden : State.Showing, passes), (Keypad.CurrentState, Facade.IsModalOpen));
        if (!passes) Assert.Equal(("", 0f), (Keypad.Entered, game.Find("Year gate/Landscape").LocalXY.X));
    }

    [Fact]
    public void Nothing_behind_the_year_gate_takes_a_touch_and_Escape_only_cancels()
    {
        // The first two taps come while the gate is still sliding in, the third when it has
        // arrived.
        game.Robot.Play("tap \"Parents button\"\ntap 0.5 0.7\ntap 0.08 0.22\nwait 1.5\ntap 0.5 0.7");
        Assert.Equal((State.Showing, false), (Keypad.CurrentState, LoadingManager.LockGuiInteractions));
        game.Robot.Play("key Escape\nwait 0.6");
        Assert.Equal((State.Hidden, false, false), (Keypad.CurrentState, Facade.IsModalOpen, game.World.App.WantsToQuit));
    }

    [Fact]
    public void An_upright_window_gets_the_other_layout_which_slides_too()
    {
        game.Robot.Play("tap \"Parents button\"\nwait 1.2\ntap \"Key 1\"");
        Game.Screen.WindowSize = new(600f, 900f);
        game.Step();
        var panel = game.Find("Portrait");
        Assert.Equal(("", true, false), (Keypad.Entered, panel.Active, game.Find("Year gate/Landscape").Active));
        game.Robot.Play("tap \"Portrait/Cancel\"\nwait 0.45");
        Assert.True(panel.LocalXY.Y < -6f);
    }

    [Fact]
    public void An_update_that_can_be_had_slides_its_button_in_and_the_offline_sign_aside()
    {
        game.Robot.Play("server update\ngoto \"Start\"\nwait 1");
        Assert.Equal(0f, game.Find("Update button").LocalXY.X);
        // Measured while the button is still at rest, since without a store address it does not
        // move even though the server has an update. Button and sign must later shift by the same
        // way.
        var offlineX = game.Find("Offline").X;
        PlaysetPlugin.CurrentApp.Product.StoreUrl = "https://store.example";
        game.Robot.Play("goto \"Start\"");
        // The scene is asked for first, so that the button is not looked up before the start
        // screen is current again.
        game.WaitUntil("it moves", () => PlaysetPlugin.IsStartSceneCurrentScene && game.Find("Update button").LocalXY.X < 0f);
        game.Robot.Play("wait 0.8");
        var way = 1f + game.Get<TextRenderer>("Update button/Label").LocalRect.Width;
        Assert.Equal(-way, game.Find("Update button").LocalXY.X, 0.001f);
        Assert.Equal(offlineX - way, game.Find("Offline").X, 0.001f);
    }

    [Fact]
    public void The_reset_button_comes_with_the_first_visit_and_only_a_grown_up_s_confirmation_resets()
    {
        game.Robot.Play("""
            expect "Reset button" missing
            night
            goto "Playroom"
            goto "Start"
            tap "Reset button"
            wait 1.2
            """);
        Assert.False(game.Get<ResetPopupView>("Reset popup").Node.Active);
        var saved = () => Game.Platform.Data.List().Any(file => file.StartsWith("active_state/Playroom"));
        foreach (var no in new[] { "tap \"Popup/Cancel\"", "key Escape" })
        {
            game.Robot.Play($"type \"1984\"\nwait 1\nexpect \"Confirm\" exists\n{no}\nwait 0.3");
            // Saving runs beside play; without this wait the check for saved files could come too
            // early.
            OvraSerialization.Instance.WaitUntilWritten();
            Assert.Equal((false, true, false), (Sun.IsDay, saved(), StartScreenUIManager.IsCovered));
            Assert.False(game.World.App.WantsToQuit);
            // Brings the year gate up again, for the next round and after the loop for the
            // confirmation.
            game.Robot.Play("tap \"Reset button\"\nwait 1.2");
        }

        game.Robot.Play("type \"1984\"\nwait 1\ntap \"Confirm\"");
        Assert.Equal(720f, game.Get<DragRotator>("Globe").AngularVelocity, 25f);
        Assert.Equal((true, false), (Sun.IsDay, saved()));
        game.Robot.Play("wait 0.5");
        Assert.Equal((10f, false), (game.Find("Reset button").LocalXY.Y, StartScreenUIManager.IsCovered));
        game.Robot.Play("goto \"Start\"\nexpect \"Reset button\" missing");
    }
}
