namespace Quarn.Engine;

/// <summary>Where a cast met a collider. One that starts inside hits at distance 0, at its own start.</summary>
public readonly record struct Hit(Collider Collider, Vector2 Point, float Distance)
{
    public Node Node => Collider.Node;
}
