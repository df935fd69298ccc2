namespace Quarn.Navigation;

/// <summary>A house's big wheel, whose carts hang level, and a gondola that goes to and fro on a cable.</summary>
public sealed class CloudVillageBuildingAnimation : Component, IUpdate
{
    /// <summary>Its children are the carts.</summary>
    [Authored] public Node FerrisWheel = null!;

    /// <summary>Degrees a second.</summary>
    [Authored] public float FerrisWheelSpeed;

    [Authored] public Node Gondola = null!;
    [Authored] public Vector2 GondolaLeft;
    [Authored] public Vector2 GondolaRight;

    /// <summary>The share of the way over the share of the trip.</summary>
    [Authored] public Curve GondolaAnimation = Curve.Of(Ease.Linear);

    /// <summary>The share of the trip in one second.</summary>
    [Authored] public float GondolaSpeed;

    [Authored] public float GondolaEndPointWaitTime = 1.5f;

    bool isGoingLeft;
    float secondsToWait;
    float trip;

    public void Update(float dt)
    {
        if (secondsToWait > 0f) secondsToWait -= dt;
        else MoveGondola(dt);

        FerrisWheel.LocalAngle += FerrisWheelSpeed * dt;
        foreach (var cart in FerrisWheel.Children) cart.Angle = 0f;
    }

    void MoveGondola(float dt)
    {
        var (from, to) = isGoingLeft ? (GondolaRight, GondolaLeft) : (GondolaLeft, GondolaRight);
        trip = Maths.Clamp01(trip + GondolaSpeed * dt);
        Gondola.LocalXY = Maths.Lerp(from, to, GondolaAnimation.Evaluate(trip));
        if (trip < 1f) return;

        Gondola.LocalXY = to;
        isGoingLeft = !isGoingLeft;
        secondsToWait = GondolaEndPointWaitTime;
        trip = 0f;
    }
}
