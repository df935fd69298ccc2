/*
 * Parses the numeric texts of SVG attributes into floats and matrices. Fraction, Length and List
 * all end in Number, which throws an SvgException for what it can't read, so callers get finite
 * numbers or no result. Transform cuts its text into steps, reads their numbers with List and
 * multiplies the matrices that Step makes.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Quarn.VectorArt;

/// <summary>Reads numbers, lengths and transforms. The element is the one that is blamed for a bad text.</summary>
static partial class SvgNumbers
{
    /// <summary>
    /// Sizes in SVG units, at 96 to the inch: "10mm" is 10 * 96 / 25.4, about 37.8.
    /// </summary>
    static readonly (string Unit, float Size)[] Units =
        [("px", 1), ("pt", 96 / 72f), ("pc", 16), ("mm", 96 / 25.4f), ("cm", 96 / 2.54f), ("in", 96)];

    /// <summary>
    /// The invariant culture keeps "1.5" the same on machines that write a decimal comma. NaN and
    /// infinity are refused, also when they come from overflow.
    /// </summary>
    public static float Number(string text, XElement element) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number)
            ? number
            : throw new SvgException(element, $"has \"{text}\" where a plain number is expected.");

    /// <summary>"0.5" or "50%".</summary>
    public static float Fraction(string text, XElement element) =>
        text.EndsWith('%') ? Number(text[..^1], element) / 100 : Number(text, element);

    /// <summary>Percentages are refused: a drawing has no viewport that they could be a part of.</summary>
    public static float Length(string text, XElement element)
    {
        foreach (var (unit, size) in Units)
        {
            if (text.EndsWith(unit)) return Number(text[..^unit.Length], element) * size;
        }

        return text == "0%" ? 0 : Number(text, element);
    }

    /// <summary>
    /// Null when the attribute is missing, so that the caller can choose what stands in for it.
    /// </summary>
    public static float? LengthOf(XElement element, string attribute) =>
        element.Attribute(attribute) is { } found ? Length(found.Value.Trim(), element) : null;

    /// <summary>
    /// "1-2.5.5" gives 1, -2.5 and 0.5. Items may have units; a text without items gives an empty
    /// array.
    /// </summary>
    public static float[] List(string text, XElement element) =>
        [.. ListItem().Matches(text).Select(item => Length(item.Value, element))];

    /// <summary>
    /// The identity for null or empty text. Later steps are applied to a point first, so they
    /// multiply from the left: with "translate(10) scale(2)", x = 1 becomes 2, then 12.
    /// </summary>
    public static Matrix3x2 Transform(string? text, XElement element)
    {
        var matrix = Matrix3x2.Identity;
        foreach (var step in (text ?? "").Split(')', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            // The split has taken the closing bracket, leaving "scale(2". A comma between two
            // steps ends up before the second name and is trimmed off.
            var next = step.Split('(') is [var name, var numbers] ? Step(name.Trim(',').Trim(), List(numbers, element)) : null;
            matrix = (next ?? throw new SvgException(element, $"can't read the transform \"{step})\".")) * matrix;
        }

        return matrix;
    }

    /// <summary>
    /// Null for an unknown name or a wrong count of numbers, which Transform reports. Angles come
    /// in degrees.
    /// </summary>
    static Matrix3x2? Step(string name, float[] numbers) => (name, numbers) switch
    {
        ("matrix", [var a, var b, var c, var d, var e, var f]) => new Matrix3x2(a, b, c, d, e, f),
        ("translate", [var x]) => Matrix3x2.CreateTranslation(x, 0),
        ("translate", [var x, var y]) => Matrix3x2.CreateTranslation(x, y),
        ("scale", [var both]) => Matrix3x2.CreateScale(both),
        ("scale", [var x, var y]) => Matrix3x2.CreateScale(x, y),
        ("rotate", [var angle]) => Matrix3x2.CreateRotation(float.DegreesToRadians(angle)),
        ("rotate", [var angle, var x, var y]) => Matrix3x2.CreateRotation(float.DegreesToRadians(angle), new Vector2(x, y)),
        ("skewX", [var angle]) => Matrix3x2.CreateSkew(float.DegreesToRadians(angle), 0),
        ("skewY", [var angle]) => Matrix3x2.CreateSkew(0, float.DegreesToRadians(angle)),
        _ => null,
    };

    // Numbers may follow each other without a gap ("1-2.5.5"). Anything else is an item too, so that it is refused.
    [GeneratedRegex(@"[+-]?(\d+\.?\d*|\.\d+)([eE][+-]?\d+)?[a-z%]*|[^\s,]+")]
    private static partial Regex ListItem();
}
