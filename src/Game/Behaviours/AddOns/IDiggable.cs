namespace Quarn.Behaviours;

/// <summary>What a <see cref="MassTapper"/> switches. It lists itself in <see cref="All"/> while it is live.</summary>
public interface IDiggable
{
    static List<IDiggable> All => Game.State<List<IDiggable>>();

    /// <summary>The tool must touch the area of this toggle's parser.</summary>
    TappableObject Toggle { get; }
}
