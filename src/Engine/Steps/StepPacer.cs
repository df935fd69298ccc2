namespace Quarn.Engine;

/// <summary>Turns the real time between pictures into whole steps, 60 a second.</summary>
public sealed class StepPacer
{
    const int MostStepsForOnePicture = 6;
    const double NearlyOneStep = 0.05; // A 60 Hz screen is never exact, and would stutter if taken at its word.

    double owed;

    /// <summary>How long until another step is due.</summary>
    public double SecondsToNextStep => (1.0 - owed) / Clock.StepsPerSecond;

    /// <summary>The steps that are due after this much more time. What cannot be caught up only passes on the clock.</summary>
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
