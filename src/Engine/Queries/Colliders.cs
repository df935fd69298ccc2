namespace Quarn.Engine;

public enum Vertical { Down = -1, Up = 1 }

/// <summary>The live colliders, and the casts that find them. Equally near hits come in the order of turning on.</summary>
public sealed class Colliders
{
    readonly List<Collider> live = [];
    readonly List<Hit> scratch = [];

    public ListView<Collider> All => new(live);

    /// <summary>
    /// Sweeps an upright box up or down without limit, and fills the list with all that it meets, nearest first.
    /// </summary>
    public void BoxCast(Vector2 center, Vector2 size, Vertical way, LayerMask layers, List<Hit> hits)
    {
        hits.Clear();
        var box = Rect.Around(center, size);
        foreach (var collider in live)
        {
            if (!layers.Has(collider.Node.Layer)) continue;
            if (collider.Bounds.Max.X < box.Min.X || collider.Bounds.Min.X > box.Max.X) continue;
            if (Outline.Sweep(collider.Corners, box, (float)way) is var (point, distance))
                Insert(new(collider, point, distance), hits);
        }
    }

    /// <summary>Fills the list with all that the ray meets, nearest first.</summary>
    public void RaycastAll(
        Vector2 origin, Vector2 direction, LayerMask layers, List<Hit> hits, float reach = float.PositiveInfinity)
    {
        hits.Clear();
        foreach (var collider in live)
            if (layers.Has(collider.Node.Layer) && collider.Raycast(origin, direction, reach) is { } hit) Insert(hit, hits);
    }

    public Hit? Raycast(Vector2 origin, Vector2 direction, LayerMask layers, float reach = float.PositiveInfinity)
    {
        RaycastAll(origin, direction, layers, scratch, reach);
        Hit? nearest = scratch.Count > 0 ? scratch[0] : null;
        scratch.Clear();
        return nearest;
    }

    internal void Add(Collider collider) => live.Add(collider);

    internal void Remove(Collider collider) => live.Remove(collider);

    static void Insert(Hit hit, List<Hit> hits)
    {
        var place = hits.Count;
        while (place > 0 && hits[place - 1].Distance > hit.Distance) place--;
        hits.Insert(place, hit);
    }
}
