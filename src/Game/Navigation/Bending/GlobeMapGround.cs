namespace Quarn.Navigation;

/// <summary>Lays the wide drawing on its node along the globe: grass, a road, far hills.</summary>
public sealed class GlobeMapGround : Component
{
    /// <summary>The parts of the drawing above the node lean outwards, as a skyline should.</summary>
    [Authored] public bool UseFanOutLeaning;

    const float ColumnWidth = 0.5f; // Narrow enough that the horizon shows no corners.
    const float FannedColumnWidth = 1.6f; // Hills and skylines have vertices enough of their own.

    /// <summary>The ground's own copy of the mesh, which may be recoloured.</summary>
    public Mesh Mesh { get; private set; } = new();

    protected override void Created()
    {
        var renderer = Node.Need<Renderer>();
        renderer.Bend = UseFanOutLeaning ? GlobeCurve.FannedOut(Node.Position2D, Matrix3x2.Identity) : GlobeCurve.Flat;
        renderer.Mesh = Mesh = MeshColumns.Cut(renderer.Mesh ?? Mesh, UseFanOutLeaning ? FannedColumnWidth : ColumnWidth);
    }
}
