/*
 * Runs the real PlayLoop on a small window and looks at the game's clock and at the pictures it
 * shows.
 */
using Quarn.Desktop;
using SDL;

namespace Quarn.Tests.Desktop;

public sealed unsafe class PlayLoopTests : IDisposable
{
    readonly GameWindow window = new("Test", new(320, 240));

    public void Dispose() => window.Dispose();

    /// <summary>
    /// The game starts nine hours behind; one run that is over at once must set its date and offset
    /// right, while Time.Now stays near zero and does not leap by those hours.
    /// </summary>
    [WindowFact]
    public void After_a_night_of_sleep_the_clocks_show_the_device_s_time()
    {
        // The stopwatch that moves the game's clock did not run for nine hours.
        using var game = new TestGame((platform, _) => platform with { StartTime = DateTimeOffset.Now.AddHours(-9) });
        new PlayLoop(window, Game.Current).Run(isOver: () => true);
        Assert.Equal(0.0, (DateTimeOffset.Now - Game.Time.Moment).TotalSeconds, 5.0);
        Assert.Equal(DateTimeOffset.Now.Offset, Game.Time.Moment.Offset);
        Assert.InRange(Game.Time.Now, 0f, 5f);
    }

    [WindowFact]
    public void A_hidden_window_draws_nothing()
    {
        using var game = new TestGame();
        var pictures = 0;
        Game.Time.FrameShown += _ => pictures++;
        var loop = new PlayLoop(window, Game.Current);
        // Waits for a first picture, which proves that the counter works before zero pictures are
        // expected.
        loop.Run(isOver: () => pictures > 0);

        using var windows = SDL3.SDL_GetWindows();
        SDL3.SDL_HideWindow(windows![0]);
        // The world must hear of the hiding before the counter is reset.
        window.PumpEvents(game.World);
        pictures = 0;
        // No picture will come to end the loop, so a timer asks to quit after 300 ms.
        using var end = new System.Threading.Timer(_ => Game.World.App.WantsToQuit = true, null, dueTime: 300, Timeout.Infinite);
        loop.Run();
        Assert.Equal((true, 0), (game.World.App.IsPaused, pictures));
    }
}
