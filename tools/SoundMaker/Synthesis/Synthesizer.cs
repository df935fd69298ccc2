/*
 * Layers become strokes, strokes become one long signal at the mixer's rate, and that signal is
 * filtered, given its echo, cut to length, levelled and thinned out to 16-bit samples. The echo
 * comes before the cut, so that a loop's echo wraps round with it and a single sound's echo counts
 * when its end is sought. Loudness is measured last, since each earlier step changes it.
 */
using System.Security.Cryptography;
using System.Text;

namespace Quarn.SoundMaker;

/// <summary>Makes the clip of a recipe. Chance is seeded by the name, so a recipe always gives the same clip.</summary>
public static class Synthesizer
{
    const float OverlapSeconds = 0.25f;
    const float EndsBelowPeak = -44f;
    const float LastFadeSeconds = 0.02f;
    const float RumbleHertz = 45f;

    public static int Samples(double seconds) => (int)Math.Round(seconds * Mixer.SampleRate);

    public static SoundClip Render(Recipe recipe)
    {
        // A string's own GetHashCode differs from run to run, so the seed comes from a SHA-256
        // hash. All layers draw from this one generator in turn: a new layer, or one more draw,
        // changes the chance in everything after it, and so does a new name.
        var random = new Random(BitConverter.ToInt32(SHA256.HashData(Encoding.UTF8.GetBytes(recipe.Name))));
        var signal = Sum(recipe.Layers.SelectMany(layer => Strokes(FillingLoop(layer, recipe), random)));
        Filter.Highpass(signal, new Glide(RumbleHertz));
        Room.Add(signal, recipe.Room);
        if (recipe.Loop > 0)
        {
            signal = Wrapped(signal, Samples(recipe.Loop));
            Overtones.AddToLoop(signal);
        }
        else
        {
            Overtones.Add(signal);
            signal = Trimmed(signal, keepStart: recipe.Beats > 0);
        }

        var toKind = Loudness.Of(recipe.Kind) - Loudness.Of(signal, recipe.Kind);
        // The smaller gain wins: a sound with sharp peaks stays softer than its kind asks rather
        // than go over the highest peak.
        var gain = short.MaxValue * Loudness.Level(Math.Min(toKind, Loudness.HighestPeak - Loudness.Peak(signal)));
        var samples = Thinned(signal, Mixer.SampleRate / recipe.SampleRate).Select(sample => (short)MathF.Round(sample * gain));
        return new SoundClip(recipe.Name, [.. samples], recipe.Beats, recipe.SampleRate, recipe.PitchSpread);
    }

    /// <summary>In a loop, a layer without an end goes all the way round and blends into its own beginning.</summary>
    static Layer FillingLoop(Layer layer, Recipe recipe) =>
        recipe.Loop > 0 && layer is { Length: null, Decay: null, Rings: false }
            ? layer with { Length = (float)recipe.Loop, Attack = OverlapSeconds, Release = OverlapSeconds }
            : layer;

    static IEnumerable<(int Start, float[] Signal)> Strokes(Layer layer, Random random)
    {
        // Without Repeat, each pitch sounds once. With it the pitches go round: three pitches and
        // a Repeat of 5 play 0, 1, 2, 0, 1.
        for (var n = 0; n < (layer.Repeat ?? layer.Pitches.Length); n++)
        {
            // With a Step of 2 and a Vary of 0.5, stroke 3 lands between 5.5 and 6.5 semitones up.
            var semitones = n * layer.Step + layer.Vary * (2f * random.NextSingle() - 1f);
            var stroke = layer.Tuned(Pitch.Ratio(semitones)) with { Level = layer.Level.Times(MathF.Pow(layer.Fade, n)) };
            var start = layer.At + n * layer.Every + layer.Scatter * random.NextSingle();
            yield return (Samples(start), new Note(stroke, stroke.Pitches[n % stroke.Pitches.Length], random).Render());
        }
    }

    static float[] Sum(IEnumerable<(int Start, float[] Signal)> strokes)
    {
        float[] sum = [];
        var end = 0;
        foreach (var (start, signal) in strokes)
        {
            end = Math.Max(end, start + signal.Length);
            if (end > sum.Length) Array.Resize(ref sum, 2 * end);
            for (var i = 0; i < signal.Length; i++) sum[start + i] += signal[i];
        }

        // Cuts off the spare room from doubling and leaves silence for the echo, which Room.Add
        // writes in place and cannot lengthen.
        Array.Resize(ref sum, end + Samples(Room.TailSeconds));
        return sum;
    }

    /// <summary>What still rings at a loop's end is heard over its beginning: there is no seam.</summary>
    static float[] Wrapped(float[] signal, int length)
    {
        var loop = new float[length];
        // In a loop of 1000 samples, sample 2300 is added to sample 300.
        for (var i = 0; i < signal.Length; i++) loop[i % length] += signal[i];
        return loop;
    }

    /// <summary>Every so many samples. No partial reaches above 8 kHz, so half the rate loses or folds back nothing.</summary>
    static IEnumerable<float> Thinned(float[] signal, int every) => signal.Where((_, i) => i % every == 0);

    static float[] Trimmed(float[] signal, bool keepStart)
    {
        var floor = Loudness.Level(Loudness.Peak(signal) + EndsBelowPeak);
        var fade = Samples(LastFadeSeconds);
        // A sound with beats keeps its leading silence, or its strokes would shift against the
        // beat.
        var first = keepStart ? 0 : Math.Max(0, Array.FindIndex(signal, sample => Math.Abs(sample) > floor / 10f) - 1);
        var end = Math.Min(signal.Length, Array.FindLastIndex(signal, sample => Math.Abs(sample) > floor) + fade + 1);
        var trimmed = signal[first..end];
        // The very last sample becomes zero, so the clip ends without a click.
        for (var i = 0; i < fade; i++) trimmed[^(i + 1)] *= (float)i / fade;
        return trimmed;
    }
}
