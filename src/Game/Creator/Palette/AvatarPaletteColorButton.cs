namespace Quarn.Creator;

/// <summary>A cushion in the colour of a swatch, with a tick if that is the chosen one.</summary>
public sealed class AvatarPaletteColorButton : AvatarPaletteButton
{
    [Authored] public List<Renderer> Cushion = [];
    [Authored] public Node Tick = null!;

    protected override void SetSelected(bool selected) => Tick.Active = selected;

    protected override void UpdatePreview()
    {
        foreach (var part in Cushion) part.Color = ((AvatarPaletteColorItem)Item).GetColor();
    }
}
