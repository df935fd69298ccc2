namespace Quarn.Navigation;

/// <summary>Pans and zooms a little from district to district, and flies into the house that is entered.</summary>
public sealed class GlobeMapCamera : Component
{
    const float ZoomedSize = 1f;
    const float SecondsToZoom = 1.5f;
    const float SecondsBeforeLeaving = 0.7f;

    Camera camera = null!;
    float originalSize;
    float originalY;
    bool isZooming;

    /// <summary>The share of the view that the bar of districts covers. The map shrinks to what is left above the bar.</summary>
    public float CoveredShare { get; set; }

    public Vector2 Rumble { get; set; }

    public void SetPanAndZoom(float pan, float zoomOffset)
    {
        if (isZooming) return;

        var uncoveredSize = originalSize + zoomOffset;
        camera.Size = uncoveredSize / (1f - CoveredShare);
        Node.Position2D = new Vector2(pan, originalY + uncoveredSize - camera.Size) + Rumble;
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
        originalY = Node.Y;
    }
}
