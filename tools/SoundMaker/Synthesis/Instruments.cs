namespace Quarn.SoundMaker;

/// <summary>One sine wave within a tone: its pitch, level and time to die away, each as a share of the whole tone's.</summary>
public readonly record struct Partial(float Ratio, float Level, float Life = 1f);

/// <summary>What a recipe's line can play. An instrument is its partials, and the options it starts with.</summary>
public static class Instruments
{
    static readonly Dictionary<string, Layer> All = new()
    {
        // Held for as long as they are asked to.
        ["noise"] = Held("attack=0.005 lowpass=4000"),
        ["sine"] = Held("attack=0.005", 1f),
        ["triangle"] = Held("attack=0.005", 1f, 0f, 0.11f, 0f, 0.04f, 0f, 0.02f),
        ["flute"] = Held("attack=0.05 release=0.12 vibrato=5,0.08 breath=0.05", 1f, 0.16f, 0.07f, 0.015f),
        ["clarinet"] = Held("attack=0.03 release=0.08", 1f, 0.04f, 0.42f, 0.05f, 0.16f, 0.03f, 0.05f),
        ["pad"] = Held("attack=0.35 release=0.6 vibrato=4,0.04", 1f, 0.3f, 0.12f, 0.05f),
        ["buzz"] = Held("attack=0.008", Falling(24, 1f)),
        ["voice"] = Held("attack=0.02 release=0.05 vowel=a vibrato=6,0.15 breath=0.04", Falling(24, 0.9f)),

        // Struck: bars, blocks, bowls and skins ring at pitches that are no whole multiples of each other.
        ["wood"] = Struck(
            "decay=0.12 attack=0.001", new(1f, 1f), new(1.58f, 0.45f, 0.6f), new(2.57f, 0.35f, 0.4f), new(4.2f, 0.12f, 0.25f)),
        ["marimba"] = Struck("decay=0.9", new(1f, 1f), new(4f, 0.28f, 0.25f), new(9.9f, 0.05f, 0.08f)),
        ["xylophone"] = Struck("decay=0.7 attack=0.001", new(1f, 1f), new(3f, 0.35f, 0.3f), new(6.1f, 0.1f, 0.12f)),
        ["kalimba"] = Struck("decay=1.5", new(1f, 1f), new(2f, 0.09f, 0.5f), new(5.9f, 0.16f, 0.09f)),
        ["chime"] = Struck("decay=1.4", new(1f, 1f), new(1.003f, 0.3f), new(2f, 0.12f, 0.5f), new(4.02f, 0.07f, 0.2f)),
        ["glass"] = Struck(
            "decay=0.4 attack=0.001", new(1f, 1f), new(1.006f, 0.4f), new(2.32f, 0.3f, 0.5f), new(4.25f, 0.08f, 0.2f)),
        ["bell"] = Struck(
            "decay=2", new(0.5f, 0.25f), new(1f, 1f), new(1.004f, 0.4f), new(2f, 0.4f, 0.6f), new(2.76f, 0.22f, 0.35f),
            new(4.07f, 0.1f, 0.2f)),
        ["metal"] = Struck(
            "decay=0.4 attack=0.001", new(1f, 1f), new(1.47f, 0.7f, 0.8f), new(2.09f, 0.55f, 0.7f), new(2.56f, 0.4f, 0.5f),
            new(3.41f, 0.25f, 0.35f)),
        ["drum"] = Struck("decay=0.3", new(1f, 1f), new(1.59f, 0.45f, 0.5f), new(2.14f, 0.3f, 0.35f), new(2.65f, 0.16f, 0.25f)),

        // Strings: the higher a partial, the sooner it is gone.
        ["pluck"] = Strung("decay=1.3 release=0.09", 1f, 0.5f, 0.3f, 0.13f, 0.05f, 0.05f, 0.03f),
        ["piano"] = Strung("decay=3 release=0.25 attack=0.003", 1f, 0.42f, 0.2f, 0.14f, 0.07f, 0.04f, 0.015f, 0.01f),
        ["bass"] = Strung("decay=2.2 release=0.09 attack=0.008", 1f, 0.7f, 0.35f, 0.14f, 0.05f),
    };

    public static Layer Named(string name) => All.GetValueOrDefault(name)
        ?? throw new ContentException($"There is no instrument \"{name}\". There are: {string.Join(", ", All.Keys)}.");

    static float[] Falling(int count, float slope) => [.. Enumerable.Range(1, count).Select(n => MathF.Pow(n, -slope))];

    static Layer Held(string options, params float[] harmonics) =>
        Make(options, harmonics.Select((level, i) => new Partial(i + 1, level)));

    static Layer Struck(string options, params Partial[] partials) => Make(options, partials) with { Rings = true };

    // A string's stiffness makes its upper partials a little sharp.
    static Layer Strung(string options, params float[] harmonics) => Make(
        options, harmonics.Select((level, i) => new Partial((i + 1) * (1f + 0.0002f * i * i), level, 1f / (1f + 0.45f * i))));

    static Layer Make(string options, IEnumerable<Partial> partials) =>
        new Layer([.. partials.Where(partial => partial.Level > 0f)]).With(Option.ParseAll(RecipeLine.WordsOf(options)));
}
