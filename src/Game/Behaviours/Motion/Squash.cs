namespace Quarn.Behaviours;

/// <summary>Squashes and stretches its node: a pulse on a beat, or held down under a finger.</summary>
public sealed class Squash : Component, IUpdate
{
    public enum StateEnum { Squashing = 0, Pushed = 1, Stopped = 2, Recovering = 3, Idle = 4 }

    /// <summary>What is added to the scale at the height of a pulse.</summary>
    [Authored] public Vector2 MaxAmount = new(0.03f, -0.04f);

    /// <summary>A pulse lasts one second divided by this.</summary>
    [Authored] public float Speed = 1f;

    const float PushedDepth = 3f;
    const float PushRate = 20f;
    const float RecoverySpeed = 3f;
    const float FatSlowness = 0.7f;
    const float FastestScaling = 10f;

    Vector2 restingScale;
    float pulseSpeed;
    float progress = 1f;

    public StateEnum State { get; private set; } = StateEnum.Idle;

    /// <summary>Plays one pulse, unless the node is pushed, springing back or stopped.</summary>
    public void DoSquash(bool fatSquash = false)
    {
        if (State is StateEnum.Idle or StateEnum.Squashing)
        {
            State = StateEnum.Squashing;
            progress = 0f;
            pulseSpeed = fatSquash ? Speed * FatSlowness : Speed;
        }
    }

    public void SetPushed(bool isPushed) => State = isPushed ? StateEnum.Pushed : StateEnum.Recovering;

    /// <summary>Springs back, and ignores pulses until <see cref="StartUpdating"/>.</summary>
    public void Stop() => State = StateEnum.Stopped;

    /// <summary>Goes back to the resting scale at once, and ignores pulses until <see cref="StartUpdating"/>.</summary>
    public void StopUpdating()
    {
        State = StateEnum.Stopped;
        progress = 1f;
        Node.LocalScaleXY = restingScale;
    }

    public void StartUpdating()
    {
        if (State == StateEnum.Stopped) State = StateEnum.Idle;
    }

    protected override void Created() => restingScale = Node.LocalScaleXY;

    public void Update(float dt)
    {
        if (State == StateEnum.Idle || (State == StateEnum.Stopped && progress == 1f)) return;

        var isPulse = State == StateEnum.Squashing;
        progress = State == StateEnum.Pushed
            ? Maths.Lerp(progress, 0.5f, PushRate * dt)
            : MathF.Min(1f, progress + (isPulse ? pulseSpeed : RecoverySpeed) * dt);
        if (progress == 1f && State != StateEnum.Stopped) State = StateEnum.Idle;

        var wanted = restingScale + MaxAmount * float.SinPi(progress) * (isPulse ? 1f : PushedDepth);
        Node.LocalScaleXY = Maths.MoveTowards(Node.LocalScaleXY, wanted, FastestScaling * dt);
    }
}
