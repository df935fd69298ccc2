using System.Text;

namespace Quarn.Qa;

/// <summary>What went wrong on a grid of drops, and which props are to blame.</summary>
public sealed class GridReport
{
    const int DropsPerFault = 500;
    const int SpotsShown = 4;

    readonly List<(string Kind, string Blame, Vector2 Spot)> faults = [];

    public int Drops { get; internal set; }

    public bool IsGoodEnough => faults.Count(fault => fault.Kind != "aside") * DropsPerFault <= Drops;

    /// <summary>The faults by kind and prop, the worst first, then their sums.</summary>
    public override string ToString()
    {
        var text = new StringBuilder();
        var props = faults.GroupBy(fault => (fault.Kind, fault.Blame));
        foreach (var prop in props.OrderBy(prop => prop.Key.Kind).ThenByDescending(prop => prop.Count()))
            text.AppendLine($"{prop.Key.Kind,-9}{prop.Count(),4}  {prop.Key.Blame}, from "
                + string.Join("; ", prop.Take(SpotsShown).Select(fault => $"{fault.Spot.X:0.0} {fault.Spot.Y:0.0}")));
        var sums = faults.CountBy(fault => fault.Kind).Select(kind => $", {kind.Value} {kind.Key}");
        return text.Append($"{Drops} drops").AppendJoin("", sums).ToString();
    }

    internal void Add(string kind, Node? blame, Vector2 spot) => faults.Add((kind, blame?.Path ?? "floor", spot));
}
