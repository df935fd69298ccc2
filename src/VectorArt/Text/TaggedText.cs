using System.Text;
using System.Text.RegularExpressions;

namespace Quarn.VectorArt;

/// <summary>A text without its colour tags, which knows each character's colour and can be edited around the tags.</summary>
sealed partial class TaggedText
{
    readonly string source;
    readonly List<(int SourceIndex, Color Color)> characters = [];

    public TaggedText(string source, bool readsTags)
    {
        this.source = source;
        Stack<Color> colors = new([Color.White]);
        for (var i = 0; i < source.Length; i++)
        {
            if (readsTags && source[i] == '<' && ColorTag().Match(source, i) is { Success: true } tag)
            {
                if (tag.Groups["color"] is { Success: true } color) colors.Push(Color.Parse(color.Value));
                else if (colors.Count > 1) colors.Pop();
                i += tag.Length - 1;
            }
            else characters.Add((i, colors.Peek()));
        }
        Plain = string.Concat(characters.Select(character => source[character.SourceIndex]));
    }

    public string Plain { get; }

    /// <summary>The lines, each with its start index in <see cref="Plain"/>.</summary>
    public IEnumerable<(int Start, string Text)> Lines
    {
        get
        {
            var start = 0;
            foreach (var line in Plain.Split('\n'))
            {
                yield return (start, line);
                start += line.Length + 1;
            }
        }
    }

    public Color ColorAt(int index) => characters[index].Color;

    /// <summary>The text with all its tags, but without some characters, and with a line break before some others.</summary>
    public string Edit(IReadOnlySet<int> dropped, IReadOnlySet<int>? breaksBefore = null)
    {
        var edited = new StringBuilder();
        var copied = 0;
        for (var i = 0; i < characters.Count; i++)
        {
            edited.Append(source, copied, characters[i].SourceIndex - copied);
            if (breaksBefore?.Contains(i) == true) edited.Append('\n');
            if (!dropped.Contains(i)) edited.Append(Plain[i]);
            copied = characters[i].SourceIndex + 1;
        }
        return edited.Append(source.AsSpan(copied)).ToString();
    }

    [GeneratedRegex(@"\G<(color=(?<color>#([0-9A-Fa-f]{2}){3,4})|/color)>")]
    private static partial Regex ColorTag();
}
