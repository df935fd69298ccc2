using System.Globalization;

namespace Quarn.Ui;

/// <summary>The game's texts in the player's language. They are in reading order, fit to be filled in and cut.</summary>
/// <remarks>Where a text is measured, a font size is the size of an em, in the same unit as widths and rectangles.</remarks>
public static class Locale
{
    static LocaleService Service => LocaleService.Instance;

    public static string GetLanguage() => Service.Language;

    public static bool IsCurrentLanguageRTL() => LocaleService.IsLanguageRTL(GetLanguage());

    /// <summary>Language and region, such as "pt-BR", whether or not the game has texts for it.</summary>
    public static string GetLocale() => Service.OverrideLocale ?? Game.Platform.Host.PreferredLanguages.FirstOrDefault("");

    public static string? GetOverrideLanguage() => Service.OverrideLanguage;

    public static void SetOverrideLanguage(string? language) => Service.OverrideLanguage = language;

    public static string? GetOverrideLocale() => Service.OverrideLocale;

    public static void SetOverrideLocale(string? locale) => Service.OverrideLocale = locale;

    /// <summary>
    /// The usual font lacks the letters of Russian and Japanese. Their whole texts are set in one that has them,
    /// so that a Latin name among them looks the same.
    /// </summary>
    public static Font FontFor(Font font) => GetLanguage() switch
    {
        "ja" => font with { Family = "M PLUS 1" },
        "ru" => font with { Family = "Noto Sans" },
        _ => font,
    };

    /// <summary>A key that the language lacks gives the English text, else the default, else the key itself.</summary>
    public static string GetLocalizedString(string key, string? defaultValue = null, string? language = null) =>
        Service.GetLocalizedString(key, language) ?? (string.IsNullOrEmpty(defaultValue) ? key : defaultValue);

    /// <summary>Fills in {0}, {1} and so on.</summary>
    public static string GetLocalizedStringWithFormat(string key, string? defaultValue, params object[] values) =>
        string.Format(CultureInfo.InvariantCulture, GetLocalizedString(key, defaultValue), values);

    public static string GetStringConstrainedToWidth(string text, TextStyle font, float fontSize, float width) =>
        fontSize > 0f ? TextCuts.Wrap(text, font, width / fontSize) : text;

    public static string GetLocalizedStringConstrainedToWidth(
        string key, string? defaultValue, TextStyle font, int fontSize, float width) =>
        GetStringConstrainedToWidth(GetLocalizedString(key, defaultValue), font, fontSize, width);

    /// <summary>Broken into lines for the size that <see cref="BestFitFontSizeForLocalizedText"/> gives.</summary>
    public static string GetLocalizedStringConstrainedToAutoresizedRect(
        string key, string? defaultValue, TextStyle font, (int Min, int Max) fontSizeLimits, Vector2 rect)
    {
        var text = GetLocalizedString(key, defaultValue);
        return GetStringConstrainedToWidth(text, font, BestFitFontSizeForText(text, font, fontSizeLimits, rect), rect.X);
    }

    public static int BestFitFontSizeForLocalizedText(
        string key, string? defaultValue, TextStyle font, (int Min, int Max) fontSizeLimits, Vector2 rect) =>
        BestFitFontSizeForText(GetLocalizedString(key, defaultValue), font, fontSizeLimits, rect);

    /// <summary>The largest size at which the text, broken into lines, fits the rectangle; the smallest if none does.</summary>
    public static int BestFitFontSizeForText(string text, TextStyle font, (int Min, int Max) fontSizeLimits, Vector2 rect)
    {
        var (fits, tooLarge) = (fontSizeLimits.Min, fontSizeLimits.Max + 1);
        while (tooLarge - fits > 1)
        {
            var size = (fits + tooLarge) / 2;
            var broken = GetStringConstrainedToWidth(text, font, size, rect.X);
            if (HeightOfTextWithFontSize(broken, font, size) <= rect.Y) fits = size;
            else tooLarge = size;
        }
        return fits;
    }

    /// <summary>In whole units for each line, and one to spare.</summary>
    public static float HeightOfTextWithFontSize(string text, TextStyle font, float fontSize) =>
        MathF.Ceiling(fontSize * font.Font.LineHeight * font.LineSpacing) * (text.Count('\n') + 1) + 1f;

    public static Vector2 CalculateTextDimensions(string text, TextStyle font, float fontSize) =>
        text == "" ? Vector2.Zero : new TextLayout(text, font).Box.Size * fontSize;

    internal static void CheckKey(string key, Action<string> complain)
    {
        if (Service.GetLocalizedString(key) is null) complain($"\"{key}\" is not among the keys in content/texts.");
    }
}
