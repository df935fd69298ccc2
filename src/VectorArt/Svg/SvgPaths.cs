/*
 * Turns shape elements into Skia paths, and strokes into paths of the area they cover. Of writes
 * simple shapes as SVG path data first, so that they all go through the same parser as <path>.
 * StrokeOf takes such a path and the element's style and works before any transform is applied, so
 * an uneven scale distorts the stroke along with the shape. Both hand over a new path that the
 * caller disposes.
 */
using System.Xml.Linq;
using SkiaSharp;

namespace Quarn.VectorArt;

/// <summary>The curves of SVG's shape elements and of their strokes, in the element's own space.</summary>
static class SvgPaths
{
    // Strokes are worked out as if seen this much enlarged, which keeps their curves well within the finest tolerance.
    const float StrokePrecision = 16;
    /// <summary>
    /// Bounds the work and the outlines that a tiny dash pattern on a long path would cause.
    /// </summary>
    const int MaxDashes = 1000;

    public static SKPath Of(XElement element) =>
        SKPath.ParseSvgPathData(DataOf(element)) ?? throw new SvgException(element, "has path data that is not understood.");

    /// <summary>The area that the stroke covers, with its caps, joins and dashes, to be filled by the non-zero rule.</summary>
    public static SKPath? StrokeOf(SKPath path, SvgStyle style, float scale)
    {
        // Null means that there is nothing to paint. The width is in the element's own units; the
        // scale only sets how finely curves are followed.
        var width = SvgNumbers.Length(style.Inherited("stroke-width") ?? "1", style.Element);
        if (width <= 0) return null;

        using var dashes = DashesOf(path, style);
        using var pen = new SKPaint
        {
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            StrokeCap = style.Choice("stroke-linecap", SKStrokeCap.Butt),
            StrokeJoin = style.Choice("stroke-linejoin", SKStrokeJoin.Miter),
            StrokeMiter = SvgNumbers.Number(style.Inherited("stroke-miterlimit") ?? "4", style.Element),
            PathEffect = dashes,
        };
        return pen.GetFillPath(path, StrokePrecision * scale);
    }

    /// <summary>
    /// Null stands for a solid line.
    /// </summary>
    static SKPathEffect? DashesOf(SKPath path, SvgStyle style)
    {
        if (style.Inherited("stroke-dasharray") is not ({ } text and not "none")) return null;

        var lengths = SvgNumbers.List(text, style.Element);
        var offset = SvgNumbers.Length(style.Inherited("stroke-dashoffset") ?? "0", style.Element);
        // Lengths that add up to zero give a solid line. This also has to come before Average,
        // which throws on an empty list, and before the division by it.
        if (lengths.Sum() <= 0) return null;

        // A dash and its gap take two average lengths: a path of 100 with "4 1" has 100 / 2.5 / 2
        // = 20 dashes.
        var dashCount = LengthOf(path) / lengths.Average() / 2;
        if (dashCount > MaxDashes)
            throw new SvgException(style.Element, $"has more than {MaxDashes} dashes. Make its stroke-dasharray longer.");

        // Twice, because an odd number of lengths takes turns at being dashes and gaps.
        return SKPathEffect.CreateDash([.. lengths, .. lengths], offset);
    }

    /// <summary>
    /// SKPathMeasure measures one contour at a time, so the lengths of separate subpaths are added
    /// up.
    /// </summary>
    static float LengthOf(SKPath path)
    {
        using var measure = new SKPathMeasure(path);
        var length = measure.Length;
        while (measure.NextContour()) length += measure.Length;
        return length;
    }

    /// <summary>
    /// Empty data stands for a shape without area or points. A missing coordinate or size counts as
    /// 0.
    /// </summary>
    static string DataOf(XElement element)
    {
        return element.Name.LocalName switch
        {
            "path" => element.Attribute("d")?.Value.Trim() ?? "",
            "rect" => Rectangle(Length("x"), Length("y"), Length("width"), Length("height"), Radii(element)),
            "circle" => Ellipse(Length("cx"), Length("cy"), new Vector2(Length("r"))),
            "ellipse" => Ellipse(Length("cx"), Length("cy"), Radii(element)),
            "line" => Data($"M{Length("x1")} {Length("y1")}L{Length("x2")} {Length("y2")}"),
            "polyline" => Points(element, end: ""),
            "polygon" => Points(element, end: "Z"),
            _ => throw new SvgException(element, "can't be turned into triangles. Draw it as paths and simple shapes."),
        };

        float Length(string attribute) => SvgNumbers.LengthOf(element, attribute) ?? 0;
    }

    /// <summary>
    /// A radius that is missing takes the other's value: rx="5" alone gives (5, 5).
    /// </summary>
    static Vector2 Radii(XElement element)
    {
        var (x, y) = (SvgNumbers.LengthOf(element, "rx"), SvgNumbers.LengthOf(element, "ry"));
        return new Vector2(x ?? y ?? 0, y ?? x ?? 0);
    }

    static string Rectangle(float x, float y, float width, float height, Vector2 radii)
    {
        if (width <= 0 || height <= 0) return "";

        var (right, bottom) = (x + width, y + height);
        // Capped at half a side so that opposite corners can't overlap: a width of 10 with rx 8
        // gets 5.
        var (rx, ry) = (Math.Min(radii.X, width / 2), Math.Min(radii.Y, height / 2));
        if (rx <= 0 || ry <= 0) return Data($"M{x} {y}H{right}V{bottom}H{x}Z");

        // The flags 0 0 1 choose the short arc, clockwise on screen. The outline starts right of
        // the top left corner, and the end point of an arc is written after this prefix.
        var arc = Data($"A{rx} {ry} 0 0 1 ");
        return Data($"M{x + rx} {y}H{right - rx}{arc}{right} {y + ry}V{bottom - ry}{arc}{right - rx} {bottom}")
            + Data($"H{x + rx}{arc}{x} {bottom - ry}V{y + ry}{arc}{x + rx} {y}Z");
    }

    static string Ellipse(float x, float y, Vector2 radii)
    {
        if (radii.X <= 0 || radii.Y <= 0) return "";

        // Four quarter arcs, because an arc that ends where it starts draws nothing.
        var arc = Data($"A{radii.X} {radii.Y} 0 0 1 ");
        return Data($"M{x + radii.X} {y}{arc}{x} {y + radii.Y}{arc}{x - radii.X} {y}")
            + Data($"{arc}{x} {y - radii.Y}{arc}{x + radii.X} {y}Z");
    }

    /// <summary>
    /// Pairs that follow the first after an M are read as lines: "0,0 10,0 10,10" becomes "M0,0
    /// 10,0 10,10Z" for a polygon.
    /// </summary>
    static string Points(XElement element, string end) =>
        element.Attribute("points")?.Value.Trim() is { Length: > 0 } points ? $"M{points}{end}" : "";

    /// <summary>
    /// A decimal comma from the machine's culture would be read as a separator and garble the path.
    /// </summary>
    static string Data(FormattableString data) => FormattableString.Invariant(data);
}
