using System.Globalization;
using Topten.RichTextKit;

namespace Quarn.VectorArt;

/// <summary>Makes a text fit a width in ems, or a number of lines. Letters keep their marks; colour tags stay whole.</summary>
public static class TextCuts
{
    const float Leeway = 0.001f; // A text must fit the width that it was measured to have.

    /// <summary>Breaks lines where their script allows it, and within a word only if that is too long by itself.</summary>
    public static string Wrap(string source, TextStyle style, float width)
    {
        var text = new TaggedText(source, style.ReadsColorTags);
        HashSet<int> breaks = [], spaces = [];
        foreach (var (start, paragraph) in text.Lines.Where(line => line.Text.Length > 0))
        {
            var block = Shaper.Shape(paragraph.Replace('\t', ' '), style, TextDirection.Auto, MathF.Max(width, 0f) + Leeway);
            foreach (var line in block.Lines.Skip(1))
            {
                var at = block.CodePointToCharacterIndex(line.Start);
                if (paragraph.AsSpan(at).IsWhiteSpace()) continue;

                breaks.Add(start + at);
                while (at > 0 && paragraph[at - 1] == ' ') spaces.Add(start + --at);
            }
        }
        return text.Edit(spaces, breaks);
    }

    /// <summary>Drops the end of each line that is too long.</summary>
    public static string Truncate(string source, TextStyle style, float width)
    {
        var text = new TaggedText(source, style.ReadsColorTags);
        HashSet<int> dropped = [];
        foreach (var (start, line) in text.Lines)
        {
            int[] ends = [.. StringInfo.ParseCombiningCharacters(line), line.Length];
            var (fits, tooLong) = (0, ends.Length);
            while (tooLong - fits > 1)
            {
                var middle = (fits + tooLong) / 2;
                var kept = new TextLayout(line[..ends[middle]], style with { ReadsColorTags = false });
                if (kept.Box.Width <= width + Leeway) fits = middle;
                else tooLong = middle;
            }
            dropped.UnionWith(Enumerable.Range(start + ends[fits], line.Length - ends[fits]));
        }
        return text.Edit(dropped);
    }

    public static string FirstLines(string source, int count) => string.Join('\n', source.Split('\n').Take(count));
}
