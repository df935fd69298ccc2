namespace Quarn.Navigation;

/// <summary>Which of a parade's figures wait out of sight, and which are under way.</summary>
public sealed class Roster<T> where T : class
{
    readonly List<T> waiting = [], visible = [];
    T? lastBack;

    public ListView<T> Visible => new(visible);

    public bool HasWaiting => waiting.Count > 0;

    public void Add(T figure) => waiting.Add(figure);

    /// <summary>Draws one of those who wait; the one who came back last only if no other fits. Null when none does.</summary>
    public T? Take(Predicate<T>? fits = null)
    {
        var chosen = default(T);
        var candidates = 0;
        foreach (var figure in waiting)
            if (figure != lastBack && fits?.Invoke(figure) != false && Game.Random.Range(0, ++candidates) == 0) chosen = figure;
        if (lastBack is not null && fits?.Invoke(lastBack) != false) chosen ??= lastBack;
        if (chosen is null) return null;

        if (chosen == lastBack) lastBack = null;
        waiting.Remove(chosen);
        visible.Add(chosen);
        return chosen;
    }

    public void PutBack(T figure)
    {
        if (!visible.Remove(figure)) return;

        waiting.Add(figure);
        lastBack = figure;
    }
}
