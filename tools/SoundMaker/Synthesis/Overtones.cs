namespace Quarn.SoundMaker;

/// <summary>
/// A tablet's loudspeaker swallows the bass. A sound that would be lost with it gets overtones of its bass, from which the ear
/// hears the deep tone all the same.
/// </summary>
static class Overtones
{
    const float LostBelowHertz = 300f, HighestHertz = 900f;
    const float LeastHeard = 0.4f; // Of a sound's power: 4 dB less than all of it.

    /// <summary>How much softer a tablet plays it, in decibels.</summary>
    public static float LossOf(float[] signal) =>
        0.5f * Loudness.Decibels(Loudness.LoudestWindow(signal) / Loudness.LoudestWindow(WithoutBass(signal)));

    /// <summary>The overtones of a loop's end go on over its beginning, as in the middle one of three laps.</summary>
    public static void AddToLoop(float[] loop)
    {
        float[] laps = [.. loop, .. loop, .. loop];
        Add(laps);
        laps.AsSpan(loop.Length, loop.Length).CopyTo(loop);
    }

    public static void Add(float[] signal)
    {
        var (all, heard) = (Loudness.LoudestWindow(signal), Loudness.LoudestWindow(WithoutBass(signal)));
        if (heard >= LeastHeard * all) return;

        // A wave whose lower half is folded up has twice its pitch, and four times, and so on.
        float[] folded = [.. signal];
        Filter.Lowpass(folded, new Glide(LostBelowHertz));
        for (var i = 0; i < folded.Length; i++) folded[i] = Math.Abs(folded[i]);
        var overtones = WithoutBass(folded);
        Filter.Lowpass(overtones, new Glide(HighestHertz));

        var missing = (LeastHeard * all - heard) / (1f - LeastHeard);
        var gain = MathF.Sqrt(missing / Loudness.LoudestWindow(overtones));
        for (var i = 0; i < signal.Length; i++) signal[i] += gain * overtones[i];
    }

    static float[] WithoutBass(float[] signal)
    {
        float[] rest = [.. signal];
        for (var pass = 0; pass < 2; pass++) Filter.Highpass(rest, new Glide(LostBelowHertz));
        return rest;
    }
}
