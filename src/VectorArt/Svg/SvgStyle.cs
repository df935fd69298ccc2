using System.Xml.Linq;

namespace Quarn.VectorArt;

/// <summary>The properties of an element, and through its parent's style those that it inherits.</summary>
sealed class SvgStyle(XElement element, SvgStyleSheet sheet, SvgStyle? parent)
{
    // These properties change the picture in ways that flat triangles can't follow.
    static readonly string[] Refused =
    [
        "filter", "mask", "marker", "marker-start", "marker-mid", "marker-end", "mix-blend-mode", "vector-effect",
        "transform", "transform-origin", "transform-box", "pathLength",
    ];

    readonly Dictionary<string, string> properties = sheet.PropertiesOf(element);

    public XElement Element => element;

    public string? Own(string name) =>
        properties.GetValueOrDefault(name) is var value and not "inherit" ? value : parent?.Own(name);

    public string? Inherited(string name) =>
        properties.GetValueOrDefault(name) is { } value and not "inherit" ? value : parent?.Inherited(name);

    /// <summary>Reads an inherited property whose values are the names of an enum.</summary>
    public T Choice<T>(string name, T fallback) where T : struct, Enum
    {
        if (Inherited(name) is not { } value) return fallback;

        return Enum.GetNames<T>().Contains(value, StringComparer.OrdinalIgnoreCase)
            ? Enum.Parse<T>(value, ignoreCase: true)
            : throw new SvgException(element, $"has {name}=\"{value}\". It can be {string.Join(", ", Enum.GetNames<T>())}.");
    }

    public uint Color(string text) => SvgColors.Parse(text == "currentColor" ? Inherited("color") ?? "black" : text, element);

    public float Opacity(string? text) => text == null ? 1 : Math.Clamp(SvgNumbers.Fraction(text, element), 0, 1);

    public void RefuseEffects()
    {
        if (Array.Find(Refused, name => Own(name) is not (null or "none" or "normal")) is { } effect)
            throw new SvgException(element, $"has {effect}: {Own(effect)}, which triangles can't show. Draw it as shapes.");
    }
}
