namespace Quarn.Locations;

/// <summary>One run down a <see cref="SkiSlope"/>. Drag, forced speeds and the run's end count in steps, not seconds.</summary>
sealed class SkiingObject(SkiSlope slope, PlaysetObject thing)
{
    const float FastSpeed = 5f, FastGravity = 0.75f;
    const float StartSpeed = 150f;
    const float AirAcceleration = 4f;
    const float SmallestMove = 0.01f;
    const float Touching = 0.001f;
    const float LowestFlight = 0.6f; // Anything lower is only a bump.
    const float SteepestLean = 32f;
    const float LeanPerSecond = 9f;

    static readonly Vector2 Down = -Vector2.UnitY;

    Vector2 pivotToFoot, direction = Down;
    TopEdge edge;
    float speed;
    float lane; // How far below the top edge it landed. It keeps to that depth.
    bool wasFastMover;

    public PlaysetObject Thing => thing;

    public Vector2 Foot
    {
        get => thing.Node.Position2D + pivotToFoot;
        private set => thing.Node.Position2D = value - pivotToFoot;
    }

    public bool IsFlying { get; private set; }

    /// <summary>Where it will stop. Chosen when it reaches the last edge.</summary>
    public float? StopX { get; private set; }

    public bool IsOnSlope => thing.Exists() && thing.Holder == slope && !thing.HoldStart;

    bool IsFastMover => thing.HasTag(Tag.FastScroller)
        || (thing.HasTag(Tag.FastScrollerWhenTappableOn) && thing is Item { Tappable.IsOn: true });

    float SpeedMod => IsFastMover ? FastSpeed : 1f;

    Vector2 SurfaceDirection => (edge.Right - edge.Left).Normalized * slope.SlopeDirection;

    float Steepness => Vector2.Dot(SurfaceDirection, Down);

    float ShareFromLeft => Maths.InverseLerp(edge.Left.X, edge.Right.X, Foot.X);

    /// <summary>Along the edge, from 0 at its uphill end to 1.</summary>
    float Progress => slope.SlopeDirection > 0 ? ShareFromLeft : 1f - ShareFromLeft;

    float GroundY => Maths.Lerp(edge.Left.Y, edge.Right.Y, ShareFromLeft) - lane;

    /// <returns>False where the ground goes uphill.</returns>
    public bool TryPushOff()
    {
        var body = thing.UprightFootprint;
        pivotToFoot = new(0f, body.Min.Y - thing.Node.Y);
        wasFastMover = IsFastMover;
        if (!FindEdge()) return true; // Beside the outline, the run ends in its first step.
        if (slope.IsRise(edge)) return false;

        lane = MathF.Max(0f, edge.Height - Foot.Y);
        SetInitialSpeed();
        slope.Effects.PushOff(thing, speed);
        return true;
    }

    /// <returns>False when the run is over.</returns>
    public bool Advance(float dt)
    {
        if (slope.SlopeDirection == 0 || edge == default) return false;

        var stretch = slope.EventOn(edge);
        if (Foot.Y <= GroundY + Touching || stretch is { ShouldForceObjectToEdgeY: true }) Glide(stretch, dt);
        else Fly(stretch, dt);

        var step = direction * speed * dt;
        if (slope.IsLast(edge) && speed >= 0f) step.X *= Brake();
        Foot += step;

        if (Progress is <= 0f or >= 1f && !FindEdge()) return false;

        Foot = Foot with { Y = MathF.Max(Foot.Y, GroundY) };
        Show(dt);
        return !slope.IsLast(edge) || MathF.Abs(step.X) >= SmallestMove;
    }

    public void Stop()
    {
        if (!thing.Exists()) return;

        if (!thing.Falling) thing.Destination = null;
        if (IsFlying) SlopeEffects.RaiseHands(thing, false);
    }

    bool FindEdge()
    {
        if (TopEdge.Over(slope.Outline, Foot.X) is not { } found) return false;

        edge = found;
        return true;
    }

    /// <returns>The share of its speed that is left: 1 where the last edge begins, 0 at the stop.</returns>
    float Brake()
    {
        var (start, end) = slope.SlopeDirection > 0 ? (edge.Left, edge.Right) : (edge.Right, edge.Left);
        StopX ??= RunOut.ChooseStop(slope, this, end with { Y = end.Y - lane });
        return Maths.InverseLerp(StopX.Value, start.X, Foot.X);
    }

    void SetInitialSpeed() => speed = MathF.Abs(Steepness) * slope.BaseSpeed * SpeedMod * StartSpeed;

    void Glide(SkiSlope.VertexEvent? stretch, float dt)
    {
        Foot = Foot with { Y = GroundY };
        direction = SurfaceDirection;
        if (IsFlying) slope.Effects.TouchDown(thing, Foot);
        IsFlying = false;

        if (stretch is { ShouldForceSpeed: true })
        {
            speed = dt * stretch.NewSpeed * SpeedMod;
            return;
        }

        var drag = (speed >= 0f ? 1f : -1f) * (stretch is { ShouldOverrideDrag: true } ? stretch.NewDrag : slope.Drag);
        if (!wasFastMover && IsFastMover)
        {
            wasFastMover = true;
            SetInitialSpeed();
        }
        speed += dt * Steepness * slope.BaseSpeed * SpeedMod - drag;
    }

    void Fly(SkiSlope.VertexEvent? stretch, float dt)
    {
        var gravity = (stretch is { ShouldOverrideGravity: true } ? stretch.NewGravity : slope.Gravity)
            * (IsFastMover ? FastGravity : 1f);
        direction = Vector2.Lerp(direction, Down, MathF.Min(1f, gravity * dt));
        speed += gravity * AirAcceleration * dt;
        if (IsFlying || Foot.Y < GroundY + LowestFlight) return;

        IsFlying = true;
        slope.Effects.TakeOff(thing);
    }

    void Show(float dt)
    {
        var pitch = float.RadiansToDegrees(MathF.Atan2(direction.Y, MathF.Abs(direction.X)));
        var lean = Math.Clamp(pitch, -SteepestLean, SteepestLean) * slope.SlopeDirection;
        thing.Node.LocalAngle = Maths.LerpAngle(thing.Node.LocalAngle, thing.SurfaceRotation + lean, LeanPerSecond * dt);
        if (!IsFlying) slope.Effects.Carve(Foot, speed);

        // A run is not saved, so a save in mid-flight puts the skier on the snow below.
        thing.Destination = (slope.Node.PointToLocal(new Vector2(Foot.X, GroundY) - pivotToFoot), thing.SurfaceRotation);
    }
}
