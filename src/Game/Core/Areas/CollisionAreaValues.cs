namespace Quarn.Core;

/// <summary>A stored copy of an area's shape.</summary>
public readonly record struct CollisionAreaValues(Rect BoxRect, Circle RadiusTestCircle, AreaTestType TestType);
