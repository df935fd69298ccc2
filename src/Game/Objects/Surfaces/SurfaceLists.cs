/*
 * Sorts live surface colliders into lists by type, so that a search walks only the candidates it
 * needs. WorldSurface adds its collider when turned on and removes it when turned off.
 */
namespace Quarn.Objects;

/// <summary>The live surfaces of a game, by what they are searched for.</summary>
sealed class SurfaceLists
{
    public List<SurfaceCollider> Grounds { get; } = [];

    public List<SurfaceCollider> Seats { get; } = [];

    public List<SurfaceCollider> Beds { get; } = [];

    public List<SurfaceCollider> Waters { get; } = [];

    public void Add(SurfaceCollider surface)
    {
        if (!surface.HasCollider) return;

        // Water goes into both Grounds and Waters; a type named in no condition, such as Shelf,
        // goes into no list.
        if (surface.Type is SurfaceType.Normal or SurfaceType.Counter or SurfaceType.WrappingArea or SurfaceType.CookingSurface
            or SurfaceType.Water or SurfaceType.Slope or SurfaceType.Ice) Grounds.Add(surface);
        if (surface.IsSeat) Seats.Add(surface);
        if (surface.Type == SurfaceType.Bed) Beds.Add(surface);
        if (surface.Type == SurfaceType.Water) Waters.Add(surface);
    }

    public void Remove(SurfaceCollider surface)
    {
        // Tries all four lists, since removing from a list that lacks the surface does nothing.
        foreach (var list in (ReadOnlySpan<List<SurfaceCollider>>)[Grounds, Seats, Beds, Waters]) list.Remove(surface);
    }
}
