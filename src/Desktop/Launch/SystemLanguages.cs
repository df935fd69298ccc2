using static SDL.SDL3;

namespace Quarn.Desktop;

/// <summary>The user's languages, such as "pt-BR" or "sv", the favourite first. .NET has no culture data here.</summary>
public static class SystemLanguages
{
    public static IReadOnlyList<string> Ask() =>
        OperatingSystem.IsLinux() ? FromEnvironment(Environment.GetEnvironmentVariable) : AskSdl();

    /// <summary>As Linux programs read them: LANGUAGE lists favourites, unless the first locale set is the plain "C".</summary>
    public static IReadOnlyList<string> FromEnvironment(Func<string, string?> variable)
    {
        var locales = new[] { "LC_ALL", "LC_MESSAGES", "LANG" }.Select(variable);
        var locale = locales.FirstOrDefault(text => !string.IsNullOrEmpty(text));
        if (locale is null || CodeOf(locale) is "C" or "POSIX") return [];

        var favourites = variable("LANGUAGE")?.Split(':', StringSplitOptions.RemoveEmptyEntries) ?? [];
        return [.. favourites.Append(locale).Select(CodeOf).Distinct()];
    }

    // "de_AT.UTF-8@euro" is de-AT.
    static string CodeOf(string locale) => locale.Split('.', '@')[0].Replace('_', '-');

    static unsafe List<string> AskSdl()
    {
        int count;
        var locales = SDL_GetPreferredLocales(&count);
        if (locales is null) return [];

        List<string> languages = [];
        for (var i = 0; i < count; i++)
            languages.Add($"{PtrToStringUTF8(locales[i]->language)}-{PtrToStringUTF8(locales[i]->country)}".TrimEnd('-'));
        SDL_free(locales);
        return languages;
    }
}
