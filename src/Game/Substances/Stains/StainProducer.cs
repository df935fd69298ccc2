namespace Quarn.Substances;

/// <summary>Marks an item that leaves a stain where it lands. There are no stains yet.</summary>
public sealed class StainProducer : VornComponent
{
    [Authored] public bool Enabled;

    public void Enable() { }

    public void Disable() { }
}
