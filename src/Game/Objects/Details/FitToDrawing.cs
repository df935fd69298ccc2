namespace Quarn.Objects;

/// <summary>
/// Shapes a thing's areas after its drawing, so that nobody has to measure. Areas that were given a box keep it.
/// </summary>
public sealed class FitToDrawing : Component, IChecksContent
{
    const float TouchMargin = 0.12f;
    const float SmallestTouch = 0.85f; // A fingertip.
    const float FarthestPart = 12f; // From the drawing: the height of the view.

    [Authored] public Drawing? Drawing;

    /// <summary>What is drawn before the contents, and touched as well.</summary>
    [Authored] public Drawing? Front;

    /// <summary>An area that is set to the drawing's box from the pivot up.</summary>
    [Authored] public CollisionArea? Body;

    /// <summary>An area that is made a little larger than the drawing.</summary>
    [Authored] public CollisionArea? Touch;

    public void CheckContent(Action<string> complain)
    {
        if (Drawing?.Info is not { } info) return;

        var drawn = new Rect(info.Min, info.Max).Transformed(Node.ToWorld);
        var near = Rect.Around(drawn.Center, drawn.Size + new Vector2(2f * FarthestPart));
        foreach (var part in ThingPartsAndSelf(Node).SelectMany(node => node.Components))
        {
            var box = (part as Collider)?.Bounds ?? (part as CollisionArea)?.WorldRect
                ?? Rect.Around(part.Node.Position2D, default);
            if (near.Contains(box.Min) && near.Contains(box.Max)) continue;

            complain($"{part.Node.Name} reaches far beyond the drawing, which is {drawn.Width:0.#} by {drawn.Height:0.#}. "
                + Units.Hint);
            return;
        }
    }

    protected override void Created()
    {
        if (Drawing?.Info is not { } info) return;

        var drawn = new Rect(info.Min, info.Max);
        Fit(Body, drawn with { Min = drawn.Min with { Y = Math.Min(0f, drawn.Max.Y) } });
        if (Front?.Info is { } front) drawn = drawn.Including(new Rect(front.Min, front.Max));
        Fit(Touch, Rect.Around(drawn.Center, Vector2.Max(drawn.Size + new Vector2(2f * TouchMargin), new(SmallestTouch))));
    }

    static IEnumerable<Node> ThingPartsAndSelf(Node node) => node.Children
        .Where(child => child.Get<ComponentContainer>() is { IsBaseObject: false }).SelectMany(ThingPartsAndSelf).Prepend(node);

    static void Fit(CollisionArea? area, Rect box)
    {
        if (area?.BoxTestRect == CollisionArea.UsualBox) area.BoxTestRect = box;
    }
}
