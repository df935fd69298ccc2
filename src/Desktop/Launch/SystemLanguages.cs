using static SDL.SDL3;

namespace Quarn.Desktop;

/// <summary>The user's languages, such as "pt-BR" or "sv", the favourite first. .NET has no culture data here.</summary>
public static class SystemLanguages
{
    public static IReadOnlyList<string> Ask() =>
        OperatingSystem.IsLinux() ? FromEnvironment(Environment.GetEnvironmentVariable) : AskSdl();

    /// <summary>On Linux: the favourites that LANGUAGE lists, then the first locale set. The plain "C" is no language.</summary>
    public static IReadOnlyList<string> FromEnvironment(Func<string, string?> variable)
    {
        var locales = new[] { "LC_ALL", "LC_MESSAGES", "LANG" }.Select(variable);
        var locale = locales.FirstOrDefault(text => !string.IsNullOrEmpty(text));
        return [.. $"{variable("LANGUAGE")}:{locale}".Split(':').Select(CodeOf).Except(["", "C", "POSIX"])];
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
