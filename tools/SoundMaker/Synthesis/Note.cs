namespace Quarn.SoundMaker;

/// <summary>One stroke of a layer: its partials or noise, through its filters, under its envelope.</summary>
sealed class Note(Layer layer, Glide pitch, Random random)
{
    const float UsualLength = 0.2f;
    const int Block = 32; // Pitch and level are worked out anew after this many samples.
    const float Inaudible = 0.0003f;

    // Partials fade out between these, so that no tone is shrill however high it is played.
    const float SoftenFromHertz = 4000f, GoneAtHertz = 8000f;

    readonly float length = layer.Length ?? layer.Decay ?? UsualLength;

    bool IsNoise => layer.Partials.Length == 0;

    public float[] Render()
    {
        var signal = new float[Synthesizer.Samples(length + layer.Release)];
        foreach (var partial in layer.Partials) AddPartial(signal, partial);
        if (IsNoise) AddNoise(signal, 2.5f, layer.Band is null ? null : (layer.Band, layer.Narrow));
        if (layer.Breath > 0f) AddNoise(signal, 4f * layer.Breath, (new Glide(1500f), 1.5f));
        if (!IsNoise && layer.Band is { } band) Filter.Bandpass(signal, band, layer.Narrow);
        if (layer.Lowpass is { } lowpass) Filter.Lowpass(signal, lowpass);

        for (var i = 0; i < signal.Length; i++) signal[i] *= Envelope(Seconds(i));
        return signal;
    }

    void AddPartial(float[] signal, Partial partial)
    {
        // The wave is a point going round a circle: one multiplication a sample in place of a sine.
        var point = Complex.One;
        var level = LevelOf(partial, 0f);
        for (var start = 0; start < signal.Length && Remaining(Seconds(start), partial.Life) > Inaudible; start += Block)
        {
            var turn = Complex.FromPolarCoordinates(1, Math.Tau * Hertz(Seconds(start)) * partial.Ratio / Mixer.SampleRate);
            var change = (LevelOf(partial, Seconds(start + Block)) - level) / Block;
            for (var i = start; i < Math.Min(start + Block, signal.Length); i++)
            {
                signal[i] += (float)point.Imaginary * level;
                point *= turn;
                level += change;
            }
        }
    }

    void AddNoise(float[] signal, float level, (Glide Hertz, float Narrow)? band)
    {
        var noise = new float[signal.Length];
        for (var i = 0; i < noise.Length; i++) noise[i] = level * (2f * random.NextSingle() - 1f) * Remaining(Seconds(i), 1f);
        if (band is var (hertz, narrow)) Filter.Bandpass(noise, hertz, narrow);
        Filter.Lowpass(noise, new Glide(SoftenFromHertz));
        for (var i = 0; i < noise.Length; i++) signal[i] += noise[i];
    }

    float Hertz(float seconds) => pitch.At(seconds / length) * Pitch.Ratio(layer.Vibrato.At(seconds));

    float LevelOf(Partial partial, float seconds)
    {
        var hertz = Hertz(seconds) * partial.Ratio;
        var softened = Math.Clamp((GoneAtHertz - hertz) / (GoneAtHertz - SoftenFromHertz), 0f, 1f);
        return partial.Level * softened * Remaining(seconds, partial.Life) * (layer.Mouth?.Gain(hertz, seconds / length) ?? 1f);
    }

    /// <summary>A thousandth is left when the decay time is up.</summary>
    float Remaining(float seconds, float life) => layer.Decay is { } decay ? MathF.Exp(-6.9f * seconds / (decay * life)) : 1f;

    float Envelope(float seconds)
    {
        var gate = Ease(seconds / layer.Attack) * Ease(1f - (seconds - length) / layer.Release);

        // Where a loop's end overlaps its beginning, tones add up by level and noises by power.
        if (IsNoise) gate = MathF.Sqrt(gate);
        var tremolo = 1f - 0.5f * (layer.Tremolo.Depth - layer.Tremolo.At(seconds));
        return gate * tremolo * layer.Level.At(seconds / length);
    }

    static float Ease(float share) => share >= 1f ? 1f : share <= 0f ? 0f : share * share * (3f - 2f * share);

    static float Seconds(int sample) => (float)sample / Mixer.SampleRate;
}
