namespace Quarn.Locations;

/// <summary>Each tap on the prop adds to its spin, which then falls evenly to nothing. The prop saves its own angle.</summary>
public sealed class SpinWheelJointOnTap : Component, IFixedUpdate
{
    const float MaxTorque = 700f;
    const float SecondsPerTorque = 0.005f; // With a friction of 1.

    /// <summary>It turns anticlockwise.</summary>
    [Authored] public bool Invert;

    [Authored] public float TorquePerTap = 50f;
    [Authored] public float Friction = 0.5f;

    /// <summary>Hands out a prize when the wheel has come to rest, for every picture wins.</summary>
    [Authored] public Item? Prizes;

    [Authored] public ParticleSystem? Confetti;

    float nextTorque;

    /// <summary>Degrees a second.</summary>
    [Reported] public float Torque { get; private set; }

    StatelessTappableObject Taps => Node.Need<EffectObject>().StatelessTappable;

    public void FixedUpdate(float dt)
    {
        Torque = nextTorque;
        if (Torque == 0f) return;

        Node.LocalAngle += (Invert ? Torque : -Torque) * dt;
        nextTorque = Maths.MoveTowards(Torque, 0f, dt * Friction / SecondsPerTorque);
        if (nextTorque == 0f && Prizes is not null) Win(Prizes);
    }

    protected override void TurnedOn() => Taps.OnTapped += Push;

    protected override void TurnedOff() => Taps.OnTapped -= Push;

    void Win(Item prizes)
    {
        prizes.SpawnerComponent.SpawnObject();
        Confetti?.Play();
        Onlookers.React(FaceExpressionEnum.Happy);
    }

    void Push() => nextTorque = MathF.Min(Torque + TorquePerTap, MaxTorque);
}
