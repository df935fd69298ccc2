namespace Quarn.Locations;

/// <summary>Turns clockwise at the lever's speed, with its baskets level. When it stops, they swing for a moment.</summary>
public sealed class FerrisWheel : ComponentContainer, IUpdate
{
    const float Creep = 0.05f; // Degrees a step, so that it turns even with the lever at its lowest.

    [Authored] public float AccelerationTime;

    /// <summary>The three gears, in degrees a second. The lever's value scales them.</summary>
    [Authored] public float FastAngleStep = 120f, DefaultAngleStep = 60f, SlowAngleStep = 20f;

    /// <summary>The lever's values above which the two higher gears apply.</summary>
    [Authored] public float FastSpeedThreshold = 0.9f, DefaultSpeedThreshold = 0.55f;

    [Authored] public AmusementRideCar[] Baskets = [];

    /// <summary>For each basket, the point of the frame at which it hangs. It swings along that node's x axis.</summary>
    [Authored] public Node[] BasketSlots = [];

    [Authored] public Node WheelFrame = null!;

    /// <summary>The baskets' swing after a stop, over the time 0 to 1.</summary>
    [Authored] public Curve WobbleCurve = Curve.Constant(0f);

    [Authored] public RideButtons Buttons = new();
    [Authored] public InputSlider SpeedSlider = null!;
    [Authored] public PlaySoundLoop SoundLoopOn = new();

    float speed, accelerationTimer;
    float wobbleTimer = 1f;

    [Reported] public bool IsRunning { get; private set; }

    bool IsWobbling => wobbleTimer < 1f;

    float AngleStep => speed > FastSpeedThreshold ? FastAngleStep
        : speed > DefaultSpeedThreshold ? DefaultAngleStep
        : SlowAngleStep;

    public void Update(float dt)
    {
        if (IsWobbling) Wobble(dt);
        if (!IsRunning || IsWobbling) return;

        accelerationTimer = AccelerationTime > 0f ? MathF.Min(1f, accelerationTimer + dt / AccelerationTime) : 1f;
        WheelFrame.LocalAngle -= AngleStep * speed * accelerationTimer * dt + Creep;
        HangBaskets();
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableFerrisWheel();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (BasketSlots.Length != Baskets.Length) complain("Each of the Baskets needs one of the BasketSlots.");
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Buttons.Enable(StartRide, StopRide);
        SpeedSlider.OnValueChanged += SetSpeed;
    }

    protected override void Start()
    {
        base.Start();
        SetSpeed(SpeedSlider.SliderValue);
        HangBaskets();
        foreach (var basket in Baskets) basket.ForgetLastPosition();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Buttons.Disable();
        SpeedSlider.OnValueChanged -= SetSpeed;
    }

    void SetSpeed(float value)
    {
        speed = value;
        UpdatePitch();
    }

    void UpdatePitch() => SoundLoopOn.AudioParams?.Source?.Pitch = MathF.Max(0.5f, speed * 2f);

    void StartRide(bool silently)
    {
        if (IsRunning) return;

        IsRunning = true;
        accelerationTimer = 0f;
        SoundLoopOn.Play();
        UpdatePitch();
    }

    void StopRide(bool silently)
    {
        if (!IsRunning) return;

        IsRunning = false;
        SoundLoopOn.Stop();
        wobbleTimer = 0f;
        LetRidersReact(false);
    }

    // A fast wheel's baskets swing out more quickly, and a slow one's only half as far.
    void Wobble(float dt)
    {
        wobbleTimer = MathF.Min(1f, wobbleTimer + (wobbleTimer < 0.3f && speed > 0.6f ? dt * (speed + 1f) : dt));
        HangBaskets(swing: (speed < 0.3f ? -0.5f : -1f) * WobbleCurve.Evaluate(wobbleTimer));
        if (!IsWobbling) LetRidersReact(true);
    }

    void LetRidersReact(bool react)
    {
        foreach (var basket in Baskets) basket.IsActive = react;
    }

    void HangBaskets(float swing = 0f)
    {
        for (var i = 0; i < Baskets.Length; i++)
            Baskets[i].Node.Position2D = BasketSlots[i].Position2D + BasketSlots[i].Right * swing;
    }
}
