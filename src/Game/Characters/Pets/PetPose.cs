namespace Quarn.Characters;

/// <summary>Moves a pet's body, head and tail: it waddles while it travels, hops for joy, and lies down to sleep.</summary>
public sealed class PetPose : VornComponent
{
    const int StandingFrame = 0, FirstStepFrame = 1, LyingFrame = 3;
    const float SecondsToLieDown = 0.2f, SecondsToStop = 0.25f, SecondsOfJoy = 0.9f;
    const float JoyHop = 0.16f, StepHop = 0.05f;
    const float IdleWag = 5f, EagerWag = 18f, HeadNod = 4f;
    const float BreathsPerSecond = 0.4f, SleepingBreath = 0.015f;

    /// <summary>The parent of all drawn parts. It rocks about the pet's foot.</summary>
    [Authored] public Node? Figure;

    /// <summary>The body's frames: standing, two steps, lying.</summary>
    [Authored] public MeshAnimator? Trunk;

    [Authored] public Node? Head, Tail, Back;

    [Authored] public float StepsPerSecond = 7f;

    /// <summary>Degrees by which the figure rocks at each step.</summary>
    [Authored] public float Waddle = 5f;

    /// <summary>How far the head moves when the pet lies down.</summary>
    [Authored] public Vector2 LyingHeadOffset;

    [Authored] public float LyingHeadAngle = -10f, LyingTailAngle;

    /// <summary>How far the tail and the back sink when the pet lies down.</summary>
    [Authored] public float LyingDrop;

    Vector2 headRest, tailRest, backRest;
    float time, sleep, stride, joy;
    bool isPosed;

    /// <summary>From 0 to 1: how far the pet lies on its belly although it is awake.</summary>
    [Reported] public float Flop { get; set; }

    [Reported] public bool IsWaddling => stride > 0f;

    Pet Pet => (Pet)Owner;

    public override void Awake(ComponentContainer owner)
    {
        base.Awake(owner);
        headRest = Head?.LocalXY ?? default;
        tailRest = Tail?.LocalXY ?? default;
        backRest = Back?.LocalXY ?? default;
    }

    public void Rejoice() => joy = 1f;

    public void LateUpdate(float dt)
    {
        if (!isPosed) time = Node.Position2D.X; // So that neighbours do not wag in step.
        time += dt;

        var travels = Pet.WalkingComponent.IsWalking || (Pet.HoldStart && Pet.MoveDirection != Vector2.Zero);
        var isLoading = !isPosed || Pet.IsLoading;
        stride = travels ? 1f : Maths.MoveTowards(stride, 0f, dt / SecondsToStop);
        sleep = Maths.MoveTowards(sleep, Pet.IsAsleep ? 1f : 0f, isLoading ? 1f : dt / SecondsToLieDown);
        joy = Maths.MoveTowards(joy, 0f, dt / SecondsOfJoy);
        isPosed = true;
        Show(lying: MathF.Max(sleep, Flop));
    }

    void Show(float lying)
    {
        var step = float.SinPi(time * StepsPerSecond);
        var breath = float.SinPi(2f * time * BreathsPerSecond);
        var frame = lying > 0.5f ? LyingFrame : IsWaddling ? FirstStepFrame + (step > 0f ? 0 : 1) : StandingFrame;
        if (Trunk is not null && Trunk.CurrentIndex != frame) Trunk.Jump(frame);

        Figure?.LocalAngle = Waddle * stride * step;
        Figure?.LocalY = StepHop * stride * MathF.Abs(step) + JoyHop * joy * MathF.Abs(float.SinPi(3f * joy));

        var drop = new Vector2(0f, -LyingDrop * lying);
        var eagerness = MathF.Max(stride, MathF.Min(1f, 3f * joy));
        var wag = float.Lerp(IdleWag * (1f - sleep) * breath, EagerWag * float.SinPi(10f * time), eagerness);
        Head?.LocalXY = headRest + LyingHeadOffset * lying + new Vector2(0f, SleepingBreath * sleep * breath);
        Head?.LocalAngle = LyingHeadAngle * sleep + HeadNod * (2f * float.SinPi(joy) - stride * step);
        Tail?.LocalXY = tailRest + drop;
        Tail?.LocalAngle = LyingTailAngle * sleep + wag;
        Back?.LocalXY = backRest + drop;
    }
}
