using System.Diagnostics;
using Quarn.Places;

namespace Quarn.Desktop;

/// <summary>Plays a game in a window, in real time: events, the steps that are due, a picture.</summary>
public sealed class PlayLoop(GameWindow window, Game game)
{
    const int PausedNapMilliseconds = 50;

    static readonly TimeSpan MostClockError = TimeSpan.FromSeconds(5);

    readonly StepPacer pacer = new();
    readonly Stopwatch sinceLastFrame = new();

    static World World => Game.World;

    /// <summary>
    /// Returns when the game wants to quit, or when <paramref name="isOver"/>, asked after every step, returns true.
    /// </summary>
    public void Run(Func<bool>? isOver = null)
    {
        var goesOn = true;
        window.HeldByResizing += Frame;
        window.SessionEnds += SaveBeforeTheEnd;
        sinceLastFrame.Restart();
        while (goesOn && !World.App.WantsToQuit)
        {
            window.PumpEvents(World);
            Frame();
        }
        window.HeldByResizing -= Frame;
        window.SessionEnds -= SaveBeforeTheEnd;

        void Frame() => goesOn = goesOn && PlayFrame(isOver);
    }

    static void SaveBeforeTheEnd(bool ends)
    {
        World.App.SetPaused(ends);
        if (ends) OvraSerialization.Instance.WaitUntilWritten(); // The program may end as soon as this returns.
    }

    bool PlayFrame(Func<bool>? isOver)
    {
        FollowDeviceClock();
        if (World.App.IsPaused) return Rest();

        var steps = pacer.StepsDue(TakeSeconds(), World.Time);
        World.Input.NoteDelay(steps);
        var scene = World.Scenes.Active;
        for (var step = 0; step < steps; step++)
        {
            game.Step();
            if (isOver?.Invoke() == true) return false;
        }

        // Without a step the picture would be the same again.
        if (steps > 0 && window.IsVisible) window.Draw(World);
        else Thread.Sleep(TimeSpan.FromSeconds(Math.Max(pacer.SecondsToNextStep, 0.001)));

        // Time spent loading a scene must not be caught up as steps.
        if (World.Scenes.Active != scene) World.Time.PassRealTime(TakeSeconds());
        return true;
    }

    // The stopwatch stands still while most devices sleep, and knows nothing of summer time or of a clock that was put right.
    void FollowDeviceClock()
    {
        var difference = DateTimeOffset.Now - World.Time.Moment;
        if (difference.Duration() < MostClockError && DateTimeOffset.Now.Offset == World.Time.Moment.Offset) return;

        TimeZoneInfo.ClearCachedData(); // It may have woken up in another country.
        World.Time.Set(DateTimeOffset.Now);
    }

    bool Rest()
    {
        if (window.IsVisible) window.Draw(World, waitForScreen: false); // It may have lost only its focus, long ago.
        Thread.Sleep(PausedNapMilliseconds);
        World.Time.PassRealTime(TakeSeconds());
        return true;
    }

    double TakeSeconds()
    {
        var seconds = sinceLastFrame.Elapsed.TotalSeconds;
        sinceLastFrame.Restart();
        return seconds;
    }
}
