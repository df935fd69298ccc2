namespace Quarn.Tests.Engine;

/// <summary>The base of tests that need the engine and no game.</summary>
public abstract class BareWorld : IDisposable
{
    protected BareWorld() => Log.Written += Note;

    protected World World { get; } = new(new(), seed: 1, DateTimeOffset.UnixEpoch);

    protected List<string> Diary { get; } = [];

    public void Dispose()
    {
        World.Dispose();
        Log.Written -= Note;
        GC.SuppressFinalize(this);
    }

    protected void Step(int steps = 1)
    {
        for (var i = 0; i < steps; i++) World.Step();
    }

    /// <summary>Checks what happened since the last check.</summary>
    protected void Expect(string events)
    {
        Assert.Equal(events, string.Join(", ", Diary));
        Diary.Clear();
    }

    void Note(LogEntry entry) => Diary.Add($"error {entry.Message}");
}
