namespace Quarn.Navigation;

/// <summary>Spins its node when a finger drags around it, and lets it coast down to a resting spin.</summary>
public sealed class DragRotator : Component, IUpdate
{
    public readonly record struct Follower([property: Authored] Node Target, [property: Authored] float SpeedMultiplier);

    [Authored] public TouchInputParser Input = null!;

    /// <summary>In degrees a second, like all speeds here.</summary>
    [Authored] public float MaxSpeed = 720f;

    [Authored] public float MaxRestingSpeed = 30f;

    /// <summary>The share of the speed above <see cref="MaxRestingSpeed"/> that is lost in one second.</summary>
    [Authored] public float SpeedDamping = 0.95f;

    [Authored] public List<Follower> AlsoRotateThose = [];

    float fingerAngle;

    /// <summary>In degrees a second, counter-clockwise.</summary>
    public float AngularVelocity { get; set; }

    protected override void Start()
    {
        AngularVelocity = MaxRestingSpeed;
        Input.OnPick += (touch, _) => fingerAngle = AngleOf(touch);
        Input.OnMove += Drag;
    }

    public void Update(float dt)
    {
        var resting = Math.Clamp(AngularVelocity, -MaxRestingSpeed, MaxRestingSpeed);
        AngularVelocity = Maths.Lerp(AngularVelocity, resting, 1f - MathF.Pow(1f - SpeedDamping, dt));
        Node.LocalAngle += AngularVelocity * dt;
        foreach (var (target, multiplier) in AlsoRotateThose) target.LocalAngle += AngularVelocity * multiplier * dt;
    }

    void Drag(Touch touch, bool inside)
    {
        var angle = AngleOf(touch);
        AngularVelocity = Math.Clamp(Maths.DeltaAngle(fingerAngle, angle) / Game.Time.Delta, -MaxSpeed, MaxSpeed);
        fingerAngle = angle;
    }

    float AngleOf(Touch touch) => (Input.WorldPointOf(touch) - Node.Position2D).Angle;
}
