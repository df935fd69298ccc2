/*
 * Sorts components into one list per kind of hook, and World.Step runs the lists in a fixed order.
 * Enlist only adds; an entry lapses once its component is not live or its Turn has changed, and
 * HookList skips it, then drops it when tidying. Due starts run twice a step, so components
 * enlisted during the updates start before the late updates.
 */
namespace Quarn.Engine;

/// <summary>Calls the components' hooks. An error is logged with the node's path and ends only that call.</summary>
sealed class Hooks
{
    readonly HookList<Component> starts = new();
    readonly HookList<IFixedUpdate> fixedUpdates = new();
    readonly HookList<IUpdate> updates = new();
    readonly HookList<IPlayback> playbacks = new();
    readonly HookList<ILateUpdate> lateUpdates = new();

    public static void Call(Component component, Action<Component> hook)
    {
        try
        {
            hook(component);
        }
        catch (Exception error)
        {
            Log.Exception(error, component.ToString());
        }
    }

    public static void Start(Component component)
    {
        // Set before the call, so a Start that throws still counts as done and Enlist does not
        // offer it again.
        component.HasStarted = true;
        Call(component, static component => component.Start());
        // Start may have turned the component off, hence the second look.
        if (component.IsLive) Call(component, static component => component.Paused(false));
    }

    public void Enlist(Component component)
    {
        if (!component.HasStarted) starts.Offer(component, component.StepOrder);
        fixedUpdates.Offer(component, component.UpdateOrder);
        updates.Offer(component, component.UpdateOrder);
        playbacks.Offer(component, component.UpdateOrder);
        lateUpdates.Offer(component, component.UpdateOrder);
    }

    public void RunDueStarts()
    {
        // CallAll starts each component before calling it, so an empty call is enough.
        starts.CallAll(static (_, _) => { }, 0f);
        // Loses no latecomers: CallAll rereads the count, so it has already reached entries added
        // during the pass.
        starts.Clear();
    }

    public void RunFixedUpdates(float dt) => fixedUpdates.CallAll(static (hook, dt) => hook.FixedUpdate(dt), dt);

    public void RunUpdates(float dt) => updates.CallAll(static (hook, dt) => hook.Update(dt), dt);

    public void RunPlaybacks(float dt) => playbacks.CallAll(static (hook, dt) => hook.Advance(dt), dt);

    public void RunLateUpdates(float dt) => lateUpdates.CallAll(static (hook, dt) => hook.LateUpdate(dt), dt);
}
