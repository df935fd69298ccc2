using System.Globalization;
using System.Text.Json;

namespace Quarn.Engine;

/// <summary>Small values by key. A value counts at once; the file follows on <see cref="Flush"/>.</summary>
public sealed class Preferences
{
    const string FileName = "preferences.json";

    readonly Folder folder;
    readonly SortedDictionary<string, string> values = new(StringComparer.Ordinal);
    bool isChanged;
    bool hasComplained;

    public Preferences(Folder folder)
    {
        this.folder = folder;
        try
        {
            if (folder.TryRead(FileName) is not { } bytes) return;

            using var file = JsonDocument.Parse(bytes);
            foreach (var entry in file.RootElement.EnumerateObject()) values[entry.Name] = entry.Value.ToString();
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException || IsFileTrouble(error))
        {
            Log.Warning($"The preferences cannot be read and begin anew: {error.Message}");
        }
    }

    public bool Has(string key) => values.ContainsKey(key);

    public string GetText(string key, string otherwise = "") => values.GetValueOrDefault(key, otherwise);

    public int GetInt(string key, int otherwise = 0) => Get(key, otherwise);

    public float GetFloat(string key, float otherwise = 0f) => Get(key, otherwise);

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Set(string key, float value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Set(string key, string value)
    {
        isChanged |= values.GetValueOrDefault(key) != value;
        values[key] = value;
    }

    public void Delete(string key) => isChanged |= values.Remove(key);

    /// <summary>Writes the file. A failed write is tried again at the next call, and logged only once.</summary>
    public void Flush()
    {
        if (!isChanged) return;

        try
        {
            folder.Write(FileName, ToJson());
            isChanged = hasComplained = false;
        }
        catch (Exception error) when (IsFileTrouble(error))
        {
            if (!hasComplained) Log.Exception(error, "Writing the preferences");
            hasComplained = true;
        }
    }

    static bool IsFileTrouble(Exception error) => error is IOException or UnauthorizedAccessException;

    byte[] ToJson()
    {
        using var bytes = new MemoryStream();
        using (var json = new Utf8JsonWriter(bytes, new() { Indented = true }))
        {
            json.WriteStartObject();
            foreach (var (key, value) in values) json.WriteString(key, value);
            json.WriteEndObject();
        }
        return bytes.ToArray();
    }

    T Get<T>(string key, T otherwise) where T : struct, IParsable<T> =>
        T.TryParse(values.GetValueOrDefault(key), CultureInfo.InvariantCulture, out var value) ? value : otherwise;
}
