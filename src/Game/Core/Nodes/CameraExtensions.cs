namespace Quarn.Core;

public static class CameraExtensions
{
    /// <summary>
    /// Whether a screen point is in view. The outermost 1% counts as outside: a finger that slid off the screen was last seen
    /// there.
    /// </summary>
    public static bool IsScreenPosInsideCameraView(this Camera camera, Vector2 screenPosition) =>
        camera.ScreenToView(screenPosition) is { X: >= 0.01f and <= 0.99f, Y: >= 0.01f and <= 0.99f };
}
