using System.Diagnostics;
using Silk.NET.OpenGL;

namespace Quarn.Desktop;

public enum Pace { Fine, TooSlow, HasTimeToSpare }

/// <summary>Finds out whether this machine draws 60 pictures a second. One without a graphics card may not.</summary>
public sealed class DrawingPace
{
    const double MostMilliseconds = 12.0; // Of the 16.7 between two pictures; steps and the system take the rest.
    const double FewMilliseconds = MostMilliseconds / 3.0; // The next better smoothing takes up to three times as long.
    const int PicturesPerTrial = 8; // The card is waited for only at every eighth, since that may hold up the next picture.
    const int SlowTrials = 5; // In a row: a single slow picture may have compiled a shader, or another program was busy.
    const int QuickTrials = 30; // Four seconds.

    readonly Stopwatch sinceBegin = new();
    int pictures;
    int slowTrials;
    int quickTrials;

    public void Begin() => sinceBegin.Restart();

    /// <summary>Call it after painting. What is not fine has been so for most of a second, which then counts anew.</summary>
    public Pace Judge(GL gl)
    {
        if (++pictures % PicturesPerTrial != 0) return Pace.Fine;

        gl.Finish();
        return Judge(sinceBegin.Elapsed.TotalMilliseconds);
    }

    public Pace Judge(double milliseconds)
    {
        slowTrials = milliseconds > MostMilliseconds ? slowTrials + 1 : 0;
        quickTrials = milliseconds < FewMilliseconds ? quickTrials + 1 : 0;
        var pace = slowTrials == SlowTrials ? Pace.TooSlow : quickTrials == QuickTrials ? Pace.HasTimeToSpare : Pace.Fine;
        if (pace != Pace.Fine) slowTrials = quickTrials = 0;
        return pace;
    }
}
