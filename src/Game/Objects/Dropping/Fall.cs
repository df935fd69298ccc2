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
    bool seeksRoom;
    ComponentContainer? hopsBefore;

    /// <summary>The surface that the thing is falling to; null when it is not falling.</summary>
    public SurfaceCollider? MovingToSurface { get; private set; }

    /// <summary>The speed towards the goal; after a landing, the speed of the impact.</summary>
    public float Speed { get; private set; }

    /// <summary>The next fall leads back to where a press has found the thing, however little room is there.</summary>
    public bool LeadsBack { get; set; }

    /// <summary>The next fall begins with this speed towards its goal.</summary>
    public float StartSpeed { get; set; }

    /// <summary>While the thing looks for ground before this full surface, it does not land there again.</summary>
    internal WorldSurface? Leaves { get; private set; }

    Node Node => thing.Node;

    internal void Begin(Vector2 point, SurfaceCollider surface)
    {
        thing.MoveTo = LandingPoint(point, surface, out var draught);
        thing.Water.FallTowards(surface);
        thing.Ice.TryDropOnIce(surface);
        thing.DepthSorting.Sort(thing.MoveTo.Y + draught);

        // Attached from the start, so that a table which is carried off meanwhile takes it along.
        var angle = Node.LocalAngle;
        if (surface.Owner.DepthSorting.SortingType != DepthSort.SortType.None) thing.AttachTo(surface.Owner.Node);
        Node.LocalAngle = angle;
        if (!FindRoom(surface, draught)) return;

        Stop();
        MovingToSurface = surface;
        falling = thing.StartCountedRoutine(MoveAccelerated(surface));
        if (surface.Type != SurfaceType.Bed) thing.Motions.LerpAngle(thing.SurfaceRotation, thing.RotateLerpTime);
    }

    /// <summary>Lets the thing fall onto the first of these layers below, beside what lies there, and not off the screen's side.</summary>
    internal void BeginInView(LayerFlags layers)
    {
        var detector = thing.WorldCollisionDetector;
        var start = Node.Position2D;
        var mask = detector.LayerMask;
        Node.X = NearestInView(start);
        detector.LayerMask = mask & layers;
        seeksRoom = true;
        try
        {
            thing.BoxCastDown();
        }
        finally
        {
            detector.LayerMask = mask;
            seeksRoom = false;
        }
        if (Node.X != start.X) RestartFrom(start);
    }

    /// <summary>Whether this is a rug behind the furniture before which the thing hops down: there it would stay hidden.</summary>
    internal bool IsHiddenRug(ComponentContainer place) =>
        hopsBefore is { Node: var front } && place is WorldSurface { OwnerItem: { IsRug: true, Node: var rug } }
        && rug.Z > front.Z && !front.IsWithin(rug);

    /// <summary>Lets the thing hop down to free ground before the furniture on which it lay, or was to land.</summary>
    internal void BeginBefore(ComponentContainer furniture)
    {
        var start = Node.Position2D;
        var floats = furniture is PlaysetObject { IsInWater: true };
        var foot = furniture.DepthSorting.SortArea?.GetBottomWorldPoint().Y ?? furniture.Node.Y;
        var front = MathF.Max(foot, furniture.DepthSorting.GetTheY()) - (floats ? JustInFrontAfloat : JustInFront);
        thing.Detach();
        Node.Y += front - thing.Footprint.Min.Y;
        hopsBefore = furniture;
        try
        {
            BeginInView(LayerFlags.Normal | LayerFlags.Ice | LayerFlags.Water);
        }
        finally
        {
            hopsBefore = null;
        }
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

    /// <returns>False if the surface is full, and the thing is on its way to the ground before it.</returns>
    bool FindRoom(SurfaceCollider surface, float draught)
    {
        if (LeadsBack || surface.WorldSurface is not { } ground) return true;

        if (!ground.LetsBounce(thing)) return true; // It moves on at once.

        var (isFloor, isTable) = (RoomBeside.IsFloor(surface), RoomBeside.IsScarceOn(surface));
        if (!isFloor && !isTable && !surface.IsSeat) return true;
        if (thing.IsSettling && !seeksRoom && !(isTable && thing is Item)) return true;

        var among = thing switch
        {
            IPerson => surface.IsSeat ? Among.People : Among.Creatures, // Pets go onto the lap.
            _ when seeksRoom || isTable => Among.Everything,
            _ when surface.IsSeat => thing.IsCreature ? Among.Creatures : Among.LooseThings,
            Item { IsRug: true } or Item { MayHideThings: true } => Among.Creatures,
            _ => Among.Everything,
        };

        var place = RoomBeside.Near(thing.MoveTo, thing, ground, among, isWish: !seeksRoom);
        if (isTable && among == Among.Everything) // A cup on a high chair's tray may hide the spoon in the baby's hand.
            place ??= RoomBeside.Near(thing.MoveTo, thing, ground, Among.AllButHeldThings, isWish: !seeksRoom);
        if (place is { } room)
        {
            thing.MoveTo = room;
            if (isFloor) thing.DepthSorting.Sort(room.Y + draught);
        }
        else if (surface.Type != SurfaceType.Slope && hopsBefore is null && !thing.IsSettling
                 && (ground.GetBaseObject() ?? ground) is var furniture)
        {
            if (furniture is PlaysetObject { Holder: WorldSurface table })
            {
                // Food may be piled up on a plate or tray. Anything else goes onto the table beside it.
                var top = table.SurfaceCollider.Collider.Bounds.Max;
                if (thing is Item { IsEdible: true } || !SurfaceChoice.Takes(thing, table, top)) return true;

                Begin(top with { X = Node.X }, table.SurfaceCollider);
            }
            else if (furniture.DepthSorting.IsAttached) return true;
            else
            {
                Leaves = ground;
                try
                {
                    BeginBefore(furniture);
                }
                finally
                {
                    Leaves = null;
                }
            }
            return false;
        }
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
