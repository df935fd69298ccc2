namespace Quarn.Engine;

/// <summary>Shows a text, in the world or on a canvas. Its bounds are the box of its lines, right at once.</summary>
public sealed class TextRenderer : Renderer
{
    const float ItalicSlant = 0.2f;

    /// <summary>Giving it the same text or style again costs nothing.</summary>
    [Authored]
    public string Text { get; set => Change(ref field, value); } = "";

    [Authored]
    public TextStyle Style { get; set => Change(ref field, value); } = new();

    protected override Mesh? MakeMesh()
    {
        if (Text.Length == 0) return null;

        var (layout, size) = (new TextLayout(Text, Style), Style.DrawnSize);
        var slant = Style.FontStyle.HasFlag(FontStyle.Italic) ? ItalicSlant : 0f;
        var pen = new Pen(size * (Style.FontStyle.HasFlag(FontStyle.Bold) ? StrokeFont.BoldPenWidth : StrokeFont.PenWidth));
        foreach (var (glyph, at, color) in layout.Glyphs)
            foreach (var stroke in glyph.Strokes)
                pen.Write(Array.ConvertAll(stroke, point => (at + point + new Vector2(point.Y * slant, 0f)) * size), (Color32)color);

        var mesh = pen.ToMesh();
        mesh.Bounds = new((layout.Box.Min * size).WithZ(0f), (layout.Box.Max * size).WithZ(0f));
        return mesh;
    }

    void Change<T>(ref T setting, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(setting, value)) (setting, Mesh) = (value, null);
    }
}
