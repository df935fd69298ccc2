/*
 * Stands in for the platform around the game and records its calls, so that a test can read them
 * afterwards.
 */
namespace Quarn.Tests;

/// <summary>A host that keeps all that the game reports to it.</summary>
public sealed class ListeningHost : IHost
{
    public int? SystemMemoryMegabytes { get; init; }

    public long? MemoryLimitBytes { get; init; }

    public List<(string Name, OrderedDictionary<string, object?> Parameters)> Events { get; } = [];

    public List<string> CrashDetails { get; } = [];

    public string? Clipboard { get; private set; }

    public List<Uri> Opened { get; } = [];

    /// <summary>Runs at every report, to make it fail.</summary>
    public Action? OnReport { get; set; }

    /// <summary>
    /// OnReport runs first, so a report that it makes fail leaves no entry. The span is copied to
    /// an array because LINQ cannot go over a span, and a key given twice throws.
    /// </summary>
    public void TrackEvent(string name, params ReadOnlySpan<(string Key, object? Value)> parameters)
    {
        OnReport?.Invoke();
        Events.Add((name, new(parameters.ToArray().Select(each => KeyValuePair.Create(each.Key, each.Value)))));
    }

    public void CopyToClipboard(string text) => Clipboard = text;

    public void OpenAddress(Uri address) => Opened.Add(address);

    public void SendCrashDetails(string details)
    {
        OnReport?.Invoke();
        CrashDetails.Add(details);
    }
}
