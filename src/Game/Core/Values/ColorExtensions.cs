namespace Quarn.Core;

public static class ColorExtensions
{
    public static Color WithAlpha(this Color color, float alpha) => color with { A = alpha };

    /// <summary>Rounds to the nearest bytes, whereas the plain cast truncates.</summary>
    public static Color32 Rounded(this Color color) => (Color32)Color.From(color.Channels + new Vector4(0.5f / 255f));

    /// <summary>The colour as "RRGGBB".</summary>
    public static string ToHex(this Color color) => ToHexWithAlpha(color)[..6];

    static string ToHexWithAlpha(Color color)
    {
        var (r, g, b, a) = (Color32)color;
        return Convert.ToHexString([r, g, b, a]);
    }
}
