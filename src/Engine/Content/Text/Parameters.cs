using System.Text.RegularExpressions;

namespace Quarn.Engine;

/// <summary>Puts the values that a template takes wherever it says $name.</summary>
sealed partial class Parameters(Map node)
{
    const int DeepestChain = 16;

    readonly Map declared = node["takes"]?.AsMap() ?? new([], node.Where);

    /// <summary>The parameters that were declared "required" and not given.</summary>
    public IEnumerable<string> Missing => Names.Where(name => ValueOf(name) is Word { Form: WordForm.Bare, Text: "required" });

    public IEnumerable<string> Names => declared.Entries.Keys;

    /// <summary>The first $name that nobody filled in.</summary>
    public static string? Unfilled(Value value) =>
        value is Word word && word.Text.Contains('$') && Mention().Match(word.Text) is { Success: true } match
            ? match.Value
            : null;

    /// <summary>Names that this node does not take are left for the templates of its children.</summary>
    public Map FillIn() => declared.Entries.Count == 0 ? node : FillIn(node, 0);

    Value FillIn(Value value, int depth) => value switch
    {
        _ when depth > DeepestChain => throw value.Mistake("This parameter is given by itself."),
        Word word when word.Text.Contains('$') => FillIn(word, depth),
        Row row => FillIn(row, depth),
        Map map => FillIn(map, depth),
        _ => value,
    };

    // Most of a template mentions no parameter, and is shared rather than copied.
    Row FillIn(Row row, int depth)
    {
        Value[]? items = null;
        for (var i = 0; i < row.Items.Count; i++)
        {
            var filled = FillIn(row.Items[i], depth);
            if (!ReferenceEquals(filled, row.Items[i])) (items ??= [.. row.Items])[i] = filled;
        }
        return items is null ? row : row with { Items = items };
    }

    Map FillIn(Map map, int depth)
    {
        if (map.Entries.Keys.Any(key => key.Contains('$'))) map = FillInKeys(map, depth);

        OrderedDictionary<string, Value>? entries = null;
        foreach (var (key, value) in map.Entries)
        {
            var filled = FillIn(value, depth);
            if (!ReferenceEquals(filled, value)) (entries ??= new(map.Entries))[key] = filled;
        }
        return entries is null ? map : map with { Entries = entries };
    }

    // A child may be named by a parameter. One whose name comes out as "none" is left out.
    Map FillInKeys(Map map, int depth)
    {
        var entries = new OrderedDictionary<string, Value>();
        foreach (var (key, value) in map.Entries)
        {
            var name = key.StartsWith('$') && ValueOf(key[1..]) is { } given ? FillIn(given, depth + 1).AsText() : key;
            if (name == key || name != "none") entries[name] = value;
        }
        return map with { Entries = entries };
    }

    Value FillIn(Word word, int depth)
    {
        if (word.Text.StartsWith('$') && ValueOf(word.Text[1..]) is { } whole) return FillIn(whole, depth + 1);

        // The result takes the line of a given value, where a mistake is more likely than in the template's own text.
        var where = word.Where;
        var text = Mention().Replace(word.Text, mention =>
        {
            if (ValueOf(mention.Value[1..]) is not { } part) return mention.Value;

            var filled = FillIn(part, depth + 1);
            if (node.Entries.ContainsKey(mention.Value[1..])) where = filled.Where;
            return filled.AsText();
        });
        return new Word(text, word.Form, where);
    }

    Value? ValueOf(string name) =>
        declared.Entries.TryGetValue(name, out var usual) ? node.Entries.GetValueOrDefault(name, usual) : null;

    [GeneratedRegex(@"\$[a-z][A-Za-z0-9]*")]
    private static partial Regex Mention();
}
