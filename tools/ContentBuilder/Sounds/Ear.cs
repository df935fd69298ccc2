namespace Quarn.ContentBuilder;

/// <summary>How loud clips seem when both ears hear them at full volume, in LUFS.</summary>
public static class Ear
{
    const float WindowSeconds = 0.1f;
    const float Offset = -0.691f; // So that a full tone of 1 kHz in one ear has -3 LUFS.

    /// <summary>One of the two filters by which the standard weighs a signal as the ear does.</summary>
    readonly record struct Filter(double B0, double B1, double B2, double A1, double A2)
    {
        public void Apply(double[] signal)
        {
            double first = 0, second = 0;
            for (var i = 0; i < signal.Length; i++)
            {
                var heard = B0 * signal[i] + first;
                first = B1 * signal[i] - A1 * heard + second;
                second = B2 * signal[i] - A2 * heard;
                signal[i] = heard;
            }
        }
    }

    // At 44100 samples a second.
    static readonly Filter Head = new(1.5308412, -2.6509800, 1.1690791, -1.6636551, 0.7125954);
    static readonly Filter Bass = new(1.0, -2.0, 1.0, -1.9891697, 0.9891990);

    /// <summary>The loudest tenth of a second.</summary>
    public static float OfSound(SoundClip clip) => Loudness(Windows(clip).Max());

    /// <summary>The louder half of a tune.</summary>
    public static float OfTune(SoundClip clip)
    {
        var windows = Windows(clip).OrderDescending().ToList();
        return Loudness(windows.Take((windows.Count + 1) / 2).Average());
    }

    /// <summary>A mix for both ears, on average; its rests don't count.</summary>
    public static float OfMix(float[] stereo)
    {
        var windows = Windows(Channel(0)).Zip(Windows(Channel(1)), (left, right) => (left + right) / 2.0).ToList();
        var rest = windows.Average() / 10.0;
        return Loudness(windows.Where(power => power >= rest).Average());

        double[] Channel(int first) => [.. stereo.Where((_, i) => i % 2 == first).Select(sample => (double)sample)];
    }

    public static float Decibels(float volume) => 20f * MathF.Log10(MathF.Max(volume, 1e-4f));

    static float Loudness(double power) => Offset + 10f * (float)Math.Log10(Math.Max(2.0 * power, 1e-10));

    static List<double> Windows(SoundClip clip) =>
        Windows(Array.ConvertAll(SoundMaker.Measurement.AsPlayed(clip), sample => (double)sample / short.MaxValue));

    static List<double> Windows(double[] heard)
    {
        Head.Apply(heard);
        Bass.Apply(heard);
        var window = (int)(WindowSeconds * Mixer.SampleRate);
        return [.. heard.Chunk(window).Select(tenth => tenth.Sum(sample => sample * sample) / window)];
    }
}
