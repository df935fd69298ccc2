using System.Globalization;
using System.Text.Json;

namespace Quarn.Engine;

/// <summary>Small values by key. A value counts at once; the file is written by <see cref="Flush"/>.</summary>
public sealed class Preferences
{
    const string FileName = "preferences.json";

    readonly Folder folder;
    readonly SortedDictionary<string, string> values = new(StringComparer.Ordinal);
    Task writing = Task.CompletedTask;
    volatile bool isChanged, hasFailed;
    bool isUnread;

    public Preferences(Folder folder)
    {
        this.folder = folder;
        isUnread = !TryTake(folder.TryReadPatiently);
        if (isUnread) Log.Warning("Another program holds the preferences. They count as soon as they can be read.");
    }

    /// <summary>Nothing that was set lately has reached the disk.</summary>
    public bool IsFailing => hasFailed || isUnread;

    public bool Has(string key) => values.ContainsKey(key);

    public string GetText(string key, string otherwise = "") => values.GetValueOrDefault(key, otherwise);

    public int GetInt(string key, int otherwise = 0) => Get(key, otherwise);

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Set(string key, string value)
    {
        if (values.GetValueOrDefault(key) == value) return;

        values[key] = value;
        isChanged = true;
    }

    public void Delete(string key)
    {
        if (values.Remove(key)) isChanged = true;
    }

    /// <summary>Writes the file now. A failed write is tried again at the next call, and logged only once.</summary>
    public void Flush()
    {
        writing.Wait();
        FlushInBackground();
        writing.Wait();
    }

    /// <summary>Like <see cref="Flush"/>, but play goes on meanwhile: a disk may take longer than a step.</summary>
    public void FlushInBackground()
    {
        // A file that another program still holds is never written over.
        if (isUnread) isUnread = !TryTake(folder.TryRead);
        if (isUnread || !isChanged || !writing.IsCompleted) return;

        isChanged = false;
        var bytes = ToJson();
        writing = Task.Run(() => Write(bytes));
    }

    // False when the file can't be read now. What it holds replaces what was set meanwhile: mostly defaults.
    bool TryTake(Func<string, byte[]?> read)
    {
        try
        {
            if (read(FileName) is not { } bytes) return true;

            using var file = JsonDocument.Parse(bytes);
            foreach (var entry in file.RootElement.EnumerateObject()) values[entry.Name] = entry.Value.ToString();
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            Log.Warning($"The preferences are damaged and begin anew: {error.Message}");
        }
        catch (Exception error) when (Folder.IsOutOfReach(error))
        {
            return false;
        }
        return true;
    }

    // Catches every exception: not all disk failures are IOExceptions, and the next flush would throw what the task threw.
    void Write(byte[] bytes)
    {
        try
        {
            folder.Write(FileName, bytes);
            hasFailed = false;
        }
        catch (Exception error)
        {
            isChanged = true;
            if (!hasFailed) Log.Exception(error, "Writing the preferences");
            hasFailed = true;
        }
    }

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
