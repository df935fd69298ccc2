namespace Quarn.Engine;

/// <summary>Colours for the slots of a mesh's vertices. A slot that has one takes it in place of the renderer's colour.</summary>
public sealed class Palette
{
    public const int SlotCount = 16;

    readonly Color?[] colors = new Color?[SlotCount];

    public bool IsSeeThrough { get; private set; }

    public Color? this[int slot]
    {
        get => colors[slot];
        set
        {
            colors[slot] = value;
            IsSeeThrough = Array.Exists(colors, static color => color?.A < 1f);
        }
    }
}
