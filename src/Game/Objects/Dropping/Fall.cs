namespace Quarn.Objects;

/// <summary>A thing's way from the hand to the surface chosen for it, and its landing there.</summary>
public sealed class Fall(PlaysetObject thing)
{
    public const float MaxFallSpeed = 50f;
    public const float ShortestBounce = 0.16f;
    public const float LowestBounce = 0.5f;

    const float Gravity = 9.81f;
    const float FallingPull = 6f * Gravity; // With a weaker pull, things seem to float down.
    const float SlidingPull = 3f * Gravity;
    const float BounceSecondsPerSpeed = 0.014f;
    const float BounceHeightPerSpeed = 0.055f;
    const float ClearOfEdge = 0.6f, FarthestOutlet = 3f;
    const float JustInFront = 0.01f, JustInFrontAfloat = 0.5f; // In water, things are sorted by their water lines.

    Routine? falling;

    /// <summary>The surface that the thing is falling to; null when it is not falling.</summary>
    public SurfaceCollider? MovingToSurface { get; private set; }

    /// <summary>The speed towards the goal; after a landing, the speed of the impact.</summary>
    public float Speed { get; private set; }

    /// <summary>The next fall begins with this speed towards its goal.</summary>
    public float StartSpeed { get; set; }

    Node Node => thing.Node;

    internal void Begin(Vector2 point, SurfaceCollider surface, FallPurpose purpose)
    {
        thing.MoveTo = LandingPoint(point, surface, out var draught);
        thing.Water.FallTowards(surface);
        thing.Ice.TryDropOnIce(surface);
        thing.DepthSorting.Sort(thing.MoveTo.Y + draught);

        // Attached from the start, so that a table which is carried off meanwhile takes it along.
        var angle = Node.LocalAngle;
        if (surface.Owner.DepthSorting.SortingType != DepthSort.SortType.None) thing.AttachTo(surface.Owner.Node);
        else if (purpose.IsPutBack) thing.MoveTo = thing.MoveTo with { X = Node.X }; // Even with a hand outside the picture.
        Node.LocalAngle = angle;
        if (!FindRoom(surface, draught, purpose)) return;

        Stop();
        MovingToSurface = surface;
        falling = thing.StartCountedRoutine(MoveAccelerated(surface));
        if (surface.Type != SurfaceType.Bed) thing.Motions.LerpAngle(thing.SurfaceRotation, thing.RotateLerpTime);
    }

    /// <summary>Lets the thing fall to where this purpose allows, but not off the screen's side.</summary>
    internal void BeginInView(FallPurpose purpose)
    {
        var start = Node.Position2D;
        Node.X = NearestInView(start);
        thing.WorldCollisionDetector.SmartCollide(purpose);
        if (Node.X != start.X) RestartFrom(start);
    }

    /// <summary>Lets the thing hop down to free ground before the furniture on which it lay, or was to land.</summary>
    /// <param name="full">The part of the furniture that has no room for it.</param>
    internal void BeginBefore(ComponentContainer furniture, WorldSurface? full = null)
    {
        var start = Node.Position2D;
        var floats = furniture is PlaysetObject { IsInWater: true };
        var foot = furniture.DepthSorting.SortArea?.GetBottomWorldPoint().Y ?? furniture.Node.Y;
        var front = MathF.Max(foot, furniture.DepthSorting.GetTheY()) - (floats ? JustInFrontAfloat : JustInFront);
        thing.Detach();
        Node.Y += front - thing.Footprint.Min.Y;
        BeginInView(FallPurpose.HopDown(furniture, full));
        RestartFrom(start);
    }

    /// <summary>Lets a fall that has just begun start elsewhere, towards the same goal.</summary>
    internal void RestartFrom(Vector2 position)
    {
        if (MovingToSurface is not { } surface) return;

        thing.StopCountedRoutine(falling);
        Node.Position2D = position;
        falling = thing.StartCountedRoutine(MoveAccelerated(surface));
    }

    /// <summary>Begins a fall to any spot of a surface. The detour goes first, and ends with <see cref="RestartFrom"/>.</summary>
    internal void BeginByDetour(Vector2 spot, SurfaceCollider surface, IEnumerator<Wait> detour)
    {
        var start = Node.Position2D;
        Node.Position2D = spot;
        thing.MoveToCollider(spot, surface);

        thing.StopCountedRoutine(falling);
        Node.Position2D = start;
        falling = thing.StartCountedRoutine(detour);
    }

    internal void Stop()
    {
        thing.StopCountedRoutine(falling);
        MovingToSurface = null;
    }

    /// <param name="draught">How far above its foot the thing is sorted on its way.</param>
    internal Vector2 LandingPoint(Vector2 point, SurfaceCollider surface, out float draught)
    {
        draught = 0f;
        return surface.Type switch
        {
            SurfaceType.Bed => thing.GetBedPos(surface.Collider, point, surface.WorldSurface?.BedHeadSide ?? DirectionX.Left),
            SurfaceType.Chair or SurfaceType.Sofa => thing.GetSitPos(surface.Collider, point, surface.Type),
            SurfaceType.Slope => thing.WorldCollisionDetector.GetPositionWithTopEdgePositionY(surface.Collider, point),
            SurfaceType.Water => WaterLevels.LandingPoint(thing, surface, point, out draught),
            SurfaceType.Ice => IceSurface.LandingPoint(thing, surface, point),
            _ => thing.StandingPlace(surface.Collider, point),
        };
    }

    // An outlet may stick out of the picture in which its machine was tapped.
    static float NearestInView(Vector2 outlet)
    {
        if (ScrollingBackground.GetInstance()?.View is not { } view) return outlet.X;

        var x = Math.Clamp(outlet.X, view.Min.X + ClearOfEdge, view.Max.X - ClearOfEdge);
        return MathF.Abs(x - outlet.X) < FarthestOutlet ? x : outlet.X;
    }

    /// <returns>False if the surface is full, and the thing is on its way to another place.</returns>
    bool FindRoom(SurfaceCollider surface, float draught, FallPurpose purpose)
    {
        if (purpose.IsPutBack || surface.WorldSurface is not { } ground) return true;

        if (!ground.LetsBounce(thing)) return true; // It moves on at once.

        var (isFloor, isTable) = (RoomBeside.IsFloor(surface), RoomBeside.IsScarceOn(surface));
        if (!isFloor && !isTable && !surface.IsSeat) return true;
        if (thing.IsSettling && !purpose.SeeksRoom && !(isTable && thing is Item)) return true;

        var among = thing switch
        {
            IPerson => surface.IsSeat ? Among.People : Among.Creatures, // Pets go onto the lap.
            _ when purpose.SeeksRoom || isTable => Among.Everything,
            _ when surface.IsSeat => thing.IsCreature ? Among.Creatures : Among.LooseThings,
            Item { IsRug: true } or Item { MayHideThings: true } => Among.Creatures,
            _ => Among.Everything,
        };

        var place = RoomBeside.Near(thing.MoveTo, thing, ground, among, isWish: !purpose.SeeksRoom);
        if (isTable && among == Among.Everything) // A cup on a high chair's tray may hide the spoon in the baby's hand.
            place ??= RoomBeside.Near(thing.MoveTo, thing, ground, Among.AllButHeldThings, isWish: !purpose.SeeksRoom);
        if (place is not { } room) return !LeaveFull(ground, purpose);

        thing.MoveTo = room;
        if (isFloor) thing.DepthSorting.Sort(room.Y + draught);
        return true;
    }

    /// <returns>Whether the thing is now on its way elsewhere.</returns>
    bool LeaveFull(WorldSurface ground, FallPurpose purpose)
    {
        if (ground.Type == SurfaceType.Slope || purpose.Furniture is not null || thing.IsSettling) return false;

        var furniture = ground.GetBaseObject() ?? ground;
        // Food may be piled up on a plate or tray. Anything else goes onto the table beside it, or from a lift's seat onto the
        // cabin's floor.
        if (thing is not Item { IsEdible: true } && (furniture.Holder ?? furniture) is WorldSurface beside && beside != ground)
        {
            var top = beside.SurfaceCollider.Collider.Bounds.Max;
            if (SurfaceChoice.Takes(thing, beside, top))
            {
                Begin(top with { X = Node.X }, beside.SurfaceCollider, purpose);
                return true;
            }
        }
        if (furniture.DepthSorting.IsAttached) return false;

        BeginBefore(furniture, ground);
        return true;
    }

    IEnumerator<Wait> MoveAccelerated(SurfaceCollider surface)
    {
        thing.Falling = true;
        Speed = StartSpeed;
        StartSpeed = 0f;

        var ground = surface.Owner.Node;
        var slide = ground.Get<MovementCurve>() is { } curve && curve.ShouldSlide(Node.Position2D) ? curve : null;
        var lane = slide is null ? 0f : MovementCurve.ChooseLane();
        var goal = ground.PointToLocal(slide is null ? thing.MoveTo : new(surface.Collider.Bounds.Max.X, slide.GetGoalY(lane)));
        var pull = surface.Owner.GravityMod() * thing.GravityMod() * (slide is null ? FallingPull : SlidingPull);
        var end = ground.PointToWorld(goal);
        thing.Destination = (Node.Parent?.PointToLocal(end) ?? end, thing.SurfaceRotation);

        var hasWaited = false;
        while (!Advance(ground.PointToWorld(goal), pull, slide, lane))
        {
            hasWaited = true;
            yield return Wait.NextStep;
        }

        // Sorted by this height now, because by the end of the step the bounce has lifted the thing.
        if (slide is not null) thing.DepthSorting.Sort(Node.Y);

        // The surface learns of the attachment at the end of this step, which must come before the landing.
        if (!hasWaited) yield return Wait.NextStep;

        Land(surface, didFall: hasWaited);
    }

    /// <returns>Whether the thing has arrived.</returns>
    bool Advance(Vector2 goal, float pull, MovementCurve? slide, float lane)
    {
        var place = Node.Position2D;
        var dt = Game.Time.Delta;
        if (place == goal) return true;

        Speed = MathF.Min(Speed + pull * dt, MaxFallSpeed);
        var next = slide?.GetNextPosition(place, Speed * dt, lane) ?? place + (goal - place).Normalized * Speed * dt;
        if (slide is not null) thing.DepthSorting.Sort(next.Y);

        var hasArrived = Vector2.Dot(next - goal, goal - place) >= 0f || Vector2.DistanceSquared(place, goal) < 1e-8f;
        Node.Position2D = hasArrived ? goal : next;
        return hasArrived;
    }

    void Land(SurfaceCollider surface, bool didFall)
    {
        thing.Falling = false;
        thing.Drag.IsDragging = false;
        if (surface.Type == SurfaceType.Water) thing.Water.Land(surface, Speed);
        else if (thing.Ice.LandsSmoothly) thing.PlayDropSound();
        else HitGround(surface, didFall);

        thing.OnHitSurface();
        if (surface.WorldSurface is { } worldSurface) thing.OnLandedOnSurface(worldSurface);
        MovingToSurface = null;
        thing.Motions.CallOnce(ref thing.Motions.PostMoveAccelerated);
        thing.CheckForEventAreas(false);
    }

    void HitGround(SurfaceCollider surface, bool didFall)
    {
        thing.PlayDropSound();

        // No bounce on a surface that hides a leg, such as a boat, nor under a blanket: what is hidden would be missing.
        var isTuckedIn = surface.Type == SurfaceType.Bed && thing is IPerson;
        if (surface.WorldSurface is null or { LegToHide: DirectionX.None } && !isTuckedIn)
        {
            var seconds = MathF.Max(ShortestBounce, BounceSecondsPerSpeed * Speed);
            thing.Motions.Bounce(surface.Owner, seconds, MathF.Max(LowestBounce, BounceHeightPerSpeed * Speed));
            thing.Stain(surface.Owner, didFall ? 0f : seconds);

            // After a short fall the thing is still turning, so the destination takes the final angle.
            if (thing.Destination is var (spot, _)) thing.Destination = (spot, thing.SurfaceRotation);
        }
    }
}
