namespace Quarn.Core;

/// <summary>The routines that a change of place waits for. One that ended, in whatever way, no longer counts.</summary>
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

    /// <summary>Stops those that match all that is given, newest first.</summary>
    public void Stop(CountedBehaviour? owner = null, IEnumerator<Wait>? steps = null)
    {
        // A routine's last words may start or stop others, so the list can shrink under the walk.
        for (var i = entries.Count - 1; i >= 0; i = Math.Min(i, entries.Count) - 1)
        {
            var entry = entries[i];
            if ((owner is null || entry.Owner == owner) && (steps is null || entry.Routine.Steps == steps)) entry.Routine.Stop();
        }
    }

    void ForgetEnded() => entries.RemoveAll(static entry => !entry.Routine.IsRunning);
}
