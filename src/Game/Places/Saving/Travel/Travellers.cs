using System.Text;

namespace Quarn.Places;

/// <summary>The list that the build makes for each place: all its things that are made from their records.</summary>
public static class Travellers
{
    /// <summary>Null for parts, and for things that are built with their place, made in play or gone from the content.</summary>
    public static Traveller? FindTraveller(this IDcomponent id) =>
        id.OriginalScene is { } title && LinesOf(title).TryGetValue(id.SceneID, out var line) ? Parse(title, line) : null;

    /// <param name="path">As the scene's author wrote it.</param>
    internal static IDcomponent? FindId(string title, string path) =>
        LinesOf(title).FirstOrDefault(line => line.Value[1] == path) is { Value: not null } found ? new(title, found.Key) : null;

    internal static string FileOf(string title) => $"travellers/{title}.txt";

    /// <summary>A line for each: number, path, template and the numbers of its parts, with tabs between them.</summary>
    internal static byte[] MakeList(string title)
    {
        var list = new StringBuilder();
        foreach (var (path, node) in Game.Content.PlacedByPath(title))
        {
            if (node.Get<ComponentContainer>() is not { IsBaseObject: true } thing || !DefaultStates.IsLeftOut(node)) continue;

            var parts = ThingParts.Of(thing).Select(part => $"{part.MySaveState.SceneID}");
            list.AppendJoin('\t', [$"{thing.MySaveState.SceneID}", path, node.Template?.Name, .. parts]).Append('\n');
        }
        return Encoding.UTF8.GetBytes(list.ToString());
    }

    static Traveller Parse(string title, string[] line)
    {
        IDcomponent Id(string number) => new(title, uint.Parse(number));
        return new(Id(line[0]), line[1], Game.Content.FindTemplate(line[2]), [.. line.Skip(3).Select(Id)]);
    }

    static Dictionary<uint, string[]> LinesOf(string title)
    {
        var lists = Game.State<Lists>();
        if (lists.TryGetValue(title, out var lines)) return lines;

        return lists[title] = Encoding.UTF8.GetString(Game.Content.Pack.TryRead(FileOf(title)) ?? [])
            .Split('\n', StringSplitOptions.RemoveEmptyEntries)
            .Select(line => line.Split('\t'))
            .ToDictionary(line => uint.Parse(line[0]));
    }

    sealed class Lists : Dictionary<string, Dictionary<uint, string[]>>;
}
