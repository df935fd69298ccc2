namespace Quarn.Engine;

/// <summary>Keeps a device fed from the mixer, does without one, and takes it again when it is back.</summary>
public sealed class SoundFeeder(Mixer mixer, ISoundDevice device)
{
    const int BlockFrames = 64;
    const double SecondsBetweenTries = 2;
    const double SecondsUntilStuck = 2; // A device that takes nothing must not hold every sound at its start.

    readonly float[] block = new float[2 * BlockFrames];
    SoundReserve reserve = new(BlockFrames);
    double nextTry, lastFed;
    bool hasSaidMissing;

    /// <param name="now">Seconds on any steady clock.</param>
    public void Serve(double now)
    {
        if (!mixer.IsHeard && now >= nextTry) Open(now);
        if (!mixer.IsHeard) return;

        // Dropouts are not noted while the volume is 0: loading holds this thread up, which says nothing about play.
        var waiting = device.WaitingFrames;
        if (mixer.Volume > 0f) reserve.Note(waiting, now);

        for (; waiting < reserve.Frames; waiting += BlockFrames)
        {
            mixer.Mix(block);
            device.Write(block);
            lastFed = now;
        }

        if (device.IsPresent && now - lastFed < SecondsUntilStuck) return;

        Close();
        GoWithout(now);
    }

    public void Close()
    {
        if (!mixer.IsHeard) return;

        mixer.IsHeard = false;
        device.Close();
    }

    void Open(double now)
    {
        if (!device.TryOpen())
        {
            GoWithout(now);
            return;
        }

        if (hasSaidMissing) Log.Info("A sound device is there again.");
        reserve = new(device.HelpingFrames);
        mixer.IsHeard = true;
        hasSaidMissing = false;
        lastFed = now;
    }

    void GoWithout(double now)
    {
        if (!hasSaidMissing) Log.Warning("There is no sound device. The game plays silently until one is plugged in.");
        hasSaidMissing = true;
        nextTry = now + SecondsBetweenTries;
    }
}
