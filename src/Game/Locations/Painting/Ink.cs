namespace Quarn.Locations;

/// <summary>A colour, and how it is laid onto a pixel.</summary>
/// <param name="Alpha">From 0 to 255: how far a blend goes, or else the alpha that the pixel gets.</param>
public readonly record struct Ink(Color32 Color, bool Blends, float Alpha)
{
    public Color32 Over(Color32 old) => Blends
        ? new(Blend(old.R, Color.R), Blend(old.G, Color.G), Blend(old.B, Color.B), Blend(old.A, Color.A))
        : Color with { A = (byte)Alpha };

    /// <summary>Raises the coat on a pixel, which is 1 where the ink covers the whole of it.</summary>
    public Color32 PartlyOver(Color32 old, float oldCoat, float coat)
    {
        var strength = Blends ? Alpha / byte.MaxValue : 1f;
        var share = strength * (coat - oldCoat) / (1f - strength * oldCoat);
        var goal = Blends ? Color : Color with { A = (byte)Alpha };
        return new(Mix(old.R, goal.R), Mix(old.G, goal.G), Mix(old.B, goal.B), Mix(old.A, goal.A));

        byte Mix(byte from, byte to) => (byte)MathF.Round(Maths.Lerp(from, to, share));
    }

    byte Blend(byte from, byte to) => (byte)Maths.Lerp(from, to, Alpha / byte.MaxValue);
}
