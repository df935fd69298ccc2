/*
 * Checks the testers' tool inside the game, page by page: log, console, speed, scene and the
 * testers of the Playroom. A test opens a page with OpenTool, works it by presses, typed text or a
 * robot script, and then reads the views or the state of the game. The first test builds a game
 * without the tool and makes sure that the usual key finds nothing.
 */
using System.Globalization;

namespace Quarn.Tests;

public sealed class ToolTests
{
    [Fact]
    public void A_published_game_has_no_tool()
    {
        using var game = new TestGame((platform, _) => new(platform.Content, platform.Data));
        game.Robot.Play("goto \"Yard\"\nkey LeftShift+F12\nwait 0.2");
        // Inactive objects are searched too, so a tool that was loaded but hidden would fail the
        // test.
        Assert.Null(Game.Scenes.Find<QAToggler>(includeInactive: true));
    }

    [Fact]
    public void The_log_page_keeps_the_last_250_messages_and_shows_the_newest()
    {
        using var game = new TestGame();
        game.OpenTool("Yard", "Log");
        var writer = new Thread(() => Enumerable.Range(1, 260).ToList().ForEach(number => Log.Info($"{number}")));
        writer.Start();
        // The messages come from another thread. Joining it first makes sure that all 260 are
        // logged before the step after which the page is read.
        writer.Join();
        game.Step();

        var viewer = Game.Scenes.Find<LogViewer>()!;
        // Of 260 messages the first ten are dropped, which leaves 250 numbers beginning with 11.
        Assert.Equal(Enumerable.Range(11, 250), viewer.Entries.Select(entry => int.Parse(entry.Message)));
        Assert.Equal("260", viewer.StackTraceText.Text);
        // The middle of the last row lies inside the list, so the page has scrolled down to the
        // newest message.
        Assert.True(viewer.List.Rect.Contains(viewer.List.GetContentView().GetChildViews()[^1].Rect.GetWorldCenter()));
        Assert.Equal("Oh\n• a\n• b", LogText.Details(new(LogLevel.Error, "Oh", "a\nb\n\n")));
    }

    [Fact]
    public void The_console_lists_a_message_once_and_only_while_it_is_shown()
    {
        using var game = new TestGame();
        game.OpenTool("Yard", "Scene");
        // Logged before the console is opened, so it must not be counted below: "Again" three
        // times and "Other" once make 2.
        Log.Info("Unheard");
        game.Press("Console");
        foreach (var message in (string[])["Again", "Again", "Other", "Again"]) Log.Warning(message);

        game.Robot.Play("""
            expect "Console window" state Count 2
            tap "Console window/Message"
            expect "Console window/Stack trace" state Active true
            tap "Fold"
            expect "Console window/Stack trace" missing
            tap "Clear"
            expect "Console window" state Count 0
            """);
    }

    [Theory]
    [InlineData(14, 1f, "Red")]
    [InlineData(20, 1f, "Yellow")]
    [InlineData(40, 0.5f, "Green")]
    public void The_frame_rate_is_that_of_the_pictures(int rate, float timeScale, string color)
    {
        using var game = new TestGame();
        game.OpenTool("Yard", "Speed");
        Game.Time.Scale = timeScale;
        // The length of a frame is given here, so the rate does not depend on the speed of the
        // machine.
        for (var frame = 0; frame < 500; frame++) Game.Time.NoteFrame(1f / rate);

        var foot = Things.Find("Screen text").Need<VornTextView>();
        Assert.StartsWith($"FPS: {rate} ", foot.Text);
        Assert.Equal(color switch { "Red" => QAScreenText.Red, "Yellow" => QAScreenText.Yellow, _ => QAScreenText.Green },
            foot.TextComponent.Parameters.Color);
        // The foot counts pictures in real time, while this page multiplies by the time scale: 40
        // pictures at half speed give 20.00.
        Assert.StartsWith($"{rate * timeScale:F2} Live FPS", Things.Find("Rates").Need<VornTextView>().Text);
        Assert.Equal(99, Things.Find("QATool/Bars").Children.Count);
    }

    [Fact]
    public void The_far_plane_takes_only_a_finite_number_beyond_the_near_one()
    {
        using var game = new TestGame();
        game.OpenTool("Yard", "Scene");
        game.Fill("New far plane", "2000");
        // A word, no number, infinity, a value too large for a float, and a finite one that lies
        // before the near plane. None may replace the 2000 set above.
        foreach (var text in (string[])["far", "NaN", NumberFormatInfo.CurrentInfo.PositiveInfinitySymbol, "1e99", "-5000"])
        {
            game.Fill("New far plane", text);
            Assert.Equal(2000f, Game.MainCamera!.Far);
        }
    }

    [Fact]
    public void A_place_can_be_left_while_time_stands_still()
    {
        using var game = new TestGame();
        game.OpenTool("Yard", "Scene");
        game.Robot.Play("down 1 \"Time slider/Knob\"\nmove 1 0.5 0.5\nup 1");
        // Makes sure that the drag really stopped time, or leaving the place would prove nothing.
        Assert.Equal(0f, Game.Time.Scale);
        game.Robot.Play("key Escape\nexpect place \"GlobalMap\"");
    }

    [Fact]
    public void The_testers_of_the_playroom_work()
    {
        using var game = new TestGame();
        game.OpenTool("Playroom", "Testers");
        var board = Game.Scenes.Find<DrawSurface>()!.CurrentTexture;
        game.Press("Paint the debug pixel");
        // The board is 512 by 256, so the pixel is looked for at its middle.
        Assert.Equal((512, 256, new Color32(255, 0, 255)), (board.Width, board.Height, board[256, 128]));

        var (near, far) = (game.Get<Character>("Albert").FaceAnimator, game.Get<Character>("Otto").FaceAnimator);
        game.Press("Test faces");
        game.WaitUntil("the near one smiles", () => near.Expression == FaceExpressionEnum.Happy, seconds: 3f);
        // Read at the moment the near one smiles, so the test must have picked one face and not
        // both.
        Assert.NotEqual(FaceExpressionEnum.Happy, far.Expression);
        game.WaitUntil("the smile ends", () => near.Expression == FaceExpressionEnum.Neutral, seconds: 3f);

        // An expect gives the state time to come, since Shaking and Showing follow each other
        // without a wait. The first code is refused, the second accepted, after which the keypad
        // shows itself again. The last tap ends the test, and the wait of 2 proves that the keypad
        // then stays hidden.
        game.Robot.Play("""
            tap "Test the keypad"
            expect "Tested keypad" state CurrentState Showing
            type "2024"
            expect "Tested keypad" state CurrentState Shaking
            expect "Tested keypad" state CurrentState Showing
            type "1980"
            expect "Tested keypad" state CurrentState Hidden
            expect "Tested keypad" state CurrentState Showing
            tap "Test the keypad"
            wait 2
            expect "Tested keypad" state CurrentState Hidden
            """);
    }
}
