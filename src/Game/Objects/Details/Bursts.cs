namespace Quarn.Objects;

public static class Bursts
{
    /// <summary>Plays an effect at a point of the world, in front of all things. It stays there when they move or go.</summary>
    public static Node BurstAt(this Template effect, Vector2 point) =>
        effect.Instantiate(prepare: node => node.Position = point.WithZ(SceneDepthHandler.NearestDepth));
}
