namespace Quarn.Navigation;

/// <summary>Runs one way along a straight line, waits at its end, and starts over: a skier, a sledge.</summary>
public sealed class MapVehicleMover : Component, IUpdate
{
    public enum StateEnum { None = 0, Move = 1, Wait = 2 }

    public readonly record struct RandomValue(
        [property: Authored] float BaseValue, [property: Authored] float ModifierMin, [property: Authored] float ModifierMax)
    {
        public float Draw() => MathF.Max(0f, BaseValue) * Game.Random.Range(ModifierMin, ModifierMax);
    }

    [Authored] public Vector2 StartLocal;
    [Authored] public Vector2 EndLocal;
    [Authored] public StateEnum State = StateEnum.Move;

    /// <summary>A factor on the speed, over the share of the way.</summary>
    [Authored] public Curve Acceleration = Curve.Constant(1f);

    [Authored] public bool SetRandomAnimationFrameOnMove;

    /// <summary>The share of the way in one second.</summary>
    [Authored] public RandomValue Speed;

    /// <summary>Seconds at the end.</summary>
    [Authored] public RandomValue Wait;

    float speed;
    float secondsToWait;
    float progress;

    protected override void Start()
    {
        speed = Speed.Draw();
        secondsToWait = Wait.Draw();
    }

    public void Update(float dt)
    {
        if (State == StateEnum.Move) Move(dt);
        else if (State == StateEnum.Wait) Rest(dt);
    }

    void Move(float dt)
    {
        if (progress == 0f && SetRandomAnimationFrameOnMove && Node.Get<MeshAnimator>() is { } animator)
            animator.Jump(Game.Random.Range(0, animator.FrameCount));

        progress += dt * Acceleration.Evaluate(progress) * speed;
        Node.LocalXY = Maths.Lerp(StartLocal, EndLocal, progress);
        if (progress < 1f) return;

        progress = 0f;
        secondsToWait = Wait.Draw();
        State = StateEnum.Wait;
    }

    void Rest(float dt)
    {
        secondsToWait -= dt;
        if (secondsToWait > 0f) return;

        speed = Speed.Draw();
        State = StateEnum.Move;
    }
}
