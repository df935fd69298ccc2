namespace Quarn.Navigation;

/// <summary>Cuts a mesh of flat colours into narrow upright columns: only vertices bend, so a long edge needs many.</summary>
public sealed class MeshColumns
{
    readonly Mesh whole;
    readonly float width;
    readonly List<Vector3> vertices;
    readonly List<int> sources; // For each vertex, the index of the original vertex whose colour and role it takes.
    readonly Dictionary<(int From, int To, int Line), int> crossings = [];
    readonly List<ushort> indices = [];
    readonly List<int> piece = [];

    MeshColumns(Mesh whole, float width)
    {
        this.whole = whole;
        this.width = width;
        vertices = [.. whole.Vertices];
        sources = [.. Enumerable.Range(0, vertices.Count)];
    }

    /// <exception cref="OverflowException">The pieces need more vertices than a mesh can have.</exception>
    public static Mesh Cut(Mesh whole, float width) => new MeshColumns(whole, width).Cut();

    Mesh Cut()
    {
        var submeshes = Array.ConvertAll(whole.Submeshes, CutSubmesh);
        return new()
        {
            Vertices = [.. vertices],
            Colors = Spread(whole.Colors),
            Roles = Spread(whole.Roles),
            Indices = [.. indices],
            Submeshes = submeshes,
        };
    }

    T[]? Spread<T>(T[]? values) => values is null ? null : [.. sources.Select(source => values[source])];

    Submesh CutSubmesh(Submesh submesh)
    {
        var first = indices.Count;
        for (var i = 0; i < submesh.IndexCount; i += 3) CutTriangle(whole.Indices.AsSpan(submesh.FirstIndex + i, 3));
        return new(first, indices.Count - first, submesh.Material);
    }

    void CutTriangle(ReadOnlySpan<ushort> corners)
    {
        var (a, b, c) = (ColumnOf(corners[0]), ColumnOf(corners[1]), ColumnOf(corners[2]));
        for (var column = Math.Min(a, Math.Min(b, c)); column <= Math.Max(a, Math.Max(b, c)); column++)
        {
            piece.Clear();
            for (var side = 0; side < 3; side++) Trace(corners[side], corners[(side + 1) % 3], column);
            for (var i = 2; i < piece.Count; i++)
                indices.AddRange(checked([(ushort)piece[0], (ushort)piece[i - 1], (ushort)piece[i]]));
        }
    }

    // Adds to the piece what one side of the triangle has within the column: its start, and where it comes in and goes out.
    void Trace(int from, int to, int column)
    {
        var (start, end) = (ColumnOf(from), ColumnOf(to));
        if (column < Math.Min(start, end) || column > Math.Max(start, end)) return;

        var (entry, exit) = start < end ? (column, column + 1) : (column + 1, column);
        piece.Add(start == column ? from : Crossing(from, to, entry));
        if (end != column) piece.Add(Crossing(from, to, exit));
    }

    // The vertex where an edge crosses a column's border. Both triangles of the edge share it, or a crack would open.
    int Crossing(int from, int to, int line)
    {
        if (from > to) (from, to) = (to, from);
        if (crossings.TryGetValue((from, to, line), out var known)) return known;

        var start = vertices[from];
        var end = vertices[to];
        var x = line * width;
        vertices.Add(Vector3.Lerp(start, end, (x - start.X) / (end.X - start.X)) with { X = x });
        sources.Add(from);
        return crossings[(from, to, line)] = vertices.Count - 1;
    }

    int ColumnOf(int vertex) => (int)MathF.Floor(vertices[vertex].X / width);
}
