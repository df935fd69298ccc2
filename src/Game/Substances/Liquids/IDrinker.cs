namespace Quarn.Substances;

/// <summary>Drinks from a cup that is held to it. It lists itself in <see cref="All"/> while it is live.</summary>
public interface IDrinker
{
    static List<IDrinker> All => Game.State<List<IDrinker>>();

    CollisionArea? MouthArea { get; }

    void ReactToDrinking(Liquid liquid);
}
