namespace Quarn.Locations;

/// <summary>A sponge: its thing wipes every drawing surface that it is carried over.</summary>
public sealed class DrawSurfaceEraser : Component
{
    [Authored] public BrushSettings MyBrush = new();

    /// <summary>What a brush paints with. Without one it wipes, down to each surface's own colour.</summary>
    [Authored] public Color32? Paint;

    protected override void Created() => Node.Get<PlaysetObject>()?.OnCarried += TryEraseDrawings;

    void TryEraseDrawings(Touch touch, bool newTouch)
    {
        var point = MyBrush.Area?.GetWorldCenter() ?? Node.Position2D;
        foreach (var surface in DrawSurface.AllDrawSurfaces) surface.Rub(MyBrush, point, touch, Paint, forceNoLine: newTouch);
    }
}
