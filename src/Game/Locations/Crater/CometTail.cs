namespace Quarn.Locations;

/// <summary>Draws the comet's tail out of the crater as it climbs, so that the tail never reaches into the ground.</summary>
public sealed class CometTail : Component, ILateUpdate
{
    [Authored] public CometCrater Comet = null!;

    /// <summary>How far the drawing hangs below its pivot.</summary>
    [Authored] public float Length = 1f;

    public void LateUpdate(float dt)
    {
        const float shortest = 0.01f;
        var share = Math.Clamp((Comet.CouchHeight - Comet.BottomPosition) / Length, shortest, 1f);
        Node.LocalScale = new(1f, share, 1f);
    }
}
