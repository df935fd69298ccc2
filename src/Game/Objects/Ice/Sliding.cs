namespace Quarn.Objects;

/// <summary>A thing's motion on ice: it keeps the speed of the drag, slows down, and may push or be pushed.</summary>
public sealed class Sliding : VornComponent
{
    const float SpeedPerUnitMoved = 40f, MaxSpeed = 40f;
    const float WeightOfLastStep = 0.1f;
    const float RestingSpeed = 0.05f;
    const float ThingFriction = 0.5f, PersonFriction = 1f, FrictionWithoutSkates = 5f;
    const float SecondsBetweenWobbles = 0.05f, WobbleDegrees = 15f;
    const float SpeedThatThrowsChips = 4f;
    const float CornerLift = 0.05f;

    [Authored] public bool CanBePushedOnIce;

    /// <summary>While it is dragged or carried, the thing gives its own motion to pushable things near it.</summary>
    [Authored] public bool CanPushOnIce;

    /// <summary>The point from which it pushes, if not its foot.</summary>
    [Authored] public Node? IcePushTransform;

    /// <summary>The square of the distance within which it pushes.</summary>
    [Authored] public float IcePushRange;

    float wobbleTimer;
    bool isBehindBlocker;

    /// <summary>The rink that the thing is on, or is falling to.</summary>
    public IceSurface? IceSurface { get; private set; }

    [Reported] public float MoveVelocity { get; private set; }

    public Vector2 Direction { get; private set; }

    PlaysetObject Thing => (PlaysetObject)Owner;

    bool CanSlide => !Thing.HasTag(Tag.NoSlidingOnIce);

    bool HasIceSkatesOn => Thing is Character { MyClothingSpot.CurrentClothingObject.ClothingComponent: var clothes }
        && clothes.ClothesTag == Clothing.ClothesTagEnum.IceSkates;

    public void SetMovement(Vector2 direction, float speed)
    {
        Direction = direction;
        MoveVelocity = speed;
    }

    internal void TryStartOnIce()
    {
        if (IceSurface is null && !Thing.IsInTheAir && IceSurface.Under(Thing) is { } rink) AttachToIce(rink);
    }

    /// <summary>The thing has begun to fall to this surface. It keeps its speed only if that is a rink.</summary>
    internal void TryDropOnIce(SurfaceCollider surface)
    {
        if (surface.Type != SurfaceType.Ice || surface.Node.Get<IceSurface>() is not { } rink)
        {
            Stop();
            return;
        }

        AttachToIce(rink);
        using var trial = new Trial(Node);
        Node.Position2D = Thing.MoveTo;
        var foot = Thing.WorldCollisionDetector.GroundCollisionBox!;
        isBehindBlocker = SceneBlocker.DoesOverlapWithSceneBlockers(foot, rink.Node.Z, Node);
    }

    /// <summary>Whether the thing that has just landed stays flat on the ice, and does not hop as on other ground.</summary>
    internal bool LandsSmoothly => IceSurface is not null && CanSlide && !isBehindBlocker;

    /// <summary>Takes the thing off the ice, and ends its motion.</summary>
    internal void Stop()
    {
        DetachFromIce();
        SetMovement(Vector2.Zero, 0f);
    }

    internal void TouchObjectOnIce()
    {
        if (MoveVelocity > SpeedThatThrowsChips && HasIceSkatesOn) IceSurface?.PlayStopEffect(Thing);
    }

    /// <param name="moved">The thing's way since the last step.</param>
    internal void HandleIceMovement(Vector2 moved, float dt)
    {
        if (IceSurface is { } rink && Thing.HoldStart) TryDetachingFromIce(rink);

        if (IceSurface is not null && !Thing.IsBeingTouched) HandleSliding(IceSurface, dt);
        else if (Thing.IsBeingTouched || CanPushOnIce) Measure(moved);
    }

    void AttachToIce(IceSurface rink)
    {
        DetachFromIce();
        IceSurface = rink;
        rink.Things.Add(Thing);
    }

    void DetachFromIce()
    {
        IceSurface?.Things.Remove(Thing);
        IceSurface = null;
    }

    void TryDetachingFromIce(IceSurface rink)
    {
        Thing.DepthSorting.Sort();
        if (rink.Patch.HoldsFootOf(Thing.UprightFootprint, CornerLift)) return;

        DetachFromIce();
        AudioHelper.PlayEventSound(Node, SoundEvents.Pickup, Thing.AudioType);
        Thing.LiftClear();
    }

    void Measure(Vector2 moved)
    {
        MoveVelocity = float.Lerp(MoveVelocity, MathF.Min(moved.Length() * SpeedPerUnitMoved, MaxSpeed), WeightOfLastStep);

        // The direction outlasts a step without movement: a finger often reports none just before it lifts.
        if (moved.Normalized == Vector2.Zero) return;

        Direction = moved.Normalized;
        if (CanPushOnIce) IceSurface.TryPushingPushables(Thing);
    }

    void HandleSliding(IceSurface rink, float dt)
    {
        if (!CanSlide || MoveVelocity <= RestingSpeed) return;

        if (Thing is Character && !HasIceSkatesOn) Wobble(dt);
        if (!Thing.Falling) Advance(rink, dt);
        MoveVelocity -= (Thing is Character ? PersonFriction : ThingFriction) * MoveVelocity * dt;
    }

    void Wobble(float dt)
    {
        MoveVelocity -= FrictionWithoutSkates * MoveVelocity * dt;
        wobbleTimer += dt;
        if (wobbleTimer < SecondsBetweenWobbles) return;

        wobbleTimer = 0f;
        Direction = Direction.Turned(Game.Random.Range(-WobbleDegrees, WobbleDegrees));
    }

    void Advance(IceSurface rink, float dt)
    {
        const float KeptByPerson = 0.1f, KeptByThing = 0.8f;
        var edges = new RinkEdges(rink, Thing.UprightFootprint);
        if (edges.CheckForIceBounceNextFrame(Direction, MoveVelocity * dt) is var (direction, kept))
        {
            if (HasIceSkatesOn) rink.PlayStopEffect(Thing);
            SetMovement(direction, MoveVelocity * kept * (Thing is Character ? KeptByPerson : KeptByThing));
        }

        var step = Direction * MoveVelocity * dt;
        if (edges.Allow(step)) Node.Position2D += step;
        Thing.CheckForEventAreas(forceExit: false);
        Thing.DepthSorting.Sort();
    }
}
