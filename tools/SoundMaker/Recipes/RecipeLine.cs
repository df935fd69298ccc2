using System.Text.RegularExpressions;

namespace Quarn.SoundMaker;

/// <summary>A recipe file's line that is not empty or a comment, cut into words.</summary>
public sealed record RecipeLine(string[] Words, SourceLine Where)
{
    static readonly Regex Comment = new(@"(^|\s)#.*"); // Not the sharp in F#4.

    public static IEnumerable<RecipeLine> Split(string text, string file) => text.Split('\n')
        .Select((line, index) => new RecipeLine(WordsOf(Comment.Replace(line, "")), new SourceLine(file, index + 1)))
        .Where(line => line.Words.Length > 0);

    public static string[] WordsOf(string text) => text.Split([' ', '\t', '\r'], StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Parses the words, and reports a mistake in them at this line.</summary>
    public T Read<T>(Func<string[], T> read)
    {
        try
        {
            return read(Words);
        }
        catch (ContentException mistake) when (mistake.Where is null)
        {
            throw new ContentException(mistake.Message, Where);
        }
    }

    public override string ToString() => string.Join(' ', Words);
}
