namespace Quarn.Engine;

/// <summary>One mesh that holds a copy of a shape for each particle, so that a whole system is one draw call.</summary>
sealed class ParticleBatch
{
    const int SmallestRoom = 8;

    readonly Material material;
    readonly ushort[] backToFront;
    int room;

    public ParticleBatch(Mesh shape)
    {
        Shape = shape;
        Reach = shape.Vertices.Select(vertex => vertex.XY.Length()).DefaultIfEmpty().Max();
        MostCopies = ushort.MaxValue / Math.Max(shape.Vertices.Length, 1);

        // All lie at one depth, so the triangles are painted in their order, each over the last.
        var triangles = shape.Indices.Chunk(3).OrderByDescending(corners => shape.Vertices[corners[0]].Z);
        backToFront = [.. triangles.SelectMany(corners => corners)];
        var first = shape.Submeshes is [var submesh, ..] ? submesh.Material : Material.SeeThrough;
        material = first.Blend == Blend.Opaque ? first with { Blend = Blend.SeeThrough } : first;
        Mesh.Submeshes = [new(0, 0, material)];
    }

    public Mesh Shape { get; }

    public Mesh Mesh { get; } = new();

    /// <summary>How far the shape reaches from its pivot, however it is turned.</summary>
    public float Reach { get; }

    public int MostCopies { get; }

    /// <summary>Makes the mesh show this many copies, each of which must then be placed.</summary>
    public void Show(int copies)
    {
        if (copies > room) MakeRoom(Math.Min(Math.Max(2 * copies, SmallestRoom), MostCopies));
        Mesh.Submeshes[0] = new(0, copies * Shape.Indices.Length, material);
    }

    public void Place(int copy, in Matrix3x2 place, Color color)
    {
        var points = Shape.Vertices;
        var vertices = Mesh.Vertices.AsSpan(copy * points.Length, points.Length);
        for (var i = 0; i < points.Length; i++) vertices[i] = Vector2.Transform(points[i].XY, place).WithZ(0f);

        var colors = Mesh.Colors.AsSpan(copy * points.Length, points.Length);
        if (Shape.Colors is not { } own) colors.Fill((Color32)color);
        else Tint(own, color, colors);
    }

    // A shape has long runs of one colour, and converting a colour is slow.
    static void Tint(Color32[] own, Color color, Span<Color32> into)
    {
        for (var i = 0; i < own.Length; i++) into[i] = i > 0 && own[i] == own[i - 1] ? into[i - 1] : (Color32)(color * own[i]);
    }

    void MakeRoom(int copies)
    {
        room = copies;
        var points = Shape.Vertices.Length;
        Mesh.Vertices = new Vector3[copies * points];
        Mesh.Colors = new Color32[copies * points];
        Mesh.Uvs = Repeated(Shape.Uvs);
        Mesh.Roles = Repeated(Shape.Roles);
        Mesh.Indices = Repeated(backToFront)!;
        for (var i = 0; i < Mesh.Indices.Length; i++) Mesh.Indices[i] += (ushort)(i / Shape.Indices.Length * points);
    }

    T[]? Repeated<T>(T[]? ofOne)
    {
        if (ofOne is null) return null;

        var all = new T[ofOne.Length * room];
        for (var copy = 0; copy < room; copy++) ofOne.CopyTo(all, copy * ofOne.Length);
        return all;
    }
}
