using Quarn.Locations;

namespace Quarn.Qa;

/// <summary>Switches the debug aids of the drawing surface beside it, and marks one of its pixels.</summary>
[MadeByCode]
public sealed class DrawSurfaceDebugger : Component
{
    [Authored] public bool DebugMode;
    [Authored] public bool DebugPaintOnStart;

    /// <summary>From 0 to 1 each way.</summary>
    [Authored] public Vector2 DebugPixelUV = new(0.5f);

    DrawSurface Surface => Node.Need<DrawSurface>();

    [Operation] public void DrawColorAtUV() => Surface.DrawColorAtUV(DebugPixelUV);

    protected override void Created()
    {
        Surface.DebugMode = DebugMode;
        Surface.DebugShouldPaintOnStart = DebugPaintOnStart;
    }

    // Not before, because the surface makes its texture when it is created.
    protected override void Start() => Surface.SetDebugPixel(DebugPixelUV);
}
