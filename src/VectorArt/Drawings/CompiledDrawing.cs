namespace Quarn.VectorArt;

/// <summary>A drawing as triangles, in world units with y up. The arrays are new and belong to whoever asked.</summary>
/// <param name="Vertices">The first shape lies at z 0, each later one a <see cref="SVGRuntime.ZOffset"/> nearer (lower).</param>
/// <param name="Colors">One for each vertex: the bytes r, g, b, a from the lowest up, not premultiplied.</param>
/// <param name="Indices">Three for each triangle, into all the vertices, grouped by shape.</param>
/// <param name="Shapes">From back to front. None is empty.</param>
/// <param name="GradientCoordinates">One for each vertex (see <see cref="Gradient"/>); null without any gradient.</param>
public sealed record CompiledDrawing(
    Vector3[] Vertices, uint[] Colors, ushort[] Indices, DrawnShape[] Shapes, Vector2[]? GradientCoordinates)
{
    public const int MaxVertices = 65000;
    public const int MaxTriangles = 65000;
    public const int MaxShapes = 4000;

    public int TriangleCount => Indices.Length / 3;
}

/// <summary>One fill or stroke of a drawing: a run of its vertices and a run of its indices.</summary>
/// <param name="Gradient">Multiplies the vertex colours; null for a solid fill.</param>
public readonly record struct DrawnShape(
    int FirstVertex, int VertexCount, int FirstIndex, int IndexCount, UserType UserType, bool IsTranslucent, Gradient? Gradient);
