/*
 * Cuts one line of a script into words and hands them out from the front of a queue. Each reader
 * removes what it reads, so the order of the calls is the grammar of the command. Optional parts
 * are recognised by looking ahead with IsAtEnd, IsAtName or Skip, and End finally refuses
 * leftovers.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Quarn.Qa;

/// <summary>The words of one command, taken from left to right.</summary>
sealed partial class ScriptLine(string text)
{
    /// <summary>
    /// A "#" ends the line only at the start of a word; within a word or a quoted name it is kept.
    /// </summary>
    readonly Queue<string> words = new(Words().Matches(text).Select(word => word.Value).TakeWhile(word => word[0] != '#'));

    public bool IsAtEnd => words.Count == 0;

    /// <summary>
    /// Words keep their quotes in the queue, which is how a name is told from a bare word; Word
    /// strips them.
    /// </summary>
    public bool IsAtName => words.TryPeek(out var word) && word[0] == '"';

    public string Word()
    {
        if (!words.TryDequeue(out var word)) throw new RobotException("The line ends too early.");
        // An unclosed "red ball is cut at the space, which leaves "red with a single quote.
        if (word.Count('"') % 2 != 0) throw new RobotException("A quote is not closed.");

        return word.Trim('"');
    }

    public string FilePath() =>
        Word() is var path && Path.GetFileName(path) is not ("" or "." or "..")
            ? path
            : throw new RobotException($"\"{path}\" names no file.");

    public string Name() => IsAtName ? Word() : throw new RobotException("A name in quotes is missing.");

    public float Number()
    {
        var word = Word();
        // The parser accepts NaN and infinity, so they are refused here.
        return float.TryParse(word, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number)
            ? number
            : throw new RobotException($"\"{word}\" is no number.");
    }

    public float Seconds() =>
        Number() is >= 0f and var seconds ? seconds : throw new RobotException("Seconds cannot be negative.");

    public float SecondsOr(float usual) => IsAtEnd ? usual : Seconds();

    /// <summary>
    /// NumberStyles.None allows digits only, so "-1" and "+3" fail, as does a number too big for an
    /// int.
    /// </summary>
    public int Count() =>
        int.TryParse(Word(), NumberStyles.None, CultureInfo.InvariantCulture, out var count)
            ? count
            : throw new RobotException("A count is a whole number, 0 or more.");

    public TimeSpan TimeOfDay() =>
        TimeOnly.TryParseExact(Word(), ["H:mm", "H:mm:ss"], CultureInfo.InvariantCulture, DateTimeStyles.None, out var time)
            ? time.ToTimeSpan()
            : throw new RobotException("A time is written 14:30 or 14:30:05.");

    public DateTime Date() =>
        DateTime.TryParseExact(Word(), "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            ? date
            : throw new RobotException("A date is written 2025-12-24.");

    /// <summary>
    /// Arguments are evaluated from left to right, so x is the first number.
    /// </summary>
    public Vector2 Pair() => new(Number(), Number());

    public int Finger() =>
        Count() is >= 1 and <= Fingers.Count and var finger ? finger : throw new RobotException("Fingers are 1 to 10.");

    /// <summary>Takes the next word if it is this one.</summary>
    public bool Skip(string word) => words.TryPeek(out var next) && next == word && words.TryDequeue(out _);

    public void End()
    {
        if (!IsAtEnd) throw new RobotException($"\"{Word()}\" is one word too many.");
    }

    [GeneratedRegex("\"[^\"]*\"|\\S+")]
    private static partial Regex Words();
}
