/*
 * Walks the text once, giving each glyph its line and its distance from that line's start while
 * the line's width grows. The box can only be computed afterwards, from the widest line and the
 * number of lines. Glyphs adds alignment and line height when it is enumerated, so it relies on
 * the finished widths and box.
 */
using System.Text.RegularExpressions;

namespace Quarn.Engine;

/// <summary>Where each character of a text stands, in ems from the anchor. It needs no graphics.</summary>
public sealed partial class TextLayout
{
    readonly List<PlacedGlyph> glyphs = [];
    readonly List<float> lineWidths = [0f];
    readonly TextStyle style;

    public TextLayout(string text, TextStyle style)
    {
        this.style = style;
        Write(text);

        var size = new Vector2(lineWidths.Max(), StrokeFont.LineHeight * (1f + (lineWidths.Count - 1) * style.LineSpacing));
        // Anchors count row by row: MiddleCenter is 4, so row 1 and column 1 put the upper left
        // corner at (-width / 2, height / 2).
        var (row, column) = Math.DivRem((int)style.Anchor, 3);
        var upperLeft = size * new Vector2(-column, row) / 2f;
        Box = new(upperLeft with { Y = upperLeft.Y - size.Y }, upperLeft with { X = upperLeft.X + size.X });
    }

    /// <summary>Around all its lines at their full height, whatever letters they hold.</summary>
    public Rect Box { get; }

    /// <summary>Each with the left end of its baseline.</summary>
    public IEnumerable<(Glyph Glyph, Vector2 At, Color Color)> Glyphs =>
        glyphs.Select(placed => (placed.Glyph, StartOf(placed.Line) + new Vector2(placed.X, 0f), placed.Color));

    /// <summary>
    /// Alignment is 0, 1 or 2 halves of the space that the line leaves free in the box.
    /// </summary>
    Vector2 StartOf(int line) => new(
        Box.Min.X + (Box.Width - lineWidths[line]) * (int)style.Alignment / 2f,
        Box.Max.Y - StrokeFont.Ascent - line * StrokeFont.LineHeight * style.LineSpacing);

    void Write(string text)
    {
        Stack<Color> colors = new([Color.White]);
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] == '<' && style.ReadsColorTags && ColorTag().Match(text, i) is { Success: true } tag)
            {
                // White stays at the bottom of the stack, so a surplus closing tag changes
                // nothing, yet is not drawn.
                if (tag.Groups["color"] is { Success: true } color) colors.Push(Color.Parse(color.Value));
                else if (colors.Count > 1) colors.Pop();
                i += tag.Length - 1;
            }
            else Write(text[i], colors.Peek());
        }
    }

    void Write(char character, Color color)
    {
        var tab = style.TabSize * StrokeFont.GlyphOf(' ').Advance;
        // A tab at a stop goes on to the next; the 0.001 keeps a width rounded to just below a
        // stop from staying there.
        if (character == '\n') lineWidths.Add(0f);
        else if (character == '\t' && tab > 0f) lineWidths[^1] = (MathF.Floor(lineWidths[^1] / tab + 0.001f) + 1f) * tab;
        else if (!char.IsControl(character) && !char.IsLowSurrogate(character))
        {
            var glyph = StrokeFont.GlyphOf(character);
            glyphs.Add(new(glyph, lineWidths.Count - 1, lineWidths[^1], color));
            lineWidths[^1] += glyph.Advance;
        }
    }

    /// <summary>
    /// \G ties the match to the index passed in, so a tag further on is not taken early.
    /// </summary>
    [GeneratedRegex(@"\G<(color=(?<color>#([0-9A-Fa-f]{2}){3,4})|/color)>")]
    private static partial Regex ColorTag();

    readonly record struct PlacedGlyph(Glyph Glyph, int Line, float X, Color Color);
}
