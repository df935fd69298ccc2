/*
 * Converts the element tree of an SvgFile into nested FigureGroups, with outlines already in the
 * drawing's space. Read handles one element and recurses through ContentOf into children and the
 * targets of <use>; FillAndStroke makes the painted leaves, and ClipOf collects clip shapes
 * separately. Style and transform are passed down from parent to child. The fields guard the
 * recursion and are never reset as a whole, so a reader serves for one Read. Content that can't be
 * represented ends it with an SvgException.
 */
using System.Xml.Linq;
using Clipper2Lib;
using SkiaSharp;

namespace Quarn.VectorArt;

/// <summary>Walks an SVG file as a viewer would, and gives figures in place of a picture.</summary>
sealed class SvgReader(SvgFile file)
{
    const int MaxElements = 50_000; // A few lines of <use> within <use> can stand for billions.

    /// <summary>
    /// The elements from the root down to the current one, through &lt;use&gt; links. It serves
    /// both to find loops and to measure depth.
    /// </summary>
    readonly HashSet<XElement> beingRead = [];
    int elementsRead;

    enum Rule { NonZero, EvenOdd }

    public FigureGroup Read() =>
        Read(file.Root, parentStyle: null, Matrix3x2.Identity) ?? throw new SvgException(file.Root, "is hidden as a whole.");

    /// <summary>
    /// Null when the element draws nothing. Otherwise the result is a group, even for a single
    /// shape, which carries its opacity, clip and frame.
    /// </summary>
    FigureGroup? Read(XElement element, SvgStyle? parentStyle, Matrix3x2 parentToDrawing)
    {
        if (IsOnlyDefinition(element)) return null;

        RefuseExcess(element);
        var style = new SvgStyle(element, file.Sheet, parentStyle);
        var frame = FrameOf(element);
        // Frames lie on top of each other, so whoever draws them hides all but one.
        if (style.Own("display") == "none" && frame == null) return null;

        style.RefuseEffects();
        // Add returns false when the element is already among its own ancestors, which happens
        // when a <use> leads back to one.
        if (!beingRead.Add(element)) throw new SvgException(element, "is used inside itself.");

        // The element's own transform comes first, then those of its ancestors.
        var toDrawing = TransformOf(element) * parentToDrawing;
        // ToArray is needed here: ContentOf is lazy for groups, and children must be read while
        // this element is still in beingRead. OfType drops the nulls of hidden elements and
        // missing paints.
        var children = ContentOf(style, toDrawing).OfType<Figure>().ToArray();
        // Leaving the set lets the same element be used again elsewhere, such as by two <use> side
        // by side.
        beingRead.Remove(element);
        return new FigureGroup(element, children, style.Opacity(style.Own("opacity")), ClipOf(style, toDrawing), frame);
    }

    void RefuseExcess(XElement element)
    {
        if (beingRead.Count > SvgFile.MaxDepth)
            throw new SvgException(element, $"is nested more than {SvgFile.MaxDepth} deep, counting each <use>.");
        if (++elementsRead > MaxElements)
            throw new SvgException(element, $"makes more than {MaxElements} elements, counting each copy made by <use>.");
    }

    IEnumerable<Figure?> ContentOf(SvgStyle style, Matrix3x2 toDrawing)
    {
        var element = style.Element;
        // The root is told by identity, so an <svg> further down is not a container and gets
        // refused by SvgPaths.
        if (element == file.Root || element.Name.LocalName is "g" or "a")
            return SvgFile.ChildrenOf(element).Select(child => Read(child, style, toDrawing));

        // The <use> is the parent of what it shows, so the target inherits the style of the <use>
        // and not that of the place where it is defined.
        Figure?[] content = element.Name.LocalName == "use"
            ? [Read(UsedBy(element), style, toDrawing)]
            : [.. FillAndStroke(style, toDrawing)];
        // The content is worked out first, so an unsupported element is reported itself rather
        // than its first child.
        return SvgFile.ChildrenOf(element).FirstOrDefault(child => !IsOnlyDefinition(child)) is { } inner
            ? throw new SvgException(inner, "can't stand inside a shape. Draw an animation as frames.")
            : content;
    }

    PaintedFigure?[] FillAndStroke(SvgStyle style, Matrix3x2 toDrawing)
    {
        // Read before the visibility check, so that an unsupported element is refused even when
        // hidden.
        using var path = SvgPaths.Of(style.Element);
        if (style.Inherited("visibility") is "hidden" or "collapse") return [];

        // The box of the curves themselves, without handles or stroke width. Gradients of both
        // fill and stroke are fitted to it.
        var box = path.TightBounds;
        var userType = style.Choice("data-type", UserType.Default);
        var fillPaint = PaintOf(style, "fill", fallback: "black", box, toDrawing);
        var strokePaint = PaintOf(style, "stroke", fallback: "none", box, toDrawing);
        using var strokePath = strokePaint == null ? null : SvgPaths.StrokeOf(path, style, LargestScale(toDrawing));

        var fill = Painted(path, RuleOf(style, "fill-rule"), fillPaint);
        var stroke = Painted(strokePath, FillRule.NonZero, strokePaint);
        // Markers are not drawn, so they are skipped: "markers stroke fill" puts the stroke below
        // just as "stroke" does.
        var strokeIsBelow = style.Inherited("paint-order")?.Split(' ').FirstOrDefault(part => part != "markers") == "stroke";
        return strokeIsBelow ? [stroke, fill] : [fill, stroke];

        PaintedFigure? Painted(SKPath? area, FillRule rule, Paint? paint) => area == null || paint == null
            ? null
            : new(style.Element, new(Bezier.LoopsOf(area, toDrawing), rule), paint.Value, userType);
    }

    /// <summary>
    /// Null for "none" and for a gradient without stops; that fill or stroke is then left out.
    /// </summary>
    Paint? PaintOf(SvgStyle style, string property, string fallback, SKRect box, Matrix3x2 toDrawing)
    {
        var text = style.Inherited(property) ?? fallback;
        if (text == "none") return null;

        var paint = text.StartsWith("url(")
            ? new SvgGradient(file, file.FindByUrl(text, style.Element)).PaintFor(box, toDrawing)
            : new Paint(style.Color(text));
        return paint?.Faded(style.Opacity(style.Inherited($"{property}-opacity")));
    }

    /// <summary>
    /// Null means not clipped, while an empty array comes from a &lt;clipPath&gt; without shapes
    /// and leaves nothing visible.
    /// </summary>
    Contours[]? ClipOf(SvgStyle style, Matrix3x2 toDrawing)
    {
        if (style.Own("clip-path") is not ({ } url and not "none")) return null;

        var clip = file.FindByUrl(url, style.Element);
        if (clip.Name.LocalName != "clipPath") throw new SvgException(clip, "is used as a clip-path, but is no <clipPath>.");
        if (clip.Attribute("clipPathUnits")?.Value == "objectBoundingBox")
            throw new SvgException(clip, "is measured by the box of what it clips. Draw it in the drawing's own units.");

        var clipStyle = Unclipped(file.StyleInPlace(clip));
        // The clip is measured in the space of the element that it clips, so its own transform
        // comes first and that element's follows.
        return [.. SvgFile.ChildrenOf(clip).SelectMany(child => ClipShape(child, clipStyle, TransformOf(clip) * toDrawing))];
    }

    /// <summary>
    /// A &lt;use&gt; is followed once. One that leads to another &lt;use&gt; reaches SvgPaths and
    /// is refused, which also rules out endless loops here.
    /// </summary>
    Contours[] ClipShape(XElement element, SvgStyle parentStyle, Matrix3x2 parentToDrawing, bool followsUse = true)
    {
        var style = Unclipped(new SvgStyle(element, file.Sheet, parentStyle));
        if (style.Own("display") == "none") return [];

        var toDrawing = TransformOf(element) * parentToDrawing;
        if (element.Name.LocalName == "use" && followsUse) return ClipShape(UsedBy(element), style, toDrawing, followsUse: false);

        using var path = SvgPaths.Of(element);
        return [new Contours(Bezier.LoopsOf(path, toDrawing), RuleOf(style, "clip-rule"))];
    }

    XElement UsedBy(XElement use) => file.LinkOf(use) switch
    {
        null => throw new SvgException(use, "has no href."),
        { Name.LocalName: "symbol" } => throw new SvgException(use, "uses a <symbol>. Make that a <g> inside <defs>."),
        var used => used,
    };

    static SvgStyle Unclipped(SvgStyle style) => style.Own("clip-path") is null or "none"
        ? style
        : throw new SvgException(style.Element, "is part of a clip path and clipped itself. Clip a group around the shape.");

    static Matrix3x2 TransformOf(XElement element)
    {
        var transform = SvgNumbers.Transform(element.Attribute("transform")?.Value, element);
        if (element.Name.LocalName != "use") return transform;

        var (x, y) = (SvgNumbers.LengthOf(element, "x") ?? 0, SvgNumbers.LengthOf(element, "y") ?? 0);
        // The shift by x and y comes before the transform: with x="5" and scale(2), the origin
        // lands at 10.
        return Matrix3x2.CreateTranslation(x, y) * transform;
    }

    /// <summary>
    /// Null for an element that is not a frame. Negative numbers and other texts are refused.
    /// </summary>
    static int? FrameOf(XElement element) => element.Attribute("data-frame")?.Value switch
    {
        null => null,
        var text when int.TryParse(text, out var frame) && frame >= 0 => frame,
        var text => throw new SvgException(element, $"has data-frame=\"{text}\". Frames are numbered 0, 1, 2 ..."),
    };

    static FillRule RuleOf(SvgStyle style, string property) =>
        style.Choice(property, Rule.NonZero) == Rule.EvenOdd ? FillRule.EvenOdd : FillRule.NonZero;

    /// <summary>
    /// The rows are where unit steps along x and y end up, so scale(2, 3) gives 3. Strokes are made
    /// precise enough for the more enlarged direction.
    /// </summary>
    static float LargestScale(Matrix3x2 matrix) => Math.Max(matrix[0].Length(), matrix[1].Length());

    // These elements draw nothing where they stand. Those that can't be compiled are refused where they are used.
    static bool IsOnlyDefinition(XElement element) => element.Name.LocalName is "defs" or "style"
        or "linearGradient" or "radialGradient" or "clipPath" or "symbol" or "pattern" or "mask" or "marker" or "filter";
}
