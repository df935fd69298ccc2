/*
 * Forwards the five events of its node's PointerTarget to arrays of bindings. Created subscribes,
 * and Invoke runs the matching array in order.
 */
namespace Quarn.Engine;

/// <summary>Calls operations on the events of the pointer target on its node: <c>Clicked: "../Lamp:Switch.Toggle"</c>.</summary>
public sealed class PointerBindings : Component
{
    [Authored] public Binding[] Entered { get; set; } = [];

    [Authored] public Binding[] Pressed { get; set; } = [];

    [Authored] public Binding[] Released { get; set; } = [];

    [Authored] public Binding[] Clicked { get; set; } = [];

    [Authored] public Binding[] Left { get; set; } = [];

    protected internal override void Created()
    {
        var target = Node.GetOrAdd<PointerTarget>();
        // The lambdas read the property when the event is raised, so an array assigned later still
        // counts.
        target.Entered += () => Invoke(Entered);
        target.Pressed += () => Invoke(Pressed);
        target.Released += () => Invoke(Released);
        target.Clicked += () => Invoke(Clicked);
        target.Left += () => Invoke(Left);
    }

    void Invoke(Binding[] bindings)
    {
        // Checked before each binding, as one may turn this component off.
        foreach (var binding in bindings)
            if (IsLive) binding.Invoke();
    }
}
