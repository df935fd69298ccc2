using System.Text.RegularExpressions;

namespace Quarn.SoundMaker;

/// <summary>A chord such as "F", "Dm7" or "Bbmaj7", from which accompanying parts take their notes.</summary>
public sealed record Chord(int Root, int[] Intervals)
{
    static readonly Regex Name = new("^([A-G][#b]?)(.*)$");

    static readonly Dictionary<string, int[]> Shapes = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["sus"] = [0, 5, 7],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
    };

    public static Chord Parse(string text) =>
        Name.Match(text) is { Success: true } match && Shapes.TryGetValue(match.Groups[2].Value, out var shape)
            ? new Chord(Pitch.AboveC(match.Groups[1].Value), shape)
            : throw new ContentException($"\"{text}\" is no chord. After the letter may come:{string.Join(' ', Shapes.Keys)}.");

    /// <summary>All its notes within one octave, so that the hand hardly moves from chord to chord.</summary>
    public IEnumerable<int> Notes(int lowest) => Intervals.Select(interval => FirstFrom(lowest, Root + interval));

    public int Degree(string degree, int lowest) => FirstFrom(lowest, Root) + degree switch
    {
        "1" => 0,
        "3" => Intervals[1],
        "5" => Intervals[2],
        "8" => 12,
        "10" => 12 + Intervals[1],
        "12" => 12 + Intervals[2],
        _ => throw new ContentException($"A chord has the degrees 1, 3, 5, 8, 10 and 12, but no {degree}."),
    };

    static int FirstFrom(int lowest, int note) => lowest + ((note - lowest) % 12 + 12) % 12;
}
