namespace Quarn.Core;

/// <summary>A circle. Points on its rim count as inside.</summary>
public readonly record struct Circle([property: Authored] Vector2 Center, [property: Authored] float Radius)
{
    public float GetDistSqr(Vector2 point) => Vector2.DistanceSquared(Center, point);

    public bool Contains(Vector2 point) => GetDistSqr(point) <= Radius * Radius;

    public bool Intersects(Circle other) => GetDistSqr(other.Center) <= (Radius + other.Radius) * (Radius + other.Radius);

    public bool IntersectsSegment(Vector2 from, Vector2 to)
    {
        var way = to - from;
        var nearest = way == Vector2.Zero ? 0f : Vector2.Dot(Center - from, way) / way.LengthSquared();
        return Contains(Maths.Lerp(from, to, nearest));
    }

    /// <summary>Only the centre moves: the radius is not scaled.</summary>
    public Circle TransformToWorldSpace(Node node) => this with { Center = node.PointToWorld(Center) };
}
