/*
 * Keeps a colour as four floats for calculating, or as four bytes. Bytes become floats implicitly;
 * the way back is a cast, which clamps and loses fractions. Sums and products are not clamped, so
 * channels can leave 0 to 1 until that cast.
 */
using System.Globalization;

namespace Quarn.Engine;

/// <summary>Channels from 0 to 1. Content writes "#RRGGBB", "#RRGGBBAA" or [r, g, b, a].</summary>
public readonly record struct Color(float R, float G, float B, float A = 1f)
{
    public static Color White => new(1f, 1f, 1f);

    public static Color Black => new(0f, 0f, 0f);

    /// <summary>
    /// Alpha is 0 too, since default skips the constructor and its A = 1.
    /// </summary>
    public static Color Clear => default;

    public Vector4 Channels => new(R, G, B, A);

    public static Color From(Vector4 channels) => new(channels.X, channels.Y, channels.Z, channels.W);

    public static Color Parse(string text)
    {
        // Six digits are padded with FF, so a missing alpha means opaque: "#FF8000" is read as
        // FF8000FF, which gives 255, 128, 0 and 255.
        if (text is not ['#', ..] || text.Length is not (7 or 9)
            || !uint.TryParse(text[1..].PadRight(8, 'F'), NumberStyles.AllowHexSpecifier, null, out var bits))
            throw new ContentException($"\"{text}\" is no colour. Write \"#RRGGBB\" or \"#RRGGBBAA\".");

        return new Color32((byte)(bits >> 24), (byte)(bits >> 16), (byte)(bits >> 8), (byte)bits);
    }

    public static Color Lerp(Color from, Color to, float t) => From(Vector4.Lerp(from.Channels, to.Channels, Maths.Clamp01(t)));

    public static Color operator +(Color a, Color b) => From(a.Channels + b.Channels);

    public static Color operator *(Color a, Color b) => From(a.Channels * b.Channels);

    public static Color operator *(Color color, float factor) => From(color.Channels * factor);
}

/// <summary>A colour as four bytes. Content writes it like a <see cref="Color"/>.</summary>
public readonly record struct Color32(byte R, byte G, byte B, byte A = 255)
{
    public static implicit operator Color(Color32 color) => new(color.R / 255f, color.G / 255f, color.B / 255f, color.A / 255f);

    public static explicit operator Color32(Color color) =>
        new(ToByte(color.R), ToByte(color.G), ToByte(color.B), ToByte(color.A));

    /// <summary>
    /// Cuts the fraction off instead of rounding: 0.5 gives 127.
    /// </summary>
    static byte ToByte(float channel) => (byte)(Maths.Clamp01(channel) * 255f);
}
