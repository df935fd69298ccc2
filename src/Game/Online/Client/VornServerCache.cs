/*
 * Stores each answer under the MD5 of its request identifier, wrapped in an entry that also holds
 * the identifier, the time and a format version. Reading goes from FileOf through ParseObject to
 * Read, which checks version, identifier and age before it unwraps the answer. Writes and
 * deletions go through Change, which logs a folder out of reach instead of throwing.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Quarn.Online;

/// <summary>Keeps the game server's good answers, one small file for each request. Whatever goes wrong is only a miss.</summary>
public static class VornServerCache
{
    public const string FolderName = "cache/VornServerCache";

    /// <summary>
    /// Changing it turns the entries already stored into misses.
    /// </summary>
    const int CacheVersion = 1;

    static Folder Data => Game.Platform.Data;

    /// <summary>Seconds since the year 1 began, in UTC.</summary>
    static double Now => (double)Game.Time.Utc.Ticks / TimeSpan.TicksPerSecond;

    public static void CacheJSONResponse(string requestString, JsonObject json)
    {
        // Read looks these members up by name, so a renamed one must change there too. The answer
        // is kept as text inside the entry, and is therefore parsed separately when read.
        var entry = new { cachedJSON = json.ToJsonString(), requestString, timestamp = Now, cacheVersion = CacheVersion };
        Change(() => Data.Write(FileOf(requestString), JsonSerializer.SerializeToUtf8Bytes(entry)));
    }

    /// <param name="useCacheMaxAge">In seconds; below 0 any age will do.</param>
    public static JsonObject? GetCachedJSONResponse(string requestString, int useCacheMaxAge)
    {
        // A damaged entry throws a JsonException from ParseObject or RequiredValue and ends here
        // as a miss with a warning; a missing file is a miss without one.
        try
        {
            return Data.TryRead(FileOf(requestString)) is { } file
                ? Read(ParseObject(Encoding.UTF8.GetString(file)), requestString, useCacheMaxAge)
                : null;
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Failed to get cached json for requestString {requestString} because of error {error.Message}");
            return null;
        }
    }

    public static void ClearCache(string requestString) => Change(() => Data.Delete(FileOf(requestString)));

    public static void ClearAllCaches() => Change(() => Data.Delete(FolderName));

    static JsonObject? Read(JsonObject entry, string requestString, int maxAge)
    {
        if (entry.RequiredValue<int>("cacheVersion") != CacheVersion) return null;

        if (entry.RequiredValue<string>("requestString") is var stored && stored != requestString)
        {
            Log.Warning($"Seems to be a hash collision between {requestString} and {stored}. The caching will work poorly");
            return null;
        }

        // An entry from the future, after the clock was set back, would otherwise stay fresh until then.
        var isFresh = maxAge < 0 || Math.Abs(Now - entry.RequiredValue<double>("timestamp")) <= maxAge;
        // With a maxAge of 3600, an entry 3600 seconds old still counts and one of 3601 does not.
        return isFresh ? ParseObject(entry.RequiredValue<string>("cachedJSON") ?? "") : null;
    }

    static JsonObject ParseObject(string text) =>
        JsonExtensions.TryParseObject(text, out var parsed, out var problem) ? parsed : throw new JsonException(problem);

    /// <summary>
    /// An identifier holds slashes and may be long, while its hash always makes a name of 32 hex
    /// digits.
    /// </summary>
    static string FileOf(string requestString) =>
        $"{FolderName}/{Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(requestString)))}.json";

    static void Change(Action change)
    {
        try
        {
            change();
        }
        catch (Exception error) when (Folder.IsOutOfReach(error))
        {
            Log.Warning($"The cache of the server's answers cannot be changed: {error.Message}");
        }
    }
}
