using static SDL.SDL3;

namespace Quarn.Desktop;

/// <summary>Asks SDL for the user's languages: .NET runs without its culture data here, and knows none.</summary>
static class SystemLanguages
{
    /// <summary>The user's languages, such as "pt-BR" or "sv", the favourite first.</summary>
    public static unsafe IReadOnlyList<string> Ask()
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
