/*
 * Draws a see-through quad over its node's AnchoredRect, textured if a texture is set. A new
 * texture or a changed size clears the mesh, and MakeMesh builds one from the current values.
 */
namespace Quarn.Engine;

/// <summary>Fills its node's <see cref="AnchoredRect"/> with its colour, or with a texture.</summary>
public sealed class Image : Renderer, IChecksContent
{
    public Texture? Texture
    {
        get;
        set
        {
            field = value;
            Mesh = null;
        }
    }

    public float Alpha
    {
        get => Color.A;
        set => Color = Color with { A = value };
    }

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<AnchoredRect>() is null) complain("An Image needs an AnchoredRect on the same node.");
    }

    protected internal override void Created() => Node.Need<AnchoredRect>().SizeChanged += () => Mesh = null;

    /// <summary>
    /// Without an AnchoredRect there is no area, hence no mesh.
    /// </summary>
    protected override Mesh? MakeMesh() =>
        Node.Get<AnchoredRect>() is { } area ? Mesh.Quad(area.Rect, new(Blend.SeeThrough, Texture)) : null;
}
