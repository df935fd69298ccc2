namespace Quarn.VectorArt;

/// <summary>Turns a text into one mesh, whose bounds are the box of its lines.</summary>
public static class TextMesh
{
    const float ItalicSlant = 0.2f;
    const float FineTolerance = 0.003f;
    const float CoarseTolerance = 0.015f; // For a text so long that its fine shapes have more corners than a mesh can hold.

    public static Mesh Of(string text, TextStyle style)
    {
        var layout = new TextLayout(text, style);
        var glyphs = layout.Glyphs.ToList();
        var isBold = style.FontStyle.HasFlag(FontStyle.Bold);
        var isShort = glyphs.Sum(glyph => GlyphShapes.Of(glyph, isBold, FineTolerance).Points.Length) <= ushort.MaxValue;
        var slant = style.FontStyle.HasFlag(FontStyle.Italic) ? ItalicSlant : 0f;

        List<Vector3> vertices = [];
        List<Color32> colors = [];
        List<ushort> indices = [];
        foreach (var glyph in glyphs)
        {
            var shape = GlyphShapes.Of(glyph, isBold, isShort ? FineTolerance : CoarseTolerance);
            if (vertices.Count + shape.Points.Length > ushort.MaxValue)
            {
                Log.Warning($"A text of {text.Length} characters is cut short. Give each of its paragraphs a renderer.");
                break;
            }

            foreach (var index in shape.Indices) indices.Add((ushort)(vertices.Count + index));
            foreach (var point in shape.Points)
            {
                vertices.Add(((glyph.At + point + new Vector2(point.Y * slant, 0f)) * style.DrawnSize).WithZ(0f));
                colors.Add((Color32)glyph.Color);
            }
        }

        // Opaque where it can be: joined letters overlap, and would show that when the text fades.
        var material = glyphs.Exists(glyph => glyph.Color.A < 1f) ? Material.SeeThrough : Material.Opaque;
        return new()
        {
            Vertices = [.. vertices],
            Colors = [.. colors],
            Indices = [.. indices],
            Submeshes = indices.Count > 0 ? [new(0, indices.Count, material)] : [],
            Bounds = new((layout.Box.Min * style.DrawnSize).WithZ(0f), (layout.Box.Max * style.DrawnSize).WithZ(0f)),
        };
    }
}
