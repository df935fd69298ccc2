namespace Quarn.Qa;

/// <summary>Gathers the log from all threads until the main loop takes it. Of a flood it keeps only the newest.</summary>
public sealed class LogInbox : IDisposable
{
    readonly Queue<LogEntry> waiting = [];
    readonly int capacity;

    public LogInbox(int capacity)
    {
        this.capacity = capacity;
        Log.Written += HandleLog;
    }

    /// <summary>The oldest first.</summary>
    public LogEntry[] TakeAll()
    {
        lock (waiting)
        {
            var taken = waiting.ToArray();
            waiting.Clear();
            return taken;
        }
    }

    public void Dispose() => Log.Written -= HandleLog;

    void HandleLog(LogEntry entry)
    {
        lock (waiting)
        {
            if (waiting.Count == capacity) waiting.Dequeue();
            waiting.Enqueue(entry);
        }
    }
}
