using System.Diagnostics;

namespace Quarn.Qa;

/// <summary>A game that is stepped by hand, and can be ended and begun again on the same saved data.</summary>
public sealed class Session(Platform platform, IDisplay? display = null) : IDisposable
{
    static readonly TimeSpan PatienceWithServer = TimeSpan.FromSeconds(3);

    Game game = new(platform);

    public IDisplay? Display => display;

    public Stats Stats { get; } = new();

    /// <summary>Starts the game as a player sees it, with the intro.</summary>
    public void Launch() => game.Launch();

    public void Step()
    {
        display?.Pump(Game.World);
        platform.Network.WaitForAnswers(PatienceWithServer);

        var scene = Game.Scenes.Active;
        var began = Stopwatch.GetTimestamp();
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        game.Step();
        var isFrame = display?.TryDraw(Game.World) ?? true;
        var took = Stopwatch.GetElapsedTime(began);

        if (scene != Game.Scenes.Active) Stats.NoteLoad(took);
        else if (isFrame) Stats.NoteFrame(took, GC.GetAllocatedBytesForCurrentThread() - allocated);
        if (isFrame) display?.Present();
    }

    public void Wait(float seconds) => StepUntil(() => false, seconds);

    /// <summary>Steps until the condition holds. False if it did not within the seconds.</summary>
    public bool StepUntil(Func<bool> holds, float seconds)
    {
        for (var steps = MathF.Round(seconds * Clock.StepsPerSecond); steps > 0f; steps--)
        {
            if (holds()) return true;
            Step();
        }
        return holds();
    }

    /// <summary>Quits as a person would, and launches again.</summary>
    public void Restart()
    {
        platform = platform with { StartTime = Game.Time.Moment, WindowSize = Game.Screen.WindowSize };
        game.Dispose();
        game = new(platform);
        game.Launch();
    }

    public void Dispose() => game.Dispose();
}
