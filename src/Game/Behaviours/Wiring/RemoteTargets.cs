/*
 * Applies a tapper's wires to their targets. Of builds one object per wire list, pairing it with
 * the rules that the list obeys and with a subclass that knows how its kind of target is switched.
 * Relay walks the rules, works out a state for each and calls Set on the wires that carry that
 * rule. FlipThoseThatFlip serves SetOppositeOfSelf apart from the others, as it needs the target's
 * state and not the owner's. Check reports at content time the wires that Obeys would pass over in
 * play.
 */
using static Quarn.Behaviours.RemoteTapper;
using static Quarn.Behaviours.RemoteTapper.TapEventType;

namespace Quarn.Behaviours;

/// <summary>One of a <see cref="RemoteTapper"/>'s lists of wires: the rules that it obeys, and how its targets switch.</summary>
/// <param name="rules">In the order in which they are served. Every list also obeys <see cref="SetOppositeOfSelf"/>.</param>
abstract class RemoteTargets(RemoteTappable[] wires, params TapEventType[] rules)
{
    /// <summary>All lists of a tapper, in the order in which they are served.</summary>
    public static RemoteTargets[] Of(RemoteTapper tapper) =>
    [
        new Toggles<ISwitchable>(
            tapper.EffectObjects, SetSameAsThis, SetSameAsThisWhenThisStateOff,
            SetOppositeAsThis, SetOppositeAsThisWhenThisStateOn, SetOppositeAsThisWhenThisStateOff),
        new Nodes(tapper.Objects, SetSameAsThis, SetOppositeAsThis),
        new Sources(tapper.LiquidSources, SetSameAsThis),
        new Toggles<SceneLamp>(tapper.SceneLamps, SetSameAsThis),
        new Toggles<SceneObject>(
            tapper.SceneObjects, SetSameAsThis, SetSameAsThisWhenThisStateOff,
            SetOppositeAsThisWhenThisStateOn, SetOppositeAsThisWhenThisStateOff),
        new Glows(tapper.GlowInTheDarks, SetSameAsThis),
    ];

    /// <summary>The kind of component that a target must have, if it lacks it.</summary>
    protected abstract string? FindLack(Node target);

    /// <param name="isOwnerOn">The owner's state, which some rules ask for. A stateless tap relays another one.</param>
    /// <param name="remotely">The owner was itself switched by a wire, so targets with wires of their own are left out.</param>
    public void Relay(bool on, bool isOwnerOn, bool silently, bool remotely)
    {
        // Rules are the outer loop, so the order of effects follows the rules first and the order
        // of wires second.
        foreach (var rule in rules)
        {
            if (rule is SetOppositeAsThisWhenThisStateOn && !isOwnerOn) continue;
            if (rule is SetSameAsThisWhenThisStateOff or SetOppositeAsThisWhenThisStateOff && isOwnerOn) continue;

            // If the owner goes off, SetSameAsThisWhenThisStateOff gives off and
            // SetOppositeAsThisWhenThisStateOff gives on, while SetOppositeAsThisWhenThisStateOn
            // was skipped above. If a stateless tap relays off while isOwnerOn is true, that last
            // rule gives on.
            var state = rule is SetSameAsThis or SetSameAsThisWhenThisStateOff ? on : !on;
            foreach (var wire in wires)
                if (Obeys(wire, rule) && !(remotely && wire.HasOwnRemoteTapper)) Set(wire.Object, state, silently);
        }
    }

    public void FlipThoseThatFlip(bool silently)
    {
        foreach (var wire in wires)
            if (Obeys(wire, SetOppositeOfSelf)) Flip(wire.Object, silently);
    }

    public void Check(Action<string> complain)
    {
        // None and SetOppositeOfSelf pass in every list. SetOppositeAsThis on a scene lamp is
        // reported, because that list is built with SetSameAsThis alone.
        foreach (var (target, rule) in wires)
        {
            if (target is null) complain("A wire needs a target: write [\"/Lamp\", SetSameAsThis].");
            else if (FindLack(target) is { } kind) complain($"The wire to {target.Name} is in a list for a {kind}.");
            else if (rule is not (None or SetOppositeOfSelf) && !rules.Contains(rule))
                complain($"{rule} would do nothing to {target.Name}. Its list knows {string.Join(", ", rules)}.");
        }
    }

    protected abstract void Set(Node target, bool on, bool silently);

    protected abstract void Flip(Node target, bool silently);

    /// <summary>
    /// Asked anew for each wire at each relay, since a target can vanish during play. Existence is
    /// tested before the component is looked for, and a wire that passes lets Set and Flip use
    /// Need.
    /// </summary>
    bool Obeys(RemoteTappable wire, TapEventType rule) =>
        wire.TapEvent == rule && wire.Object.Exists() && FindLack(wire.Object) is null;

    /// <summary>
    /// Any node will do, so nothing can be lacking. The silent flag has no use here.
    /// </summary>
    sealed class Nodes(RemoteTappable[] wires, params TapEventType[] rules) : RemoteTargets(wires, rules)
    {
        protected override string? FindLack(Node target) => null;

        protected override void Set(Node target, bool on, bool silently) => target.SetActiveAndRestack(on);

        protected override void Flip(Node target, bool silently) => target.SetActiveAndRestack(!target.Active);
    }

    sealed class Toggles<T>(RemoteTappable[] wires, params TapEventType[] rules) : RemoteTargets(wires, rules)
        where T : class, ISwitchable
    {
        protected override string? FindLack(Node target) => target.Get<T>() is null ? typeof(T).Name : null;

        /// <summary>
        /// Marked as remote, so that a RemoteTapper on the target can release its latch when
        /// switched off, and in its own relay leaves out targets that have tappers themselves. This
        /// keeps a switch from running on through a chain of tappers.
        /// </summary>
        protected override void Set(Node target, bool on, bool silently) =>
            target.Need<T>().Toggle.SetOn(on, silently, remotely: true);

        protected override void Flip(Node target, bool silently) => target.Need<T>().Toggle.SwitchState(silently);
    }

    sealed class Sources(RemoteTappable[] wires, params TapEventType[] rules) : RemoteTargets(wires, rules)
    {
        protected override string? FindLack(Node target) => target.Get<LiquidSource>() is null ? nameof(LiquidSource) : null;

        protected override void Set(Node target, bool on, bool silently)
        {
            if (on) target.Need<LiquidSource>().TurnOn(temporarily: false, silently, remotely: true);
            else target.Need<LiquidSource>().TurnOff(silently, remotely: true);
        }

        /// <summary>
        /// Goes through Set, so a flip reaches the source marked as remote, like a relayed switch.
        /// </summary>
        protected override void Flip(Node target, bool silently) =>
            Set(target, !target.Need<LiquidSource>().IsTurnedOn, silently);
    }

    /// <summary>
    /// Glows take a bare state, so the silent flag is dropped.
    /// </summary>
    sealed class Glows(RemoteTappable[] wires, params TapEventType[] rules) : RemoteTargets(wires, rules)
    {
        protected override string? FindLack(Node target) => target.Get<GlowInTheDark>() is null ? nameof(GlowInTheDark) : null;

        protected override void Set(Node target, bool on, bool silently) => target.Need<GlowInTheDark>().SetGlow(on);

        protected override void Flip(Node target, bool silently) => target.Need<GlowInTheDark>().ToggleGlow();
    }
}
