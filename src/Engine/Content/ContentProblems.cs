namespace Quarn.Engine;

/// <summary>Where something stands in the files that people author.</summary>
public readonly record struct SourceLine(string File, int Line)
{
    public override string ToString() => Line > 0 ? $"{File}, line {Line}" : File;
}

/// <summary>Gathers mistakes in content, so that an author sees them all at once. Safe for many threads.</summary>
public sealed class ContentProblems
{
    readonly List<string> problems = [];

    public bool Any => All.Count > 0;

    public IReadOnlyList<string> All
    {
        get
        {
            lock (problems) return [.. problems];
        }
    }

    public void Add(SourceLine where, string message)
    {
        var problem = $"{where}: {message}";
        lock (problems)
        {
            // A mistake in a template comes up again in everything made from it, and is listed only once.
            if (!problems.Contains(problem)) problems.Add(problem);
        }
    }
}
