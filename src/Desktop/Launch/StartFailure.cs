using SDL;
using static SDL.SDL3;

namespace Quarn.Desktop;

/// <summary>The saved world is in use by another game.</summary>
sealed class RunningAlreadyException(Exception cause) : Exception(cause.Message, cause);

/// <summary>Says why the game does not start: in a small window for whoever clicked its icon, and in detail on the console.</summary>
static class StartFailure
{
    public static unsafe void Tell(Exception error, bool inWindow)
    {
        Console.Error.WriteLine(IsForeseen(error) ? error.Message : error);
        if (inWindow) SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, "Quarn", InPlainWords(error), null);
    }

    static bool IsForeseen(Exception error) =>
        error is RunningAlreadyException or MissingLibraryException or NoDisplayException or ContentException
            or IOException or UnauthorizedAccessException;

    static string InPlainWords(Exception error) => error switch
    {
        RunningAlreadyException => "Quarn is open already. Look for its window among the others.",
        MissingLibraryException => $"Quarn cannot start yet.\n\n{error.Message}",
        NoDisplayException => "Quarn cannot draw on this computer. A new driver for its graphics card may help.\n\n" + error.Message,
        ContentException => "Files of the game are missing or damaged. Please install Quarn again. "
            + "What was made in the game is kept elsewhere, and stays.\n\n" + error.Message,
        IOException or UnauthorizedAccessException => "Quarn cannot use the folder in which it keeps what was made in the game.\n\n"
            + error.Message,
        _ => "Something went wrong, and Quarn had to stop. Please start it again.\n\n" + error.Message,
    };
}
