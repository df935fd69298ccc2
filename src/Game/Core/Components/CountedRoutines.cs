namespace Quarn.Core;

/// <summary>The routines that a change of place waits for. A routine that has ended or been stopped no longer counts.</summary>
sealed class CountedRoutines
{
    readonly List<(CountedBehaviour Owner, Routine Routine)> entries = [];

    public int Count
    {
        get
        {
            ForgetEnded();
            return entries.Count;
        }
    }

    public Routine Add(CountedBehaviour owner, Routine routine)
    {
        ForgetEnded();
        if (routine.IsRunning) entries.Add((owner, routine));
        return routine;
    }

    /// <summary>Stops the routines that match the owner and the steps, where these are given, newest first.</summary>
    public void Stop(CountedBehaviour? owner = null, IEnumerator<Wait>? steps = null)
    {
        // A stopped routine's finally block may start or stop others, so the list can shrink during the loop.
        for (var i = entries.Count - 1; i >= 0; i = Math.Min(i, entries.Count) - 1)
        {
            var entry = entries[i];
            if ((owner is null || entry.Owner == owner) && (steps is null || entry.Routine.Steps == steps)) entry.Routine.Stop();
        }
    }

    void ForgetEnded() => entries.RemoveAll(static entry => !entry.Routine.IsRunning);
}
