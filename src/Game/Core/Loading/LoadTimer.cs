using System.Diagnostics;

namespace Quarn.Core;

/// <summary>The stopwatch for loading a scene.</summary>
public static class LoadTimer
{
    static Stopwatch Watch => Game.State<Stopwatch>();

    public static void Start() => Watch.Restart();

    /// <returns>The milliseconds since the start.</returns>
    public static long Stop()
    {
        var elapsed = Watch.ElapsedMilliseconds;
        Watch.Reset();
        return elapsed;
    }
}

/// <summary>Logs the <see cref="LoadTimer"/> at the end of its scene's first step, and goes.</summary>
[MadeByCode]
public sealed class StopLoadTimer : Component
{
    protected override void Start() => Run(Report());

    IEnumerator<Wait> Report()
    {
        yield return Wait.EndOfFrame;
        Log.Info($"***** Total loading time: {LoadTimer.Stop()} *****");
        Node.Destroy();
    }
}
