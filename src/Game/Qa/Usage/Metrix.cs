namespace Quarn.Qa;

/// <summary>Named stopwatches of game time, for a developer's own questions. The first one used starts the logging.</summary>
public sealed class Metrix : Singleton<Metrix>, IUpdate
{
    /// <summary>Seconds from one log of the totals to the next.</summary>
    [Authored] public float LoggingInterval = 5f;

    readonly Dictionary<string, float> startedAt = [];
    readonly Dictionary<string, float> totalTime = [];
    float loggedAt;

    public static void Begin(string name) => Instance.startedAt[name] = Game.Time.Now;

    /// <summary>Adds the time since the last <see cref="Begin"/> to the total, at each call.</summary>
    public static void End(string name)
    {
        if (!Instance.startedAt.TryGetValue(name, out var start)) Log.Info($"There is no stopwatch named {name}");
        else Instance.totalTime[name] = Instance.totalTime.GetValueOrDefault(name) + Game.Time.Now - start;
    }

    public static void Reset(string name) => Instance.totalTime[name] = 0f;

    public static void ResetAll() => Instance.totalTime.Clear();

    public void Update(float dt)
    {
        if (Game.Time.Now - loggedAt <= LoggingInterval) return;

        loggedAt = Game.Time.Now;
        foreach (var (name, seconds) in totalTime) Log.Info($"{name} - {seconds} sec");
    }
}
