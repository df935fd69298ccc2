namespace Quarn.Locations;

/// <summary>Shows any drawing as large as fits a screen, centred on the origin of its node's parent.</summary>
public sealed class FittedPicture : Component
{
    [Authored] public Vector2 Size = Vector2.One;

    public void Show(Drawing? drawing)
    {
        Node.Need<SvgMeshInterface>().SetMesh(drawing);
        if (drawing?.Info is not { } info) return;

        var zoom = MathF.Min(Size.X / info.Size.X, Size.Y / info.Size.Y);
        Node.LocalScale = Node.LocalScale with { X = zoom, Y = zoom };
        Node.LocalXY = -zoom * (info.Min + info.Max) / 2f;
    }
}
