/*
 * Builds the first picture in layers: canvas colour, start image, scribble, debug stroke. Start
 * asks for it only when no saved picture was loaded. Both strokes pass through DrawStroke, which
 * feeds invented touches to TouchPaint, so they are painted as a finger's would be.
 */
namespace Quarn.Locations;

// What is on a surface that has no saved picture.
public sealed partial class DrawSurface
{
    const int FewestScribblePoints = 6, MostScribblePoints = 7;
    const float LongestScribbleStep = 2f;

    /// <summary>An image that is stretched over the whole surface.</summary>
    [Authored] public Sprite? StartTexture;

    /// <summary>Somebody has scribbled on it, the same way for the same seed.</summary>
    [Authored] public bool DrawRandomStuffOnStart;

    [Authored] public int RandomStuffSeed;
    [Authored] public int BrushIndexForRandomStuff;
    [Authored] public Color32 ColorForRandomStuff;

    void PaintFirstPicture()
    {
        ClearImage();
        if (StartTexture is not null) canvas.ApplyStartTexture(StartTexture);
        if (DrawRandomStuffOnStart) DrawRandomStuff();
        if (DebugMode && DebugShouldPaintOnStart) DrawDebugStroke();
    }

    void DrawRandomStuff()
    {
        // A generator of its own keeps the scribble repeatable. Adding or reordering draws from it
        // changes the picture that a seed gives.
        var chance = new Chance(RandomStuffSeed);
        var paper = TextureSizeArea.WorldRect;
        var point = paper.Center + AnyWay() * paper.Size / 2f;
        var points = new Vector2[chance.Range(FewestScribblePoints, MostScribblePoints + 1)];
        foreach (ref var next in points.AsSpan())
        {
            // Clamping before the next step keeps the walk on the paper, at most 2 units along
            // each axis at a time.
            point = paper.Clamp(point + AnyWay() * LongestScribbleStep);
            next = point;
        }
        DrawStroke(Brushes[BrushIndexForRandomStuff], ColorForRandomStuff, points);

        Vector2 AnyWay() => new(chance.Range(-1f, 1f), chance.Range(-1f, 1f));
    }

    void DrawStroke(BrushSettings brush, Color32 color, params ReadOnlySpan<Vector2> worldPoints)
    {
        // Began makes the first point a stamp, not a line from the finger's previous sample.
        for (var i = 0; i < worldPoints.Length; i++)
            TouchPaint(brush, worldPoints[i], color, new() { Phase = i == 0 ? TouchPhase.Began : TouchPhase.Moved });
    }
}
