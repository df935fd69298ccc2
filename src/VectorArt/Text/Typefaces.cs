using System.Collections.Concurrent;
using SkiaSharp;
using Topten.RichTextKit;

namespace Quarn.VectorArt;

/// <summary>
/// Chooses among the fonts that came with the game, then the system's.
/// For a letter that a font lacks it tries soft-looking ones first.
/// </summary>
sealed class Typefaces : FontMapper, ICharacterMatcher
{
    public const int NormalWeight = 400;
    public const int BoldWeight = 700;

    static readonly string[] Favourites = ["Noto Sans", "Noto Sans Arabic", "Noto Sans Thai", "WenQuanYi Micro Hei"];

    // Always the same object for a face: the shaper and the glyph shapes are kept by it.
    readonly ConcurrentDictionary<(string Family, int Weight), SKTypeface?> found = [];
    List<SKTypeface> brought = [];

    Typefaces() => FontFallback.CharacterMatcher = this;

    public static Typefaces Shared { get; } = new();

    /// <summary>Prefers the fonts in a folder to the system's. Call it before the first text is set.</summary>
    public void Bring(string folder) => brought =
        [.. Directory.EnumerateFiles(folder, "*.?t?").Order().Select(file => SKTypeface.FromFile(file)).OfType<SKTypeface>()];

    public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) =>
        (style.FontWeight == NormalWeight ? Find($"{style.FontFamily} Medium", NormalWeight) : null) // Thin strokes flicker.
        ?? Find(style.FontFamily, style.FontWeight)
        ?? Find(SKTypeface.Default.FamilyName, style.FontWeight)
        ?? SKTypeface.Default;

    public SKTypeface? MatchCharacter(
        string family, int weight, int width, SKFontStyleSlant slant, string[] languages, int character)
    {
        weight = weight < BoldWeight ? NormalWeight : BoldWeight;
        foreach (var favourite in Favourites)
            if (Find(favourite, weight) is { } face && Has(face, character)) return face;

        var other = SKFontManager.Default.MatchCharacter(family, weight, width, slant, languages, character);
        return other is null ? null : found.GetOrAdd((other.FamilyName, other.FontWeight), other);
    }

    static bool Has(SKTypeface face, int character)
    {
        using var font = new SKFont(face);
        return font.ContainsGlyph(character);
    }

    SKTypeface? Find(string family, int weight) => found.GetOrAdd((family, weight), wanted =>
    {
        var own = brought.Where(face => face.FamilyName == wanted.Family)
            .MinBy(face => Math.Abs(face.FontWeight - wanted.Weight));
        if (own is not null) return own;

        using var styles = SKFontManager.Default.GetFontStyles(wanted.Family);
        using var style = new SKFontStyle(wanted.Weight, (int)SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);
        return styles.Count > 0 ? styles.CreateTypeface(style) : null;
    });
}
