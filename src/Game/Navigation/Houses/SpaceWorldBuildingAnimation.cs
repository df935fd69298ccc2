namespace Quarn.Navigation;

/// <summary>Lets something rise out of a house's crater, again and again.</summary>
public sealed class SpaceWorldBuildingAnimation : Component, IUpdate
{
    [Authored] public Node CometCrater = null!;
    [Authored] public Vector2 Bottom;
    [Authored] public Vector2 Top;

    /// <summary>The share of the height over the share of the trip.</summary>
    [Authored] public Curve Curve = Curve.Of(Ease.Linear);

    /// <summary>The share of the trip in one second.</summary>
    [Authored] public float Speed;

    /// <summary>Seconds between two rises.</summary>
    [Authored] public float Delay;

    float secondsToWait;
    float trip;

    public void Update(float dt)
    {
        if (secondsToWait > 0f)
        {
            secondsToWait -= dt;
            return;
        }

        trip = Maths.Clamp01(trip + Speed * dt);
        CometCrater.LocalXY = Maths.Lerp(Bottom, Top, Curve.Evaluate(trip));
        if (trip < 1f) return;

        CometCrater.LocalXY = Bottom;
        secondsToWait = Delay;
        trip = 0f;
    }
}
