namespace Quarn.Presentation;

/// <summary>Leans its node a little to one side or the other, as the music tells it.</summary>
public sealed class BeatSway : Component, IUpdate
{
    const float LeanDegrees = 3f;
    const float DegreesPerSecond = 80f;

    float target, angle;

    public void Sway(bool left) => target = left ? -LeanDegrees : LeanDegrees;

    public void Update(float dt) => Node.LocalAngle = angle = Maths.MoveTowards(angle, target, DegreesPerSecond * dt);
}
