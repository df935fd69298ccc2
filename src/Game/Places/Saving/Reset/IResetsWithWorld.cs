namespace Quarn.Places;

/// <summary>
/// Keeps something outside the places' records that must begin again with them, at a reset or with a new version. A class that
/// implements this is told, whether or not it was used in this run; its one object is <c>Game.State</c> of it.
/// </summary>
public interface IResetsWithWorld
{
    void ResetWithWorld();
}
