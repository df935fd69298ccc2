namespace Quarn.Places;

/// <summary>Joins copies of a drawing's mesh into one, and cuts away all that lies outside a convex outline.</summary>
sealed class MeshCutter(Mesh original, Vector2[] outline)
{
    readonly List<Corner> vertices = [];
    readonly List<ushort>[] indicesBySubmesh = Array.ConvertAll(original.Submeshes, _ => new List<ushort>());

    /// <param name="place">Where a point of the original lies in this copy.</param>
    public void AddCopy(Func<Vector2, Vector2> place)
    {
        var corners = new Corner[original.Vertices.Length];
        for (var i = 0; i < corners.Length; i++) corners[i] = new(i, place(original.Vertices[i].XY), original.Uvs?[i] ?? default);

        // Triangles that stay whole go on sharing their vertices.
        var kept = Array.ConvertAll(corners, corner => IsInside(corner.Position) ? Add(corner) : (ushort?)null);
        foreach (var (submesh, indices) in original.Submeshes.Zip(indicesBySubmesh))
        {
            for (var i = submesh.FirstIndex; i < submesh.FirstIndex + submesh.IndexCount; i += 3)
            {
                var (a, b, c) = (original.Indices[i], original.Indices[i + 1], original.Indices[i + 2]);
                if ((kept[a], kept[b], kept[c]) is ({ } first, { } second, { } third)) indices.AddRange(first, second, third);
                else AddFan(Cut([corners[a], corners[b], corners[c]]), indices);
            }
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

    bool IsInside(Vector2 point)
    {
        for (var edge = 0; edge < outline.Length; edge++)
            if (SideOf(point, edge) < 0f) return false;
        return true;
    }

    float SideOf(Vector2 point, int edge) => ConvexShape.SideOf(point, outline[edge], outline[(edge + 1) % outline.Length]);

    List<Corner> Cut(List<Corner> polygon)
    {
        for (var edge = 0; edge < outline.Length && polygon.Count > 0; edge++)
        {
            var inner = new List<Corner>();
            for (var i = 0; i < polygon.Count; i++)
            {
                var (from, to) = (polygon[i], polygon[(i + 1) % polygon.Count]);
                var (fromSide, toSide) = (SideOf(from.Position, edge), SideOf(to.Position, edge));
                if (fromSide >= 0f) inner.Add(from);
                if (fromSide * toSide < 0f) inner.Add(from.Towards(to, fromSide / (fromSide - toSide)));
            }
            polygon = inner;
        }
        return polygon;
    }

    void AddFan(List<Corner> polygon, List<ushort> indices)
    {
        if (polygon.Count < 3) return;

        var added = polygon.ConvertAll(Add);
        for (var i = 2; i < added.Count; i++) indices.AddRange(added[0], added[i - 1], added[i]);
    }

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
