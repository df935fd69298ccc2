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

    /// <summary>
    /// Makes the new place old, a generation at a time, while nothing is heard. Otherwise the first collection in play
    /// would have all of it to move, and stop picture and sound for 40 ms.
    /// </summary>
    public static void SettleNewScene()
    {
        GC.Collect(0);
        GC.Collect(1);
    }
}
