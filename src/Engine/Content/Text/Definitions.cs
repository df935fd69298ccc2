using System.Collections.Concurrent;

namespace Quarn.Engine;

/// <summary>All templates, scenes and settings of a pack, as text that has been parsed and nothing more.</summary>
sealed class Definitions
{
    const int DeepestDescent = 32;

    readonly ConcurrentDictionary<string, Map> withAncestors = new();

    public Definitions(IEnumerable<PackedFile> files)
    {
        var texts = files.Where(file => file.Name.EndsWith(".quarn", StringComparison.Ordinal)).ToList();
        Parallel.ForEach(texts, ParseAhead);
        foreach (var file in texts)
        {
            try
            {
                Add(file.Name, file.Parsed);
            }
            catch (ContentException mistake)
            {
                Mistakes.Add(mistake);
            }
        }
    }

    public List<ContentException> Mistakes { get; } = [];

    public OrderedDictionary<string, Value> Templates { get; } = [];

    /// <summary>The names of the templates by their GUIDs. Two under one GUID are a mistake.</summary>
    public ILookup<string, string> TemplateNames =>
        field ??= Templates.ToLookup(entry => Template.GuidOf(entry.Key, entry.Value), entry => entry.Key);

    public OrderedDictionary<string, Value> Settings { get; } = [];

    /// <summary>For each title the scene's roots, by name.</summary>
    public OrderedDictionary<string, Map> Scenes { get; } = [];

    /// <summary>A node's own text laid over that of the template which it "is", and of that one's ancestors.</summary>
    public Map Inherit(Map node, int depth = 0)
    {
        if (node["is"] is not { } parent) return node;
        if (depth > DeepestDescent) throw parent.Mistake($"\"{parent.AsText()}\" descends from itself.");

        var name = parent.AsText();
        var template = Templates.GetValueOrDefault(name)
            ?? throw parent.Mistake($"There is no template \"{name}\".{Spelling.Suggest(name, Templates.Keys)}");
        if (!withAncestors.TryGetValue(name, out var whole))
            withAncestors[name] = whole = Inherit(template.AsMap(), depth + 1).Without("abstract");
        return (Map)Map.Overlay(whole, node);
    }

    static void ParseAhead(PackedFile file)
    {
        try
        {
            _ = file.Parsed;
        }
        catch (ContentException)
        {
            // The mistake is met again when the files are added, and reported in their order.
        }
    }

    void Add(string file, Map entries)
    {
        var path = file[..^".quarn".Length].Split('/');
        var into = path switch
        {
            ["templates", ..] => Templates,
            ["settings", ..] => Settings,
            ["scenes", var title, ..] => (Scenes[title] = Scenes.GetValueOrDefault(title) ?? new([], entries.Where)).Entries,
            _ => throw entries.Mistake("This file belongs under templates, scenes or settings."),
        };

        foreach (var (name, value) in entries.Entries)
            if (!into.TryAdd(name, value)) Mistakes.Add(value.Mistake($"\"{name}\" stands in {into[name].Where} already."));
    }
}
