namespace Quarn.Engine;

public enum LogLevel { Error = 0, Assertion = 1, Warning = 2, Message = 3, Exception = 4 }

public readonly record struct LogEntry(LogLevel Level, string Message, string? StackTrace)
{
    public bool IsError => Level is LogLevel.Error or LogLevel.Assertion or LogLevel.Exception;

    public override string ToString() => StackTrace is null ? $"{Level}: {Message}" : $"{Level}: {Message}\n{StackTrace}";
}

/// <summary>The log of messages, warnings and errors. It stores nothing itself: listeners do.</summary>
public static class Log
{
    /// <summary>Raised on the thread that wrote the entry.</summary>
    public static event Action<LogEntry>? Written;

    public static void Info(string message) => Written?.Invoke(new(LogLevel.Message, message, null));

    public static void Warning(string message) => Written?.Invoke(new(LogLevel.Warning, message, null));

    public static void Error(string message, bool withStackTrace = true) =>
        Written?.Invoke(new(LogLevel.Error, message, withStackTrace ? Environment.StackTrace : null));

    /// <param name="where">What was being done, or the path of the node that failed.</param>
    public static void Exception(Exception error, string where) =>
        Written?.Invoke(new(LogLevel.Exception, $"{where}: {error.Message}", error.ToString()));
}
