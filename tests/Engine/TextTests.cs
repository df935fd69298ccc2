/*
 * Checks how text is measured, coloured and set in columns, taking the stroke font's own widths as
 * the yardstick for the drawn label and reading the glyphs of a bare layout for the rest.
 */
namespace Quarn.Tests.Engine;

public sealed class TextTests
{
    [Theory]
    [InlineData(TextAnchor.UpperLeft, 0f, 1f)]
    [InlineData(TextAnchor.MiddleCenter, 0.5f, 0.5f)]
    [InlineData(TextAnchor.LowerRight, 1f, 0f)]
    public void Bounds_are_right_at_once_and_hold_all_that_is_drawn(TextAnchor anchor, float x, float y)
    {
        using var game = TestGame.In(
            """Label: { at: [3, 2], TextRenderer: { Text: "?", Style: { CharacterSize: 0.5, FontSize: 40 } } }""");
        var label = game.Get<TextRenderer>("Label");
        var everyCharacter = string.Concat(Enumerable.Range(' ', '~' - ' ' + 1).Select(code => (char)code));
        Assert.All(everyCharacter, character => Assert.True(StrokeFont.HasGlyph(character)));

        label.Text = $"Hi\n{everyCharacter}";
        label.Style = label.Style with { Anchor = anchor };

        // No step runs between the changes and this line, so bounds that waited for the next frame
        // would still be those of "?".
        var box = label.Bounds.Rect;
        // The second line is the wider one and there are two lines; an em is 2 units in this
        // style, hence the division below.
        var sizeInEms = new Vector2(StrokeFont.WidthOf(everyCharacter), 2f * StrokeFont.LineHeight);
        Assert.Equal(sizeInEms.Rounded, (box.Size / 2f).Rounded);
        Assert.Equal(new Vector2(3f, 2f), (box.Min + box.Size * new Vector2(x, y)).Rounded);
        Assert.All(label.Mesh!.Vertices, vertex => Assert.True(box.Contains(label.Node.PointToWorld(vertex.XY))));
    }

    /// <summary>
    /// With tags read, a lone closing tag vanishes while the unknown &lt;b&gt; stays as three
    /// glyphs; unread, "&lt;/color&gt;" is eight plain glyphs.
    /// </summary>
    [Theory]
    [InlineData("a<color=#FF0000>b</color>c", true, "-R-")]
    [InlineData("</color><b>", true, "---")]
    [InlineData("</color>", false, "--------")]
    public void Colour_tags_tint_and_take_no_room(string text, bool readsTags, string expected)
    {
        var layout = new TextLayout(text, new() { ReadsColorTags = readsTags });

        Assert.Equal(expected, string.Concat(layout.Glyphs.Select(placed => placed.Color == Color.White ? '-' : 'R')));
    }

    [Fact]
    public void Tabs_line_up_columns()
    {
        // Tab and line break give no glyph, so the list is i, x, W, x and the two x stand at 1 and
        // 3.
        var glyphs = new TextLayout("i\tx\nW\tx", new() { Alignment = TextAlignment.Left }).Glyphs.ToList();

        Assert.Equal(glyphs[1].At.X, glyphs[3].At.X);
    }
}
