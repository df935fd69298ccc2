namespace Quarn.Core;

/// <summary>Gives memory back between two scenes, and once during a visit if the game grows past the host's limit.</summary>
sealed class LowMemoryManager
{
    TimerStruct look = new(interval: 5f);
    bool hasFreedInThisScene;

    static bool IsPastLimit => GC.GetTotalMemory(forceFullCollection: false) > Game.Platform.Host.MemoryLimitBytes;

    public void Watch()
    {
        if (hasFreedInThisScene || !look.HasTicked() || !IsPastLimit) return;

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
