namespace Quarn.Engine;

/// <summary>An outline that casts can find while it is live. Nothing bumps into it: there is no physics.</summary>
public abstract class Collider : Component
{
    Vector2[] corners = [];
    Rect bounds;
    int cornersVersion = -1;

    /// <summary>The outline in the world, as it is this very moment.</summary>
    public ReadOnlySpan<Vector2> Corners => Fresh.corners;

    public Rect Bounds => Fresh.bounds;

    Collider Fresh => cornersVersion == Node.PlaceVersion ? this : Recompute();

    private protected abstract int CornerCount { get; }

    public bool Contains(Vector2 point) => Bounds.Contains(point) && Outline.Contains(Corners, point);

    /// <summary>A ray against this one collider, whatever its layer.</summary>
    public Hit? Raycast(Vector2 origin, Vector2 direction, float reach = float.PositiveInfinity)
    {
        direction = direction.Normalized;
        var distance = Contains(origin) ? 0f : Outline.DistanceAlongRay(Corners, origin, direction);
        return distance <= reach && float.IsFinite(distance) ? new Hit(this, origin + direction * distance, distance) : null;
    }

    /// <summary>The height at which a ray from far away that goes this way meets the outline; where it misses, the box.</summary>
    public float EdgeAt(float x, Vertical way)
    {
        var (edge, direction) = way == Vertical.Down ? (Bounds.Max.Y, -Vector2.UnitY) : (Bounds.Min.Y, Vector2.UnitY);
        return Raycast(new Vector2(x, edge) - direction, direction)?.Point.Y ?? edge;
    }

    protected internal override void TurnedOn() => World.Colliders.Add(this);

    protected internal override void TurnedOff() => World.Colliders.Remove(this);

    private protected abstract Vector2 LocalCorner(int index);

    private protected void Reshape<T>(ref T measure, T value)
    {
        measure = value;
        cornersVersion = -1;
    }

    Collider Recompute()
    {
        if (corners.Length != CornerCount) corners = new Vector2[CornerCount];
        for (var i = 0; i < corners.Length; i++) corners[i] = Node.PointToWorld(LocalCorner(i));

        bounds = Rect.Around(corners is [var first, ..] ? first : Node.Position2D, Vector2.Zero);
        foreach (var corner in corners) bounds = bounds.Including(corner);
        cornersVersion = Node.PlaceVersion;
        return this;
    }
}
