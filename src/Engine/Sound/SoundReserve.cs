namespace Quarn.Engine;

/// <summary>
/// How much sound to keep waiting for the device. A new sound waits behind all of it, so it is as little as this machine
/// gets by on: a helping more after each dropout, a helping less once that one has not been needed for a while.
/// </summary>
/// <param name="helping">The frames that the device takes at a time.</param>
sealed class SoundReserve(int helping)
{
    const int Crumb = 64; // Frames kept beyond whole helpings, so that "just enough" can be told from "too little".
    const int MostHelpings = 8;
    const double UsualSecondsOfProof = 10;
    // After a dropout, going back to a single helping needs this long: a click is worse than a few milliseconds of delay.
    const double SecondsOfProofForLeast = 120;

    int helpings = 2;
    bool hasDroppedOut;
    double? unneededSince;

    public int Frames => helpings * helping + Crumb;

    double SecondsOfProof => hasDroppedOut && helpings == 2 ? SecondsOfProofForLeast : UsualSecondsOfProof;

    /// <param name="waiting">The frames that were left when the sound thread came back.</param>
    public void Note(int waiting, double now)
    {
        if (waiting < Crumb / 2)
        {
            helpings = Math.Min(helpings + 1, MostHelpings);
            hasDroppedOut = true;
        }

        if (waiting <= helping) unneededSince = null;
        else if (now - (unneededSince ??= now) >= SecondsOfProof)
        {
            helpings = Math.Max(helpings - 1, 1);
            unneededSince = null;
        }
    }
}
