/*
 * Turns the text of style elements into rules and works out which properties hold for one element.
 * The constructor reads all rules at once and sorts them by weight. PropertiesOf then starts from
 * the element's attributes and lets each matching rule, and last the "style" attribute, write over
 * them in one dictionary, so the last writer wins.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Quarn.VectorArt;

/// <summary>The rules of a file's style elements. A selector is a tag, classes and an id, as editors write them.</summary>
sealed partial class SvgStyleSheet
{
    readonly List<Rule> rules;

    /// <summary>
    /// OrderBy is stable: of two rules with equal weight, the one written later stays later and
    /// wins.
    /// </summary>
    public SvgStyleSheet(IEnumerable<XElement> styleElements) =>
        rules = [.. styleElements.SelectMany(ReadRules).OrderBy(rule => rule.Specificity)];

    /// <summary>What is said about this very element: attributes, overruled by the sheet, overruled by its "style".</summary>
    public Dictionary<string, string> PropertiesOf(XElement element)
    {
        // The "transform" attribute is no property: the one of CSS has other units and another origin.
        var properties = element.Attributes()
            .Where(attribute => attribute.Name.Namespace == XNamespace.None && attribute.Name != "transform")
            .ToDictionary(attribute => attribute.Name.LocalName, attribute => attribute.Value.Trim());

        foreach (var rule in rules.Where(rule => rule.Matches(element))) Declare(rule.Declarations, properties, element);
        Declare(element.Attribute("style")?.Value ?? "", properties, element);
        return properties;
    }

    static void Declare(string declarations, Dictionary<string, string> properties, XElement element)
    {
        foreach (var declaration in declarations.Split(';', StringSplitOptions.TrimEntries).Where(text => text != ""))
        {
            // The limit of 2 keeps further colons in the value. A "!" is refused because
            // "!important" would have to beat later writers, which this scheme can't express.
            if (declaration.Split(':', 2, StringSplitOptions.TrimEntries) is not [var name, var value] || value.Contains('!'))
                throw new SvgException(element, $"has the style \"{declaration}\", which is not a plain name: value.");

            properties[name] = value;
        }
    }

    static IEnumerable<Rule> ReadRules(XElement style)
    {
        foreach (var block in Comment().Replace(style.Value, "").Split('}').Where(block => !string.IsNullOrWhiteSpace(block)))
        {
            if (block.Split('{') is not [var selectors, var declarations])
                throw new SvgException(style, $"has \"{block.Trim()}\", which is not a plain rule.");

            foreach (var selector in selectors.Split(',', StringSplitOptions.TrimEntries))
            {
                if (Selector().Match(selector) is not { Success: true } match)
                    throw new SvgException(style, $"selects \"{selector}\". Only tag, .class and #id can be selected.");

                yield return new Rule([.. match.Groups["part"].Captures.Select(part => part.Value)], declarations);
            }
        }
    }

    [GeneratedRegex(@"/\*.*?\*/", RegexOptions.Singleline)]
    private static partial Regex Comment();

    /// <summary>
    /// "*" captures no part, so its rule weighs 0 and matches every element. Spaces don't match, so
    /// "g rect" is refused.
    /// </summary>
    [GeneratedRegex(@"^(\*|(?<part>[\w-]+))?(?<part>[.#][\w-]+)*$")]
    private static partial Regex Selector();

    sealed record Rule(string[] Parts, string Declarations)
    {
        /// <summary>
        /// "rect.a.b" weighs 1 + 100 + 100 = 201, still less than one id.
        /// </summary>
        public int Specificity => Parts.Sum(part => part[0] switch { '#' => 10000, '.' => 100, _ => 1 });

        public bool Matches(XElement element) => Parts.All(part => part[0] switch
        {
            '#' => element.Attribute("id")?.Value == part[1..],
            '.' => element.Attribute("class")?.Value.Split(' ').Contains(part[1..]) == true,
            _ => element.Name.LocalName == part,
        });
    }
}
