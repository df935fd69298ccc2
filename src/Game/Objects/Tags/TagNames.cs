using System.Reflection;
using System.Text;
using System.Text.RegularExpressions;

namespace Quarn.Objects;

/// <summary>
/// Tells the content's author of a misspelt tag. A tag means something if code declares it, or if it stands in the content
/// at least twice: on a thing, and where things are asked for it.
/// </summary>
sealed partial class TagNames
{
    readonly HashSet<string> known = [.. Declared(), .. StandingTwice()];

    public bool Mean(string name) => known.Contains(name);

    public string Suggest(string wrong) => Spelling.Suggest(wrong, known);

    static IEnumerable<string> Declared() =>
        from kind in typeof(Tag).Assembly.GetTypes()
        where !kind.ContainsGenericParameters
        from field in kind.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
        where field.FieldType == typeof(Tag) || field.FieldType == typeof(Tag[])
        from tag in field.GetValue(null) as Tag[] ?? [(Tag)field.GetValue(null)!]
        select tag.Name;

    static IEnumerable<string> StandingTwice() =>
        from file in Game.Content.Pack.List()
        where file.EndsWith(".quarn", StringComparison.Ordinal)
        from Match word in CapitalisedWord().Matches(Encoding.UTF8.GetString(Game.Content.Pack.Read(file)))
        group word by word.Value into uses
        where uses.Count() > 1
        select uses.Key;

    [GeneratedRegex(@"\b[A-Z]\w+")]
    private static partial Regex CapitalisedWord();
}
