namespace Quarn.Places;

/// <summary>Gives the drawing on its node chosen colours, in all its frames: a tree, a door, curtains.</summary>
public sealed class Paintwork : Component
{
    /// <summary>For an animation, the drawing is any one of its frames.</summary>
    [Authored] public Finish Finish = new();

    protected override void Created() => Node.GetOrAdd<SvgMeshInterface>().Palette = Finish.MakePalette();
}
