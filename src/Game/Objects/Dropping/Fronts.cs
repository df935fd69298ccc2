namespace Quarn.Objects;

/// <summary>Drawings with gaps before a thing, of which only the painted parts hide: a hood over a belt, a parked van.</summary>
sealed class Fronts
{
    const int Steps = 5; // So many points to each side of a thing tell how much of it is covered.

    readonly List<(Renderer Part, float Height)> parts = [];

    /// <param name="height">Hides only what stands higher, and so farther back.</param>
    /// <param name="nearerThan">Parts farther back than this z hide nothing.</param>
    public void Add(Node prop, float height, float nearerThan = float.PositiveInfinity)
    {
        foreach (var component in prop.Components)
            if (component is Renderer part && Silhouette.IsSeen(part, nearerThan)) parts.Add((part, height));
        foreach (var part in prop.Children)
            if (part.Active && !Silhouette.IsLoad(part)) Add(part, height, nearerThan);
    }

    /// <summary>What share of a box they cover.</summary>
    /// <param name="drawing">Only where this is drawn does the box count.</param>
    public float ShareOver(Rect box, float height, Node? drawing = null)
    {
        var near = parts.FindAll(front => front.Height < height && front.Part.Bounds.Rect.Overlaps(box));
        if (near.Count == 0) return 0f;

        var (all, covered) = (0, 0);
        for (var i = 0; i < Steps * Steps; i++)
        {
            var spot = box.Min + box.Size * new Vector2(i % Steps + 0.5f, i / Steps + 0.5f) / Steps;
            if (drawing?.IsDrawnAt(spot) == false) continue;

            all++;
            if (near.Exists(front => front.Part.Covers(spot, throughGlass: true))) covered++;
        }
        return (float)covered / Math.Max(1, all);
    }
}
