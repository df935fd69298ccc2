namespace Quarn.Engine;

// PENDING(draw)
public sealed class Camera : Component
{
    [Authored] public float Size = 5f;

    public Vector2 ScreenToWorld(Vector2 screen) => Node.Position2D + (screen - World.Screen.Size / 2f) * (2f * Size / World.Screen.Height);
}
