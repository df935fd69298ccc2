namespace Quarn.Objects;

/// <summary>A collider that the drop search found, and the point on which the thing's foot would stand.</summary>
public readonly record struct CollisionHit(Collider Collider, Vector2 Point);
