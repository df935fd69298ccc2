namespace Quarn.Places;

/// <summary>A wall, floor, roof or landscape of any size: one drawing, recoloured, repeated and cut to shape.</summary>
/// <remarks>content/templates/buildings/README.md tells how to build with it.</remarks>
public sealed class Scenery : Renderer, IChecksContent
{
    /// <summary>Null shows nothing.</summary>
    [Authored] public Finish? Finish;

    /// <summary>Null shows the drawing once and whole.</summary>
    [Authored] public Tiling? Tiling;

    /// <summary>Night darkens it, but no lamp reaches it: roofs, and what lies far away.</summary>
    [Authored] public bool IsFar;

    public void CheckContent(Action<string> complain)
    {
        if (Tiling is { Outline: null, Area: not { Width: > 0f, Height: > 0f } })
            complain("Its right must lie to the right of its left, and its top above its foot.");
        else if (Finish?.Drawing is { } drawing && Tiling?.Fits(drawing.GetMesh()) == false)
            complain($"\"{drawing}\" is repeated too often. Build this stretch in two parts, or draw a simpler tile.");
    }

    protected override void Created()
    {
        Lighting = IsFar ? Lighting.Far : Lighting.PerPixel;
        Palette = Finish?.MakePalette();
    }

    protected override Mesh? MakeMesh() => Finish?.Drawing?.GetMesh() is { } tile ? Tiling?.Lay(tile) ?? tile : null;
}
