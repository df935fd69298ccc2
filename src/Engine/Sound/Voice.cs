using System.Runtime.InteropServices;

namespace Quarn.Engine;

/// <summary>
/// One unbroken run through a clip. The game sets its loudness and pitch, the mixer moves it on. Each field has a single
/// writer, so neither thread ever waits for the other.
/// </summary>
public sealed class Voice(SoundClip clip, int firstSample = 0, float delaySeconds = 0f)
{
    // A change of loudness is spread over about 6 ms: too quick to hear as a fade, too slow to hear as a click.
    const float GainPerFrame = 1f / 256f;

    const int FramesOfAStep = Mixer.SampleRate / 60;

    readonly ReadOnlyMemory<byte> sampleBytes = clip.SampleBytes;
    readonly int length = clip.SampleCount;
    readonly float samplesPerFrame = (float)clip.SampleRate / Mixer.SampleRate;

    // Written by the game.
    volatile float left = 1f, right = 1f, pitch = 1f;
    volatile bool loops, isStopped;

    // Written by the mixer.
    volatile int reachedSample = firstSample;
    volatile bool hasEnded;
    double position = firstSample;
    volatile int delayFrames = (int)(delaySeconds * Mixer.SampleRate);
    float heardLeft, heardRight;
    long framesPlayed;
    bool isDrownedOut;

    public bool IsPlaying => !isStopped && !hasEnded;
    public int Position => reachedSample;
    public float DelayLeft => (float)delayFrames / Mixer.SampleRate;

    public void Set(float leftGain, float rightGain, float speed, bool loop)
    {
        left = leftGain;
        right = rightGain;
        pitch = speed;
        loops = loop;
    }

    public void Stop() => isStopped = true;

    /// <summary>
    /// Of two equal sounds that begin in the same step only one is heard: ten lamps that go out together click like one.
    /// </summary>
    internal static void KeepTheLouder(Voice newcomer, Voice other)
    {
        if (!newcomer.sampleBytes.Equals(other.sampleBytes) || newcomer.loops || other.loops) return;
        if (!other.IsPlaying || other.isDrownedOut || newcomer.delayFrames != other.delayFrames) return;
        if (other.framesPlayed >= FramesOfAStep) return;

        var isLouder = newcomer.left + newcomer.right > other.left + other.right;
        if (isLouder && other.framesPlayed == 0) other.isDrownedOut = true;
        else newcomer.isDrownedOut = true;
    }

    /// <summary>Adds the next frames to <paramref name="stereo"/>. False when nothing more will come.</summary>
    internal bool MixInto(Span<float> stereo)
    {
        var stopping = isStopped;
        if (stopping && framesPlayed == 0) return false;

        stereo = stereo[(2 * WaitOutDelay(stereo.Length / 2))..];
        if (stereo.IsEmpty) return true;

        var (wantedLeft, wantedRight) = stopping || isDrownedOut ? (0f, 0f) : (left, right);

        // A clip begins in silence, so its attack is left as it is. Anywhere else, and in a loop, we come in softly.
        if (framesPlayed == 0 && position == 0 && !loops) (heardLeft, heardRight) = (wantedLeft, wantedRight);
        framesPlayed += stereo.Length / 2;

        var distance = pitch * samplesPerFrame;
        for (var i = 0; i < stereo.Length && !hasEnded; i += 2)
        {
            heardLeft += Math.Clamp(wantedLeft - heardLeft, -GainPerFrame, GainPerFrame);
            heardRight += Math.Clamp(wantedRight - heardRight, -GainPerFrame, GainPerFrame);
            var sample = SampleAtPosition();
            stereo[i] += sample * heardLeft;
            stereo[i + 1] += sample * heardRight;
            Move(distance);
        }

        reachedSample = (int)position;
        return !hasEnded && !(stopping && heardLeft + heardRight == 0f);
    }

    /// <summary>Moves on as if that many frames had been heard. False when nothing more will come.</summary>
    internal bool Skip(int frames)
    {
        frames -= WaitOutDelay(frames);
        framesPlayed += frames;
        Move((double)pitch * samplesPerFrame * frames);
        reachedSample = (int)position;
        return IsPlaying;
    }

    int WaitOutDelay(int frames)
    {
        var waited = Math.Clamp(delayFrames, 0, frames);
        delayFrames -= waited;
        return waited;
    }

    float SampleAtPosition()
    {
        var samples = MemoryMarshal.Cast<byte, short>(sampleBytes.Span);
        var index = Math.Min((int)position, length - 1);
        var next = index + 1 < length ? samples[index + 1] : samples[0];
        return float.Lerp(samples[index], next, (float)(position - index)) / short.MaxValue;
    }

    void Move(double distance)
    {
        position += distance;
        if (position >= 0 && position < length) return;

        if (loops) position -= Math.Floor(position / length) * length;
        else hasEnded = true;
    }
}
