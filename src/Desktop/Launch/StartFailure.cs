using Quarn.Places;
using Quarn.Ui;
using SDL;

namespace Quarn.Desktop;

/// <summary>The saved world is in use by another game.</summary>
sealed class RunningAlreadyException(Exception cause) : Exception(cause.Message, cause);

/// <summary>Says why the game does not start: in a small window for whoever clicked its icon, in detail on the console.</summary>
static class StartFailure
{
    public static void Tell(Exception error, bool inWindow)
    {
        Console.Error.WriteLine(IsForeseen(error) ? error.Message : error);
        if (inWindow) MessageWindow.Show(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, InPlainWords(error));
    }

    static bool IsForeseen(Exception error) =>
        error is RunningAlreadyException or NewerWorldException or MissingLibraryException or NoDisplayException
            or ContentException or IOException or UnauthorizedAccessException;

    static string InPlainWords(Exception error) => error switch
    {
        RunningAlreadyException => Translated("START_OPEN_ALREADY"),
        NewerWorldException => Translated("START_NEWER_GAME"),
        MissingLibraryException => $"Quarn cannot start yet.\n\n{error.Message}",
        NoDisplayException => $"{Translated("START_NO_GRAPHICS")}\n\n{error.Message}",
        ContentException => "Files of the game are missing or damaged. Please install Quarn again. "
            + "What was made in the game is kept elsewhere, and stays.\n\n" + error.Message,
        IOException or UnauthorizedAccessException => $"{Translated("START_NO_FOLDER")}\n\n{error.Message}",
        _ => "Something went wrong, and Quarn had to stop. Please start it again.\n\n" + error.Message,
    };

    // No game runs that could be asked, and the content may be at fault itself.
    static string Translated(string key)
    {
        try
        {
            var table = Installation.OpenContent().Read($"texts/{LocaleFileIO.FileName}");
            var texts = new LocaleService(LocaleFileIO.ReadBinaryLocalization(table));
            texts.UpdatePreferredLanguage(SystemLanguages.Ask());
            return MessageWindow.TextFor(key, texts);
        }
        catch (Exception)
        {
            return "Quarn cannot start.";
        }
    }
}
