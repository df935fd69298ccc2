namespace Quarn.Navigation;

/// <summary>Pans and zooms a little from district to district, and flies into the house that is entered.</summary>
public sealed class GlobeMapCamera : Component
{
    const float ZoomedSize = 1f;
    const float SecondsToZoom = 1.5f;
    const float SecondsBeforeLeaving = 0.7f;

    Camera camera = null!;
    float originalSize;
    bool isZooming;

    public void SetPanAndZoom(float pan, float zoomOffset)
    {
        if (!isZooming)
        {
            Node.X = pan;
            camera.Size = originalSize + zoomOffset;
        }
    }

    /// <returns>Ends when the overlay should begin to close; the flight goes on behind it.</returns>
    public Wait ZoomTo(Node target)
    {
        isZooming = true;
        Node.TweenPosition(target.Position2D, SecondsToZoom);
        camera.Tween("size", () => camera.Size, size => camera.Size = size, ZoomedSize, SecondsToZoom);
        return Wait.Seconds(SecondsBeforeLeaving);
    }

    protected override void Created()
    {
        camera = Node.Need<Camera>();
        originalSize = camera.Size;
    }
}
