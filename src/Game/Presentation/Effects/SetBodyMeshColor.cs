namespace Quarn.Presentation;

/// <summary>At the start, colours the shapes of one user type (skin, hair ...) in the drawing on its node.</summary>
public sealed class SetBodyMeshColor : Component
{
    [Authored] public UserType Tag;
    [Authored] public Color Color = Color.White;

    protected override void Start() => Node.Need<SvgMeshInterface>().SetAlternateColor(Color, Tag);
}
