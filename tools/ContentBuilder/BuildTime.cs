using System.Diagnostics;
using System.Text;

namespace Quarn.ContentBuilder;

/// <summary>Measures where a build spends its time: by tool, and by scene.</summary>
public sealed class BuildTime(string tag)
{
    readonly Stopwatch whole = Stopwatch.StartNew();
    readonly OrderedDictionary<string, double> toolTimes = [];
    readonly OrderedDictionary<string, OrderedDictionary<string, double>> sceneTimes = [];

    public double Seconds => whole.Elapsed.TotalSeconds;

    /// <summary>Does the work, and adds its seconds to the tool's, and to the scene's if one is named.</summary>
    public void Measure(string tool, Action work, string? scene = null)
    {
        var began = Seconds;
        work();
        Add(toolTimes);
        if (scene is not null) Add(sceneTimes.GetValueOrDefault(scene) ?? (sceneTimes[scene] = []));

        void Add(OrderedDictionary<string, double> times) => times[tool] = times.GetValueOrDefault(tool) + Seconds - began;
    }

    public string Report()
    {
        var report = new StringBuilder($"[{tag}] Timing finished at: {DateTime.Now} duration {Seconds:0.00}s\nTools:\n");
        foreach (var (tool, seconds) in toolTimes) report.Append($"\t-{tool}: {seconds:0.00}s\n");
        report.Append("Scenes:\n");
        foreach (var (scene, tools) in sceneTimes)
        {
            report.Append($"\t-{scene}: Total: {tools.Values.Sum():0.00}s\n");
            foreach (var (tool, seconds) in tools) report.Append($"\t\t- {tool}: {seconds:0.00}s\n");
        }
        return report.ToString();
    }
}
