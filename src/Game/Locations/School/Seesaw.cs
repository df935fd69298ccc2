namespace Quarn.Locations;

/// <summary>Tips towards the seat that carries more. Things weigh as much as their boxes are large.</summary>
public sealed class Seesaw : ComponentContainer, IUpdate
{
    const float RotationDegrees = 20f;
    const float ShortestTilt = 0.25f; // Seconds, with all the weight on one seat.
    const float ExtraWhenBalanced = 0.5f;

    [Authored] public WorldSurface LeftSurface = null!, RightSurface = null!;

    /// <summary>Turns about its pivot, and carries the seats.</summary>
    [Authored] public Node Plank = null!;

    [Authored] public PlayRandomClip SeesawTipping = new(), SeesawLanding = new();

    float startAngle, elapsedTime;
    bool playSound;

    /// <summary>1 with the left seat down, -1 with the right one, 0 when level.</summary>
    [Reported] public int CurrentState { get; private set; }

    /// <summary>The seconds that the running tilt takes; 0 at rest.</summary>
    [Reported] public float Duration { get; private set; }

    public void Update(float dt)
    {
        if (Duration == 0f) return;

        if (elapsedTime == 0f && playSound) SeesawTipping.Play();
        elapsedTime += dt;
        Plank.Angle = Maths.LerpAngle(startAngle, CurrentState * RotationDegrees, elapsedTime / Duration);
        LeftSurface.Node.Angle = RightSurface.Node.Angle = 0f;

        var hasArrived = elapsedTime >= Duration;
        LeftSurface.IsEnabled = RightSurface.IsEnabled = hasArrived;
        if (!hasArrived) return;

        Duration = 0f;
        if (CurrentState != 0 && playSound) SeesawLanding.Play();
    }

    protected override void Created()
    {
        base.Created();
        foreach (var seat in (WorldSurface[])[LeftSurface, RightSurface])
        {
            seat.OnObjectLandedOnThis += OnLoadChanged;
            seat.OnDetachPost += OnLoadChanged;
        }
    }

    protected override void Start()
    {
        base.Start();
        CalculateFlip(silently: true);
    }

    static float CalculateWeight(WorldSurface seat)
    {
        var area = 0f;
        foreach (var thing in seat.Node.GetAllInChildren<PlaysetObject>(includeInactive: true))
        {
            if (thing is Item { ClothingComponent.IsWorn: true }) continue; // Its wearer's box covers it.
            if (thing.WorldCollisionDetector.GroundCollisionBox is { } box) area += box.GetWidth() * box.GetHeight();
        }
        return MathF.Round(area, MidpointRounding.ToEven);
    }

    void OnLoadChanged(ComponentContainer thing) => CalculateFlip(silently: Place.IsSettling);

    void CalculateFlip(bool silently)
    {
        var (left, right) = (CalculateWeight(LeftSurface), CalculateWeight(RightSurface));
        var balance = left == right ? 0f : (left - right) / (left + right);
        if (MathF.Sign(balance) == CurrentState) return;

        CurrentState = MathF.Sign(balance);
        Duration = ShortestTilt + (1f - MathF.Abs(balance)) * ExtraWhenBalanced;
        elapsedTime = 0f;
        startAngle = Plank.Angle;
        playSound = !silently;
    }
}
