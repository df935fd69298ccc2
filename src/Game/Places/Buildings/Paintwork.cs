namespace Quarn.Places;

/// <summary>Gives the drawing on its node chosen colours, in all its frames: a door, curtains.</summary>
public sealed class Paintwork : Component
{
    /// <summary>Its drawing is one of the frames.</summary>
    [Authored] public Finish Finish = new();

    protected override void Created() => Node.GetOrAdd<SvgMeshInterface>().Palette = Finish.MakePalette();
}
