namespace Quarn.Engine;

/// <summary>What one camera can see at one moment.</summary>
readonly struct Sight(Camera camera)
{
    readonly Rect rect = camera.WorldRect;
    readonly float near = camera.Node.Z + camera.Near;
    readonly float far = camera.Node.Z + camera.Far;

    public bool Sees(Renderer renderer)
    {
        if (!renderer.IsLive || !camera.LayerMask.Has(renderer.Node.Layer) || renderer.Mesh is null) return false;

        var box = renderer.Bounds;
        if (box.Max.Z < near || box.Min.Z > far) return false;
        if (renderer.Bend is { } bend) return rect.Overlaps(bend.Around(box.Rect));

        // Written out, because making a Rect of the box would cost more than all the rest.
        return box.Max.X >= rect.Min.X && box.Min.X <= rect.Max.X && box.Max.Y >= rect.Min.Y && box.Min.Y <= rect.Max.Y;
    }
}
