namespace Quarn.Characters;

/// <summary>Lets its owner walk by itself: a hop and a waddle at each step, and upright again at the end.</summary>
public sealed class Walking : VornComponent
{
    const float CloseEnough = 0.2f;
    const float LowestHop = 0.25f, HighestHop = 0.3f;
    const float WaddleAngle = 3f;
    const float SwimmingRock = 6f;
    const float TiltSpeed = 10f, SnapAngle = 2f;

    /// <summary>Units a second.</summary>
    [Authored] public float WalkSpeed = 7.5f;

    [Authored] public RangeFloat StepSeconds = new(0.14f, 0.16f);

    Vector2 destination;
    float modifier, timeInStep, stepLength, rockPhase;
    float waddle = WaddleAngle;

    // The angle to tilt towards. Null once the owner is upright again, so that beds and hands can turn it.
    float? tilt;

    public bool IsWalking { get; private set; }

    /// <summary>1 and -1 in turn, for the foot that is ahead. Null while the owner stands.</summary>
    public float? Foot => IsWalking && tilt is not (null or 0f) ? MathF.Sign(waddle) : null;

    /// <summary>The owner rocks from side to side instead of waddling.</summary>
    public bool IsSwimming
    {
        get;
        set
        {
            field = value;
            if (value) rockPhase = Game.Random.Range(0f, MathF.Tau);
        }
    }

    /// <param name="place">In the parent's space.</param>
    /// <param name="walkSpeedModifier">Scales the speed and the hop.</param>
    public void WalkTo(Vector2 place, float walkSpeedModifier = 1f)
    {
        destination = place;
        modifier = walkSpeedModifier;
        IsWalking = true;
    }

    /// <summary>Stops at once, even in the middle of a hop.</summary>
    public void Stop()
    {
        IsWalking = false;
        tilt = null;
        StopSounds();
    }

    public void StopSounds()
    {
        if (ResourcePackageGeneral.Find() is not { } sounds) return;

        AudioHelper.StopClip(sounds.Sfx_CharacterWalkFast, Node);
        AudioHelper.StopClip(sounds.Sfx_CharacterWalkSlow, Node);
    }

    public void Update(float dt)
    {
        if (IsWalking && MathF.Abs(Node.LocalX - destination.X) > CloseEnough) Step(dt);
        else if (IsWalking) Arrive();

        if (IsSwimming) Node.LocalAngle = MathF.Sin(Game.Time.Now + rockPhase) * SwimmingRock;
        else if (tilt is { } angle) TiltTowards(angle, dt);
    }

    void Step(float dt)
    {
        timeInStep += dt;
        if (timeInStep > stepLength)
        {
            timeInStep = 0f;
            stepLength = StepSeconds.GetRandomValueInRange();
            waddle = -waddle;
            tilt = waddle;
        }

        var hop = Game.Random.Range(LowestHop, HighestHop) * modifier * MathF.Sin(MathF.PI * timeInStep / stepLength);
        Node.LocalX = Maths.MoveTowards(Node.LocalX, destination.X, modifier * WalkSpeed * dt);
        if (!IsSwimming) Node.LocalY = destination.Y + hop; // The water bobs a swimmer.
    }

    void Arrive()
    {
        Stop();
        Node.LocalY = destination.Y;
        tilt = 0f;
    }

    void TiltTowards(float angle, float dt)
    {
        var isClose = MathF.Abs(Maths.DeltaAngle(Node.Angle, angle)) < SnapAngle;
        Node.Angle = isClose ? angle : Maths.LerpAngle(Node.Angle, angle, dt * TiltSpeed);
        if (isClose && !IsWalking) tilt = null;
    }
}
