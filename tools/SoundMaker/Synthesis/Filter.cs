/*
 * Filters a signal in place. Run works out the low, band and high outputs together for each
 * sample, and the public methods differ in the quality and the mix they ask for.
 */
namespace Quarn.SoundMaker;

/// <summary>Two-pole state-variable filters, which stay steady while their frequency glides.</summary>
static class Filter
{
    const float Flat = 0.707f;
    const int SamplesPerTuning = 16;

    public static void Lowpass(Span<float> signal, Glide hertz) => Run(signal, hertz, Flat, new Vector3(1f, 0f, 0f));

    public static void Highpass(Span<float> signal, Glide hertz) => Run(signal, hertz, Flat, new Vector3(0f, 0f, 1f));

    /// <summary>Noise comes out about equally loud however narrow the band is.</summary>
    public static void Bandpass(Span<float> signal, Glide hertz, float narrow) =>
        Run(signal, hertz, narrow, new Vector3(0f, 1f / MathF.Sqrt(narrow), 0f));

    /// <summary>
    /// The filter starts from silence, and the glide spans the whole signal, so a sound must be
    /// passed in one piece.
    /// </summary>
    static void Run(Span<float> signal, Glide hertz, float quality, Vector3 lowBandHigh)
    {
        float first = 0f, second = 0f, tuning = 0f;
        for (var i = 0; i < signal.Length; i++)
        {
            // The tangent is renewed only now and then to save work. The cap keeps it finite, as
            // it has no bound towards half the sample rate.
            if (i % SamplesPerTuning == 0)
                tuning = MathF.Tan(MathF.PI * Math.Min(hertz.At((float)i / signal.Length) / Mixer.SampleRate, 0.45f));

            var high = (signal[i] - (1f / quality + tuning) * first - second) / (1f + tuning * (1f / quality + tuning));
            var band = tuning * high + first;
            var low = tuning * band + second;
            first = tuning * high + band;
            second = tuning * band + low;
            signal[i] = low * lowBandHigh.X + band * lowBandHigh.Y + high * lowBandHigh.Z;
        }
    }
}
