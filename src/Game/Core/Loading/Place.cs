namespace Quarn.Core;

/// <summary>Whether the open place is being loaded or played in.</summary>
public static class Place
{
    const int StepsToRestore = 3; // In the first, things load and start. Their holders hear of them until the third ends.

    /// <summary>
    /// Things take up the state in which they were left. That shows at once, without sound, particles or reactions.
    /// It begins when the place's scene is made, and ends when the loader lets the child's touches count.
    /// </summary>
    /// <remarks>For a single thing, which may also be loaded during play, ask its own IsSettling.</remarks>
    public static bool IsSettling => IsBeingRestored || LoadingManager.HidesNewScene;

    /// <summary>Things may not be on their holders yet. Only the first steps, deep behind the overlay.</summary>
    public static bool IsBeingRestored => Game.Time.StepOfScene <= StepsToRestore;

    /// <summary>Lets a routine begun in a thing's Start go on once everything is on its holder. Later it waits a step.</summary>
    public static Wait UntilRestored { get; } = Wait.While(() => IsBeingRestored);
}
