namespace Quarn.Places;

/// <summary>
/// Keeps a file of its own that is written with the world, all or nothing, and outlasts a reset: gifts, avatars. A class that
/// implements this has joined; its one object is <c>Game.State</c> of it. It reads by <see cref="OvraSerialization.ReadFile"/>.
/// </summary>
public interface ISavedWithWorld : IResetsWithWorld
{
    /// <summary>The file's path below the data folder.</summary>
    string FilePath { get; }

    /// <summary>Called before the world's records are saved: the moment to change them.</summary>
    void PrepareSave() { }

    /// <summary>The whole file's bytes; null if it has not changed since the last call.</summary>
    byte[]? TakeChanges();

    /// <summary>
    /// Called when the file is put aside too: the keeper is empty from now on, and must not read the file again.
    /// </summary>
    void Forget();

    /// <summary>Called when the file was replaced: the keeper drops what it holds, and reads the file on its next use.</summary>
    void ReadAgain();
}
