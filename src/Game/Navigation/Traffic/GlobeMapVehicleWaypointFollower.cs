namespace Quarn.Navigation;

/// <summary>Roams its district's roads: keeps right and its distance, brakes before turns, gives way at narrow points.</summary>
/// <remarks>It starts as the child of a waypoint. Like all on the map's ground, it is nearer the lower it is.</remarks>
public sealed class GlobeMapVehicleWaypointFollower : Component, IUpdate
{
    [Authored] public float SpeedMin = 1f;

    /// <summary>The share of the speed limit that is gained in a second.</summary>
    [Authored] public float AccelerationForce = 0.5f;

    [Authored] public float DecelerationForce = 0.5f;

    const float LeastSimilarityOfStraightRoads = 0.95f;
    const float Gap = 2f; // Between the middles of two vehicles that stand in a queue.
    const float SecondsBehind = 0.5f;
    const float SimilarityOfOncoming = -0.5f;
    const float GrownEnough = 0.001f;
    static readonly Vector2 GrowthRates = new(5f, 7f);

    GlobeMapVehicleAnimationController? looks;
    GlobeMapVehicleWaypoint afterTarget = null!;
    GlobeMapVehicleWaypointFollower? givesWayTo;
    Vector2 heading;
    Vector2 pathStart;
    Vector2 pathEnd;
    bool isStartATurn;
    bool isTargetATurn;
    float secondsToWait;
    float travelled;
    float shareOfLimit;
    float? secondsUntilGrowing;

    /// <summary>The point that the vehicle comes from; null if it has no road, and stands still.</summary>
    public GlobeMapVehicleWaypoint? From { get; private set; }

    public GlobeMapVehicleWaypoint Target { get; private set; } = null!;

    public float CurrentSpeed { get; private set; }

    float PathLength => Vector2.Distance(pathStart, pathEnd);

    /// <summary>Speeds all vehicles up by the whole part of the factor; below 1 they stand still.</summary>
    public static void SetGlobalTimeMod(float mod) => Game.State<Pace>().Factor = Math.Max(0, (int)mod);

    /// <summary>Shrinks the vehicle to nothing, and lets it grow back after the delay.</summary>
    public void ScheduleScaleUp(float delay)
    {
        Node.LocalScaleXY = Vector2.Zero;
        secondsUntilGrowing = delay;
    }

    protected override void Start()
    {
        looks = Node.Get<GlobeMapVehicleAnimationController>();
        if (Node.Parent?.Get<GlobeMapVehicleWaypoint>() is not { } first)
        {
            Log.Error($"{Node.Name} needs to be parented to a GlobeMapVehicleWaypoint!");
            return;
        }

        Node.SetParent(first.Node.Parent, keepWorldPlace: false);
        MoveTo(first.Place);
        first.Earmark(this);
        if (ChooseNext(first, cameFrom: null) is not { } target) return;

        isTargetATurn = true;
        pathEnd = first.Place + RightOf(first, target, first.RoadWidth);
        SetNewPath(first, target);
        MoveTo(pathStart);
    }

    public void Update(float dt)
    {
        Grow(dt);
        if (From is null) return;

        CurrentSpeed = 0f;
        givesWayTo = null;
        if (secondsToWait > 0f) secondsToWait -= dt;
        else if (Game.State<Pace>().Factor > 0) Drive(From, dt);
    }

    static Vector2 Heading(GlobeMapVehicleWaypoint from, GlobeMapVehicleWaypoint to) =>
        from.Place == to.Place ? Vector2.Zero : Vector2.Normalize(to.Place - from.Place);

    static Vector2 RightOf(GlobeMapVehicleWaypoint from, GlobeMapVehicleWaypoint to, float roadWidth)
    {
        var heading = Heading(from, to);
        return new Vector2(heading.Y, -heading.X) * roadWidth / 2f;
    }

    void Drive(GlobeMapVehicleWaypoint from, float dt)
    {
        var limit = MathF.Min(from.SpeedLimit, Target.SpeedLimit);
        var secondsToTarget = (PathLength - travelled) / (shareOfLimit * limit);
        if (isTargetATurn && secondsToTarget <= shareOfLimit / AccelerationForce) shareOfLimit -= DecelerationForce * dt;
        else if (isStartATurn) shareOfLimit += AccelerationForce * dt;
        shareOfLimit = Maths.Clamp01(shareOfLimit);

        CurrentSpeed = KeepDistance(MathF.Max(SpeedMin, shareOfLimit * limit)) * Game.State<Pace>().Factor;
        travelled += CurrentSpeed * dt;
        MoveTo(Maths.MoveTowards(pathStart, pathEnd, travelled));
        if (travelled >= PathLength) SetNewPath(Target, afterTarget);
    }

    float KeepDistance(float speed)
    {
        foreach (var sibling in Node.Parent!.Children)
        {
            if (sibling.Get<GlobeMapVehicleWaypointFollower>() is not { From: not null } other || !IsHeldUpBy(other)) continue;

            var safeSpeed = MathF.Max(0f, Vector2.Distance(Node.LocalXY, sibling.LocalXY) - Gap) / SecondsBehind;
            if (safeSpeed >= speed) continue;

            speed = safeSpeed;
            givesWayTo = other;
        }
        return speed;
    }

    // Oncoming vehicles have their own lane, unless they stand at a crossing or a dead end.
    bool IsHeldUpBy(GlobeMapVehicleWaypointFollower other) =>
        Vector2.Dot(other.Node.LocalXY - Node.LocalXY, heading) > 0f
        && (Vector2.Dot(other.heading, heading) > SimilarityOfOncoming || other.secondsToWait > 0f)
        && !other.WaitsFor(this);

    // Vehicles that waited for each other at a crossing would stand there for ever.
    bool WaitsFor(GlobeMapVehicleWaypointFollower other) => givesWayTo == other || givesWayTo?.WaitsFor(other) == true;

    // The path after this one is chosen now too, so that the vehicle knows whether to brake.
    void SetNewPath(GlobeMapVehicleWaypoint from, GlobeMapVehicleWaypoint target)
    {
        From?.Leave(this);
        From = from;
        Target = target;
        target.Earmark(this); // When turning back, this is the point that was just left.
        afterTarget = ChooseNext(target, from) ?? from;
        from.Enter(this);

        // Two paths meet halfway between their lanes.
        pathStart = pathEnd;
        pathEnd = target.Place + (RightOf(from, target, target.RoadWidth) + RightOf(target, afterTarget, target.RoadWidth)) / 2f;
        travelled = 0f;
        secondsToWait = from.GetRandomizedWaitTime();

        heading = Heading(from, target);
        var similarity = MathF.Abs(Vector2.Dot(heading, Heading(target, afterTarget)));
        isStartATurn = isTargetATurn;
        isTargetATurn = afterTarget.Place == from.Place || similarity < LeastSimilarityOfStraightRoads;
        looks?.Face(heading);
    }

    // Any free road but the way back, which is the last resort.
    GlobeMapVehicleWaypoint? ChooseNext(GlobeMapVehicleWaypoint at, GlobeMapVehicleWaypoint? cameFrom)
    {
        GlobeMapVehicleWaypoint? wayBack = null;
        GlobeMapVehicleWaypoint? chosen = null;
        var candidates = 0;
        foreach (var next in at.ConnectedWaypoints)
        {
            if (next.Place == cameFrom?.Place) wayBack = next;
            else if (next.IsOpenTo(this) && Game.Random.Range(0, ++candidates) == 0) chosen = next;
        }

        if (cameFrom is not null && wayBack is null)
            Log.Error($"{Node.Name}, traveling from {at.Node.Name}, failed to find it's backup waypoint: {cameFrom.Node.Name}");
        chosen ??= wayBack;
        chosen?.Earmark(this);
        return chosen;
    }

    void MoveTo(Vector2 place) => Node.LocalPosition = new(place, place.Y);

    void Grow(float dt)
    {
        secondsUntilGrowing -= dt;
        if (secondsUntilGrowing is not <= 0f) return;

        Node.LocalScaleXY = Vector2.Lerp(Node.LocalScaleXY, Vector2.One, Vector2.Min(GrowthRates * dt, Vector2.One));
        if (Vector2.Distance(Node.LocalScaleXY, Vector2.One) > GrownEnough) return;

        Node.LocalScaleXY = Vector2.One;
        secondsUntilGrowing = null;
    }

    sealed class Pace
    {
        public int Factor = 1;
    }
}
