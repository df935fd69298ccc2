namespace Quarn.Behaviours;

/// <summary>Swings a car's body like a damped pendulum. Whoever moves the car tells it the car's velocity.</summary>
public sealed class AmusementParkRollercoasterCar : Component, IUpdate
{
    const float StrongestPush = 30f;

    [Authored] public Node MovingPart = null!;

    /// <summary>The pull back towards hanging straight.</summary>
    [Authored] public float SpringMultiplier = 5000f;

    /// <summary>How much the car's motion swings the body.</summary>
    [Authored] public float SpeedForceMultiplier = 1f;

    /// <summary>The share of the swing's speed that is lost in a second.</summary>
    [Authored] public float DragAngularSpeed = 0.9f;

    /// <summary>The fastest swing, in degrees a second.</summary>
    [Authored] public float ClampAngularSpeed = 40f;

    Vector2 speed;
    float angularSpeed;

    public void UpdateSpeedVector(Vector2 velocity) => speed = velocity;

    public void Update(float dt)
    {
        var angle = MathUtils.NormalizeAngle(MovingPart.LocalAngle);
        var push = Math.Clamp(Vector2.Dot(MovingPart.Right, speed), -StrongestPush, StrongestPush);
        angularSpeed += (push * SpeedForceMultiplier - MathF.Sin(float.DegreesToRadians(angle)) * SpringMultiplier) * dt;
        angularSpeed = Math.Clamp(angularSpeed * MathF.Pow(1f - DragAngularSpeed, dt), -ClampAngularSpeed, ClampAngularSpeed);
        MovingPart.LocalAngle = angle + angularSpeed * dt;
    }
}
