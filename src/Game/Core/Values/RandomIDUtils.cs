/*
 * Draws random ids until one differs from those in use.
 */
namespace Quarn.Core;

public static class RandomIDUtils
{
    const int MostDraws = 1000;

    /// <summary>A random id of either sign, at least 10 away from 0.</summary>
    public static int MakeRandomID() => (Game.Random.Value > 0.5f ? -1 : 1) * Game.Random.Range(10, int.MaxValue);

    public static int MakeRandomUniqueID<T>(IEnumerable<T> existing, Func<T, int> idOf)
    {
        for (var draw = 0; draw < MostDraws; draw++)
        {
            var id = MakeRandomID();
            // Goes through existing anew for each draw, so it must allow repeated enumeration; an
            // empty one accepts the first id.
            if (existing.All(item => idOf(item) != id)) return id;
        }
        throw new InvalidOperationException("Failed to generate unique id");
    }
}
