namespace Quarn.Engine;

/// <summary>Triangles in a node's own space. One that others show too is never changed: change a <see cref="Copy"/>.</summary>
/// <remarks>Lists may be replaced, or written in place; either way call <see cref="Changed"/> afterwards.</remarks>
public sealed class Mesh
{
    static int meshesMade;

    readonly int number = Interlocked.Increment(ref meshesMade);
    Bounds? bounds;

    public Vector3[] Vertices { get; set; } = [];

    /// <summary>One for each vertex; null means white.</summary>
    public Color32[]? Colors { get; set; }

    /// <summary>One for each vertex: its place in the material's texture, from the lower left.</summary>
    public Vector2[]? Uvs { get; set; }

    /// <summary>One for each vertex; null means that all are ordinary.</summary>
    public VertexRole[]? Roles { get; set; }

    /// <summary>Three for each triangle. Either side of a triangle is drawn, so that a negative scale mirrors.</summary>
    public ushort[] Indices { get; set; } = [];

    /// <summary>The runs of indices that are drawn. See-through ones are drawn in this order.</summary>
    public Submesh[] Submeshes { get; set; } = [];

    /// <summary>The box around the vertices, unless it was set since the last change.</summary>
    public Bounds Bounds
    {
        get => bounds ??= Measure();
        set
        {
            bounds = value;
            Version++;
        }
    }

    /// <summary>Differs after every change.</summary>
    public int Version { get; private set; }

    /// <summary>A rectangle that shows a part of a texture: all of it, unless <paramref name="uvs"/> says otherwise.</summary>
    public static Mesh Quad(Rect rect, Material material, Rect? uvs = null) => new()
    {
        Vertices = Array.ConvertAll(Corners(rect), corner => corner.WithZ(0f)),
        Uvs = Corners(uvs ?? new(Vector2.Zero, Vector2.One)),
        Indices = [0, 1, 2, 0, 2, 3],
        Submeshes = [new(0, 6, material)],
    };

    public void Changed()
    {
        bounds = null;
        Version++;
    }

    public Mesh Copy() => new()
    {
        Vertices = [.. Vertices],
        Colors = Colors?.ToArray(),
        Uvs = Uvs?.ToArray(),
        Roles = Roles?.ToArray(),
        Indices = [.. Indices],
        Submeshes = [.. Submeshes],
        bounds = bounds,
    };

    /// <summary>Quicker than the runtime's own, which matters: a picture looks up every mesh that it draws.</summary>
    public override int GetHashCode() => number;

    static Vector2[] Corners(Rect rect) => [rect.Min, new(rect.Max.X, rect.Min.Y), rect.Max, new(rect.Min.X, rect.Max.Y)];

    Bounds Measure()
    {
        var box = Vertices is [var first, ..] ? new Bounds(first, first) : default;
        foreach (var vertex in Vertices) box = box.Including(vertex);
        return box;
    }
}

public readonly record struct Submesh(int FirstIndex, int IndexCount, Material Material);

/// <summary>What sets a vertex apart from its neighbours, so that shapes of many kinds still take one draw call.</summary>
/// <param name="Slot">Which colour of the renderer's <see cref="Palette"/> it takes.</param>
/// <param name="Glows">No light darkens it.</param>
/// <param name="IsNightOnly">It fades away by day; this needs a see-through material.</param>
public readonly record struct VertexRole(byte Slot, bool Glows, bool IsNightOnly);
