namespace Quarn.Presentation;

/// <summary>Paints every vertex of the mesh on its node in one colour, as for a silhouette.</summary>
public sealed class VertexTint : Component
{
    [Authored] public Color32 Tint = new(255, 255, 255);
    [Authored] public bool ApplyOnStart;

    Mesh? own;

    public void ApplyTint(Color32 tint)
    {
        var renderer = Node.Need<Renderer>();
        if (renderer.Mesh is not { } shown) return;

        if (shown != own) renderer.Mesh = own = shown.Copy();
        Array.Fill(own.Colors ??= new Color32[own.Vertices.Length], tint);
        own.Changed();
    }

    protected override void Start()
    {
        if (ApplyOnStart) ApplyTint(Tint);
    }
}
