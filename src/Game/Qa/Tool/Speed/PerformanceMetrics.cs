namespace Quarn.Qa;

/// <summary>The memory in use, in megabytes.</summary>
public static class PerformanceMetrics
{
    const double BytesAMegabyte = 1 << 20;

    public static double GetGCMemoryUsage(bool shouldGCCollectFirst) => GC.GetTotalMemory(shouldGCCollectFirst) / BytesAMegabyte;

    /// <summary>Of the whole process.</summary>
    public static double GetMemoryUsage() => Environment.WorkingSet / BytesAMegabyte;
}
