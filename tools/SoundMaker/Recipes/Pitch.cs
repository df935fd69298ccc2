using System.Text.RegularExpressions;

namespace Quarn.SoundMaker;

/// <summary>Note names and frequencies. Notes are counted in semitones; 60 is C4, the middle C.</summary>
public static class Pitch
{
    static readonly Regex NoteName = new("^([A-G][#b]?)([0-8])$");

    public static float Ratio(float semitones) => MathF.Pow(2f, semitones / 12f);

    public static float Hertz(int note) => 440f * Ratio(note - 69);

    /// <summary>Reads "F#4" or "370".</summary>
    public static float Parse(string text) => char.IsLetter(text.FirstOrDefault()) ? Hertz(Note(text)) : Option.Hertz(text);

    public static int Note(string text) => NoteName.Match(text) is { Success: true } match
        ? 12 * (int.Parse(match.Groups[2].Value) + 1) + AboveC(match.Groups[1].Value)
        : throw new ContentException($"\"{text}\" is no note. Notes look like C4, F#3 or Bb5.");

    /// <summary>Semitones from C up to "F#" or "Bb".</summary>
    public static int AboveC(string letter) =>
        "C D EF G A B".IndexOf(letter[0]) + letter[1..] switch { "#" => 1, "b" => -1, _ => 0 };
}
