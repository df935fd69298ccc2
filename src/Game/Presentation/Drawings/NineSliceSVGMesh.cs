namespace Quarn.Presentation;

/// <summary>Resizes the drawing on its node by stretching the middle, while corners and borders keep their shape.</summary>
public sealed class NineSliceSVGMesh : Component
{
    /// <summary>The area that marks the middle; by default the one on this node.</summary>
    [Authored] public CollisionArea? SliceRectArea;

    Mesh? original;
    Mesh? stretched;

    public SVGMeshComponent Shown => field ??= Node.Need<SVGMeshComponent>();

    /// <param name="toBounds">The new bounds, in the world.</param>
    public void ResizeMesh(Rect toBounds)
    {
        // Around the middle, so that a mirrored panel covers the same place.
        ResizeMeshLocal(Rect.Around(Node.PointToLocal(toBounds.Center), Node.VectorToLocal(toBounds.Size)));
    }

    /// <summary>Resizes from the original drawing each time. Changing the drawing undoes the resize.</summary>
    public void ResizeMeshLocal(Rect toBounds)
    {
        if (Shown.Drawing?.GetMesh(Shown.ToleranceLevel) is not { } shared)
        {
            Log.Warning("Trying to resize an uninitialized NineSliceSVGMesh");
            return;
        }

        if (stretched is null || original != shared)
        {
            original = shared;
            stretched = shared.Copy();
        }
        var slices = new NineSlice(shared.Bounds.Rect, (SliceRectArea ??= Node.Need<CollisionArea>()).LocalRect);
        for (var i = 0; i < shared.Vertices.Length; i++)
            stretched.Vertices[i] = slices.Resize(shared.Vertices[i].XY, toBounds).WithZ(shared.Vertices[i].Z);
        stretched.Changed();
        Shown.Mesh = stretched;
    }
}

/// <param name="Outer">The box around a drawing.</param>
/// <param name="Inner">The part of it that stretches.</param>
public readonly record struct NineSlice(Rect Outer, Rect Inner)
{
    /// <summary>Where a point of the drawing goes when the drawing is stretched to another box.</summary>
    public Vector2 Resize(Vector2 point, Rect toOuter)
    {
        var along = new Vector2(Along(Inner.Min.X, Inner.Max.X, point.X), Along(Inner.Min.Y, Inner.Max.Y, point.Y));
        return point + Vector2.Lerp(toOuter.Min - Outer.Min, toOuter.Max - Outer.Max, along);
    }

    // The far border moves with its edge also when the middle has no width.
    static float Along(float from, float to, float value) => value > to ? 1f : Maths.InverseLerp(from, to, value);
}
