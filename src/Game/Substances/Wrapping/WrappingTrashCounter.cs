namespace Quarn.Substances;

/// <summary>Marks a scrap of wrapping paper, of which a place holds only a few. Nothing leaves scraps yet.</summary>
public sealed class WrappingTrashCounter : VornComponent
{
    [Authored] public bool Enabled;

    public void Enable() { }

    public void Disable() { }
}
