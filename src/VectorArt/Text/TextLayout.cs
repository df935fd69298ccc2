using SkiaSharp;
using Topten.RichTextKit;

namespace Quarn.VectorArt;

/// <summary>One shape of a font at its place in a text.</summary>
/// <param name="Index">Of its first character in the text, not counting tags.</param>
/// <param name="At">The left end of its baseline, in ems from the text's anchor.</param>
public readonly record struct PlacedGlyph(SKTypeface Face, ushort Id, int Index, int Line, Vector2 At, Color Color)
{
    /// <summary>No font of this system has it, so a box is drawn.</summary>
    public bool IsMissing => Id == 0;
}

/// <summary>Where each glyph of a text stands, in ems. Only here is a text taken out of its reading order.</summary>
public sealed class TextLayout
{
    const float CapitalHeight = 0.7f;

    readonly List<PlacedGlyph> glyphs = [];
    readonly List<float> lineWidths = [];
    readonly TaggedText text;
    readonly TextStyle style;
    readonly TextDirection direction;

    public TextLayout(string source, TextStyle style)
    {
        this.style = style;
        text = new(source, style.ReadsColorTags);
        direction = Shaper.DirectionOf(text.Plain, style);
        foreach (var (start, line) in text.Lines) lineWidths.Add(WriteLine(start, line));

        var size = new Vector2(lineWidths.Max(), style.HeightOf(lineWidths.Count));
        var (row, column) = Math.DivRem((int)style.Anchor, 3);
        var upperLeft = size * new Vector2(-column, row) / 2f;
        Box = new(upperLeft with { Y = upperLeft.Y - size.Y }, upperLeft with { X = upperLeft.X + size.X });
    }

    /// <summary>The box around all lines at their full height, whatever letters they hold.</summary>
    public Rect Box { get; }

    public IEnumerable<PlacedGlyph> Glyphs => glyphs.Select(glyph => glyph with { At = StartOf(glyph.Line) + glyph.At });

    // Capitals stand in the middle of their line.
    Vector2 StartOf(int line)
    {
        var share = (int)style.Alignment / 2f;
        return new(
            Box.Min.X + (Box.Width - lineWidths[line]) * (direction == TextDirection.RTL ? 1f - share : share),
            Box.Max.Y - style.HeightOf(line + 1) + (style.Font.LineHeight - CapitalHeight) / 2f);
    }

    float WriteLine(int start, string line)
    {
        var x = 0f;
        var cells = line.Split('\t');
        var tab = cells.Length > 1 ? style.TabSize * Shaper.Shape(" ", style, direction).Lines[0].Runs[0].Width / Shaper.Em : 0f;
        foreach (var (number, cell) in cells.Index())
        {
            if (number > 0 && tab > 0f) x = (MathF.Floor(x / tab + 0.001f) + 1f) * tab;
            if (cell.Length > 0) x += WriteCell(start, cell, x);
            start += cell.Length + 1;
        }
        return x;
    }

    float WriteCell(int start, string cell, float x)
    {
        var block = Shaper.Shape(cell, style, direction);
        var width = 0f;
        foreach (var line in block.Lines)
        {
            var left = line.Runs.Min(run => run.XCoord);
            width += line.Runs.Sum(run => run.Width) / Shaper.Em;
            foreach (var run in line.Runs)
            {
                for (var i = 0; i < run.Glyphs.Length; i++)
                {
                    var index = start + block.CodePointToCharacterIndex(run.Clusters[i]);
                    var at = new Vector2(run.GlyphPositions[i].X - left, line.YCoord + line.BaseLine - run.GlyphPositions[i].Y);
                    at = at / Shaper.Em + new Vector2(x, 0f);
                    if (!char.IsControl(text.Plain[index]))
                        glyphs.Add(new(run.Typeface, run.Glyphs[i], index, lineWidths.Count, at, text.ColorAt(index)));
                }
            }
        }
        return width;
    }
}
