/*
 * Builds a new dictionary on each call, in layers of which a later one overwrites the same key:
 * parsed defaults, season and weekday flags, then the entries of a local JSON file. The file thus
 * has the last word, even over today's season. If it cannot be read or parsed, the layers beneath
 * stand as they are.
 */
using System.Text;
using System.Text.Json;

namespace Quarn.Online;

/// <summary>The desktop's remote values: the product's defaults, over them season and weekday, then a local file's.</summary>
public static class HostRemoteConfigs
{
    /// <summary>A JSON object of keys and values, in the data folder.</summary>
    public const string FileName = "remote-config.json";

    public static Dictionary<string, object> Get()
    {
        var product = PlaysetPlugin.CurrentApp.Product;
        var values = product.RemoteConfigs.ToDictionary(entry => entry.Key, entry => entry.Parse(entry.DefaultValue));
        // Neither dates nor file add anything here: RemoteConfigManager.TryGetValue takes an empty
        // dictionary to mean that everything is off.
        if (values.Count == 0) return values;

        var running = SeasonOn(Game.Time.Local, product.Seasons);
        foreach (var season in product.Seasons) values[season.Key] = season.Key == running;
        foreach (var weekday in product.Weekdays) values[weekday.Key] = weekday.Day == Game.Time.Local.DayOfWeek;
        LayFileOver(values);
        return values;
    }

    // Before the year's first season has begun, the last of the year before is still on.
    static string? SeasonOn(DateTime date, List<SeasonStart> seasons)
    {
        var inOrder = seasons.OrderBy(season => (season.Month, season.Day)).ToList();
        // With starts on 1 March and 1 December, 15 January finds none begun: FindLast gives a
        // default struct, whose Key is null, and December's is taken. Without seasons both keys
        // are null.
        return inOrder.FindLast(season => (season.Month, season.Day).CompareTo((date.Month, date.Day)) <= 0).Key
            ?? inOrder.LastOrDefault().Key;
    }

    static void LayFileOver(Dictionary<string, object> values)
    {
        if (ReadFile() is not { } text) return;
        if (!JsonExtensions.TryParseObject(text, out var file, out var problem))
        {
            Log.Warning($"{FileName} is {problem}, and is ignored.");
            return;
        }

        foreach (var (key, value) in file)
        {
            // A null, an array or an object matches no case and leaves the value beneath. The kind
            // in the file decides the type, not the product's entry.
            switch (value?.GetValueKind())
            {
                case JsonValueKind.True or JsonValueKind.False: values[key] = (bool)value; break;
                case JsonValueKind.Number: values[key] = (double)value; break;
                case JsonValueKind.String: values[key] = (string)value!; break;
            }
        }
    }

    static string? ReadFile()
    {
        try
        {
            // GetString keeps a byte order mark, which a JSON parser would reject.
            return Game.Platform.Data.TryRead(FileName) is { } bytes ? Encoding.UTF8.GetString(bytes).TrimStart('\uFEFF') : null;
        }
        catch (Exception error) when (Folder.IsOutOfReach(error))
        {
            Log.Warning($"{FileName} cannot be read: {error.Message}");
            return null;
        }
    }
}
