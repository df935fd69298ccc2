namespace Quarn.Core;

/// <summary>A component that can run counted routines: those that a change of place waits for.</summary>
public abstract class CountedBehaviour : Component
{
    /// <summary>How many counted routines run in the whole game.</summary>
    public static int AmountOfRunningRoutines => Routines.Count;

    static CountedRoutines Routines => Game.State<CountedRoutines>();

    public static void StopAllCountedRoutines() => Routines.Stop();

    /// <summary>Like <see cref="Component.Run"/>, but the player does not leave the place before it has ended.</summary>
    public Routine StartCountedRoutine(IEnumerator<Wait> steps) => Routines.Add(this, Run(steps));

    public void StopCountedRoutine(Routine? routine)
    {
        if (routine is not null) Routines.Stop(this, routine.Steps);
    }

    public void StopCountedRoutine(IEnumerator<Wait>? steps)
    {
        if (steps is not null) Routines.Stop(this, steps);
    }

    /// <summary>Stops this component's counted routines, newest first.</summary>
    public void StopCountedRoutines() => Routines.Stop(this);
}
