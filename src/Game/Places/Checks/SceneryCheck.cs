namespace Quarn.Places;

/// <summary>Scenery lies behind the things and reaches both ends of the place, which fills the widest window.</summary>
sealed class SceneryCheck : IPlaceCheck
{
    const float FloorZ = 240f; // The depth handler gives things a z in front of this.
    const float Tolerance = 0.15f;

    static readonly Vector2 SizeThatHidesThings = new(10f, 6f);

    public void Check(CheckedPlace place)
    {
        if (place is not { Scrolling: { } scrolling, Extent: { } extent, Camera: { } camera }) return;

        var scenery = place.All<Renderer>().FindAll(IsScenery);
        var walls = place.All<Scenery>().FindAll(IsWall);
        foreach (var piece in place.LaidOut<Renderer>().Intersect(scenery))
        {
            CheckDepth(place, piece, camera);
            if (walls.Find(wall => Hides(wall, piece)) is { } wall)
                place.Complain(piece.Node, $"At z {piece.Node.Z:0.#} nobody sees it: the wall before it has z {wall.Node.Z:0.#}. "
                    + "Give it a smaller z, as in at: [0, 0, 260].");
        }
        if (!place.LaidOut<ScrollingBackground>().Contains(scrolling)) return;

        var root = scrolling.Node.Root;
        var widestView = 2f * camera.Size * Screen.WidestAspect;
        var width = scrolling.TouchArea.WorldRect.Width;
        if (width < widestView)
            place.Complain(root, $"It is {width:0.#} wide, and the widest window shows {widestView:0}. Raise \"right\".");

        // The sky that comes with every place is as wide as that, and proves nothing.
        var behind = scenery.FindAll(piece => piece.Node.Z > FloorZ && !IsBroughtBy(scrolling, piece));
        if (behind.Count == 0) return;

        var drawn = behind.Select(piece => piece.Bounds.Rect).Aggregate((all, next) => all.Including(next));
        if (drawn.Min.X > extent.Min.X + Tolerance || drawn.Max.X < extent.Max.X - Tolerance)
            place.Complain(root, $"It reaches from x {extent.Min.X:0.#} to {extent.Max.X:0.#}, and its scenery only "
                + $"from {drawn.Min.X:0.#} to {drawn.Max.X:0.#}. {Units.HintFor(extent.Width / drawn.Width)}".TrimEnd());
    }

    // Drawn in the world at a z of its own: no part of a thing, and no button.
    static bool IsScenery(Renderer renderer) => renderer.IsSolid
        && ComponentContainer.GetBaseObjectForTransform(renderer.Node) is null
        && renderer.Node.GetInParents<Canvas>() is null
        && renderer.Mesh is not null;

    // Only what covers its area without a gap is repeated both ways.
    static bool IsWall(Scenery piece) => piece is { Tiling: { Repeat: Repeat.AcrossAndUp, Outline: null }, Mesh: not null };

    static bool Hides(Scenery wall, Renderer piece) =>
        wall.Node.Z < piece.Node.Z && wall.Bounds.Rect.Including(piece.Bounds.Rect) == wall.Bounds.Rect;

    static bool IsBroughtBy(ScrollingBackground scrolling, Renderer piece) => piece.Node.Source == scrolling.Node.Source;

    static void CheckDepth(CheckedPlace place, Renderer piece, Camera camera)
    {
        const string advice = "Give it a z from 245 to 280, as in at: [0, 0, 260], or one below 0 to stand in front of all.";
        if (!camera.LayerMask.Has(piece.Node.Layer) || piece.SortingLayer != 0) return;

        var z = piece.Node.Z;
        var size = piece.Bounds.Size;
        var isLarge = size.X > SizeThatHidesThings.X && size.Y > SizeThatHidesThings.Y;
        if (z == 0f) place.Complain(piece.Node, $"It has no z, so it hides the things. {advice}");
        else if (z is > 0f and < FloorZ && isLarge) place.Complain(piece.Node, $"At z {z:0.#} it is among the things. {advice}");
        else if (z > camera.Node.Z + camera.Far) place.Complain(piece.Node, $"At z {z:0.#} it is too far to be seen. {advice}");
    }
}
