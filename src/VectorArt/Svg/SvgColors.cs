/*
 * Turns the text of a colour into a packed Rgba value. Parse picks a reader by how the text
 * begins; a reader returns null for a form it doesn't know, and Parse turns that into an
 * SvgException that blames the element.
 */
using System.Globalization;
using System.Xml.Linq;

namespace Quarn.VectorArt;

/// <summary>Reads colours: "#F80", "#FF8800", either with alpha, "rgb(255, 136, 0)", "rgba(...)" and names.</summary>
static class SvgColors
{
    public static uint Parse(string text, XElement element) =>
        (text.StartsWith('#') ? Hexadecimal(text[1..]) : text.StartsWith("rgb") ? Channels(text, element) : Named(text))
        ?? throw new SvgException(element, $"has \"{text}\" where a colour like #E8665C is expected.");

    static uint? Hexadecimal(string digits)
    {
        // "F80" doubles to "FF8800", then gains "FF" to be opaque: red 255, green 136, blue 0,
        // alpha 255.
        if (digits.Length is 3 or 4) digits = string.Concat(digits.Select(digit => $"{digit}{digit}"));
        if (digits.Length == 6) digits += "FF";

        return digits.Length == 8 && uint.TryParse(digits, NumberStyles.AllowHexSpecifier, null, out var color)
            ? Rgba.Pack((byte)(color >> 24), (byte)(color >> 16), (byte)(color >> 8), (byte)color)
            : null;
    }

    static uint? Channels(string text, XElement element)
    {
        var parts = text.Split(['(', ')', ',', ' ', '/'], StringSplitOptions.RemoveEmptyEntries);
        if (parts.Length is not (4 or 5)) return null;

        var alpha = parts.Length == 5 ? SvgNumbers.Fraction(parts[4], element) : 1;
        return Rgba.Pack(new Vector4(Channel(parts[1]), Channel(parts[2]), Channel(parts[3]), alpha * byte.MaxValue));

        // "50%" gives 0.5 * 255 = 127.5, while "136" stays 136. Pack rounds and clamps afterwards.
        float Channel(string part) => SvgNumbers.Fraction(part, element) * (part.EndsWith('%') ? byte.MaxValue : 1);
    }

    /// <summary>
    /// .NET knows only the spelling "gray". System colours are refused because they differ between
    /// machines.
    /// </summary>
    static uint? Named(string name) =>
        System.Drawing.Color.FromName(name.Replace("grey", "gray")) is { IsKnownColor: true, IsSystemColor: false } color
            ? Rgba.Pack(color.R, color.G, color.B, color.A)
            : null;
}
