/*
 * Switches a list of nodes off and on again by listening to the manager's start and finish events
 * while this component is turned on.
 */
namespace Quarn.Navigation;

/// <summary>Hides nodes for as long as the map's animations run.</summary>
public sealed class MapAnimationDisabler : Component
{
    [Authored] public MapAnimationManager Manager = null!;
    [Authored] public List<Node> ObjectsToDisable = [];

    protected override void TurnedOn()
    {
        Manager.AnimationStarted += Hide;
        Manager.AnimationFinished += Show;
    }

    protected override void TurnedOff()
    {
        Manager.AnimationStarted -= Hide;
        Manager.AnimationFinished -= Show;
    }

    void Hide() => ObjectsToDisable.ForEach(node => node.Active = false);

    /// <summary>
    /// Turns on each listed node, whatever its state was before the run.
    /// </summary>
    void Show() => ObjectsToDisable.ForEach(node => node.Active = true);
}
