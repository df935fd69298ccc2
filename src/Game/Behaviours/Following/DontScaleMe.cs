namespace Quarn.Behaviours;

/// <summary>Keeps its node's size while a node above it grows or is squashed.</summary>
public sealed class DontScaleMe : Component, IUpdate
{
    [Authored] public Node Reference = null!;

    Vector3 combinedScale;

    // Only once: taken again at a later time, it would keep the stretch of that moment.
    protected override void Created() => combinedScale = Node.LocalScale * Reference.LocalScale;

    public void Update(float dt)
    {
        var above = Reference.LocalScale;
        Node.LocalScale = above.X * above.Y * above.Z == 0f ? combinedScale : combinedScale / above;
    }
}
