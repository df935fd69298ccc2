namespace Quarn.Objects;

/// <summary>What is drawn before a thing and has gaps, so that its very drawing counts: a hood over a belt, a parked van.</summary>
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

    /// <summary>What share of a thing they cover.</summary>
    public float ShareOver(Rect thing, float height)
    {
        var near = parts.FindAll(front => front.Height < height && front.Part.Bounds.Rect.Overlaps(thing));
        if (near.Count == 0) return 0f;

        var covered = 0;
        for (var i = 0; i < Steps * Steps; i++)
        {
            var spot = thing.Min + thing.Size * new Vector2(i % Steps + 0.5f, i / Steps + 0.5f) / Steps;
            if (near.Exists(front => front.Part.Covers(spot, throughGlass: true))) covered++;
        }
        return (float)covered / (Steps * Steps);
    }
}
