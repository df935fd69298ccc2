namespace Quarn.Behaviours;

/// <summary>A car of a ride. While it is fast, its riders throw up their hands and look excited.</summary>
public sealed class AmusementRideCar : Component, ILateUpdate
{
    /// <summary>Which motion counts as speed. With Disabled, the ride sets <see cref="SmoothedVelocity"/> itself.</summary>
    public enum VelocityTypeEnum { General, Vertical, Horizontal, Disabled, OnlyRight }

    const float Smoothing = 0.1f; // The share of each step's speed in the smoothed one.

    [Authored] public float ExcitedSpeed = 2f, HandRaiseSpeed = 4f;
    [Authored] public FaceExpressionEnum Expression = FaceExpressionEnum.Happy, AltExpression = FaceExpressionEnum.Surprised;
    [Authored] public float ChanceOfAltExpression = 0.25f;

    /// <summary>The seats.</summary>
    [Authored] public List<WorldSurface> CharacterSurface = [];

    [Authored] public VelocityTypeEnum VelocityType;

    /// <summary>Heard when the riders' hands go up.</summary>
    [Authored] public PlayRandomClip CheerSound = new();

    readonly List<Character> characters = [];
    Vector2 lastFramePos;
    bool areExcited;
    bool mustShowAgain;

    /// <summary>While false, the car neither measures nor reacts, and its riders keep their pose.</summary>
    public bool IsActive { get; set; } = true;

    [Reported] public float SmoothedVelocity { get; set; }

    [Reported] public bool AreHandsUp { get; private set; }

    public void LateUpdate(float dt)
    {
        if (IsActive)
        {
            if (VelocityType != VelocityTypeEnum.Disabled)
                SmoothedVelocity = Maths.Lerp(SmoothedVelocity, Measure(Node.Position2D - lastFramePos) / dt, Smoothing);
            ShowHands(SmoothedVelocity >= HandRaiseSpeed);
            ShowFaces(SmoothedVelocity >= ExcitedSpeed);
            mustShowAgain = false;
        }
        lastFramePos = Node.Position2D;
    }

    /// <summary>Makes the riders raise their hands and look excited anew, if the car is fast.</summary>
    public void ResetLastFrameBools() => mustShowAgain = true;

    /// <summary>Call it after putting the car somewhere else, so that the jump does not count as speed.</summary>
    public void ForgetLastPosition() => lastFramePos = Node.Position2D;

    protected override void Start() => ForgetLastPosition();

    protected override void TurnedOn()
    {
        foreach (var seat in CharacterSurface)
        {
            seat.OnAttachPost += OnAttachedCharacter;
            seat.OnDetachPost += OnDetachedCharacter;
        }
    }

    protected override void TurnedOff()
    {
        foreach (var seat in CharacterSurface)
        {
            seat.OnAttachPost -= OnAttachedCharacter;
            seat.OnDetachPost -= OnDetachedCharacter;
        }
    }

    void OnAttachedCharacter(ComponentContainer thing)
    {
        if (thing is not Character rider || characters.Contains(rider)) return;

        characters.Add(rider);
        foreach (var arm in rider.Arms.Both)
        {
            arm.Hand.OnReceiveObject += OnHandChanged;
            arm.Hand.OnRemoveObject += OnHandChanged;
        }
        ResetLastFrameBools();
    }

    void OnDetachedCharacter(ComponentContainer thing)
    {
        if (thing is not Character rider || !characters.Remove(rider)) return;

        foreach (var arm in rider.Arms.Both)
        {
            arm.Hand.OnReceiveObject -= OnHandChanged;
            arm.Hand.OnRemoveObject -= OnHandChanged;
        }
    }

    void OnHandChanged(PlaysetObject thing) => ResetLastFrameBools();

    float Measure(Vector2 way) => VelocityType switch
    {
        VelocityTypeEnum.Vertical => MathF.Abs(way.Y),
        VelocityTypeEnum.Horizontal => MathF.Abs(way.X),
        VelocityTypeEnum.OnlyRight => MathF.Max(0f, way.X),
        _ => way.Length(),
    };

    void ShowHands(bool up)
    {
        if (up == AreHandsUp && !(up && mustShowAgain)) return;

        if (up && !AreHandsUp && characters.Count > 0) CheerSound.PlayAt(Node);
        AreHandsUp = up;
        foreach (var rider in characters)
            if (rider.Exists()) rider.Arms.SetHandsUp(up);
    }

    void ShowFaces(bool excited)
    {
        if (excited == areExcited && !(excited && mustShowAgain)) return;

        areExcited = excited;
        foreach (var rider in characters)
            if (rider.Exists()) rider.FaceAnimator.SetExpressionSimple(excited ? PickExpression() : FaceExpressionEnum.Neutral);
    }

    FaceExpressionEnum PickExpression() => Game.Random.Value < ChanceOfAltExpression ? AltExpression : Expression;
}
