namespace Quarn.Engine;

/// <summary>Colours for the slots of a mesh's vertices. A slot that has one takes it in place of the renderer's colour.</summary>
/// <remarks>A slot's alpha counts only for see-through shapes: an opaque one has nothing drawn behind it.</remarks>
public sealed class Palette
{
    public const int SlotCount = 16;

    readonly Color?[] colors = new Color?[SlotCount];

    public ref Color? this[int slot] => ref colors[slot];
}
