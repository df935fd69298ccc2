namespace Quarn.Locations;

/// <summary>A colour, and how it is laid onto a pixel.</summary>
/// <param name="Alpha">From 0 to 255: how far a blend goes, or else the alpha that the pixel gets.</param>
public readonly record struct Ink(Color32 Color, bool Blends, float Alpha)
{
    public Color32 Over(Color32 old) => Blends
        ? new(Blend(old.R, Color.R), Blend(old.G, Color.G), Blend(old.B, Color.B), Blend(old.A, Color.A))
        : Color with { A = (byte)Alpha };

    byte Blend(byte from, byte to) => (byte)Maths.Lerp(from, to, Alpha / byte.MaxValue);
}
