namespace Quarn.Locations;

/// <summary>A sponge: its thing wipes every drawing surface that it is carried over.</summary>
public sealed class DrawSurfaceEraser : Component
{
    [Authored] public BrushSettings MyBrush = new();

    protected override void Created() => Node.Get<PlaysetObject>()?.OnCarried += TryEraseDrawings;

    void TryEraseDrawings(Touch touch, bool newTouch)
    {
        var point = MyBrush.Area?.GetWorldCenter() ?? Node.Position2D;
        foreach (var surface in DrawSurface.AllDrawSurfaces) surface.Erase(MyBrush, point, touch, forceNoLine: newTouch);
    }
}
