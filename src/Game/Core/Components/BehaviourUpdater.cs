/*
 * Passes three kinds of step on to the behaviours that ask for them. Add files a behaviour in one
 * list for each step it names, Drop takes it out, and each step method walks its own list through
 * CallAll. A behaviour that is dropped and added again therefore moves to the end.
 */
namespace Quarn.Core;

[Flags]
public enum ManagedSteps { None = 0, Update = 1, LateUpdate = 2, FixedUpdate = 4 }

/// <summary>Gives the managed updates, in the order in which their receivers were turned on.</summary>
public sealed class BehaviourUpdater : Singleton<BehaviourUpdater>, IFixedUpdate, IUpdate, ILateUpdate
{
    readonly List<CountedBehaviour> fixedUpdates = [];
    readonly List<CountedBehaviour> updates = [];
    readonly List<CountedBehaviour> lateUpdates = [];

    protected override int StepOrder => StepOrders.ManagedUpdates;

    public void FixedUpdate(float dt) => CallAll(fixedUpdates, static (behaviour, dt) => behaviour.ManagedFixedUpdate(dt), dt);

    public void Update(float dt) => CallAll(updates, static (behaviour, dt) => behaviour.ManagedUpdate(dt), dt);

    public void LateUpdate(float dt) => CallAll(lateUpdates, static (behaviour, dt) => behaviour.ManagedLateUpdate(dt), dt);

    internal void Add(CountedBehaviour behaviour)
    {
        // Read only here, so a later change counts from the next Add. Update with FixedUpdate, 1 +
        // 4 = 5, enters two lists.
        var steps = behaviour.ManagedSteps;
        if ((steps & ManagedSteps.FixedUpdate) != 0) fixedUpdates.Add(behaviour);
        if ((steps & ManagedSteps.Update) != 0) updates.Add(behaviour);
        if ((steps & ManagedSteps.LateUpdate) != 0) lateUpdates.Add(behaviour);
    }

    internal void Drop(CountedBehaviour behaviour)
    {
        fixedUpdates.Remove(behaviour);
        updates.Remove(behaviour);
        lateUpdates.Remove(behaviour);
    }

    // By index: who leaves during the pass makes the next one miss it.
    static void CallAll(List<CountedBehaviour> behaviours, Action<CountedBehaviour, float> call, float dt)
    {
        // Count is read anew each round, so a behaviour added during the pass is still called in
        // it.
        for (var i = 0; i < behaviours.Count; i++)
        {
            var behaviour = behaviours[i];
            behaviour.StartIfDue();
            // Caught for each behaviour, so that one failing call does not cost the others their
            // step.
            try
            {
                if (behaviour.IsLive) call(behaviour, dt);
            }
            catch (Exception error)
            {
                Log.Exception(error, behaviour.ToString());
            }
        }
    }
}
