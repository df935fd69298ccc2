using Quarn.Engine;

namespace Quarn.Host;

/// <summary>The desktop as the game's host. Nothing leaves the machine: events only go into the log.</summary>
public sealed class DesktopHost(Func<IReadOnlyList<string>>? askLanguages = null) : IHost
{
    readonly long memoryBytes = GC.GetGCMemoryInfo().TotalAvailableMemoryBytes;

    public Action<string>? Clipboard { get; init; }

    public Action<Uri>? Browser { get; init; }

    public int? SystemMemoryMegabytes => memoryBytes > 0 ? (int)(memoryBytes >> 20) : null;

    /// <summary>A desktop sends no warning when memory runs low, so the game keeps to a quarter of it.</summary>
    public long? MemoryLimitBytes => memoryBytes > 0 ? memoryBytes / 4 : null;

    public IReadOnlyList<string> PreferredLanguages => askLanguages?.Invoke() ?? [];

    public void TrackEvent(string name, params ReadOnlySpan<(string Key, object? Value)> parameters)
    {
        var details = parameters.ToArray().Select(parameter => $"{parameter.Key} = {parameter.Value}");
        Log.Info(parameters.IsEmpty ? name : $"{name}: {string.Join(", ", details)}");
    }

    public void SendCrashDetails(string details) => Log.Info($"Crash details: {details}");

    public void CopyToClipboard(string text) => Clipboard?.Invoke(text);

    public void OpenAddress(Uri address) => Browser?.Invoke(address);
}
