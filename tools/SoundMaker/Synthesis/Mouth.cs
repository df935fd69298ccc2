namespace Quarn.SoundMaker;

/// <summary>Shapes a buzz into vowels by its two resonances. Size 1 is a grown-up's; smaller mouths sound younger.</summary>
public sealed record Mouth(Glide Low, Glide High, Glide Openness, float Size)
{
    static readonly Dictionary<string, (float Low, float High, float Openness)> Vowels = new()
    {
        ["a"] = (780f, 1250f, 1f),
        ["e"] = (520f, 1900f, 0.8f),
        ["i"] = (320f, 2350f, 0.7f),
        ["o"] = (480f, 850f, 0.7f),
        ["u"] = (330f, 720f, 0.4f),
        ["m"] = (250f, 1100f, 0.06f),
    };

    /// <summary>Reads "u>i", which says "whee".</summary>
    public static Mouth Parse(string text, float size) => new(
        Glide.Parse(text, name => Vowel(name).Low), Glide.Parse(text, name => Vowel(name).High),
        Glide.Parse(text, name => Vowel(name).Openness), size);

    /// <summary>How much of a partial comes through, at this point of the layer.</summary>
    public float Gain(float hertz, float progress)
    {
        hertz *= Size;
        var chest = 0.3f * Resonance(hertz, 200f, 250f);
        var high = Resonance(hertz, High.At(progress), 160f) + 0.3f * Resonance(hertz, 2900f, 200f);
        return chest + Resonance(hertz, Low.At(progress), 130f) + Openness.At(progress) * high;
    }

    static float Resonance(float hertz, float centre, float width) =>
        1f / (1f + (hertz - centre) * (hertz - centre) / (width * width));

    static (float Low, float High, float Openness) Vowel(string name) => Vowels.TryGetValue(name, out var vowel)
        ? vowel
        : throw new ContentException($"There is no vowel \"{name}\". There are: {string.Join(", ", Vowels.Keys)}.");
}
