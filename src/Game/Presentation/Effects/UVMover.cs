namespace Quarn.Presentation;

/// <summary>Scrolls the texture or the gradients of the renderer on its node, as for a running river.</summary>
public sealed class UVMover : Component, IUpdate
{
    /// <summary>90 scrolls along x, 180 along y.</summary>
    [Authored] public float Angle;

    [Authored] public float Speed;

    Renderer renderer = null!;
    Vector2 progress;

    protected override void Created() => renderer = Node.Need<Renderer>();

    public void Update(float dt)
    {
        renderer.TextureOffset = progress;
        progress += Vector2.UnitX.Turned(Angle - 90f) * (dt * Speed);
        progress = new(Wrap(progress.X), Wrap(progress.Y));
    }

    // Wraps in both directions, or the offset would grow without end and lose precision.
    static float Wrap(float offset) => offset >= 1f ? offset - 2f : offset < -1f ? offset + 2f : offset;
}
