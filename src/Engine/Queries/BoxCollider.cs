namespace Quarn.Engine;

/// <summary>A box. Its corners go lower left, lower right, upper right, upper left, in the node's own space.</summary>
public sealed class BoxCollider : Collider
{
    /// <summary>The position of the box's middle.</summary>
    [Authored] public Vector2 Offset { get; set => Reshape(ref field, value); }

    [Authored] public Vector2 Size { get; set => Reshape(ref field, value); } = Vector2.One;

    private protected override int CornerCount => 4;

    private protected override Vector2 LocalCorner(int index) =>
        Offset + Size * new Vector2(index is 1 or 2 ? 0.5f : -0.5f, index >= 2 ? 0.5f : -0.5f);
}
