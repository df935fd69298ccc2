namespace Quarn.Online;

/// <summary>Hands every logged error to the host with its trail, and keeps the last exception for the next start.</summary>
public sealed class LogHandler : IDisposable
{
    // Errors of other threads are only logged: the trail and the preferences belong to the game's.
    readonly int gameThread = Environment.CurrentManagedThreadId;
    bool isReporting;

    public static void Init() => Log.Written += Game.State<LogHandler>().Report;

    public void Dispose() => Log.Written -= Report;

    void Report(LogEntry entry)
    {
        if (!entry.IsError || isReporting || Environment.CurrentManagedThreadId != gameThread) return;

        isReporting = true;
        try
        {
            var (message, trace) = (PrivatePaths.Strip(entry.Message), PrivatePaths.Strip(entry.StackTrace));
            if (entry.Level == LogLevel.Exception) KeepForNextStart($"{message}\n{trace}");
            foreach (var detail in (ReadOnlySpan<string>)[message, trace, LogTrail.GenerateMessage()])
                Game.Platform.Host.SendCrashDetails(detail);
        }
        catch (Exception error)
        {
            Log.Warning($"An error could not be reported: {error.Message}");
        }
        finally
        {
            isReporting = false;
        }
    }

    static void KeepForNextStart(string reason)
    {
        Game.Preferences.Set(StartUpSteps.CrashKey, reason);
        Game.Preferences.FlushInBackground(); // At once, for there may be no further step; but faults in every step hold up none.
    }
}
