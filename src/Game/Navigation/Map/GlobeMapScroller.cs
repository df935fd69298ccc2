namespace Quarn.Navigation;

/// <summary>Moves the strip of districts: under the finger, gliding on, and springing to rest on a district.</summary>
public sealed class GlobeMapScroller : Component
{
    public enum State { Idle = 0, Scrolling = 1, Released = 2, SwipeToNext = 3, Snapping = 4, MovingToTargetPoint = 5 }

    /// <summary>The parent of the districts. Its own parent stays at the world's origin.</summary>
    [Authored] public Node Strip = null!;

    [Authored] public TouchInputParser TouchParser = null!;

    /// <summary>The share of the way over the share of the time, when the map scrolls by itself.</summary>
    [Authored] public Curve MoveToTargetCurve = Curve.Of(Ease.CubicOut);

    [Authored] public ScrollSounds Sounds = new();
    [Authored] public ScrollHint Hint = new();

    const float LongestStep = 0.05f;
    const float MaxSpeed = 300f;
    const float FingerFollowRate = 25f;
    const float FingerSpeedRate = 27f;
    const float MoveSpeedRate = 10f;
    const float DecelerationFactor = 1.5f;
    const float SnapSpeedThreshold = 20f;
    const float SnapSpringStrength = 10.5f;
    const float SnapSpringSpeed = 25f;
    // With a smaller distance, float precision after some laps would keep the map from ever arriving.
    const float RestingDistance = 0.002f;
    const float RestingSpeed = 0.5f;

    readonly ScrollFingers fingers = new();
    Swipe swipe;
    (float From, float Seconds, bool ThenRelease) move;
    float target;
    float speed;
    float secondsInState;
    float previousPosition;

    public event Action? OnScrollStart;

    public event Action? OnScrollEnd;

    /// <summary>A first finger has come down on the map.</summary>
    public event Action? Grabbed;

    /// <summary>The last finger has left the map, which it led.</summary>
    public event Action? LetGo;

    public State CurrentState { get; private set; }

    public bool IsIdle => CurrentState == State.Idle;

    /// <summary>The point of the strip that is in the middle of the view.</summary>
    public float Position
    {
        get => -Strip.LocalX;
        private set => Strip.LocalX = -value;
    }

    /// <summary>How far the strip went to the right since the last step, whoever moved it.</summary>
    public float DeltaMovement { get; private set; }

    float NearestDistrict => MathF.Round(Position / GlobeDistrict.Width) * GlobeDistrict.Width;

    public void JumpTo(float position)
    {
        Position = position;
        TransitionToState(State.Idle);
    }

    /// <param name="thenRelease">The map glides on from there, as if a finger had let go.</param>
    public void MoveTo(float position, float seconds, bool thenRelease = false)
    {
        target = position;
        move = (Position, seconds, thenRelease);
        TransitionToState(State.MovingToTargetPoint);
    }

    /// <summary>Forgets how the strip got here, so that nothing wobbles after a jump.</summary>
    public void ResetMovement()
    {
        previousPosition = Position;
        DeltaMovement = 0f;
    }

    /// <summary>Stops the map where it is, for good.</summary>
    public void Freeze()
    {
        On = false;
        Hint.Disable();
        TransitionToState(State.Idle);
    }

    public void UpdateScroll(float dt)
    {
        dt = MathF.Min(dt, LongestStep);
        secondsInState += dt;
        switch (CurrentState)
        {
            case State.Idle: Hint.NudgeIfDue(this); break;
            case State.Scrolling: FollowFinger(dt); break;
            case State.Released: Glide(dt); break;
            case State.SwipeToNext: SpringTo(target, dt); break;
            case State.Snapping: SpringTo(NearestDistrict, dt); break;
            case State.MovingToTargetPoint: MoveAlongCurve(dt); break;
        }

        DeltaMovement = previousPosition - Position;
        previousPosition = Position;
        Sounds.Swoosh(speed, dt);
    }

    protected override void TurnedOn()
    {
        TouchParser.OnPick += Pick;
        TouchParser.OnMove += Drag;
        TouchParser.OnRelease += Release;
        TouchParser.OnForceRelease += Release;
    }

    protected override void TurnedOff()
    {
        TouchParser.OnPick -= Pick;
        TouchParser.OnMove -= Drag;
        TouchParser.OnRelease -= Release;
        TouchParser.OnForceRelease -= Release;
    }

    void TransitionToState(State next)
    {
        var wasIdle = IsIdle;
        CurrentState = next;
        secondsInState = 0f;
        if (IsIdle) speed = 0f;
        if (wasIdle != IsIdle) (IsIdle ? OnScrollEnd : OnScrollStart)?.Invoke();
    }

    void Pick(Touch touch, bool inside)
    {
        if (fingers.IsEmpty)
        {
            swipe = default;
            Grabbed?.Invoke();
        }

        fingers.Add(touch.Finger, TouchParser.WorldPointOf(touch).X);
        target = Position + speed * Game.Time.Delta;
        TransitionToState(State.Scrolling);
    }

    void Drag(Touch touch, bool inside)
    {
        var pull = fingers.Move(touch.Finger, TouchParser.WorldPointOf(touch).X);
        if (CurrentState == State.Scrolling) target -= pull;
    }

    void Release(Touch touch, bool inside)
    {
        fingers.Remove(touch.Finger);
        if (!fingers.IsEmpty || CurrentState != State.Scrolling) return;

        LetGo?.Invoke();
        Hint.SetPlayerHasScrolled();
        if (touch.Phase == TouchPhase.Cancelled || !swipe.IsFlick(speed))
        {
            TransitionToState(State.Released);
            return;
        }

        target = NearestDistrict + MathF.Sign(swipe.Length) * GlobeDistrict.Width;
        Sounds.TickAfterFlick();
        TransitionToState(State.SwipeToNext);
    }

    void FollowFinger(float dt)
    {
        var step = Maths.Lerp(Position, target, dt * FingerFollowRate) - Position;
        speed = Math.Clamp(Maths.Lerp(speed, step / dt, dt * FingerSpeedRate), -MaxSpeed, MaxSpeed);
        swipe = swipe.After(step, dt);
        Position += step;
    }

    void Glide(float dt)
    {
        speed = Maths.Lerp(speed, 0f, dt * DecelerationFactor);
        Position += speed * dt;
        if (MathF.Abs(speed) >= SnapSpeedThreshold) return;

        Sounds.TickAfterGlide(NearestDistrict - Position);
        TransitionToState(State.Snapping);
    }

    // The spring takes hold gradually, so the strip keeps some of its swing.
    void SpringTo(float rest, float dt)
    {
        var way = rest - Position;
        Position += speed * dt;
        speed = Maths.Lerp(speed, way * SnapSpringStrength, dt * secondsInState * SnapSpringSpeed);
        if (MathF.Abs(way) < RestingDistance && MathF.Abs(speed) < RestingSpeed) JumpTo(rest);
    }

    void MoveAlongCurve(float dt)
    {
        var next = float.Lerp(move.From, target, MoveToTargetCurve.Evaluate(secondsInState / move.Seconds));
        speed = Maths.Lerp(speed, (next - Position) / dt, dt * MoveSpeedRate);
        Position = next;
        if (secondsInState >= move.Seconds) TransitionToState(move.ThenRelease ? State.Released : State.Idle);
    }
}
