namespace Quarn.SoundMaker;

/// <summary>How loud a signal seems, and how loud each kind of sound should be. All in decibels below full scale.</summary>
public static class Loudness
{
    public const float HighestPeak = -1f;

    /// <summary>How far a clip may stay below its kind.</summary>
    public const float Tolerance = 3f;

    const float WindowSeconds = 0.1f;
    const float FaintBelowHertz = 150f; // Lower tones seem faint to the ear, and even more so on a laptop's speakers.

    public static float Of(SoundKind kind) => kind switch
    {
        SoundKind.Touch => -24f, // They are heard most of all.
        SoundKind.Effect => -19f,
        SoundKind.Voice => -21f, // People laugh at every touch.
        SoundKind.Note => -17f,
        SoundKind.Music => -27f,
        SoundKind.Joke => -23f, // No louder than the tune's own loudest notes.
        SoundKind.Machine => -27.5f,
        _ => -31f,
    };

    /// <summary>How loud a sound of that kind seems: its loudest tenth of a second, or the louder half of a tune.</summary>
    public static float Of(float[] signal, SoundKind kind)
    {
        float[] heard = [.. signal];
        Filter.Highpass(heard, new Glide(FaintBelowHertz));
        return Decibels(MathF.Sqrt(kind == SoundKind.Music ? LouderHalf(heard) : LoudestWindow(heard)));
    }

    public static float Peak(float[] signal) => Decibels(Math.Max(signal.Max(), -signal.Min()));

    public static float Decibels(float level) => 20f * MathF.Log10(Math.Max(level, 1e-6f));

    public static float Level(float decibels) => MathF.Pow(10f, decibels / 20f);

    /// <summary>The power of the loudest tenth of a second.</summary>
    public static float LoudestWindow(float[] heard)
    {
        var window = Synthesizer.Samples(WindowSeconds);
        double energy = 0, most = 0;
        for (var i = 0; i < heard.Length; i++)
        {
            energy += heard[i] * heard[i] - (i < window ? 0f : heard[i - window] * heard[i - window]);
            most = Math.Max(most, energy);
        }

        return (float)(most / window);
    }

    // A short joke in a tune does not make the rest of it softer, nor do its rests make it louder.
    static float LouderHalf(float[] heard)
    {
        var powers = heard.Chunk(Synthesizer.Samples(WindowSeconds))
            .Select(window => window.Average(sample => sample * sample)).OrderDescending().ToList();
        return powers.Take((powers.Count + 1) / 2).Average();
    }
}
