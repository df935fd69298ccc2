namespace Quarn.Ui;

/// <summary>Stretches a drawing over its node's anchored rectangle. Without one the rectangle itself is shown.</summary>
public sealed class UIMesh : Renderer, IChecksContent
{
    /// <summary>In the two that keep the aspect, a drawing of one unit is as wide, or as high, as the rectangle.</summary>
    public enum ResizeMode { FitToGUI = 0, MaintainAspectKeepGUIWidth = 1, MaintainAspectKeepGUIHeight = 2, OverrideScale = 3 }

    [Authored] public Drawing? Drawing { get; set => (field, Mesh) = (value, null); }

    [Authored] public ResizeMode Mode { get; private set; }

    [Authored] public Vector2 MeshScale { get; private set; } = Vector2.One;

    /// <summary>Multiplies the colours, and takes the place of the drawing's gradients.</summary>
    public Texture? Texture { get; set => (field, Mesh) = (value, null); }

    AnchoredRect Area => field ??= Node.Need<AnchoredRect>();

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<AnchoredRect>() is null) complain("A UIMesh needs an AnchoredRect on the same node.");
    }

    public void SetResizeMode(ResizeMode newMode, Vector2 overrideScale)
    {
        Mode = newMode;
        MeshScale = overrideScale;
        Fit();
    }

    /// <summary>Lets go of its stretched copy. The drawing's own mesh is shared, and stays.</summary>
    public void CleanupMesh() => Drawing = null;

    protected override void Created() => Area.SizeChanged += Fit;

    protected override void Start() => Fit();

    protected override Mesh? MakeMesh()
    {
        if (Drawing is null) return Mesh.Quad(Area.Rect, new(Blend.SeeThrough, Texture));

        var mesh = Drawing.GetMesh().Copy();
        foreach (ref var vertex in mesh.Vertices.AsSpan()) vertex *= MeshScale.WithZ(1f);
        if (Texture is not null)
        {
            mesh.Uvs ??= new Vector2[mesh.Vertices.Length];
            var textured = new Material(Blend.SeeThrough, Texture);
            mesh.Submeshes = Array.ConvertAll(mesh.Submeshes, submesh => submesh with { Material = textured });
        }
        mesh.Changed();
        return mesh;
    }

    void Fit()
    {
        Mesh = null;
        if (Drawing is null) return;

        var size = Area.Rect.Size;
        MeshScale = Mode switch
        {
            ResizeMode.FitToGUI => size / Vector2.Max(Drawing.GetMesh().Bounds.Size.XY, new(1e-6f)),
            ResizeMode.MaintainAspectKeepGUIWidth => new(size.X),
            ResizeMode.MaintainAspectKeepGUIHeight => new(size.Y),
            _ => MeshScale,
        };
        if (Mode != ResizeMode.FitToGUI && Vector2.Distance(MeshScale, size) > 1e-3f) Area.Size += MeshScale - size;
    }
}
