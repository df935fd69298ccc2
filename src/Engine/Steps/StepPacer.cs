namespace Quarn.Engine;

/// <summary>Turns the real time between pictures into whole steps, 60 a second.</summary>
public sealed class StepPacer
{
    const int MostStepsForOnePicture = 6;
    // A frame this close to one step counts as exactly one: a 60 Hz screen is never exact, and would stutter otherwise.
    const double NearlyOneStep = 0.05;

    double owed;

    /// <summary>How long until another step is due.</summary>
    public double SecondsToNextStep => (1.0 - owed) / Clock.StepsPerSecond;

    /// <summary>
    /// The steps that are due after this much more time. Time that cannot be caught up is only added to the clock's real time.
    /// </summary>
    public int StepsDue(double seconds, Clock clock)
    {
        var steps = seconds * Clock.StepsPerSecond;
        owed += Math.Abs(steps - 1.0) < NearlyOneStep ? 1.0 : steps;

        var whole = Math.Floor(owed);
        var due = (int)Math.Min(whole, MostStepsForOnePicture);
        owed -= whole;
        clock.PassRealTime((whole - due) / Clock.StepsPerSecond);
        return due;
    }
}
