/*
 * Checks how text is laid out, wrapped, truncated, fitted and drawn, first on its own and then
 * inside views. The plain tests hand strings to TextLayout, TextCuts, TextMesh or Locale and
 * mostly give widths as those of sample strings, measured by WidthOf in the same shared style, so
 * that few expectations hang on the font's own numbers. The others build a game or a ViewScene
 * from a description, change or step it, and read the bounds, font size or text that comes out.
 */
namespace Quarn.Tests.Ui;

public sealed class TextTests
{
    const string Arabic = "ولدت عام 1987 في مدينة صغيرة";

    static readonly TextStyle Style = new();

    /// <summary>
    /// Each row gives the anchor as a share of the box counted from its lower left corner, so
    /// UpperLeft is (0, 1).
    /// </summary>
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

        (label.Text, label.Style) = ($"Hi\n{everyCharacter} ", label.Style with { Anchor = anchor });

        // No step lies between the change and this read, so the bounds must follow a new text and
        // anchor by themselves.
        var box = label.Bounds.Rect;
        // Two lines, each twice the font's LineHeight at these sizes.
        Assert.Equal(2f * 2f * Style.Font.LineHeight, box.Height, 0.001f);
        Assert.Equal(new Vector2(3f, 2f), (box.Min + box.Size * new Vector2(x, y)).Rounded);
        Assert.All(label.Mesh!.Vertices, vertex => Assert.True(box.Contains(label.Node.PointToWorld(vertex.XY))));
    }

    /// <summary>
    /// The expected string has one sign per glyph, R for any colour but white. A closing colour tag
    /// without an opening one still vanishes, "&lt;b&gt;" is no colour tag and shows its three
    /// characters, and with tags unread all eight characters of "&lt;/color&gt;" are drawn.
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
        // Tabs and line breaks place no glyph, so the list is i, x, L, x, and 1 and 3 are the two
        // x.
        var glyphs = new TextLayout("i\tx\nL\tx", new() { Alignment = TextAlignment.Left }).Glyphs.ToList();

        Assert.Equal(glyphs[1].At.X, glyphs[3].At.X);
    }

    /// <summary>
    /// A break takes the place of the spaces it falls on, but spaces at the very end stay. Tags
    /// count for no width, and a word may run on across one. Surrogate pairs and Thai marks stay
    /// with their letter. The Japanese full stop may not begin a line, so it takes 語 down with it
    /// although 日本語 would fit.
    /// </summary>
    [Theory]
    [InlineData("aaa bbb", "aaaaa", "aaa\nbbb")]
    [InlineData("nnnnnnn", "nnnnn", "nnnnn\nnn")]
    [InlineData("aaa\n\n\u200B\naaa  aa ", "aaaaa", "aaa\n\n\u200B\naaa\naa ")]
    [InlineData("<color=#FF0000>aaa b</color>bb", "aaaaa", "<color=#FF0000>aaa\nb</color>bb")]
    [InlineData("𝐀𝐀", "", "𝐀\n𝐀")]
    [InlineData("น้ำที่", "", "น้ำ\nที่")]
    [InlineData("日本語。", "日本語", "日本\n語。")]
    public void Lines_break_where_they_may_and_never_inside_a_letter(string text, string asWideAs, string expected) =>
        Assert.Equal(expected, TextCuts.Wrap(text, Style, WidthOf(asWideAs)));

    /// <summary>
    /// Half of the second letter would fit, so it goes with all its marks. The closing tag after
    /// the cut survives, and the next line is measured afresh.
    /// </summary>
    [Fact]
    public void Truncating_keeps_whole_letters_and_closing_tags() => Assert.Equal(
        "<color=#FF0000>ที่</color>\na", TextCuts.Truncate("<color=#FF0000>ที่นี่</color>\na", Style, WidthOf("ที่") * 1.5f));

    [Fact]
    public void Arabic_is_joined_and_runs_from_the_upper_right_with_its_digits_unreversed()
    {
        // The break replaces one space by one newline, so positions in Arabic still hold in the
        // broken text.
        var broken = TextCuts.Wrap(Arabic, Style, WidthOf(Arabic) * 0.6f);
        var glyphs = new TextLayout(broken, Style).Glyphs.ToLookup(glyph => glyph.Index);
        var (first, one, seven) = (glyphs[0].First(), glyphs[Arabic.IndexOf('1')].First(), glyphs[Arabic.IndexOf('7')].First());

        Assert.Equal((0, 1), (first.Line, glyphs[Arabic.Length - 1].First().Line));
        // X grows to the right: the 1 stands left of the 7 as digits are read, and both stand left
        // of the letter that begins the line.
        Assert.True(one.At.X < seven.At.X && seven.At.X < first.At.X);
        var unjoined = new TextLayout("ع", Style).Glyphs.Single().Id;
        Assert.DoesNotContain(unjoined, glyphs[Arabic.IndexOf('ع')].Select(glyph => glyph.Id));
    }

    [Fact]
    public void An_Arabic_line_that_begins_with_a_Latin_name_still_runs_from_the_right()
    {
        var second = new TextLayout("في\nQ في", Style).Glyphs.Where(glyph => glyph.Line == 1);

        // Index 3 is the Q. Had the line taken its direction from its own first letter, Q would be
        // leftmost.
        Assert.Equal(3, second.MaxBy(glyph => glyph.At.X).Index);
    }

    /// <summary>
    /// Three lines of 20 × LineHeight 1 make 60, and the result is one more.
    /// </summary>
    [Fact]
    public void Three_lines_of_20_measure_61() =>
        Assert.Equal(61f, Locale.HeightOfTextWithFontSize("a\nb\nc", new() { Font = new() { LineHeight = 1f } }, 20f));

    /// <summary>
    /// In the first row the upper limit holds the size down to 6, in the second the lower limit
    /// wins although 80 does not fit, and only in the third does the box decide.
    /// </summary>
    [Theory]
    [InlineData(2, 6, 6)]
    [InlineData(80, 90, 80)]
    [InlineData(10, 90, 36)]
    public void The_best_fit_is_the_largest_that_fits_within_the_limits(int min, int max, int expected) =>
        Assert.Equal(expected, Locale.BestFitFontSizeForText("aaaa aaaa", Style, (min, max), new(100f, 100f)));

    [Fact]
    public void A_text_too_long_for_fine_shapes_is_still_drawn_to_its_end()
    {
        var mesh = TextMesh.Of(string.Concat(Enumerable.Repeat("Some words of a long page. ", 70)), Style);

        // The bounds reach to the end of the whole text, so a mesh that stopped early would fall
        // short of them.
        Assert.Equal(mesh.Bounds.Max.X, mesh.Vertices.Max(vertex => vertex.X), 0.5f);
    }

    [Theory]
    [InlineData(0.5f, 20f)]
    [InlineData(2f, 40f)]
    public void Resizing_only_shrinks(float shareOfWidth, float fontSize)
    {
        using var scene = new ViewScene(
            """Label: { is: View, VornTextView: { Text: Hello, TextComponent: { HorizontalTextFitMode: Resize } } }""");
        var label = scene.Get<VornTextView>("Label");

        // At a share of 1 the word just fits at size 40. Half of that halves the size, and twice
        // as much leaves it at 40.
        label.Size = new(WidthOf("Hello") * 0.4f * shareOfWidth, 1f);
        scene.Step();

        Assert.Equal(fontSize, label.TextMesh.Style.FontSize);
    }

    /// <summary>
    /// A line is about 20 high, so 45 holds two. The first line stays even where 10 is too low for
    /// it.
    /// </summary>
    [Theory]
    [InlineData(45f, "1\n2")]
    [InlineData(10f, "1")]
    public void Lines_that_do_not_fit_are_dropped(float height, string kept)
    {
        using var scene = new ViewScene($$"""
            Label: { is: View, height: {{height}}, VornTextView: { Text: "1\n2\n3\n4\n5", TextComponent: {
              VerticalTextFitMode: Truncate, Parameters: { CharacterSize: 10, FontSize: 20, Font: { LineHeight: 1 } }
            } } }
            """);

        Assert.Equal(kept, scene.Get<TextRenderer>("Label").Text);
    }

    [Fact]
    public void A_field_submits_what_was_typed_once_however_it_shows_it()
    {
        // So narrow a field wraps after nearly every letter, and those breaks must not get into
        // what is submitted.
        using var scene = new ViewScene("""
            Field: { is: View, width: 0.1, height: 100, VornTextInputView: { TextComponent: { HorizontalTextFitMode: Wrap } } }
            """);
        var field = scene.Get<VornTextInputView>("Field");
        List<string> submitted = [];
        field.OnSubmit += (_, text) => submitted.Add(text);

        scene.Down(0f, 0f);
        scene.Step(30);
        scene.Up(0f, 0f);
        // The first Backspace finds nothing to delete, the next takes the whole emoji and the last
        // the b. The first Return submits and ends the typing, so the second Return and the x have
        // no effect.
        scene.Game.Robot.Play("key Backspace\ntype \"äb😀\"\nkey Backspace\nkey Backspace\nkey Return\nkey Return\ntype \"x\"");
        Assert.Equal(["ä"], submitted);

        scene.Tap(0f, 0f);
        scene.Game.Robot.Play("type \"<color=#FF0000>\"\nkey Return");
        Assert.Equal("ä<color=#FF0000>", submitted[^1]);
        // One glyph for ä and 15 for the tag, which a field shows as typed instead of reading it.
        Assert.Equal(16, new TextLayout(field.TextMesh.Text, field.TextMesh.Style).Glyphs.Count());
    }

    static float WidthOf(string text) => new TextLayout(text, Style).Box.Width;
}
