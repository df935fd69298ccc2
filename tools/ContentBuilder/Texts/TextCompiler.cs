/*
 * Turns .texts files into one table, by language and then by key. Build hands the files to
 * Compile, which has Read split each into entries, checks every entry and copies its texts into
 * all languages. Mistakes go into ContentProblems with their file and line and stop nothing, so
 * one run can report many.
 */
using System.Text.RegularExpressions;
using Quarn.Ui;

namespace Quarn.ContentBuilder;

/// <summary>Joins all .texts files into the game's one table, and says which key lacks which language.</summary>
public static partial class TextCompiler
{
    static readonly string[] Languages =
        "en ar da de es fi fr id it ja ko nb nl pt ru sv th tr zh-Hans zh-Hant".Split(' ');

    /// <summary>These need a line only where they differ from their language.</summary>
    static readonly string[] Regions = ["es-MX", "fr-CA", "pt-PT"];

    public static void Build(string textsFolder, string outputFolder, string cacheFolder, ContentProblems problems)
    {
        var folder = new Folder(textsFolder);
        // The names carry the path within the checkout for the messages. The query is lazy: files
        // are read only as Compile goes through them.
        var files = folder.List().Where(name => name.EndsWith(".texts", StringComparison.Ordinal))
            .Select(name => ($"content/texts/{name}", File.ReadAllText(Path.Join(textsFolder, name))));
        new Folder(outputFolder).Write(LocaleFileIO.FileName, LocaleFileIO.WriteBinaryLocalization(Compile(files, problems)));
    }

    public static LocaleTable Compile(IEnumerable<(string Name, string Text)> files, ContentProblems problems)
    {
        LocaleTable table = [];
        // Each language gets its table up front, even if no entry has a text in it.
        foreach (var language in Languages.Concat(Regions)) table[language] = [];

        Dictionary<string, SourceLine> keys = [];
        foreach (var entry in files.SelectMany(file => Read(file.Name, file.Text, problems)))
        {
            // The first place of a key is kept for the message. The later entry is still used, and
            // its texts replace the earlier ones.
            if (!keys.TryAdd(entry.Key, entry.Where))
                problems.Add(entry.Where, $"{entry.Key} stands in {keys[entry.Key]} already.");
            Check(entry, problems);
            foreach (var (language, texts) in table) texts[entry.Key] = entry.TextIn(language);
        }
        return table;
    }

    static List<Entry> Read(string file, string content, ContentProblems problems)
    {
        List<Entry> entries = [];
        foreach (var (index, line) in content.Split('\n').Select(line => line.Trim()).Index())
        {
            var where = new SourceLine(file, index + 1);
            if (line is [] or ['#', ..]) continue;

            // Splits only once, so "en Hello there" gives "en" and "Hello there" with its inner
            // space kept.
            var words = line.Split([' ', '\t'], 2, StringSplitOptions.TrimEntries);
            // A header opens an entry, and the lines below belong to the last one opened. A text
            // before any header, or a language code without a text, is a problem. The order of the
            // branches matters: the later ones rely on the entry, language and text bound here.
            if (line is ['[', .. var key, ']']) entries.Add(new(key, where, []));
            else if (entries is not [.., var entry] || words is not [var language, var text])
                problems.Add(where, "Write a [KEY], and under it lines of a language's code and its text.");
            else if (!Languages.Contains(language) && !Regions.Contains(language))
                problems.Add(where, $"The game has no language \"{language}\". The README beside this file lists them.");
            else if (!entry.Texts.TryAdd(language, WithBreaks(text, language)))
                problems.Add(where, $"{entry.Key} has a text in {language} already.");
        }
        return entries;
    }

    // "\u200B" lets a line break, and "\u2060" forbids it. Korean breaks only between words,
    // but the shaper would also break between syllables.
    static string WithBreaks(string text, string language)
    {
        text = text.Replace("\\n", "\n").Replace('|', '\u200B');
        return language == "ko" ? InsideKoreanWord().Replace(text, "\u2060") : text;
    }

    static void Check(Entry entry, ContentProblems problems)
    {
        // Only Languages are asked for; Regions may be missing, since TextIn falls back for them.
        if (Languages.Except(entry.Texts.Keys).ToList() is [_, ..] lacking)
            problems.Add(entry.Where, $"{entry.Key} lacks a text in {string.Join(", ", lacking)}.");
        if (!entry.Texts.TryGetValue("en", out var english)) return;

        // Compared as sets, so a translation may reorder or repeat its placeholders. Without an
        // English text there is nothing to compare with.
        foreach (var (language, text) in entry.Texts)
            if (!BracesIn(text).SetEquals(BracesIn(english)))
                problems.Add(entry.Where, $"{entry.Key} has other {{placeholders}} in {language} than in en.");
    }

    static HashSet<string> BracesIn(string text) => [.. Braces().Matches(text).Select(match => match.Value)];

    /// <summary>
    /// Matches a whole placeholder or else a lone brace, so a broken "{name" yields "{" and is told
    /// apart from "{name}".
    /// </summary>
    [GeneratedRegex(@"\{[^{}]*\}|[{}]")]
    private static partial Regex Braces();

    /// <summary>
    /// Matches the empty spot between a Korean syllable and a word character on either side, so
    /// Replace inserts without removing anything. In "3개" that is the spot after the 3.
    /// </summary>
    [GeneratedRegex(@"(?<=\w)(?=[가-힣])|(?<=[가-힣])(?=\w)")]
    private static partial Regex InsideKoreanWord();

    sealed record Entry(string Key, SourceLine Where, Dictionary<string, string> Texts)
    {
        /// <summary>
        /// A region without its own text takes that of its language: "fr-CA" falls back to "fr".
        /// For "zh-Hans" that would be "zh", which Read doesn't accept, so a missing text there
        /// becomes empty.
        /// </summary>
        public string TextIn(string language) =>
            Texts.GetValueOrDefault(language) ?? Texts.GetValueOrDefault(language.Split('-')[0], "");
    }
}
