namespace Quarn.Engine;

/// <summary>An upright box with depth.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    public Vector3 Size => Max - Min;

    public Vector3 Center => (Min + Max) / 2f;

    /// <summary>As seen from the front.</summary>
    public Rect Rect => new(Min.XY, Max.XY);

    public Bounds Including(Vector3 point) => new(Vector3.Min(Min, point), Vector3.Max(Max, point));

    public Bounds Including(Bounds other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    /// <summary>The world box around this box of a node's own space.</summary>
    public Bounds ToWorld(Node node)
    {
        var front = Rect.Transformed(node.ToWorld);
        var (a, b) = (node.Z + Min.Z * node.Scale.Z, node.Z + Max.Z * node.Scale.Z);
        return new(new(front.Min, MathF.Min(a, b)), new(front.Max, MathF.Max(a, b)));
    }
}
