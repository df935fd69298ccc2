namespace Quarn.Objects;

/// <summary>
/// Lets a node be moved, turned and scaled to measure something, and puts it back exactly at the end of the <c>using</c>.
/// </summary>
public readonly ref struct Trial(Node node)
{
    readonly Vector3 position = node.LocalPosition, angles = node.LocalAngles, scale = node.LocalScale;

    public void Dispose() => (node.LocalPosition, node.LocalAngles, node.LocalScale) = (position, angles, scale);
}
