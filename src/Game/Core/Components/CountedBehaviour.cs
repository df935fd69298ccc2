namespace Quarn.Core;

/// <summary>The base of the game's components: routines that a change of place waits for, and managed updates.</summary>
public abstract class CountedBehaviour : Component
{
    /// <summary>How many counted routines run in the whole game.</summary>
    public static int AmountOfRunningRoutines => Routines.Count;

    /// <summary>The managed updates that it gets while it is live. They come before all ordinary ones.</summary>
    protected internal virtual ManagedSteps ManagedSteps => ManagedSteps.None;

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

    /// <summary>Newest first.</summary>
    public void StopCountedRoutines() => Routines.Stop(this);

    public virtual void ManagedFixedUpdate(float dt) { }

    public virtual void ManagedUpdate(float dt) { }

    public virtual void ManagedLateUpdate(float dt) { }

    protected override void TurnedOn()
    {
        if (ManagedSteps != ManagedSteps.None) BehaviourUpdater.Instance.Add(this);
    }

    protected override void TurnedOff()
    {
        if (ManagedSteps != ManagedSteps.None) BehaviourUpdater.Existing?.Drop(this);
    }
}
