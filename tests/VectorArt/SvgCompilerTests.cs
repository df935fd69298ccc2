/*
 * Checks what the SVG compiler makes of a drawing and what it refuses. The tests hand a piece of
 * SVG to Svgs, which compiles it as thing.svg, and look either at the drawing's shapes, vertices
 * and colours or at the bundle that holds it. Refusals come as a ContentException, whose message
 * and source line tell the artist where to look.
 */
namespace Quarn.Tests.VectorArt;

public sealed class SvgCompilerTests
{
    [Fact]
    public void Ninety_units_are_one_world_unit_with_y_up_and_later_shapes_nearer()
    {
        // The rectangle spans -45 to 45 and -180 to 0. Divided by 90 and with y turned over, that
        // is -0.5 to 0.5 and 0 to 2. The circle of radius 0 yields no shape, so two are left.
        const string body = """<rect x="-45" y="-180" width="90" height="180"/><circle r="0"/><circle cy="-9" r="5"/>""";
        var info = new SvgBundle(Svgs.Bundle(body)).Find("thing")!;
        var drawing = Svgs.Drawing(body);

        Assert.Equal((new Vector2(-0.5f, 0), new Vector2(0.5f, 2), 2), (info.Min, info.Max, info.ShapeCount));
        // The first vertex of each shape stands for its depth: a later shape has the smaller z.
        Assert.Equal(
            [0, -SVGRuntime.ZOffset], drawing.Shapes.Select(shape => drawing.Vertices[drawing.Indices[shape.FirstIndex]].Z));
        Assert.Null(drawing.GradientCoordinates);
    }

    [Theory]
    [InlineData(SVGToleranceLevel.Default)]
    [InlineData(SVGToleranceLevel.HighDetail)]
    public void An_enlarged_curve_is_cut_as_finely_as_its_level_asks_and_not_much_finer(SVGToleranceLevel level)
    {
        // The radius is 9 before scaling and 450 after it. Cutting by the small radius would leave
        // corners that show once enlarged.
        var drawing = Svgs.Drawing("""<circle r="9" transform="scale(50)"/>""", level);
        var rim = drawing.Vertices.Select(vertex => vertex.XY * 90).OrderBy(point => point.Angle).ToList();

        // The rim is farthest from a chord at the chord's middle, so the gap is the radius less
        // the distance of that middle from the centre. Sorting by angle has made neighbours of the
        // points that share a chord.
        var widestGap = rim.Zip(rim.Skip(1), (a, b) => 450 - ((a + b) / 2).Length()).Max();

        var tolerance = SVGHardwareSettings.GetToleranceForLevel(level);
        // The lower bound catches needless triangles, and the extra 0.01 leaves room for float
        // error.
        Assert.InRange(widestGap, tolerance / 2, tolerance + 0.01f);
    }

    [Fact]
    public void Shapes_know_their_user_type_and_whether_they_are_see_through()
    {
        var drawing = Svgs.Drawing("""
            <linearGradient id="fog"><stop stop-opacity="0"/><stop offset="1"/></linearGradient>
            <g data-type="Skin"><circle r="9"/><circle r="5" data-type="Blush" opacity=".5"/></g><circle r="2" fill="url(#fog)"/>
            """);

        // The first circle takes Skin from its group, while the second overrides it and is
        // see-through by its opacity. The third is so because one stop of its gradient is.
        Assert.Equal(
            [(UserType.Skin, false), (UserType.Blush, true), (UserType.Default, true)],
            drawing.Shapes.Select(shape => (shape.UserType, shape.IsTranslucent)));
    }

    [Fact]
    public void A_gradient_of_no_length_shows_its_last_colour()
    {
        // x1 is 0 by default, so x2="0" leaves start and end at the same point. The last stop then
        // becomes a plain vertex colour, and the shape keeps no gradient.
        var drawing = Svgs.Drawing("""
            <linearGradient id="g" x2="0"><stop/><stop offset="1" stop-color="#102030"/></linearGradient>
            <circle r="9" fill="url(#g)"/>
            """);

        Assert.Equal((Rgba.Pack(0x10, 0x20, 0x30, 0xFF), null), (drawing.Colors[0], drawing.Shapes[0].Gradient));
    }

    [Fact]
    public void Frames_share_what_is_outside_them_and_count_though_hidden_in_the_editor()
    {
        var bundle = new SvgBundle(Svgs.Bundle($"""
            {Svgs.Square}
            <g data-frame="1" style="display:none"><circle r="9"/><circle r="5"/></g>
            <g data-frame="0"><circle r="9"/></g>
            """));

        // The square counts in both frames: with one circle it makes 2 shapes, with two circles 3.
        // Frames are ordered by their number, though frame 1 is written first.
        Assert.Equal([("thing.0", 2), ("thing.1", 3)], bundle.FramesOf("thing").Select(frame => (frame.Name, frame.ShapeCount)));
        Assert.Null(bundle.Find("thing"));
    }

    [Fact]
    public void What_an_editor_keeps_for_itself_is_passed_over()
    {
        var drawing = Svgs.Drawing($"""
            <editor:view xmlns:editor="urn:editor" zoom="2"/><metadata><work/></metadata><defs><filter id="unused"/></defs>
            <g xmlns:editor="urn:editor" editor:label="Layer 1" style="font-size:12px;marker:none">{Svgs.Square}</g>
            """);

        // Two triangles are the square alone. The unused filter, the foreign elements and
        // attributes and the text styles neither draw anything nor cause a refusal.
        Assert.Equal(2, drawing.TriangleCount);
    }

    /// <summary>
    /// A few cases pass as syntax and fail on size: a line of 90 units in dashes of 0.001 would
    /// need tens of thousands of pieces, and a radius of 1e9 lies outside the permitted range.
    /// </summary>
    [Theory]
    [InlineData("""<text id="sign">Hello</text>""", "<text id=\"sign\"> can't be turned into triangles")]
    [InlineData("""<g style="filter:url(#blur)"/>""", "<g> has filter")]
    [InlineData("""<circle r="5" mask="url(#m)"/>""", "<circle> has mask")]
    [InlineData("""<circle r="5"><animate attributeName="r"/></circle>""", "<animate> can't stand inside a shape")]
    [InlineData("""<pattern id="dots"/><circle r="5" fill="url(#dots)"/>""", "<pattern id=\"dots\"> is used as a paint")]
    [InlineData("""<radialGradient id="g" fx="0.1"><stop/></radialGradient><circle r="5" fill="url(#g)"/>""", "focus")]
    [InlineData("""<linearGradient id="g" spreadMethod="repeat"/><circle r="5" fill="url(#g)"/>""", "spreadMethod")]
    [InlineData("""<linearGradient id="g" href="#g"/><circle r="5" fill="url(#g)"/>""", "refers to itself")]
    [InlineData("""<circle r="5" fill="url(#gone)"/>""", "\"#gone\", which is not in this file")]
    [InlineData("""<g id="loop"><use href="#loop"/></g>""", "is used inside itself")]
    [InlineData("""<circle r="5" fill="#12345"/>""", "\"#12345\" where a colour")]
    [InlineData("""<circle r="5" data-type="Fur"/>""", "It can be Default, Skin, Hair")]
    [InlineData("""<rect width="100%" height="5"/>""", "\"100%\" where a plain number")]
    [InlineData("""<path d="M0 0L5 oops"/>""", "<path> has path data")]
    [InlineData("""<g transform="turn(5)"/>""", "the transform \"turn(5)\"")]
    [InlineData("""<style>g > path { fill: red }</style>""", "selects \"g > path\"")]
    [InlineData("""<circle r="1e9"/>""", "reaches farther")]
    [InlineData("""<circle r=5/>""", "not well-formed")]
    [InlineData("""<path d="M0 0h.01M0 0H90" stroke="red" stroke-dasharray="0.001"/>""", "more than 1000 dashes")]
    public void What_cannot_be_compiled_is_refused_with_file_line_and_element(string body, string expected)
    {
        var refusal = Assert.Throws<ContentException>(() => Svgs.Bundle(body));

        Assert.Equal(new SourceLine("thing.svg", 2), refusal.Where);
        Assert.Contains(expected, refusal.Message);
    }

    [Fact]
    public void Groups_nested_too_deep_are_refused_before_the_stack_overflows()
    {
        // .NET cannot catch a stack overflow, so without the limit this input would end the whole
        // test process rather than fail one test.
        var body = string.Concat([.. Enumerable.Repeat("<g>", 20_000), Svgs.Square, .. Enumerable.Repeat("</g>", 20_000)]);

        Assert.Contains("nested more than", Assert.Throws<ContentException>(() => Svgs.Bundle(body)).Message);
    }

    /// <summary>
    /// The first case is a chain too deep to follow. The second is just 12 levels deep, but ten
    /// uses on each would multiply one square to 10^12, so the elements have to be counted while
    /// the uses are expanded.
    /// </summary>
    [Theory]
    [InlineData(20_000, 1, "nested more than")]
    [InlineData(12, 10, "more than 50000 elements")]
    public void Uses_of_uses_without_end_are_refused(int levels, int usesEach, string expected)
    {
        // Each group uses the one a level below, down to g0 with the square. All stand in defs, so
        // nothing is drawn until the last group is used.
        var groups = Enumerable.Range(1, levels).Select(level =>
            $"""<g id="g{level}">{string.Concat(Enumerable.Repeat($"""<use href="#g{level - 1}"/>""", usesEach))}</g>""");
        var body = $"""<defs><g id="g0">{Svgs.Square}</g>{string.Concat(groups)}</defs><use href="#g{levels}"/>""";

        Assert.Contains(expected, Assert.Throws<ContentException>(() => Svgs.Bundle(body)).Message);
    }

    /// <summary>
    /// A square is one shape, so one more than MaxShapes gives the 4001 in the message. An empty
    /// body is refused as well, rather than compiled to an empty drawing.
    /// </summary>
    [Theory]
    [InlineData(0, "shows nothing")]
    [InlineData(CompiledDrawing.MaxShapes + 1, "needs 4001 shapes")]
    public void A_drawing_of_no_or_too_many_shapes_is_refused(int shapes, string expected)
    {
        var body = string.Concat(Enumerable.Repeat(Svgs.Square, shapes));

        Assert.Contains(expected, Assert.Throws<ContentException>(() => Svgs.Bundle(body)).Message);
    }
}
