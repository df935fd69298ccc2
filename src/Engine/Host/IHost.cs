namespace Quarn.Engine;

/// <summary>What the app around the game knows and does for it. No call fails; without an answer the result is empty.</summary>
public interface IHost
{
    /// <summary>Null when the device does not say.</summary>
    int? SystemMemoryMegabytes { get; }

    /// <summary>The most memory that the game should hold before it tidies up unasked; null for no limit.</summary>
    long? MemoryLimitBytes { get; }

    /// <summary>The user's languages as they are now, the favourite first: "pt-BR", "sv".</summary>
    IReadOnlyList<string> PreferredLanguages => [];

    void TrackEvent(string name, params ReadOnlySpan<(string Key, object? Value)> parameters);

    /// <summary>One text of the report on an error: its message, its stack trace, or what led to it.</summary>
    void SendCrashDetails(string details);

    void CopyToClipboard(string text) { }

    /// <summary>Opens an http or https address outside the game.</summary>
    void OpenAddress(Uri address) { }
}

/// <summary>For tests and tools: knows nothing and tells nobody.</summary>
public sealed class NoHost : IHost
{
    public int? SystemMemoryMegabytes => null;

    public long? MemoryLimitBytes => null;

    public void TrackEvent(string name, params ReadOnlySpan<(string Key, object? Value)> parameters) { }

    public void SendCrashDetails(string details) { }
}
