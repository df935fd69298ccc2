namespace Quarn.Qa;

/// <summary>Cuts the log's texts down to what a view can show.</summary>
public static class LogText
{
    const string Bullet = "• ";
    const int MostLettersInARow = 100;
    const int MostLetters = 2000;

    public static string Headline(LogEntry entry) => Cut(TextCuts.FirstLines(entry.Message, 1), MostLettersInARow);

    /// <summary>The whole message, and below it the stack trace with a bullet before each line.</summary>
    public static string Details(LogEntry entry) => Cut(
        entry.StackTrace is { } trace
            ? $"{entry.Message}\n{Bullet}{trace.TrimEnd('\r', '\n').Replace("\n", $"\n{Bullet}")}"
            : entry.Message,
        MostLetters);

    static string Cut(string text, int length) => text.Length > length ? $"{text[..length]}…" : text;
}
