/*
 * Keeps each uploaded world as two JSON files under one random id: its full text, and a short
 * entry with what the list shows. Add writes both and List reads just the entries, while Find and
 * TryRemove first ask Has, which takes the entry as the sign that the world exists. Nothing is
 * cached here, so each call goes to the folder.
 */
using System.Text;
using System.Text.Json.Nodes;

namespace Quarn.Server;

/// <summary>The worlds that the developers' tool has uploaded. Each has a file, and a small one for the list.</summary>
sealed class SavedWorlds(Folder folder)
{
    const string Entries = "entries", Worlds = "worlds";
    const int IdLength = 12;

    /// <summary>The newest first.</summary>
    public IEnumerable<JsonNode> List() =>
        folder.List(Entries).Select(name => JsonNode.Parse(folder.Read(name))!).OrderByDescending(entry => (long?)entry["ts"]);

    /// <returns>Its entry in the list.</returns>
    public JsonObject Add(JsonObject world, DateTimeOffset now)
    {
        var id = $"{Guid.NewGuid():n}"[..IdLength];
        JsonObject entry = new()
        {
            ["id"] = id,
            ["ts"] = now.ToUnixTimeMilliseconds(),
            ["title"] = (string?)world["title"],
            ["apptitle"] = (string?)world["apptitle"],
            ["apps"] = new JsonArray(new JsonObject { ["title"] = (string?)world["apptitle"] }),
            ["binaryVersionNumber"] = (int?)world["binaryVersionNumber"] ?? 0,
            ["buildversion"] = (string?)world["versionNumber"],
        };
        // The text goes first and its entry last, so that a failure between the two leaves no
        // entry without a world. TryRemove deletes in the opposite order for the same reason.
        folder.Write($"{Worlds}/{id}.json", Encoding.UTF8.GetBytes(world.ToJsonString()));
        folder.Write($"{Entries}/{id}.json", Encoding.UTF8.GetBytes(entry.ToJsonString()));
        return entry;
    }

    public string? Find(string id) => Has(id) ? Encoding.UTF8.GetString(folder.Read($"{Worlds}/{id}.json")) : null;

    public bool TryRemove(string id)
    {
        if (!Has(id)) return false;

        folder.Delete($"{Entries}/{id}.json");
        folder.Delete($"{Worlds}/{id}.json");
        return true;
    }

    /// <summary>
    /// The id becomes part of a file path, and hexadecimal digits alone can hold no slash or dot
    /// that would lead to another folder.
    /// </summary>
    bool Has(string id) => id.All(char.IsAsciiHexDigit) && folder.Exists($"{Entries}/{id}.json");
}
