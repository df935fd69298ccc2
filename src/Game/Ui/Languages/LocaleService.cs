namespace Quarn.Ui;

/// <summary>Chooses a language of the table for the device, and looks texts up in it.</summary>
public sealed class LocaleService(LocaleTable localizations)
{
    public const string DefaultLanguage = "en";

    string preferredLanguage = DefaultLanguage;

    /// <summary>With the game's own table, in the device's language.</summary>
    public LocaleService()
        : this(LocaleFileIO.ReadBinaryLocalization(Game.Content.Pack.Read($"texts/{LocaleFileIO.FileName}"))) =>
        UpdatePreferredLanguage(Game.Platform.Host.PreferredLanguages);

    public static LocaleService Instance => Game.State<LocaleService>();

    public LocaleTable Localizations => localizations;

    public string Language => OverrideLanguage ?? preferredLanguage;

    /// <summary>Takes the place of the device's. One that the table cannot serve counts as null.</summary>
    public string? OverrideLanguage { get; set => field = ExistingLanguageFromLanguage(value); }

    public string? OverrideLocale { get; set => field = value is "" ? null : value; }

    public static bool IsLanguageRTL(string language) => language.Split('-')[0] == "ar";

    /// <param name="deviceLanguages">The first that the table can serve is taken, else English.</param>
    public void UpdatePreferredLanguage(IEnumerable<string> deviceLanguages) =>
        preferredLanguage = deviceLanguages.Select(ExistingLanguageFromLanguage).OfType<string>().FirstOrDefault(DefaultLanguage);

    /// <summary>Drops parts from the end until the table has it: zh-TW is tried as zh-Hant-TW, zh-Hant and zh.</summary>
    public string? ExistingLanguageFromLanguage(string? language)
    {
        for (var code = InTableSpelling(language ?? ""); code != ""; code = code[..Math.Max(0, code.LastIndexOf('-'))])
            if (localizations.ContainsKey(code)) return code;
        return null;
    }

    /// <summary>In the given language or the current one, else in English, else null.</summary>
    public string? GetLocalizedString(string key, string? language = null) =>
        Find(key, string.IsNullOrEmpty(language) ? Language : ExistingLanguageFromLanguage(language))
        ?? Find(key, DefaultLanguage);

    static string InTableSpelling(string language) => language.Split('-') switch
    {
        ["zh", "HK" or "TW" or "MO"] => $"zh-Hant{language[2..]}",
        ["zh", "SG" or "CN"] => $"zh-Hans{language[2..]}",
        ["zh"] => "zh-Hans",
        ["yue", ..] => "zh-Hant", // Cantonese readers know its letters.
        ["in", ..] => $"id{language[2..]}", // Indonesian's old code.
        ["no" or "nn", ..] => "nb", // Norway's other codes.
        ["es", not "ES"] => "es-MX", // All of Latin America reads Mexico's Spanish sooner than Spain's,
        ["pt", not "BR"] => "pt-PT", // and Africa Portugal's Portuguese sooner than Brazil's.
        _ => language,
    };

    string? Find(string key, string? language) =>
        localizations.GetValueOrDefault(language ?? "")?.GetValueOrDefault(key) is { Length: > 0 } text ? text : null;
}
