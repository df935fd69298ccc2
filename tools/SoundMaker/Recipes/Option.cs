/*
 * Turns the key=value words of a recipe into options and their text into numbers within given
 * bounds. Failures are thrown without a place, which RecipeLine.Read then adds.
 */
using System.Globalization;

namespace Quarn.SoundMaker;

/// <summary>One "key=value" of a recipe's line.</summary>
public readonly record struct Option(string Key, string Value)
{
    /// <summary>
    /// Lazy, so a bad word throws only once the result is enumerated. "a" and "a=b=c" are refused,
    /// but "a=" gives an empty value.
    /// </summary>
    public static IEnumerable<Option> ParseAll(IEnumerable<string> words) => words.Select(word => word.Split('=') switch
    {
        [var key, var value] => new Option(key, value),
        _ => throw new ContentException($"\"{word}\" should look like key=value."),
    });

    public static float Hertz(string text) => Number(text, 20f, 12000f);

    /// <summary>
    /// Both bounds are allowed. "NaN" parses but fails the comparisons, so it is refused too.
    /// </summary>
    public static float Number(string text, float least, float most) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
        && number >= least && number <= most
            ? number
            : throw new ContentException($"\"{text}\" should be a number from {least} to {most}.");

    public float Seconds => Between(0f, 60f);
    public float Share => Between(0f, 1f);
    public float Semitones => Between(-48f, 48f);

    public float Between(float least, float most) => Number(Value, least, most);

    public ContentException Unknown() => new($"There is no option \"{Key}\" here. README.md beside the recipes lists them.");
}
