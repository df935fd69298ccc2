namespace Quarn.SoundMaker;

/// <summary>The echo of a small room with carpets: delay lines that feed each other and lose their highs on the way.</summary>
static class Room
{
    public const float TailSeconds = 1.5f;

    const float Damping = 0.35f;

    // Primes, so that their echoes never fall together.
    static readonly int[] Delays = [601, 773, 947, 1153, 1381, 1609, 1867, 2129];

    /// <summary>Adds the echo. A larger amount also makes it longer.</summary>
    public static void Add(float[] signal, float amount)
    {
        var lines = Delays.Select(delay => new float[delay]).ToArray();
        var echoes = new float[lines.Length];
        var feedback = float.Lerp(0.6f, 0.87f, Math.Min(1f, 3f * amount));
        for (var i = 0; i < signal.Length; i++)
        {
            var sum = 0f;
            for (var n = 0; n < lines.Length; n++)
            {
                echoes[n] = float.Lerp(echoes[n], lines[n][i % Delays[n]], Damping);
                sum += echoes[n];
            }

            // The tiny offset keeps a dying echo from reaching numbers so small that the processor crawls.
            var shared = 2f * sum / lines.Length + 1e-12f;
            for (var n = 0; n < lines.Length; n++)
                lines[n][i % Delays[n]] = (n % 2 == 0 ? signal[i] : -signal[i]) + feedback * (echoes[n] - shared);

            signal[i] += 0.3f * amount * sum;
        }
    }
}
