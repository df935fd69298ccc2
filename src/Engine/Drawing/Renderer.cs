namespace Quarn.Engine;

/// <summary>Shows a mesh at its node while it is on. Its own values stay when the mesh changes.</summary>
public abstract class Renderer : Component
{
    Mesh? mesh;
    Bounds bounds;
    (int Place, int Mesh)? measuredAt;

    /// <summary>Null shows nothing.</summary>
    public Mesh? Mesh
    {
        get => mesh ??= MakeMesh();
        set
        {
            mesh = value;
            measuredAt = null;
        }
    }

    /// <summary>Multiplies the mesh's colours. With an alpha below 1 even an opaque mesh fades, as one piece.</summary>
    [Authored] public Color Color { get; set; } = Color.White;

    /// <summary>A higher layer is drawn over a lower one, whatever their z.</summary>
    [Authored] public int SortingLayer { get; set; }

    /// <summary>A higher order is drawn over a lower one of the same layer, whatever their z.</summary>
    [Authored] public int SortingOrder { get; set; }

    [Authored] public Stencil Stencil { get; set; } = new();

    /// <summary>Shows nothing, and keeps all behind it from being drawn: an earlier camera's picture shows there.</summary>
    [Authored] public bool IsHole { get; set; }

    [Authored] public Lighting Lighting { get; set; }

    /// <summary>The light on the renderer, used with <see cref="Lighting.Own"/>.</summary>
    public Color Light { get; set; } = Color.White;

    /// <summary>Multiplies red, green and blue; may be above 1.</summary>
    public float Brightness { get; set; } = 1f;

    /// <summary>From 0, the mesh's own colours, to 1, a white shape.</summary>
    [Authored] public float FadeToWhite { get; set; }

    /// <summary>The world y below which the mesh is cut off; null when dry.</summary>
    public float? WaterLine { get; set; }

    /// <summary>When set, what lies below the water line is not cut but mixed with this colour, by its alpha.</summary>
    public Color? WaterTint { get; set; }

    public Vector2 TextureOffset { get; set; }

    public Vector2 TextureScale { get; set; } = Vector2.One;

    public Palette? Palette { get; set; }

    public Coating? Coating { get; set; }

    /// <summary>Bends what is drawn, but not <see cref="Bounds"/>.</summary>
    public Bend? Bend { get; set; }

    /// <summary>Takes the place of all the mesh's materials.</summary>
    public Material? MaterialOverride { get; set; }

    /// <summary>False for particles, which the box around a tree leaves out unless asked.</summary>
    public virtual bool IsSolid => true;

    /// <summary>The world box around the mesh, always up to date, even while off. Without a mesh, the node's point.</summary>
    public Bounds Bounds
    {
        get
        {
            var now = (Node.PlaceVersion, Mesh?.Version ?? -1);
            if (measuredAt != now)
            {
                bounds = (mesh?.Bounds ?? default).ToWorld(Node);
                measuredAt = now;
            }
            return bounds;
        }
    }

    /// <summary>Called at the end of each step in which a camera sees the renderer, after everything has moved.</summary>
    protected internal virtual void AboutToBeDrawn() { }

    /// <summary>Called when there is no mesh. Set <see cref="Mesh"/> to null to have it made again.</summary>
    protected virtual Mesh? MakeMesh() => null;
}

/// <summary>Which light multiplies a renderer's colours.</summary>
public enum Lighting
{
    Unlit,

    /// <summary><see cref="GlobalValues.Light"/>.</summary>
    Global,

    /// <summary><see cref="GlobalValues.ParticleLightAt"/> the node.</summary>
    Particle,

    /// <summary><see cref="Renderer.Light"/>.</summary>
    Own,

    /// <summary>The global light and the lamps, worked out for each pixel: soft pools on walls and floors.</summary>
    PerPixel,

    /// <summary>As dark as <see cref="PerPixel"/> is where no lamp reaches: roofs and far hills.</summary>
    Far,
}
