namespace Quarn.Objects;

/// <summary>A thing's dealings with water: whether it floats, and how it enters, rests in and leaves a water.</summary>
public sealed class Immersion : VornComponent
{
    const float CornerLift = 0.05f;
    const float MostDucking = 0.6f; // A dragged floater may dip this far below the water's front edge before it comes out.

    /// <summary>Takes <see cref="FloatsOnWater"/> as authored. Otherwise things that sound hard or wet sink.</summary>
    [Authored] public bool UseFloatBool;

    [Authored] public bool FloatsOnWater = true;

    /// <summary>The share of the thing's height that is under water while it floats.</summary>
    [Authored] public float WaterFloatHeight = 0.5f;

    WaterLine? foam;
    Sinking? sinking;

    public event Action? OnAttachedToWater, OnDetachedFromWater;

    /// <summary>The water that the thing is in; null while it is dry.</summary>
    public SurfaceCollider? AttachedToWaterSurface { get; private set; }

    [Reported] public bool IsFloating { get; private set; }

    [Reported] public bool HasSunk => AttachedToWaterSurface is not null && !IsFloating;

    /// <summary>The world y at which the water meets the thing.</summary>
    public float WaterLineHeight { get; private set; }

    public Floating Floating => field ??= new(Thing);

    /// <summary>The local place and angle around which a floating thing bobs; null for any other.</summary>
    internal (Vector2 Place, float Angle)? RestingPlace =>
        IsFloating && !Thing.IsInTheAir ? (InParent(Floating.RestY), Thing.SurfaceRotation) : null;

    /// <summary>The water line. A thing dragged about in a tub is no longer the tub's child, but stays in front of it.</summary>
    internal float SortHeight => !Thing.DepthSorting.IsAttached && AttachedToWaterSurface?.Owner.GetBasiestObject() is { } tub
        ? MathF.Min(WaterLineHeight, tub.DepthSorting.GetTheY() - CornerLift)
        : WaterLineHeight;

    PlaysetObject Thing => (PlaysetObject)Owner;

    bool IsHidden => Thing.DepthSorting.SortArea is { } area && DepthSort.SmallerThanOtherObject(area, Node.Z);

    Wake Wake => field ??= new(Thing);

    /// <summary>The thing at or above the node that is in water, if any.</summary>
    public static PlaysetObject? BatherAround(Node? node)
    {
        for (; node is not null; node = node.Parent)
            if (node.Get<PlaysetObject>() is { IsInWater: true } bather) return bather;
        return null;
    }

    /// <summary>Whether the node belongs to something that has sunk. Its hands, seats and boxes take nothing.</summary>
    public static bool IsOnTheBottom(Node node) => BatherAround(node) is { Water.HasSunk: true };

    public override void Awake(ComponentContainer owner)
    {
        base.Awake(owner);
        if (!UseFloatBool) FloatsOnWater = Thing.IsCreature || Thing.AudioType is not (AudioTypeEnum.Hard or AudioTypeEnum.Wet);
    }

    /// <summary>A person or pet that floats holds up whatever it rides on.</summary>
    public bool ShouldIFloat()
    {
        foreach (var rider in Thing.DepthSorting.AttachedBases)
            if (rider is PlaysetObject { IsCreature: true, Water.FloatsOnWater: true } && rider.Node.Exists()) return true;
        return FloatsOnWater;
    }

    /// <summary>Puts the thing into the water where it is, without sound or splash.</summary>
    public void AttachToWater(SurfaceCollider water)
    {
        Enter(water);
        Floating.Restart(speed: 0f, phase: Game.Random.Range(0f, MathF.Tau));
        Floating.RestY = Node.Y;
        MoveLineTo(WaterLevels.Of(Thing, water).Line);
    }

    public void DetachFromWater(bool silently)
    {
        if (AttachedToWaterSurface is not { } water) return;

        if (!silently)
        {
            Splashes.OnLeaving(Thing, water);
            Thing.TurnAsCarried();
        }

        WaterCut.Clear(Node);
        Wake.End();
        foam?.Remove();
        foam = null;
        sinking = null;
        AttachedToWaterSurface = null;
        IsFloating = false;
        OnDetachedFromWater?.Invoke();
    }

    /// <summary>Puts a thing that was authored, loaded or made in a water into it. One on the water's edge stays dry.</summary>
    internal void TryStartInWater()
    {
        if (Thing.IsInWater || Thing.IsInTheAir || Character.IsOnShelf(Node)) return;

        foreach (var water in WorldSurface.WaterColliders)
        {
            if (!water.Bears(Thing)) continue;

            AttachToWater(water);
            return;
        }
    }

    /// <summary>The thing has begun to fall to this surface. It stays in its water only if it hardly has to move.</summary>
    internal void FallTowards(SurfaceCollider surface)
    {
        sinking = null;
        if (AttachedToWaterSurface is not { } water) return;

        if (surface != water) DetachFromWater(silently: true);
        else if (Node.Y - Thing.MoveTo.Y > WaterLevels.Of(Thing, water).Body.Height * WaterFloatHeight + CornerLift)
            DetachFromWater(silently: false);
    }

    internal void Land(SurfaceCollider water, float speed)
    {
        float? lineBefore = Thing.IsInWater ? WaterLineHeight : null;
        Enter(water);
        Thing.OnAttachToWater(water.WorldSurface!);

        var levels = WaterLevels.Of(Thing, water);
        Floating.Restart(speed, MathF.PI);
        Floating.RestY = Node.Y;
        MoveLineTo(IsFloating ? levels.Line : lineBefore ?? levels.Body.Min.Y);
        if (!IsFloating) Sink(levels, speed);
        Splashes.OnLanding(Thing, water, speed);
    }

    /// <summary>Called at each step of a drag in water.</summary>
    internal void Carry(Touch touch)
    {
        if (!Thing.IsInWater) return;

        sinking = null;
        Floating.LeanWith(touch.Movement.X);
        foam?.StretchWith(touch.Movement.X);
        Wake.Stir(touch.Movement.X, isMoving: touch.Phase == TouchPhase.Moved);
    }

    internal void LetGo()
    {
        if (!Thing.IsInWater) return;

        Floating.LeanWith(0f);
        foam?.Calm();
        Wake.Calm();
    }

    /// <summary>A rider came or went. If the thing no longer floats it sinks, and if it floats now it comes up.</summary>
    internal void Reweigh()
    {
        if (!Thing.IsInWater || IsFloating == ShouldIFloat()) return;

        IsFloating = !IsFloating;
        if (!Thing.HoldStart && !LoadingManager.ScreenIsFading) Thing.BoxCastDown();
    }

    internal void Update(float dt)
    {
        if (AttachedToWaterSurface is not { } water) return;

        if (!water.Owner.IsLive) RunDry();
        if (sinking is not null) GoOnSinking(dt);
        if (!IsFloating) return;

        if (!Thing.IsInTheAir) Floating.Bob(water, dt);
        Floating.Tilt(dt);
    }

    internal void LateUpdate(float dt)
    {
        if (AttachedToWaterSurface is not { } water || (Thing.HoldStart && TryDetachingFromWater(water))) return;

        foam?.Follow(WaterLineHeight, dt);
        WaterCut.Apply(Thing, water, foam?.Node);
    }

    void Enter(SurfaceCollider water)
    {
        AttachedToWaterSurface = water;
        Thing.SurfaceRotation = Thing.OnGroundRotation;
        OnAttachedToWater?.Invoke();
        IsFloating = ShouldIFloat();
        foam ??= WaterLine.AddTo(Thing, water);
    }

    void MoveLineTo(float height)
    {
        WaterLineHeight = height;
        Thing.DepthSorting.Sort();
    }

    /// <summary>
    /// Takes a dragged thing out if its foot has left the water, or if it would vanish behind a boat.
    /// Otherwise the line follows it.
    /// </summary>
    bool TryDetachingFromWater(SurfaceCollider water)
    {
        var levels = WaterLevels.Of(Thing, water);
        var dip = IsFloating ? Math.Clamp(levels.Bottom - levels.Body.Min.Y, 0f, MathF.Min(levels.Draught, MostDucking)) : 0f;
        if (water.HoldsFootOf(levels.Body, lift: dip + CornerLift) && !IsHidden)
        {
            MoveLineTo(levels.Line);
            return false;
        }

        AudioHelper.PlayEventSound(Node, SoundEvents.Pickup, Thing.AudioType); // While it is still wet.
        DetachFromWater(silently: false);
        Thing.LiftClear();
        return true;
    }

    // The water has been turned off, as when a pool is drained.
    void RunDry()
    {
        DetachFromWater(silently: true);
        if (!Thing.HoldStart) Thing.BoxCastDown();
    }

    void Sink(WaterLevels levels, float speed)
    {
        sinking = new(Node.Y, WaterLineHeight, levels, speed);
        Thing.Falling = true;
        Thing.Destination = (InParent(sinking.EndY), Thing.SurfaceRotation);
    }

    void GoOnSinking(float dt)
    {
        var (y, line, isDone) = sinking!.Advance(dt);
        Node.Y = y;
        MoveLineTo(line);
        if (!isDone) return;

        sinking = null;
        Thing.Falling = false;
    }

    Vector2 InParent(float worldY) => Node.Parent?.PointToLocal(new Vector2(Node.X, worldY)) ?? new(Node.X, worldY);
}
