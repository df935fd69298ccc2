namespace Quarn.Engine;

/// <summary>
/// One ability of a node. It lives through Created, TurnedOn, Start, its updates, TurnedOff and Removed.
/// It is updated by implementing <see cref="IUpdate"/>, <see cref="ILateUpdate"/> or <see cref="IFixedUpdate"/>.
/// </summary>
public abstract class Component : Entity
{
    bool on = true;

    public Node Node { get; internal set; } = null!;

    public World World => Node.World;

    /// <summary>The component's own switch. While off it gets no updates, but its routines go on.</summary>
    [Authored]
    public bool On
    {
        get => on;
        set
        {
            if (on == value || IsGone) return;

            on = value;
            Node?.World.Lifecycle.Switch(this);
        }
    }

    /// <summary>Between TurnedOn and TurnedOff: on, and its node active in its tree.</summary>
    public bool IsLive { get; internal set; }

    public bool IsCreated { get; internal set; }

    public bool HasStarted { get; internal set; }

    /// <summary>Lower goes first in starts, updates and pauses. Equals go in the order in which they were turned on.</summary>
    protected internal virtual int StepOrder => 0;

    /// <summary>Its <see cref="StepOrder"/> in updates alone, for a component that must start in the order of its tree.</summary>
    protected internal virtual int UpdateOrder => StepOrder;

    /// <summary>How often the component was turned on, which tells a stale entry in a hook list from the current one.</summary>
    internal int Turn { get; set; }

    /// <summary>
    /// Called once, inside the call that first makes the node active. All references in the tree are set by then.
    /// </summary>
    protected internal virtual void Created() { }

    protected internal virtual void TurnedOn() { }

    /// <summary>Called once, before the first update, and never inside the call that made the component.</summary>
    protected internal virtual void Start() { }

    protected internal virtual void TurnedOff() { }

    /// <summary>Called once, when the component is destroyed, if it was ever created.</summary>
    protected internal virtual void Removed() { }

    protected internal virtual void Paused(bool paused) { }

    protected internal virtual void Focused(bool focused) { }

    protected internal virtual void Quitting() { }

    /// <summary>Calls Start if the component is live and has not started yet.</summary>
    internal void StartIfDue()
    {
        if (IsLive && !HasStarted) Hooks.Start(this);
    }

    /// <summary>Starts a routine; its first stretch runs inside this call. It ends when the node goes inactive.</summary>
    public Routine Run(IEnumerator<Wait> steps) => World.Routines.Start(steps, Node, this);

    /// <summary>Stops the routine of this component that runs these steps, if there is one.</summary>
    public void StopRoutine(IEnumerator<Wait>? steps) => World.Routines.Stop(this, steps);

    /// <summary>Stops all routines that this component started, newest first.</summary>
    public void StopRoutines() => World.Routines.StopAll(this);

    /// <summary>Takes this component alone off its node, at the end of the step.</summary>
    public void Remove() => World.Lifecycle.Doom(this);

    public override string ToString() => $"{GetType().Name} on {Node?.Path}";
}
