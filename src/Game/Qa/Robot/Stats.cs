/*
 * Collects what each game step costs, as Session.Step reports it, either as a frame or as a load.
 * Take turns the figures into a report and starts them over, so two reports in a row cover
 * separate stretches. The start time and the last load time are kept through a reset.
 */
using System.Diagnostics;
using System.Text.Json.Nodes;

namespace Quarn.Qa;

/// <summary>What the frames have cost since a place was entered or the figures were last taken.</summary>
public sealed class Stats
{
    readonly List<double> frameMs = [];
    long allocatedBytes, mostAllocatedBytes;
    /// <summary>
    /// Set once, at the first frame or load noted, and kept from then on.
    /// </summary>
    double? startMs;
    double loadMs;
    TimeSpan cpuBefore;

    /// <summary>The managed memory in use after a full collection.</summary>
    public static double MemoryMb => GC.GetTotalMemory(forceFullCollection: true) / (1024.0 * 1024.0);

    public double AllocatedBytesPerFrame => (double)allocatedBytes / Math.Max(frameMs.Count, 1);

    public void Reset()
    {
        frameMs.Clear();
        allocatedBytes = mostAllocatedBytes = 0;
        cpuBefore = Environment.CpuUsage.TotalTime;
    }

    internal void NoteFrame(TimeSpan took, long allocated)
    {
        NoteFirstPicture();
        frameMs.Add(took.TotalMilliseconds);
        allocatedBytes += allocated;
        mostAllocatedBytes = Math.Max(mostAllocatedBytes, allocated);
    }

    /// <summary>Notes the step in which a scene is replaced, built, started and first drawn.</summary>
    internal void NoteLoad(TimeSpan took)
    {
        NoteFirstPicture();
        loadMs = took.TotalMilliseconds;
    }

    public JsonObject Take(IDisplay? display)
    {
        // Read before the sorting and the forced collection below, so that the report's own work
        // is not charged to the frames.
        var cpu = Environment.CpuUsage.TotalTime - cpuBefore;
        // FrameAt picks by rank and needs the list in ascending order.
        frameMs.Sort();
        var figures = new JsonObject
        {
            ["frames"] = frameMs.Count,
            ["frameMs"] = new JsonObject { ["median"] = FrameAt(0.5), ["p99"] = FrameAt(0.99), ["longest"] = FrameAt(1.0) },
            ["cpuMsPerFrame"] = Math.Round(cpu.TotalMilliseconds / Math.Max(frameMs.Count, 1), 2),
            ["allocatedBytesPerFrame"] = Math.Round(AllocatedBytesPerFrame),
            ["mostAllocatedBytes"] = mostAllocatedBytes,
            ["draws"] = display?.Draws ?? 0,
            ["triangles"] = display?.Triangles ?? 0,
            ["memoryMb"] = Math.Round(MemoryMb, 1),
            ["processMemoryMb"] = Environment.WorkingSet / (1024 * 1024),
            ["startMs"] = Math.Round(startMs ?? 0),
            ["loadMs"] = Math.Round(loadMs),
            ["loadStateMs"] = Math.Round(OvraSerialization.Instance.LastLoadTime.TotalMilliseconds, 1),
            ["saveMs"] = Math.Round(OvraSerialization.Instance.LastSaveTime.TotalMilliseconds, 1),
        };
        Reset();
        return figures;
    }

    /// <summary>
    /// The rank is rounded down: of 100 frames, the median is index 49, p99 index 98 and the
    /// longest index 99.
    /// </summary>
    double FrameAt(double share) => frameMs.Count == 0 ? 0 : Math.Round(frameMs[(int)((frameMs.Count - 1) * share)], 3);

    void NoteFirstPicture() => startMs ??= (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;
}
