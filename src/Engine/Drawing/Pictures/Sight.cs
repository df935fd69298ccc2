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
        return rect.Overlaps(renderer.Bend?.Around(box.Rect) ?? box.Rect) && box.Max.Z >= near && box.Min.Z <= far;
    }
}
