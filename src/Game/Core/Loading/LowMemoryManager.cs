namespace Quarn.Core;

/// <summary>Gives memory back between two scenes, and once during a visit if the game grows past the host's limit.</summary>
sealed class LowMemoryManager
{
    TimerStruct look = new(interval: 5f);
    bool hasFreedInThisScene;

    public void Watch()
    {
        if (hasFreedInThisScene || !look.HasTicked() || !(GC.GetTotalMemory(false) > Game.Platform.Host.MemoryLimitBytes)) return;

        hasFreedInThisScene = true;
        Log.Warning("Memory is running low.");
        SVGMeshResource.Instance.FlushCache();
        GC.Collect();
    }

    /// <summary>The cache of drawings lets go by itself at this moment.</summary>
    public void FreeBetweenScenes()
    {
        hasFreedInThisScene = false;
        GC.Collect();
    }
}
