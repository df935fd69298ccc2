namespace Quarn.Core;

/// <summary>Gives memory back between two scenes, and once during a visit if the game grows past the host's limit.</summary>
sealed class LowMemoryManager
{
    TimerStruct look = new(interval: 5f);
    bool hasFreedInThisScene;

    static bool IsPastLimit => GC.GetTotalMemory(forceFullCollection: false) > Game.Platform.Host.MemoryLimitBytes;

    /// <summary>How often memory has run low in this run.</summary>
    public int LowMemoryWarned { get; private set; }

    public void Watch()
    {
        if (hasFreedInThisScene || !look.HasTicked() || !IsPastLimit) return;

        hasFreedInThisScene = true;
        OnLowMemoryWarning();
    }

    public void OnLowMemoryWarning()
    {
        LowMemoryWarned++;
        Log.Warning("Memory is running low.");
        SVGMeshResource.Instance.FlushCache();
        GC.Collect();
    }

    public void CollectBetweenScenes()
    {
        hasFreedInThisScene = false;
        GC.Collect();
    }

    /// <summary>
    /// Moves the new scene's objects to the oldest generation while the sound is off. Otherwise the first garbage collection in
    /// play would move them all, and stop picture and sound for 40 ms.
    /// </summary>
    public static void SettleNewScene()
    {
        GC.Collect(0);
        GC.Collect(1);
    }
}
