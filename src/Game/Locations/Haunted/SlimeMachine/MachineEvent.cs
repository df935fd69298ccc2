namespace Quarn.Locations;

/// <summary>One thing that the slime machine does in a show.</summary>
public abstract class MachineEvent
{
    Routine? routine;

    protected ComponentContainer Owner { get; private set; } = null!;

    public virtual void SetOwner(ComponentContainer owner) => Owner = owner;

    /// <param name="on">Begins the event; false ends or undoes it.</param>
    /// <param name="instantly">Shows only what lasts, and makes no sound.</param>
    public abstract void Run(bool on, bool instantly);

    /// <summary>Runs the steps on the machine, in place of those that this event began earlier.</summary>
    protected void Begin(IEnumerator<Wait> steps)
    {
        End();
        routine = Owner.Run(steps);
    }

    protected void End() => routine?.Stop();
}
