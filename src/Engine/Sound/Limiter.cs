namespace Quarn.Engine;

/// <summary>Turns the mix down just before it would clip, and slowly up again: many sounds at once never crackle.</summary>
sealed class Limiter
{
    const float Ceiling = 0.9f;
    const int LookAheadFrames = 64;
    const float Attack = 0.08f; // Fast enough for the gain to all but reach its goal within the look-ahead.
    const float Recovery = 0.9999f; // About a quarter of a second.

    readonly float[] delayed = new float[2 * LookAheadFrames];
    int next;
    float peak = Ceiling;
    float gain = 1f;

    public void Apply(Span<float> stereo)
    {
        for (var i = 0; i < stereo.Length; i += 2)
        {
            var loudest = Math.Max(Math.Abs(stereo[i]), Math.Abs(stereo[i + 1]));
            peak = Math.Max(Math.Max(loudest, Ceiling), peak * Recovery);
            gain += (Ceiling / peak - gain) * Attack;

            (stereo[i], delayed[next]) = (Math.Clamp(delayed[next] * gain, -1f, 1f), stereo[i]);
            (stereo[i + 1], delayed[next + 1]) = (Math.Clamp(delayed[next + 1] * gain, -1f, 1f), stereo[i + 1]);
            next = (next + 2) % delayed.Length;
        }
    }
}
