namespace Quarn.Core;

/// <summary>All that start-up, loading and leaving know of the saved world.</summary>
public interface IWorldSave
{
    /// <summary>The <see cref="PlaysetPlugin.WorldKey"/> that the world was saved with; null if that cannot be read.</summary>
    string? SavedWorldKey { get; }

    /// <summary>The last save did not reach the disk, which may be full or take nothing. It goes out with the next one.</summary>
    bool IsFailing => false;

    /// <summary>Gives the active scene the state in which the child left it.</summary>
    void LoadWorld();

    /// <summary>
    /// <param name="isPause">True when the app pauses or quits; false when the child leaves the place.</param>
    /// </summary>
    void SaveWorld(bool isPause);

    /// <summary>Saves the open place while play goes on, a little in each step. Nothing comes to rest for it.</summary>
    IEnumerator<Wait> SaveDuringPlay();

    /// <summary>Makes every location begin again from its shipped state. The old files are put aside, not deleted.</summary>
    /// <param name="withJoinedFiles">Gifts and avatars go too.</param>
    void DestroyWorldData(bool withJoinedFiles = false);
}
