namespace Quarn.Objects;

/// <summary>
/// Shapes a thing's areas after its drawing, so that nobody has to measure. Areas that were given a box keep it.
/// </summary>
public sealed class FitToDrawing : Component
{
    const float TouchMargin = 0.12f;
    const float SmallestTouch = 0.85f; // A fingertip.

    [Authored] public Drawing? Drawing;

    /// <summary>Becomes the drawing's box from the pivot up.</summary>
    [Authored] public CollisionArea? Body;

    /// <summary>Becomes a little larger than the drawing.</summary>
    [Authored] public CollisionArea? Touch;

    protected override void Created()
    {
        if (Drawing?.Info is not { } info) return;

        var drawn = new Rect(info.Min, info.Max);
        Fit(Body, drawn with { Min = drawn.Min with { Y = Math.Min(0f, drawn.Max.Y) } });
        Fit(Touch, Rect.Around(drawn.Center, Vector2.Max(drawn.Size + new Vector2(2f * TouchMargin), new(SmallestTouch))));
    }

    static void Fit(CollisionArea? area, Rect box)
    {
        if (area?.BoxTestRect == CollisionArea.UsualBox) area.BoxTestRect = box;
    }
}
