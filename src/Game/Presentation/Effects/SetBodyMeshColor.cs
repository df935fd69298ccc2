namespace Quarn.Presentation;

/// <summary>Colours the skin, hair or other shapes of one user type in the drawing beside it, from the start on.</summary>
public sealed class SetBodyMeshColor : Component
{
    [Authored] public UserType Tag;
    [Authored] public Color Color = Color.White;

    protected override void Start() => Node.Need<SvgMeshInterface>().SetAlternateColor(Color, Tag);
}
