namespace Quarn.Locations;

/// <summary>Swaps the picture of the mask in the machine for the mask itself, and back.</summary>
public sealed class ActivateSlimeMaskEvent : MachineEvent
{
    static readonly Tag SlimeMask = new("SlimeMask");

    /// <summary>Takes nothing but the mask, and that only while the event is on.</summary>
    [Authored] public Container Container = null!;

    [Authored] public Node InactiveSlimeMaskMeshObject = null!;

    public override void Run(bool on, bool instantly)
    {
        var hasMask = Container.Node.GetAllInChildren<Item>(includeInactive: true).Exists(item => item.HasTag(SlimeMask));
        InactiveSlimeMaskMeshObject.SetActiveAndRestack(hasMask && !on);
        Container.SetLidOpen(on);
    }
}
