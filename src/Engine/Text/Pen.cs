namespace Quarn.Engine;

/// <summary>Writes strokes with round ends and corners into a mesh. What does not fit into one mesh is left out.</summary>
sealed class Pen(float width)
{
    const int TipCorners = 16;
    const float DotSize = 1.4f; // A dot as wide as the pen looks thinner than a line.
    const float GentlestCorner = 0.85f; // The cosine of a turn from which a stroke is broken and rounded by the tip.

    readonly List<Vector3> vertices = [];
    readonly List<Color32> colors = [];
    readonly List<ushort> indices = [];

    bool IsSeeThrough => colors.Exists(color => color.A < byte.MaxValue);

    public void Write(ReadOnlySpan<Vector2> stroke, Color32 color)
    {
        if (vertices.Count + stroke.Length * (TipCorners + 4) > ushort.MaxValue) return;

        AddTip(stroke[0], stroke.Length == 1 ? width * DotSize : width);
        for (int start = 0, end = 1; end < stroke.Length; end++)
        {
            if (end < stroke.Length - 1 && Vector2.Dot(Heading(stroke, end - 1), Heading(stroke, end)) > GentlestCorner) continue;

            AddRibbon(stroke[start..(end + 1)]);
            AddTip(stroke[end], width);
            start = end;
        }

        while (colors.Count < vertices.Count) colors.Add(color);
    }

    // Opaque, so that a fading text does not darken where its strokes overlap.
    public Mesh ToMesh() => new()
    {
        Vertices = [.. vertices],
        Colors = [.. colors],
        Indices = [.. indices],
        Submeshes = [new(0, indices.Count, IsSeeThrough ? Material.SeeThrough : Material.Opaque)],
    };

    static Vector2 Heading(ReadOnlySpan<Vector2> line, int edge) => (line[edge + 1] - line[edge]).Normalized;

    void AddRibbon(ReadOnlySpan<Vector2> line)
    {
        for (var i = 0; i < line.Length; i++)
        {
            var heading = (Heading(line, Math.Max(i - 1, 0)) + Heading(line, Math.Min(i, line.Length - 2))).Normalized;
            var side = heading.Turned(90f) * width / 2f;
            var left = Add(line[i] + side);
            Add(line[i] - side);
            if (i == 0) continue;

            AddTriangle(left - 2, left - 1, left);
            AddTriangle(left - 1, left + 1, left);
        }
    }

    void AddTip(Vector2 centre, float size)
    {
        var first = vertices.Count;
        for (var i = 0; i < TipCorners; i++) Add(centre + new Vector2(size / 2f, 0f).Turned(360f * i / TipCorners));
        for (var i = 2; i < TipCorners; i++) AddTriangle(first, first + i - 1, first + i);
    }

    int Add(Vector2 point)
    {
        vertices.Add(point.WithZ(0f));
        return vertices.Count - 1;
    }

    void AddTriangle(int a, int b, int c) => indices.AddRange((ushort)a, (ushort)b, (ushort)c);
}
