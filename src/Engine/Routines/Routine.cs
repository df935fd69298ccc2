/*
 * Drives an iterator from one wait to the next. Resume runs the steps up to their next yield and
 * BeginWait notes when that wait began, against which ResumeIfDue tests it. Every ending goes
 * through End, which settles the state once, disposes the steps and then stops or resumes the
 * routines that wait for this one.
 */
namespace Quarn.Engine;

public enum RoutineState { Running, Finished, Stopped, Failed }

/// <summary>A sequence of steps with waits between them. A stopped one runs only its <c>finally</c> blocks.</summary>
public sealed class Routine
{
    const double Tolerance = 1e-5; // Sixty steps are a second, whatever the rounding.

    readonly Clock clock;
    Wait wait;
    int waitBeganInStep;
    double waitBeganAt;
    List<Routine>? waiters;
    bool isExecuting;

    internal Routine(IEnumerator<Wait> steps, Node node, Component? starter, Clock clock, bool mayRun)
    {
        Steps = steps;
        Node = node;
        Starter = starter;
        this.clock = clock;
        State = mayRun ? RoutineState.Running : RoutineState.Stopped;
        // Balanced by the one decrement in End. Lifecycle and the runner read this count to skip
        // nodes without routines.
        if (mayRun) node.RunningRoutines++;
    }

    public RoutineState State { get; private set; }

    public bool IsRunning => State == RoutineState.Running;

    public IEnumerator<Wait> Steps { get; }

    internal Node Node { get; }

    internal Component? Starter { get; }

    internal bool WaitsForEndOfFrame => wait.For == Wait.Kind.EndOfFrame;

    /// <summary>Safe at any time, also from inside the routine and after its end.</summary>
    public void Stop() => End(RoutineState.Stopped);

    internal void ResumeIfDue()
    {
        try
        {
            // A wait never ends in the step in which it began, even for 0 seconds or a condition
            // that already holds: begun in step 10, it is first tested in step 11.
            if (!IsRunning || clock.StepNumber == waitBeganInStep || !IsDue()) return;
        }
        catch (Exception error)
        {
            Fail(error);
        }
        // After a failed condition this does nothing, as the routine no longer runs.
        Resume();
    }

    internal void Resume()
    {
        if (!IsRunning) return;

        var goesOn = false;
        // While set, End leaves the disposal to this method, so that a routine that stops itself
        // is not disposed in the middle of its own step.
        isExecuting = true;
        try
        {
            goesOn = Steps.MoveNext();
            isExecuting = false;
        }
        catch (Exception error)
        {
            isExecuting = false;
            Fail(error);
        }

        if (!IsRunning) CleanUp();
        else if (goesOn) BeginWait(Steps.Current);
        else End(RoutineState.Finished);
    }

    /// <summary>
    /// Waits for the end of the frame or for another routine are never due here: the runner resumes
    /// the former, and the awaited routine's End the latter.
    /// </summary>
    bool IsDue() => wait.For switch
    {
        Wait.Kind.Steps => clock.StepNumber - waitBeganInStep >= wait.Amount,
        Wait.Kind.Seconds => clock.ExactNow - waitBeganAt + Tolerance >= wait.Amount,
        Wait.Kind.RealSeconds => clock.ExactReal - waitBeganAt + Tolerance >= wait.Amount,
        Wait.Kind.While => !((Func<bool>)wait.Subject!)(),
        Wait.Kind.Until => ((Func<bool>)wait.Subject!)(),
        _ => false,
    };

    void BeginWait(Wait next)
    {
        wait = next;
        waitBeganInStep = clock.StepNumber;
        waitBeganAt = next.For == Wait.Kind.RealSeconds ? clock.ExactReal : clock.ExactNow;
        if (next.Subject is Routine awaited) (awaited.waiters ??= []).Add(this);
    }

    void Fail(Exception error)
    {
        Log.Exception(error, $"A routine of {Starter?.ToString() ?? Node.Path}");
        End(RoutineState.Failed);
    }

    void End(RoutineState state)
    {
        if (!IsRunning) return;

        // Set before any game code runs, so that a Stop from a finally block or a waiter returns
        // at once.
        State = state;
        Node.RunningRoutines--;
        if (!isExecuting) CleanUp();
        if (waiters is null) return;

        // Stopping a routine stops those that wait for it, so that a caught thing does not fly on. A failure lets them go on.
        foreach (var waiter in waiters)
        {
            if (state == RoutineState.Stopped) waiter.Stop();
            else waiter.Resume();
        }
    }

    void CleanUp()
    {
        try
        {
            Steps.Dispose();
        }
        catch (Exception error)
        {
            Log.Exception(error, $"Stopping a routine of {Node.Path}");
        }
    }
}
