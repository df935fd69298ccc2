namespace Quarn.Engine;

/// <summary>Resumes the routines that are due, in the order in which they were started.</summary>
sealed class RoutineRunner(Clock clock)
{
    readonly List<Routine> routines = [];
    readonly Queue<Routine> cutOff = new();

    public Routine Start(IEnumerator<Wait> steps, Node node, Component? starter)
    {
        var mayRun = node is { ActiveInTree: true, World.IsPlaying: true } && starter is not { IsGone: true };
        var routine = new Routine(steps, node, starter, clock, mayRun);
        if (mayRun) routines.Add(routine);
        routine.Resume();
        return routine;
    }

    public void Stop(Component starter, IEnumerator<Wait>? steps)
    {
        for (var i = routines.Count - 1; i >= 0; i--)
            if (routines[i].Starter == starter && routines[i].Steps == steps) routines[i].Stop();
    }

    public void StopAll(Component starter)
    {
        for (var i = routines.Count - 1; i >= 0 && starter.Node.RunningRoutines > 0; i--)
            if (routines[i].Starter == starter) routines[i].Stop();
    }

    /// <summary>
    /// Queues the node's routines to be stopped later: stopping runs game code, which must not meet a half-switched tree.
    /// </summary>
    public void CutOff(Node node)
    {
        foreach (var routine in routines)
            if (routine.Node == node) cutOff.Enqueue(routine);
    }

    public void StopThoseCutOff()
    {
        while (cutOff.TryDequeue(out var routine)) routine.Stop();
    }

    public void RunDue()
    {
        for (var i = 0; i < routines.Count; i++) routines[i].ResumeIfDue();
    }

    public void RunEndOfFrame()
    {
        for (int i = 0, count = routines.Count; i < count; i++)
            if (routines[i].WaitsForEndOfFrame) routines[i].Resume();
        routines.RemoveAll(static routine => !routine.IsRunning);
    }
}
