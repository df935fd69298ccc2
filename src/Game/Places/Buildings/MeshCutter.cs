namespace Quarn.Places;

/// <summary>Joins copies of a drawing's mesh into one, and cuts away all that lies outside a convex outline.</summary>
sealed class MeshCutter(Mesh original, Vector2[] outline)
{
    const int Outside = -1;

    readonly List<Corner> vertices = [];
    readonly List<ushort>[] indicesBySubmesh = Array.ConvertAll(original.Submeshes, _ => new List<ushort>());

    // For each vertex of the original: where it lies in the present copy, and its number in the new mesh.
    readonly Corner[] placed = new Corner[original.Vertices.Length];
    readonly int[] numbers = new int[original.Vertices.Length];

    // The triangle that is being cut, before and after one edge of the outline.
    List<Corner> polygon = [];
    List<Corner> remainder = [];

    /// <param name="place">Where a point of the original lies in this copy.</param>
    public void AddCopy(Func<Vector2, Vector2> place)
    {
        for (var i = 0; i < placed.Length; i++)
        {
            placed[i] = new(i, place(original.Vertices[i].XY), original.Uvs?[i] ?? default);
            numbers[i] = IsInside(placed[i].Position) ? Add(placed[i]) : Outside;
        }

        for (var i = 0; i < indicesBySubmesh.Length; i++)
        {
            var (first, count, _) = original.Submeshes[i];
            for (var at = first; at < first + count; at += 3) AddTriangle(original.Indices.AsSpan(at, 3), indicesBySubmesh[i]);
        }
    }

    public Mesh ToMesh() => new()
    {
        Vertices = [.. vertices.Select(vertex => vertex.Position.WithZ(original.Vertices[vertex.Original].Z))],
        Colors = [.. vertices.Select(vertex => original.Colors![vertex.Original])],
        Roles = [.. vertices.Select(vertex => original.Roles![vertex.Original])],
        Uvs = original.Uvs is null ? null : [.. vertices.Select(vertex => vertex.Uv)],
        Indices = [.. indicesBySubmesh.SelectMany(indices => indices)],
        Submeshes = [.. original.Submeshes.Select((submesh, number) => new Submesh(
            indicesBySubmesh[..number].Sum(earlier => earlier.Count), indicesBySubmesh[number].Count, submesh.Material))],
    };

    void AddTriangle(ReadOnlySpan<ushort> corners, List<ushort> indices)
    {
        // A triangle that stays whole goes on sharing its vertices.
        if (numbers[corners[0]] != Outside && numbers[corners[1]] != Outside && numbers[corners[2]] != Outside)
        {
            foreach (var corner in corners) indices.Add((ushort)numbers[corner]);
            return;
        }

        polygon.Clear();
        foreach (var corner in corners) polygon.Add(placed[corner]);
        for (var edge = 0; edge < outline.Length && polygon.Count > 0; edge++) CutAlong(edge);
        if (polygon.Count < 3) return;

        var hub = Add(polygon[0]);
        Add(polygon[1]);
        for (var i = 2; i < polygon.Count; i++) indices.AddRange(hub, (ushort)(hub + i - 1), Add(polygon[i]));
    }

    void CutAlong(int edge)
    {
        remainder.Clear();
        for (var i = 0; i < polygon.Count; i++)
        {
            var (from, to) = (polygon[i], polygon[(i + 1) % polygon.Count]);
            var (fromSide, toSide) = (SideOf(from.Position, edge), SideOf(to.Position, edge));
            if (fromSide >= 0f) remainder.Add(from);
            if (fromSide * toSide < 0f) remainder.Add(from.Towards(to, fromSide / (fromSide - toSide)));
        }
        (polygon, remainder) = (remainder, polygon);
    }

    bool IsInside(Vector2 point)
    {
        for (var edge = 0; edge < outline.Length; edge++)
            if (SideOf(point, edge) < 0f) return false;
        return true;
    }

    float SideOf(Vector2 point, int edge) => ConvexShape.SideOf(point, outline[edge], outline[(edge + 1) % outline.Length]);

    ushort Add(Corner corner)
    {
        vertices.Add(corner);
        return checked((ushort)(vertices.Count - 1));
    }

    /// <param name="Original">The vertex whose colour, role and depth it has. These are the same all over a shape.</param>
    readonly record struct Corner(int Original, Vector2 Position, Vector2 Uv)
    {
        public Corner Towards(Corner other, float share) =>
            new(Original, Vector2.Lerp(Position, other.Position, share), Vector2.Lerp(Uv, other.Uv, share));
    }
}
