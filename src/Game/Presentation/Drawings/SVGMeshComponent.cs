namespace Quarn.Presentation;

/// <summary>Shows a drawing, as it was drawn. Things of the game use <see cref="SvgMeshInterface"/>, which adds light.</summary>
public class SVGMeshComponent : Renderer
{
    Drawing? drawing;

    /// <summary>Raised after each change of drawing.</summary>
    public event Action? OnMeshChange;

    /// <summary>The drawing to show; null shows nothing.</summary>
    [Authored]
    public Drawing? Drawing
    {
        get => drawing;
        set => SetMesh(value);
    }

    [Authored]
    public SVGToleranceLevel ToleranceLevel
    {
        get;
        set
        {
            field = value;
            Mesh = null;
        }
    }

    /// <param name="forceReload">Also when it shows this drawing already: a mesh of its own gives way to the shared one.</param>
    /// <returns>Whether anything changed.</returns>
    public bool SetMesh(Drawing? next, bool forceReload = false)
    {
        if (next == drawing && !forceReload) return false;

        drawing = next;
        Mesh = null;
        DrawingChanged();
        OnMeshChange?.Invoke();
        return true;
    }

    public void ResetMesh() => SetMesh(null);

    protected virtual void DrawingChanged() { }

    protected override Mesh? MakeMesh() => drawing?.GetMesh(ToleranceLevel);
}
