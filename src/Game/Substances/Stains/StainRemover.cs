namespace Quarn.Substances;

/// <summary>Marks a sponge or mop. There are no stains to wipe yet.</summary>
public sealed class StainRemover : VornComponent
{
    [Authored] public bool Enabled;
    [Authored] public CollisionArea? DetectionArea;

    public void OnMove() { }
}
