namespace Quarn.Behaviours;

/// <summary>Spins its node at a steady speed, which it picks once from a range of degrees a second.</summary>
public sealed class SimpleRotator : Component, IUpdate
{
    [Authored] public float MinRandomSpeed = -50f;
    [Authored] public float MaxRandomSpeed = 50f;

    public float RotationVelocity { get; private set; }

    protected override void Start() => RotationVelocity = Game.Random.Range(MinRandomSpeed, MaxRandomSpeed);

    public void Update(float dt) => Node.LocalAngle += RotationVelocity * dt;
}
