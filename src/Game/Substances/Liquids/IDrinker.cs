namespace Quarn.Substances;

/// <summary>A mouth that drinks from cups. Each lists itself in <see cref="All"/> while it is live.</summary>
public interface IDrinker
{
    static List<IDrinker> All => Game.State<List<IDrinker>>();

    CollisionArea? MouthArea { get; }

    void ReactToDrinking(Liquid liquid);
}
