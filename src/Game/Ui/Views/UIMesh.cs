namespace Quarn.Ui;

/// <summary>Stretches a drawing over the view beside it. Without one the view's rectangle itself is shown.</summary>
public sealed class UIMesh : Renderer, ILateUpdate, IChecksContent
{
    /// <summary>In the two that keep the aspect, a drawing of one unit is as wide, or as high, as the rectangle.</summary>
    public enum ResizeMode { FitToGUI = 0, MaintainAspectKeepGUIWidth = 1, MaintainAspectKeepGUIHeight = 2, OverrideScale = 3 }

    [Authored] public Drawing? Drawing { get; set => (field, Mesh) = (value, null); }

    [Authored] public ResizeMode Mode { get; private set; }

    [Authored] public Vector2 MeshScale { get; private set; } = Vector2.One;

    /// <summary>Multiplies the colours, and takes the place of the drawing's gradients.</summary>
    public Texture? Texture { get; set => (field, Mesh) = (value, null); }

    Vector2 fittedTo;

    protected override int StepOrder => StepOrders.UiLayout + 1;

    VornView View => field ??= Node.Need<VornView>();

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<VornView>() is null) complain("A UIMesh needs a view on the same node.");
    }

    public void SetResizeMode(ResizeMode newMode, Vector2 overrideScale)
    {
        Mode = newMode;
        MeshScale = overrideScale;
        Fit();
    }

    /// <summary>Lets go of its stretched copy. The drawing's own mesh is shared, and stays.</summary>
    public void CleanupMesh() => Drawing = null;

    public void LateUpdate(float dt)
    {
        if (fittedTo != View.Size) Fit();
    }

    protected override Mesh? MakeMesh()
    {
        if (Drawing is null) return Mesh.Quad(View.Rect.LocalRect, new(Blend.SeeThrough, Texture));

        var mesh = Drawing.GetMesh().Copy();
        var middle = View.Rect.LocalRect.Center.WithZ(0f);
        foreach (ref var vertex in mesh.Vertices.AsSpan()) vertex = vertex * MeshScale.WithZ(1f) + middle;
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
        fittedTo = View.Size;
        if (Drawing is null) return;

        MeshScale = Mode switch
        {
            ResizeMode.FitToGUI => fittedTo / Vector2.Max(Drawing.GetMesh().Bounds.Size.XY, new(1e-6f)),
            ResizeMode.MaintainAspectKeepGUIWidth => new(fittedTo.X),
            ResizeMode.MaintainAspectKeepGUIHeight => new(fittedTo.Y),
            _ => MeshScale,
        };
        if (Mode != ResizeMode.FitToGUI) View.Size = fittedTo = MeshScale;
    }
}
