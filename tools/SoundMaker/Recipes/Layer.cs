/*
 * Holds the settings of one recipe line and builds them from its options. Starting from the
 * defaults, With applies the options one by one, and each gives a changed copy that the next one
 * works on. Their order therefore matters: shift and slow act on what has been set so far, and a
 * later pitch or length replaces their result.
 */
namespace Quarn.SoundMaker;

/// <summary>A regular wavering: so many times a second, so deep.</summary>
public readonly record struct Waver(float Rate, float Depth)
{
    public static Waver Parse(string text) => text.Split(',') is [var rate, var depth]
        ? new Waver(Option.Number(rate, 0f, 200f), Option.Number(depth, 0f, 12f))
        : throw new ContentException($"\"{text}\" should be a rate and a depth, such as 6,0.5.");

    /// <summary>
    /// With "6,0.5" this swings between -0.5 and 0.5, first reaching 0.5 after 1/24 second. A Waver
    /// that was never set has depth 0 and so adds nothing.
    /// </summary>
    public float At(float seconds) => Depth == 0f ? 0f : Depth * MathF.Sin(MathF.Tau * Rate * seconds);
}

/// <summary>One line of a recipe: an instrument, played once or several times. The recipes' README has the options.</summary>
public sealed record Layer(Partial[] Partials)
{
    public float At { get; init; }
    /// <summary>
    /// Commas part the pitches and "&gt;" the stops within one, so "300&gt;600,450" is a rising
    /// pitch beside a steady one.
    /// </summary>
    public Glide[] Pitches { get; init; } = [new(440f)];
    public Glide Level { get; init; } = new(1f);

    /// <summary>
    /// Null until an option sets it, and slowing leaves null as it is.
    /// </summary>
    public float? Length { get; init; }
    /// <summary>
    /// Slowed keeps attack and release as they are, and the rates of both wavers too.
    /// </summary>
    public float Attack { get; init; } = 0.002f;
    public float? Decay { get; init; }
    public float Release { get; init; } = 0.03f;

    /// <summary>In a tune the layer rings on after its note, as a bell does.</summary>
    public bool Rings { get; init; }

    public Waver Vibrato { get; init; }
    public Waver Tremolo { get; init; }
    public float Breath { get; init; }
    public Mouth? Mouth { get; init; }

    /// <summary>
    /// Tuned moves the band along with the pitches but leaves this at its own hertz.
    /// </summary>
    public Glide? Lowpass { get; init; }
    public Glide? Band { get; init; }
    public float Narrow { get; init; } = 1f;

    public int? Repeat { get; init; }
    /// <summary>
    /// Grows with the length when slowed: at a factor of 2, strikes 0.1 seconds apart come 0.2
    /// apart.
    /// </summary>
    public float Every { get; init; } = 0.1f;
    public float Step { get; init; }
    public float Fade { get; init; } = 1f;
    public float Vary { get; init; }
    public float Scatter { get; init; }

    public Layer With(IEnumerable<Option> options) => options.Aggregate(this, (layer, option) => layer.With(option));

    /// <summary>This layer, higher or lower by a factor.</summary>
    public Layer Tuned(float ratio) =>
        this with { Pitches = [.. Pitches.Select(pitch => pitch.Times(ratio))], Band = Band?.Times(ratio) };

    /// <summary>This layer, taking longer by a factor.</summary>
    public Layer Slowed(float factor) =>
        this with { At = At * factor, Length = Length * factor, Decay = Decay * factor, Every = Every * factor };

    /// <summary>
    /// Ranges are checked here, before a value enters the layer; an initializer in code bypasses
    /// them. A size acts only on a mouth that an earlier vowel has made, while a later vowel keeps
    /// the size already set. Repeat drops any fraction, so 2.9 becomes 2.
    /// </summary>
    Layer With(Option option) => option.Key switch
    {
        "at" => this with { At = option.Seconds },
        "pitch" => this with { Pitches = [.. option.Value.Split(',').Select(glide => Glide.Parse(glide, Pitch.Parse))] },
        "level" => this with { Level = Glide.Parse(option.Value, stop => Option.Number(stop, 0f, 10f)) },
        "length" => this with { Length = option.Between(0.001f, 60f) },
        "attack" => this with { Attack = option.Between(0.0005f, 60f) },
        "decay" => this with { Decay = option.Between(0.005f, 60f) },
        "release" => this with { Release = option.Between(0.002f, 60f) },
        "vibrato" => this with { Vibrato = Waver.Parse(option.Value) },
        "tremolo" => this with { Tremolo = Waver.Parse(option.Value) },
        "breath" => this with { Breath = option.Share },
        "vowel" => this with { Mouth = Mouth.Parse(option.Value, Mouth?.Size ?? 1f) },
        "size" => this with { Mouth = Mouth is null ? null : Mouth with { Size = option.Between(0.3f, 3f) } },
        "lowpass" => this with { Lowpass = Glide.Parse(option.Value, Option.Hertz) },
        "band" => this with { Band = Glide.Parse(option.Value, Option.Hertz) },
        "narrow" => this with { Narrow = option.Between(0.3f, 40f) },
        "repeat" => this with { Repeat = (int)option.Between(1f, 2000f) },
        "every" => this with { Every = option.Seconds },
        "step" => this with { Step = option.Semitones },
        "fade" => this with { Fade = option.Between(0f, 2f) },
        "vary" => this with { Vary = option.Semitones },
        "scatter" => this with { Scatter = option.Seconds },
        "shift" => Tuned(Pitch.Ratio(option.Semitones)),
        "slow" => Slowed(option.Between(0.1f, 10f)),
        _ => throw option.Unknown(),
    };
}
