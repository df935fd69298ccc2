namespace Quarn.Engine;

/// <summary>Colours for the slots of a mesh's vertices. A slot that has one takes it in place of the renderer's colour.</summary>
/// <remarks>A slot's alpha counts only for see-through shapes: an opaque one has nothing drawn behind it.</remarks>
public sealed class Palette
{
    public const int SlotCount = 16;

    readonly Color?[] colors = new Color?[SlotCount];
    Color[]? veils; // Few palettes have any.

    public ref Color? this[int slot] => ref colors[slot];

    /// <summary>Turns a slot's colour towards another, as far as that one's alpha says. The colour under it is kept.</summary>
    public void SetVeil(int slot, Color veil) => (veils ??= new Color[SlotCount])[slot] = veil;

    /// <summary>The slot's colour as it is drawn, with its veil.</summary>
    public Color? Shown(int slot) => colors[slot] is { } color && veils is not null
        ? Color.Lerp(color, veils[slot] with { A = color.A }, veils[slot].A)
        : colors[slot];
}
