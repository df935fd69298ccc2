namespace Quarn.Objects;

/// <summary>
/// Anything that a child can take and put down. It leads from the first touch to the landing, with a virtual method for each
/// step. The work is done by its <see cref="Grip"/>, <see cref="CollisionDetector"/>, <see cref="SurfaceChoice"/>, <see
/// cref="Objects.Fall"/> and <see cref="Objects.Motions"/>.
/// </summary>
public partial class PlaysetObject : ComponentContainer, IUpdate, ILateUpdate, ICanBeInWater
{
    public enum MirrorInHand { None, Left, Right }

    [Authored] public Draggable Drag = new();
    [Authored] public CollisionDetector WorldCollisionDetector = new();
    [Authored] public Scale ScaleComponent = new();
    [Authored] public OnFirstTouchBehaviour OnFirstTouch = new();
    [Authored] public Immersion Water = new();
    [Authored] public Sliding Ice = new();
    [Authored] public AudioTypeEnum AudioType;

    /// <summary>The thing's angle on an ordinary surface.</summary>
    [Authored] public float OnGroundRotation;

    [Authored] public float RotateLerpTime = 0.2f;

    /// <summary>The greatest height from which the thing falls into a container.</summary>
    [Authored] public float MaxDropDistance = 1.3f;

    [Authored] public bool FallOnStart;
    [Authored] public MirrorInHand MirrorWhenHeldInHand;

    readonly Grip grip;
    Vector3 originalRootScale = Vector3.One;
    Vector2 lastPosition;
    int appearedInStep;
    bool hasLookedAround;

    public PlaysetObject()
    {
        grip = new(this);
        Motions = new(this);
        Fall = new(this);
        DepthSorting.SortingType = DepthSort.SortType.Base;
    }

    public event Action<PlaysetObject>? OnDestroyDelegate;

    public event Action<ComponentContainer>? OnAttachedTo, OnDetachedTo;

    public event Action<WorldSurface>? OnObjectLandedOnSurface;

    /// <summary>Raised in every step in which a finger carries the thing; the flag marks the first step of a drag.</summary>
    public event Action<Touch, bool>? OnCarried;

    /// <summary>It has landed where stains are made, and will have come to rest in so many seconds.</summary>
    public event Action<StainMaker, float>? OnStain;

    /// <summary>Hops, throws and turns.</summary>
    public Motions Motions { get; }

    public Fall Fall { get; }

    public TouchInputParser? TouchParser { get; private set; }

    /// <summary>Whether the thing has ever been taken.</summary>
    public bool Touched { get; set; }

    /// <summary>Lifted by a finger, and not yet let go.</summary>
    public bool HoldStart => grip.HasLifted;

    /// <summary>The time from which a resting finger lifts the thing.</summary>
    public float HoldTime => grip.HoldTime;

    public bool IsBeingTouched => TouchParser?.IsTouching() ?? false;

    public bool IsInTheAir => HoldStart || Falling;

    /// <summary>A drag that begins on it scrolls the place.</summary>
    protected virtual bool ScrollsPlace => !Drag.Enabled;

    /// <summary>The hand, of a character or a prop, that holds the thing.</summary>
    public Hand? HeldBy => Holder as Hand;

    /// <summary>What may take the thing, and how it is held; null for a thing that only stands on surfaces.</summary>
    public virtual AttachableComponent? Attachment => null;

    /// <inheritdoc cref="CollisionDetector.Footprint"/>
    public Rect Footprint => WorldCollisionDetector.Footprint;

    /// <inheritdoc cref="CollisionDetector.UprightFootprint"/>
    public Rect UprightFootprint => WorldCollisionDetector.UprightFootprint;

    /// <summary>The angle at which the thing stands, or will stand, on its current surface.</summary>
    public float SurfaceRotation { get; set; }

    /// <summary>Where the thing is heading: the finger while it glides there, the landing point while it falls.</summary>
    public Vector2 MoveTo { get; set; }

    /// <summary>The unit direction in which the thing moved in the last step; zero if it did not move.</summary>
    public Vector2 MoveDirection { get; private set; }

    public Vector3 OriginalScale { get; private set; } = Vector3.One;

    /// <summary>How much larger than usual it is drawn just now, as while a finger carries it.</summary>
    public Vector2 Enlargement =>
        ScaleComponent.ScaleTransform is { } body ? Vector2.Abs(body.LocalScale.XY / OriginalScale.XY) : Vector2.One;

    /// <summary>It was loaded, made or shown where it is, in this step or the last: nobody has put it there.</summary>
    public bool HasJustAppeared => IsSettling || Game.Time.StepNumber <= appearedInStep + 1;

    /// <summary>A person or a pet.</summary>
    public bool IsCreature => this is IPerson or Item { IsPet: true };

    public bool IsInWater => Water.AttachedToWaterSurface is not null;

    public bool IsOnIce => Ice.IceSurface is not null;

    /// <summary>A drag pushes the thing along where it is: it neither grows, nor comes to the front or to the finger.</summary>
    public bool IsPushedAlong => IsInWater || IsOnIce;

    /// <summary>Set by the container that goes along.</summary>
    public float RotationLockedValue { get; set; }

    /// <summary>While true, every turn ends at <see cref="RotationLockedValue"/>, so that nothing spills.</summary>
    public virtual bool RotationLocked => false;

    /// <summary>Whether <see cref="Draggable.OnTouchAnimator"/> may change its drawing just now.</summary>
    public virtual bool CanShowHeldDrawing => true;

    public override (Vector2 Place, float Angle)? PlaceToSave =>
        Destination ?? Water.RestingPlace ?? Node.Parent?.Get<BobStuffOnSurface>()?.RestingPlaceOf(this);

    public override float? RestingAngle => World.IsPlaying ? SurfaceRotation : null;

    /// <summary>
    /// A thing in the air hides nothing: it will move on, and there is no ground at its foot to put the hidden thing on.
    /// </summary>
    public override CollisionArea? HidingArea => IsInTheAir ? null : WorldCollisionDetector.GroundCollisionBox ?? base.HidingArea;

    protected override int UpdateOrder => StepOrders.Things;

    public Vector3 GetOriginalRootObjectScale() => originalRootScale;

    public bool ShouldIFloat() => Water.ShouldIFloat();

    public virtual float GetShelfRotation() => SurfaceRotation;

    public virtual float GetStackRotation() => SurfaceRotation;

    public void ResetScale() => grip.ResetScale();

    public void PreMove()
    {
        if (Drag.MirrorInDragDirection == Draggable.MirrorDirection.Nope) ScaleComponent.Mirror(false);
    }

    public void StopAllRoutinesAndCleanDelegates()
    {
        Falling = false;
        Motions.ForgetCallbacks();
        StopCountedRoutines();
    }

    /// <summary>Hides or shows the thing, which stays in play. Its contact shadow shows and hides itself.</summary>
    public void SetRenderersEnabled(bool enabled)
    {
        foreach (var renderer in (ScaleComponent.ScaleTransform ?? Node).GetAllInChildren<Renderer>()) renderer.On = enabled;
    }

    public void CheckForEventAreas(bool forceExit)
    {
        if (WorldCollisionDetector.GroundCollisionBox is { } footprint) EventAreaBase.Notice(this, forceExit ? null : footprint);
    }

    public override void LostItsHolder() => FallOnStart = true;

    public override void OnAttachTo(ComponentContainer parent)
    {
        if (parent != Water.AttachedToWaterSurface?.Owner) Water.DetachFromWater(silently: true);
        Ice.Stop();
        Immersion.BatherAround(parent.Node)?.Water.Reweigh();
        OnAttachedTo?.Invoke(parent);
    }

    public override void OnDetachFrom(ComponentContainer parent)
    {
        OnDetachedTo?.Invoke(parent);
        if (Immersion.BatherAround(Node) is null) WaterCut.Clear(Node);
        Immersion.BatherAround(parent.Node)?.Water.Reweigh();
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializablePlaysetObject();

    public virtual void Update(float dt)
    {
        Drag.Update(dt);
        ScaleComponent.Update(dt);
        Water.Update(dt);
    }

    public virtual void LateUpdate(float dt)
    {
        if (!hasLookedAround) LookAround();
        Water.LateUpdate(dt);
        Ice.HandleIceMovement(Node.Position2D - lastPosition, dt);

        var position = Node.Position2D;
        MoveDirection = (position - lastPosition).Normalized;
        lastPosition = position;
    }

    internal void Stain(ComponentContainer? ground, float delay)
    {
        if (ground?.MyStainMaker is { } stainMaker) OnStain?.Invoke(stainMaker, delay);
    }

    internal void PlayDropSound() => AudioHelper.PlayEventSound(Node, SoundEvents.DropDown, AudioType);

    protected override void Created()
    {
        SurfaceRotation = OnGroundRotation;
        if (!Drag.Enabled) AudioType = AudioTypeEnum.None;
        originalRootScale = Node.LocalScale;
        if (ScaleComponent is { Enabled: true, ScaleTransform: { } body }) OriginalScale = body.LocalScale;

        base.Created();
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        appearedInStep = Game.Time.StepNumber;
        hasLookedAround = false;
        TouchParser = Node.Get<TouchInputParser>();
        if (TouchParser is not { Enabled: true } parser) return;

        parser.OnPick += OnPick;
        parser.OnHold += OnHold;
        parser.OnMove += OnMove;
        parser.OnRelease += OnRelease;
        parser.OnForceRelease += OnForceRelease;
        if (HasStarted) RegisterFallthrough();
    }

    protected override void Start()
    {
        base.Start();
        WorldCollisionDetector.ModifyLayermask(false, true, LayerFlags.CharacterFloor);
        if (ScaleComponent is { Enabled: true, ScaleTransform: null })
        {
            Log.Error($"Playset object {Node.Name} is missing it's scale transform!");
            return;
        }

        if (ScaleComponent.Enabled && ScaleComponent.ScaleTransform == Node)
            Log.Error($"{Node.Name}'s scale component is using it's base transform for scaling!");

        ScaleComponent.Start();
        Drag.Start();
        OnFirstTouch.Start();
        RegisterFallthrough();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        if (TouchParser is { } parser)
        {
            parser.OnPick -= OnPick;
            parser.OnHold -= OnHold;
            parser.OnMove -= OnMove;
            parser.OnRelease -= OnRelease;
            parser.OnForceRelease -= OnForceRelease;
            ScrollingBackground.ReleaseFallthrough(parser);
            parser.ForceRelease();
        }

        if (HoldStart) grip.Abandon();

        // A thing that is put away in mid-air must not hang there when it comes back.
        if (PlaceToSave is var (place, angle)) (Node.LocalXY, Node.LocalAngle) = (place, angle);
        Fall.Stop();
        Water.DetachFromWater(silently: true);
        Ice.Stop();
        StopAllRoutinesAndCleanDelegates();
    }

    protected override void Removed()
    {
        base.Removed();
        Drag.LeaveHand();
        OnDestroyDelegate?.Invoke(this);
    }

    // Saves do not say that a thing is in water or on ice: it finds that out from where it stands.
    void LookAround()
    {
        hasLookedAround = true;
        lastPosition = Node.Position2D;
        if (!Drag.Enabled || WorldCollisionDetector.GroundCollisionBox is null) return;

        Water.TryStartInWater();
        Ice.TryStartOnIce();
    }

    void RegisterFallthrough()
    {
        if (ScrollsPlace && TouchParser is { Enabled: true } parser) ScrollingBackground.RegisterFallthrough(parser);
    }
}
