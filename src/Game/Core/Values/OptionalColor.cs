/*
 * Carries a colour that may be absent between settings text, code that uses a nullable Color, and
 * binary saves.
 */
namespace Quarn.Core;

/// <summary>A colour or none, as saves hold it: always five bytes.</summary>
public readonly record struct OptionalColor([property: Authored] bool HasValue, [property: Authored] Color32 Color)
    : IFromText<OptionalColor>
{
    public static implicit operator OptionalColor(Color32 color) => new(true, color);

    public static implicit operator OptionalColor(Color? color) => color is { } given ? given.Rounded() : default(OptionalColor);

    public static implicit operator Color?(OptionalColor color) => color.HasValue ? (Color)color.Color : (Color?)null;

    /// <summary>
    /// Text that starts with # is parsed as a colour; anything else is looked up as a NamedColor.
    /// </summary>
    public static OptionalColor FromText(string text, ContentLibrary content) =>
        (text.StartsWith('#') ? Engine.Color.Parse(text) : content.Settings<NamedColor>(text).Color).Rounded();

    public static OptionalColor Read(BinaryReader reader) =>
        new(reader.ReadBoolean(), new(reader.ReadByte(), reader.ReadByte(), reader.ReadByte(), reader.ReadByte()));

    /// <summary>
    /// Without a value the colour bytes are written too, in the order in which Read takes them.
    /// </summary>
    public void Write(BinaryWriter writer) => writer.Write([HasValue ? (byte)1 : (byte)0, Color.R, Color.G, Color.B, Color.A]);
}
