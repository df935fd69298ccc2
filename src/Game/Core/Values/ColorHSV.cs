namespace Quarn.Core;

/// <summary>Hue, saturation and value, each from 0 to 1.</summary>
public readonly record struct ColorHSV(float Hue, float Sat, float Val)
{
    const float WeightOfHue = 1.4f;

    public static ColorHSV From(Color color)
    {
        var (r, g, b, _) = color;
        var most = MathF.Max(r, MathF.Max(g, b));
        var spread = most - MathF.Min(r, MathF.Min(g, b));
        if (spread == 0f) return new(0f, 0f, most);

        var sixths = most == r ? (g - b) / spread : most == g ? 2f + (b - r) / spread : 4f + (r - g) / spread;
        return new(Maths.Repeat(sixths / 6f, 1f), spread / most, most);
    }

    /// <summary>Interpolates two colours; the hue goes the shorter way round.</summary>
    public static ColorHSV Lerp(ColorHSV a, ColorHSV b, float t) =>
        new(MathUtils.LerpWrap01(a.Hue, b.Hue, t), Maths.Lerp(a.Sat, b.Sat, t), Maths.Lerp(a.Val, b.Val, t));

    /// <summary>About how different two colours look.</summary>
    public static float HeuristicDistance(ColorHSV a, ColorHSV b) => MathF.Max(
        MathF.Abs(MathUtils.DeltaWrap01(a.Hue, b.Hue)) * WeightOfHue,
        MathF.Max(MathF.Abs(b.Sat - a.Sat), MathF.Abs(b.Val - a.Val)));

    public Color ToColor() => new(Channel(5f), Channel(3f), Channel(1f));

    float Channel(float sixthsAhead)
    {
        var place = Maths.Repeat(sixthsAhead + Hue * 6f, 6f);
        return Val * (1f - Sat * Maths.Clamp01(MathF.Min(place, 4f - place)));
    }
}
