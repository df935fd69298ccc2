namespace Quarn.Core;

/// <summary>The open place, as its things see it.</summary>
public static class Place
{
    const int StepsToAttach = 3; // In the first, things load and start; in the next two, their holders hear of them.

    /// <summary>
    /// Nobody plays here yet, or any more. Things take up the state in which they were left, or come to rest to be saved, so all
    /// that happens is done at once, without sound, particles or reactions. It begins when the place's scene is made, ends when
    /// the loader lets the child's touches count, and begins again when the child leaves.
    /// </summary>
    /// <remarks>For a single thing, which may also be loaded during play, ask its own IsSettling.</remarks>
    public static bool IsSettling => LoadingManager.ScreenIsFading || Game.Time.StepOfScene <= StepsToAttach;
}
