using System.Text.Json;

namespace Quarn.Online;

/// <summary>Notes by key that outlast the run, for hunting a fault that shows only long after its cause.</summary>
public sealed class Diagnostics
{
    const string PreferenceKey = "diagnostics";
    const int MostPerKey = 20;

    Dictionary<string, List<string>>? savedDiagnosticStrings; // Null until somebody has used them.

    static Diagnostics Instance => Game.State<Diagnostics>();

    static Dictionary<string, List<string>> Table => Instance.savedDiagnosticStrings ??= Load();

    /// <summary>Adds a note, in memory only until <see cref="Save"/>.</summary>
    public static void SaveDiagnosticsString(string key, string diagnosticString)
    {
        var notes = Table.GetValueOrDefault(key) ?? (Table[key] = []);
        if (!notes.Contains(diagnosticString)) notes.Add(diagnosticString);
        if (notes.Count > MostPerKey) notes.RemoveAt(0);
    }

    public static bool TryGetDiagnosticsString(string key, out IReadOnlyList<string> notes)
    {
        notes = Table.GetValueOrDefault(key) ?? [];
        return notes.Count > 0;
    }

    public static void Save()
    {
        if (Instance.savedDiagnosticStrings is { } table) Game.Preferences.Set(PreferenceKey, JsonSerializer.Serialize(table));
    }

    /// <summary>Removes every key that begins with one of these.</summary>
    public static void RemoveLegacyDiagnosticPaths(params string[] paths)
    {
        var wasLoaded = Instance.savedDiagnosticStrings is not null;
        foreach (var key in Table.Keys.Where(key => paths.Any(path => key.StartsWith(path, StringComparison.Ordinal))).ToList())
            Table.Remove(key);
        Save();
        if (!wasLoaded) Instance.savedDiagnosticStrings = null;
    }

    static Dictionary<string, List<string>> Load()
    {
        try
        {
            var json = Game.Preferences.GetText(PreferenceKey, "{}");
            return JsonSerializer.Deserialize<Dictionary<string, List<string>>>(json) ?? [];
        }
        catch (JsonException)
        {
            return [];
        }
    }
}
