using System.Collections.Concurrent;

namespace Quarn.Engine;

/// <summary>
/// Adds all voices up to one stereo signal. While a device listens, its thread calls <see cref="Mix"/>; while none does,
/// the game's clock moves the voices on, so sounds take their time and end all the same.
/// </summary>
public sealed class Mixer
{
    public const int SampleRate = 44100;

    const float VolumePerFrame = 1f / 1024f;

    readonly ConcurrentQueue<Voice> newcomers = new();
    readonly List<Voice> voices = new(64);
    readonly Limiter limiter = new();

    // Lets either the device or the game's clock move the voices. Neither waits for it: the one that finds it taken skips a turn.
    readonly Lock turn = new();

    volatile float volume = 1f;
    volatile bool isPaused, isHeard;
    float heardVolume;

    /// <summary>Over all voices, 0 to 1.</summary>
    public float Volume { get => volume; set => volume = Math.Clamp(value, 0f, 1f); }

    /// <summary>Silent, with every voice keeping its place.</summary>
    public bool IsPaused { get => isPaused; set => isPaused = value; }

    /// <summary>Whether a device is taking the mix.</summary>
    public bool IsHeard { get => isHeard; set => isHeard = value; }

    public void Add(Voice voice) => newcomers.Enqueue(voice);

    /// <summary>Fills <paramref name="stereo"/> with the next frames, left and right in turn.</summary>
    public void Mix(Span<float> stereo)
    {
        stereo.Clear();
        var hasFallenSilent = isPaused && heardVolume == 0f;
        if (hasFallenSilent || !turn.TryEnter()) return;

        try
        {
            AdmitNewcomers();
            for (var i = voices.Count - 1; i >= 0; i--)
            {
                if (!voices[i].MixInto(stereo)) voices.RemoveAt(i);
            }

            limiter.Apply(stereo);
            ApplyVolume(stereo);
        }
        finally
        {
            turn.Exit();
        }
    }

    /// <summary>Moves the voices on by game time. Does nothing while a device listens.</summary>
    public void PassTime(float seconds)
    {
        if (isHeard || isPaused || !turn.TryEnter()) return;

        try
        {
            AdmitNewcomers();
            var frames = (int)MathF.Round(seconds * SampleRate);
            for (var i = voices.Count - 1; i >= 0; i--)
            {
                if (!voices[i].Skip(frames)) voices.RemoveAt(i);
            }
        }
        finally
        {
            turn.Exit();
        }
    }

    void AdmitNewcomers()
    {
        while (newcomers.TryDequeue(out var voice))
        {
            foreach (var other in voices) Voice.KeepTheLouder(voice, other);
            voices.Add(voice);
        }
    }

    void ApplyVolume(Span<float> stereo)
    {
        var wanted = isPaused ? 0f : volume;
        for (var i = 0; i < stereo.Length; i += 2)
        {
            heardVolume += Math.Clamp(wanted - heardVolume, -VolumePerFrame, VolumePerFrame);
            stereo[i] *= heardVolume;
            stereo[i + 1] *= heardVolume;
        }
    }
}
