using System.Globalization;
using System.Text.RegularExpressions;

namespace Quarn.Qa;

/// <summary>The words of one command, taken from left to right.</summary>
sealed partial class ScriptLine(string text)
{
    readonly Queue<string> words = new(Words().Matches(text).Select(word => word.Value).TakeWhile(word => word[0] != '#'));

    public bool IsAtEnd => words.Count == 0;

    public bool IsAtName => words.TryPeek(out var word) && word[0] == '"';

    public string Word() =>
        words.TryDequeue(out var word) ? word.Trim('"') : throw new RobotException("The line ends too early.");

    public string Name() => IsAtName ? Word() : throw new RobotException("A name in quotes is missing.");

    public float Number()
    {
        var word = Word();
        return float.TryParse(word, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number)
            ? number
            : throw new RobotException($"\"{word}\" is no number.");
    }

    public float NumberOr(float usual) => IsAtEnd ? usual : Number();

    public Vector2 Pair() => new(Number(), Number());

    public int Finger() =>
        Number() is >= 1 and <= Fingers.Count and var finger ? (int)finger : throw new RobotException("Fingers are 1 to 10.");

    /// <summary>Takes the next word if it is this one.</summary>
    public bool Skip(string word) => words.TryPeek(out var next) && next == word && words.TryDequeue(out _);

    public void End()
    {
        if (!IsAtEnd) throw new RobotException($"\"{Word()}\" is one word too many.");
    }

    [GeneratedRegex("\"[^\"]*\"|\\S+")]
    private static partial Regex Words();
}
