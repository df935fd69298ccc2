namespace Quarn.Places;

/// <summary>
/// Keeps a file of its own that is written with the world, all or nothing, and outlasts a reset: gifts, avatars. A class that
/// implements this has joined; its one object is <c>Game.State</c> of it. It reads by <see cref="OvraSerialization.ReadFile"/>.
/// </summary>
public interface ISavedWithWorld : IResetsWithWorld
{
    /// <summary>Below the data folder.</summary>
    string FilePath { get; }

    /// <summary>Before the world's records are taken: the moment to change them.</summary>
    void PrepareSave() { }

    /// <summary>The whole file; none when it has not changed since the last call.</summary>
    byte[]? TakeChanges();

    /// <summary>All data are wiped and its file is put aside: it is empty from now on, and must not read again.</summary>
    void Forget();
}
