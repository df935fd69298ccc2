using System.Text;

namespace Quarn.Qa;

/// <summary>How the drops of a trial ended.</summary>
public sealed class DropReport
{
    /// <summary>Of 100 drops, so many must end as meant.</summary>
    public const int NeededInAll = 95, NeededOfEachKind = 90;

    readonly List<(string Kind, string? Miss)> drops = [];

    public int Count => drops.Count;

    public bool IsGoodEnough =>
        Share(drops) >= NeededInAll && drops.TrueForAll(drop => ShareOf(drop.Kind) >= NeededOfEachKind);

    /// <summary>Of 100.</summary>
    public float ShareOf(string kind) => Share(drops.FindAll(drop => drop.Kind == kind));

    /// <param name="miss">What happened instead; null when it ended as meant.</param>
    public void Add(string kind, string? miss) => drops.Add((kind, miss));

    /// <summary>The misses, then the share of each kind.</summary>
    public override string ToString()
    {
        var text = new StringBuilder();
        var kinds = drops.OrderBy(drop => drop.Kind, StringComparer.Ordinal).GroupBy(drop => drop.Kind);
        foreach (var (kind, miss) in kinds.SelectMany(kind => kind).Where(drop => drop.Miss is not null))
            text.AppendLine($"{kind}: {miss}");
        foreach (var kind in kinds) text.AppendLine(Row(kind.Key, [.. kind]));
        return text.Append(Row("all", drops)).ToString();
    }

    static int Hits(List<(string Kind, string? Miss)> some) => some.Count(drop => drop.Miss is null);

    static float Share(List<(string Kind, string? Miss)> some) => 100f * Hits(some) / Math.Max(1, some.Count);

    static string Row(string kind, List<(string Kind, string? Miss)> some) =>
        $"{kind,-12}{Hits(some),4} of {some.Count,4}{Share(some),7:0.0} %";
}
