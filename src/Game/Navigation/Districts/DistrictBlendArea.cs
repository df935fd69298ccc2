namespace Quarn.Navigation;

/// <summary>A part of a district's ground that takes the colour of the next district.</summary>
public sealed class DistrictBlendArea : Component
{
    [Authored] public GlobeMapGround Target = null!;

    /// <summary>The area to recolour, in this node's own space.</summary>
    [Authored] public Rect Rectangle;

    /// <summary>The new colour grows from nothing at the left edge, instead of filling the rectangle.</summary>
    [Authored] public bool UseLerpFromRightToLeft;

    /// <summary>The area takes the colour of the ground's outline, not of its fill.</summary>
    [Authored] public bool IsOutline;

    public void ResetMesh(Color color)
    {
        Target.Mesh.Colors = Array.ConvertAll(Target.Mesh.Vertices, _ => (Color32)color);
        Target.Mesh.Changed();
    }

    public void RecalculateBlending(Color blendColor)
    {
        if (Target.Mesh is not { Colors: { } colors } mesh) return;

        for (var i = 0; i < colors.Length; i++)
        {
            var point = Node.PointToLocal(Target.Node.PointToWorld(mesh.Vertices[i].XY));
            if (!Rectangle.Contains(point)) continue;

            var share = UseLerpFromRightToLeft ? Maths.InverseLerp(Rectangle.Min.X, Rectangle.Max.X, point.X) : 1f;
            colors[i] = (Color32)Color.Lerp(colors[i], blendColor, share);
        }

        mesh.Changed();
    }
}
