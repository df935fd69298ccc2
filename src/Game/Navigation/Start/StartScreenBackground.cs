namespace Quarn.Navigation;

/// <summary>Scrolls a background that is made of equal tiles, and jumps back unseen after each.</summary>
public sealed class StartScreenBackground : Component, IUpdate
{
    [Authored] public Vector2 TileSize;

    /// <summary>Tiles a second, to the left and down.</summary>
    [Authored] public Vector2 ScrollSpeed;

    Vector2 origin;
    Vector2 offset;

    protected override void Created() => origin = Node.LocalXY;

    public void Update(float dt)
    {
        offset += ScrollSpeed * dt;
        offset = new(offset.X >= 1f ? 0f : offset.X, offset.Y >= 1f ? 0f : offset.Y);
        Node.LocalXY = origin - offset * TileSize;
    }
}
