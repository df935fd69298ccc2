using Quarn.Ui;
using Quarn.VectorArt;
using SDL;
using static SDL.SDL3;

namespace Quarn.Desktop;

/// <summary>A small window of the system's own, for what must be said when the game cannot show it.</summary>
public static class MessageWindow
{
    const float EmsInALine = 28f; // Not every system breaks the lines of such a window.
    const char LastWesternLetter = 'ÿ';

    // Linux shows these windows with zenity. Without it, they can write only the letters of Western Europe.
    static bool WritesAllLetters => !OperatingSystem.IsLinux()
        || (Environment.GetEnvironmentVariable("PATH") ?? "").Split(':').Any(folder => File.Exists(Path.Join(folder, "zenity")));

    internal static unsafe void Show(SDL_MessageBoxFlags kind, string text) =>
        SDL_ShowSimpleMessageBox(kind, "Quarn", text, null);

    /// <summary>A text of the game in the user's language, or in English where the window could not write that.</summary>
    public static string TextFor(string key, LocaleService texts) => TextFor(key, texts, WritesAllLetters);

    public static string TextFor(string key, LocaleService texts, bool writesAllLetters)
    {
        var text = texts.GetLocalizedString(key) ?? key;
        if (!writesAllLetters)
        {
            if (text.Any(letter => char.IsLetter(letter) && letter > LastWesternLetter))
                text = texts.GetLocalizedString(key, LocaleService.DefaultLanguage)!;
            text = text.Replace('’', '\'');
        }

        // These marks say where a line may break, and some windows draw them as boxes.
        return TextCuts.Wrap(text, new(), EmsInALine).Replace("\u200B", "").Replace("\u2060", "");
    }
}
