namespace Quarn.Core;

/// <summary>All that start-up, loading and leaving know of the saved world.</summary>
public interface IWorldSave
{
    /// <summary>Gives the active scene the state in which the child left it.</summary>
    void LoadWorld();

    /// <param name="isPause">Play may go on, or the app quits; otherwise the child is leaving the place.</param>
    void SaveWorld(bool isPause);

    /// <summary>Makes every location begin again from its shipped state.</summary>
    void DestroyWorldData();
}
