using System.Diagnostics;
using Silk.NET.OpenGL;

namespace Quarn.Desktop;

/// <summary>Finds out whether this machine draws fast enough for 60 pictures a second. One without a graphics card may not.</summary>
sealed class DrawingPace
{
    const double MostMilliseconds = 12.0; // Of the 16.7 between two pictures; steps and the system take the rest.
    const int PicturesPerTrial = 8; // The card is waited for only at every eighth, since that may hold up the next picture.
    const int TrialsInARow = 5; // A single slow picture may have compiled a shader, or another program was busy.

    readonly Stopwatch sinceBegin = new();
    int pictures;
    int slowTrials;

    public void Begin() => sinceBegin.Restart();

    /// <summary>Call it after painting. True when it has been too slow for most of a second, which then counts anew.</summary>
    public bool IsTooSlow(GL gl)
    {
        if (++pictures % PicturesPerTrial != 0) return false;

        gl.Finish();
        slowTrials = sinceBegin.Elapsed.TotalMilliseconds > MostMilliseconds ? slowTrials + 1 : 0;
        if (slowTrials < TrialsInARow) return false;

        slowTrials = 0;
        return true;
    }
}
