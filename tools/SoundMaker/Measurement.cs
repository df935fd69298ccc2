namespace Quarn.SoundMaker;

/// <summary>What can be told about a clip without ears. Levels are decibels below full scale.</summary>
public sealed record Measurement(
    Recipe Recipe, SoundClip Clip, float Level, float Peak, float ShrillShare, float LossOnTablet,
    float QuietStart, float QuietEnd, float Seam)
{
    const float ShrillFilterHertz = 4800f; // Two passes of it let half the power through at 6 kHz.
    const float MostShrillShare = 0.02f;
    const float QuietBelowPeak = -50f;

    /// <summary>What is wrong with it, and what to try; null for a good clip.</summary>
    public string? Complaint =>
        ShrillShare > MostShrillShare
            ? $"is shrill: {ShrillShare:P0} of its energy lies above 6 kHz. Lower its pitch, or give it a lowpass."
        : Level < Loudness.Of(Recipe.Kind) - Loudness.Tolerance
            ? $"stays {Loudness.Of(Recipe.Kind) - Level:F0} dB below its kind: it is silent, very deep or all click."
        : null;

    public static Measurement Of(Recipe recipe, SoundClip clip)
    {
        var signal = Array.ConvertAll(AsPlayed(clip), sample => (float)sample / short.MaxValue);
        var peak = Loudness.Peak(signal);
        var quiet = Loudness.Level(peak + QuietBelowPeak);
        var quietStart = Math.Max(0, Array.FindIndex(signal, sample => Math.Abs(sample) > quiet));
        var quietEnd = signal.Length - 1 - Array.FindLastIndex(signal, sample => Math.Abs(sample) > quiet);
        return new Measurement(
            recipe, clip, Loudness.Of(signal, recipe.Kind), peak, ShrillShareOf(signal), Overtones.LossOf(signal),
            (float)quietStart / Mixer.SampleRate, (float)quietEnd / Mixer.SampleRate, SeamOf(signal));
    }

    /// <summary>The samples at the mixer's rate, filled in as the mixer does it.</summary>
    public static short[] AsPlayed(SoundClip clip)
    {
        var samples = clip.Samples;
        var step = (double)clip.SampleRate / Mixer.SampleRate;
        var played = new short[(int)(samples.Length / step)];
        for (var i = 0; i < played.Length; i++)
        {
            var index = (int)(i * step);
            played[i] = (short)double.Lerp(samples[index], samples[(index + 1) % samples.Length], i * step - index);
        }

        return played;
    }

    static float ShrillShareOf(float[] signal)
    {
        float[] highs = [.. signal];
        for (var pass = 0; pass < 2; pass++) Filter.Highpass(highs, new Glide(ShrillFilterHertz));
        return (float)(Energy(highs) / Math.Max(Energy(signal), 1e-12));
    }

    /// <summary>The step from the last sample to the first, as a share of the largest step within. Above 1 it clicks.</summary>
    static float SeamOf(float[] signal)
    {
        var largest = 1e-6f;
        for (var i = 1; i < signal.Length; i++) largest = Math.Max(largest, Math.Abs(signal[i] - signal[i - 1]));
        return Math.Abs(signal[0] - signal[^1]) / largest;
    }

    static double Energy(float[] signal) => signal.Sum(sample => (double)sample * sample);
}
