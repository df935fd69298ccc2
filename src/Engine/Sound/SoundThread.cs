using System.Diagnostics;

namespace Quarn.Engine;

/// <summary>Mixes on a thread of its own, so that the sound goes on however long the game's step takes.</summary>
public sealed class SoundThread : IDisposable
{
    const int RestMilliseconds = 1;
    const int SilentRestMilliseconds = 50;

    readonly Thread thread;
    volatile bool isEnding;

    public SoundThread(Mixer mixer, ISoundDevice device)
    {
        thread = new Thread(() => Run(mixer, device)) { Name = "Sound", IsBackground = true, Priority = ThreadPriority.Highest };
        thread.Start();
    }

    public void Dispose()
    {
        isEnding = true;
        thread.Join(TimeSpan.FromSeconds(1)); // A hanging driver must not keep the game from quitting.
    }

    void Run(Mixer mixer, ISoundDevice device)
    {
        var feeder = new SoundFeeder(mixer, device);
        var clock = Stopwatch.StartNew();
        try
        {
            while (!isEnding)
            {
                feeder.Serve(clock.Elapsed.TotalSeconds);
                Thread.Sleep(mixer.IsHeard ? RestMilliseconds : SilentRestMilliseconds);
            }

            feeder.Close();
        }
        catch (Exception error)
        {
            mixer.IsHeard = false;
            Log.Exception(error, "The sound failed, and the game plays on silently");
        }
    }
}
