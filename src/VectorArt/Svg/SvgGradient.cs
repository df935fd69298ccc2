/*
 * Turns a gradient element into a Paint for one shape. The constructor follows the href links into
 * a chain, nearest element first, and attributes and stops are then looked up along it. PaintFor
 * builds a matrix from gradient space to the drawing and inverts it, so that a point of the
 * drawing can be looked up in the gradient. What can't be expressed this way is refused with an
 * SvgException.
 */
using System.Xml.Linq;
using SkiaSharp;

namespace Quarn.VectorArt;

/// <summary>A gradient element, together with those that it takes its stops and attributes from.</summary>
sealed class SvgGradient
{
    readonly SvgFile file;
    readonly List<XElement> chain = [];

    public SvgGradient(SvgFile file, XElement element)
    {
        this.file = file;
        // The chain has to be free of loops, or this walk would not end.
        for (var next = element; next != null; next = file.LinkOf(next))
        {
            if (chain.Contains(next)) throw new SvgException(next, "refers to itself.");
            if (next.Name.LocalName is not ("linearGradient" or "radialGradient"))
                throw new SvgException(next, "is used as a paint. Only colours and linear and radial gradients can be.");

            chain.Add(next);
        }
    }

    XElement Element => chain[0];

    bool IsRadial => Element.Name.LocalName == "radialGradient";

    /// <summary>
    /// True unless userSpaceOnUse is given: coordinates are then fractions of the shape's box.
    /// </summary>
    bool FitsTheShape => Attribute("gradientUnits") != "userSpaceOnUse";

    /// <summary>The paint for a shape with this box in its own space; null when the gradient has no stops.</summary>
    public Paint? PaintFor(SKRect box, Matrix3x2 shapeToDrawing)
    {
        if (Attribute("spreadMethod") is { } spread and not "pad")
            throw new SvgException(Element, $"has spreadMethod=\"{spread}\". Repeat its stops instead.");

        var stops = ReadStops();
        if (stops.Length == 0) return null;

        // The leftmost matrix is applied first: gradient space, gradientTransform, the shape's
        // box, then the drawing. A box without width or height can't be inverted, so it ends in
        // the last stop's colour too.
        var toShape = (IsRadial ? RadialFrame() : LinearFrame()) * SvgNumbers.Transform(Attribute("gradientTransform"), Element);
        if (FitsTheShape) toShape *= new Matrix3x2(box.Width, 0, 0, box.Height, box.Left, box.Top);

        // A gradient of no length shows its last colour.
        return stops.Length > 1 && Matrix3x2.Invert(toShape * shapeToDrawing, out var toGradient)
            ? new Paint(Rgba.White, new Gradient(IsRadial, stops), toGradient)
            : new Paint(stops[^1].Color);
    }

    /// <summary>
    /// Maps (0, 0) to the start and (1, 0) to the end; the second axis is at right angles and
    /// equally long.
    /// </summary>
    Matrix3x2 LinearFrame()
    {
        var start = new Vector2(Coordinate("x1", "0%"), Coordinate("y1", "0%"));
        var along = new Vector2(Coordinate("x2", "100%"), Coordinate("y2", "0%")) - start;
        return Matrix3x2.Create(along, new Vector2(-along.Y, along.X), start);
    }

    Matrix3x2 RadialFrame()
    {
        var (x, y) = (Attribute("cx") ?? "50%", Attribute("cy") ?? "50%");
        var centre = new Vector2(Coordinate("cx", x), Coordinate("cy", y));
        var focus = new Vector2(Coordinate("fx", x), Coordinate("fy", y));
        var radius = Coordinate("r", "50%");
        // A focus within 1% of the radius counts as central: for a radius of 50, up to 0.5 away.
        if (Vector2.Distance(centre, focus) > radius / 100 || Coordinate("fr", "0") > 0)
            throw new SvgException(Element, "has a focus (fx, fy, fr) that is not its centre. Move the centre instead.");

        return Matrix3x2.CreateScale(radius) * Matrix3x2.CreateTranslation(centre);
    }

    GradientStop[] ReadStops()
    {
        List<GradientStop> stops = [];
        // Stops are not merged: the first element in the chain with any children supplies them
        // all.
        foreach (var stop in chain.Select(SvgFile.ChildrenOf).FirstOrDefault(children => children.Any()) ?? [])
        {
            if (stop.Name.LocalName != "stop") throw new SvgException(stop, "stands in a gradient, where only <stop> can.");

            var style = file.StyleInPlace(stop);
            // Offsets may not run backwards: 0, 0.6, 0.4 is read as 0, 0.6, 0.6. This also keeps
            // the lower bound at or below 1, as Clamp demands.
            var offset = Math.Clamp(SvgNumbers.Fraction(style.Own("offset") ?? "0", stop), stops.LastOrDefault().Offset, 1);
            var color = style.Color(style.Own("stop-color") ?? "black");
            stops.Add(new GradientStop(offset, Rgba.Faded(color, style.Opacity(style.Own("stop-opacity")))));
        }

        return [.. stops];
    }

    /// <summary>
    /// In userSpaceOnUse the fallbacks "100%" and "50%" are refused by Length, so such a gradient
    /// must state those coordinates itself.
    /// </summary>
    float Coordinate(string name, string fallback) => FitsTheShape
        ? SvgNumbers.Fraction(Attribute(name) ?? fallback, Element)
        : SvgNumbers.Length(Attribute(name) ?? fallback, Element);

    string? Attribute(string name) =>
        chain.Select(link => link.Attribute(name)?.Value.Trim()).FirstOrDefault(text => text != null);
}
