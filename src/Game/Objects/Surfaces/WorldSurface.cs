namespace Quarn.Objects;

/// <summary>
/// Where things stand, sit and lie: a floor, a table top, a bed, a tray. It says what it takes and keeps the list of
/// what is on it; its <see cref="Seating"/>, <see cref="SurfaceLocks"/>, <see cref="SurfaceEffects"/> and
/// <see cref="Hob"/> react to what comes and goes.
/// </summary>
public class WorldSurface : ComponentContainer
{
    public enum MoveParticlesEnum { None, AttachedCenter, AttachedBottom }

    [Authored] public SurfaceCollider SurfaceCollider = new();
    [Authored] public bool AllowItems = true;
    [Authored] public bool AllowPets = true;
    [Authored] public bool AllowWiderObjects;
    [Authored] public bool AllowFoodCombining = true;

    /// <summary>The surface admits only the ages that the ground under its item admits, as for a rug.</summary>
    [Authored] public bool InheritParentsCharacterFloorFlags = true;

    /// <summary>A character that sits or lies down here changes its expression.</summary>
    [Authored] public bool CharacterReact = true;

    [Authored] public DirectionX LegToHide, ArmToRaise;
    [Authored] public DirectionX BedHeadSide = DirectionX.Left;

    /// <summary>A lid that stays shut while something lies on it.</summary>
    [Authored] public ComponentContainer? ToggleLid;

    [Authored] public TouchInputParser? TouchParserToLockWhenHasItems;

    /// <summary>An item that goes into no hand, hook or container while something lies here.</summary>
    [Authored] public Item? AttachableToDisable;

    /// <summary>Loops while something lies here, or cooks here.</summary>
    [Authored] public PlaySoundLoop OnAttachedSound = new();

    [Authored] public PlayRandomClip OnHitSurfaceSound = new();
    [Authored] public PlaySoundLoop OnLiquidHolderSound = new();
    [Authored] public Template? OnAttachedParticles;

    /// <summary>The particles start when a thing lands, not when it is attached.</summary>
    [Authored] public bool PlayParticlesOnHitSurface;

    [Authored] public Node? ParticleTransform;
    [Authored] public MoveParticlesEnum MoveParticlesTo = MoveParticlesEnum.AttachedCenter;
    [Authored] public float ParticleOffsetY;
    [Authored] public bool CookingOn = true;

    /// <summary>How far things sink in this water, and how deep people wade in it if it is shallow.</summary>
    [Authored] public float WaterDepth = 1f;

    [Authored] public Liquid WaterContents = new();
    [Authored] public List<Template> FishableItemTemplateReferences = [];

    readonly List<ComponentContainer> attachedThings = [];
    readonly Seating seating;
    readonly SurfaceLocks locks;
    readonly SurfaceEffects effects;
    readonly Hob hob;

    public WorldSurface()
    {
        seating = new(this);
        locks = new(this);
        effects = new(this);
        hob = new(this, effects);
    }

    /// <summary>Raised once the surface has dealt with what came or went, unlike the events of its sorter.</summary>
    public event AttachDelegate? OnAttachPost, OnDetachPost;

    /// <summary>The surfaces to stand on, other than shelves, seats and beds.</summary>
    public static ListView<SurfaceCollider> WorldColliders => new(Lists.Grounds);

    /// <summary>Chairs and sofas.</summary>
    public static ListView<SurfaceCollider> ChairColliders => new(Lists.Seats);

    public static ListView<SurfaceCollider> BedColliders => new(Lists.Beds);

    public static ListView<SurfaceCollider> WaterColliders => new(Lists.Waters);

    /// <summary>While false, the surface takes no new things.</summary>
    public bool IsEnabled { get; set; } = true;

    public ListView<ComponentContainer> AttachedThings => new(attachedThings);

    /// <summary>The item that this surface is part of.</summary>
    public Item? OwnerItem { get; private set; }

    public bool CanHaveCharacterOnIt =>
        SurfaceCollider.CanStandOnCharacterFloor(AgeSetting.None)
        && (SurfaceCollider.IsGround || SurfaceCollider.IsSeat || Type is SurfaceType.Bed or SurfaceType.CharacterFloor);

    public SurfaceType Type => SurfaceCollider.Type;

    static SurfaceLists Lists => Game.State<SurfaceLists>();

    /// <param name="overrideCharacterAge">Takes the thing only if someone of this age could stand here.</param>
    public bool IsAllowedToAttach(PlaysetObject? thing, AgeSetting overrideCharacterAge = AgeSetting.None)
    {
        if (!IsEnabled || seating.IsTaken) return false;
        if (OwnerItem is { Falling: true } or { Drag: { Enabled: true, IsDragging: true } }) return false;
        if (AcceptableTagsBehaviour is { AcceptableTags: { Count: > 0 } wanted } && !thing.HasAnyTag(wanted)) return false;
        if (UnAcceptableTagsBehaviour is { } refused && thing.HasAnyTag(refused.UnAcceptableTags)) return false;
        if (overrideCharacterAge != AgeSetting.None && !SurfaceCollider.CanStandOnCharacterFloor(overrideCharacterAge))
            return false;

        return thing is IPerson person ? SurfaceCollider.CanStandOnCharacterFloor(person.Age) : thing?.MayRestOn(this) ?? true;
    }

    /// <summary>From a point on the surface up to the next board of the same piece of furniture; infinite under none.</summary>
    public float RoomUnderNextBoard(Vector2 point)
    {
        var room = float.PositiveInfinity;
        if (OwnerItem is null) return room;

        foreach (var other in OwnerItem.MyWorldSurfaces)
        {
            if (!other.IsLive || !other.AllowItems || !other.SurfaceCollider.HasCollider) continue;

            var board = other.SurfaceCollider.Collider.Bounds;
            if (board.Min.Y > point.Y && board.Min.X < point.X && point.X < board.Max.X)
                room = MathF.Min(room, board.Min.Y - point.Y);
        }
        return room;
    }

    /// <summary>False where the thing moves on at once instead of hopping.</summary>
    public virtual bool LetsBounce(PlaysetObject thing) => true;

    public virtual void AttachThing(ComponentContainer thing)
    {
        if (!attachedThings.Contains(thing)) attachedThings.Add(thing);

        seating.Welcome(thing);
        if (Type == SurfaceType.CookingSurface) hob.Cook(thing);
        else if (IsAllowedToAttach(thing as PlaysetObject)) effects.PlayArrival(thing);
        locks.Close();
        OnAttachPost?.Invoke(thing);
        if (thing is PlaysetObject falling && WaitsForLandings) falling.Motions.PostMoveAccelerated = OnReachedCollider;
    }

    public virtual void DetachThing(ComponentContainer thing)
    {
        attachedThings.Remove(thing);

        seating.SeeOff(thing);
        if (Type == SurfaceType.CookingSurface) hob.TakeOff(thing);
        if (attachedThings.Count == 0) OnAttachedSound.Stop();
        locks.Open();
        OnDetachPost?.Invoke(thing);
    }

    /// <summary>A thing's fall onto this surface has ended.</summary>
    public void OnReachedCollider(ComponentContainer thing)
    {
        effects.PlayLanding(thing);
        if (thing is IPerson person) seating.Pose(person);
        OnObjectLandedOnThis?.Invoke(thing);
    }

    public virtual void OnOwnerItemAttachedToCC(ComponentContainer place)
    {
        if (!InheritParentsCharacterFloorFlags) return;

        var below = (place as WorldSurface)?.SurfaceCollider;
        if (below?.Type is SurfaceType.Ice or SurfaceType.BobSurface) return;

        if (below is { IsGround: true }) SurfaceCollider.CharacterFloorFlags = below.CharacterFloorFlags;
        else SurfaceCollider.CharacterFloorFlags = CharacterFloorFlags.Nobody;
    }

    public virtual void OnOwnerItemDetachedFromCC(ComponentContainer place) =>
        SurfaceCollider.ResetToOriginalCharacterFloorFlags();

    public void TurnOnCooking(bool on)
    {
        if (Type == SurfaceType.CookingSurface) hob.Switch(on);
    }

    /// <summary>Whether somebody has the seat or the bed. A sofa is never full.</summary>
    public bool IsSeatTaken => seating.IsTaken;

    public void PublicOnMove(Touch touch) => seating.Person?.PublicOnMove(touch);

    public void PublicOnHold(Touch touch) => seating.Person?.PublicOnHold(touch);

    public void PublicOnRelease() => seating.Person?.PublicOnRelease();

    protected override void Created()
    {
        OwnerItem = Node.GetInParents<Item>();
        OwnerItem?.MyWorldSurfaces.Add(this);
        effects.CheckParticles();
        if (Type is SurfaceType.Counter or SurfaceType.Shelf || SurfaceCollider.IsSeat)
            DepthSorting.SortAttachedBasesBy = DepthSort.SortBasesBy.Height;
        base.Created();
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        DepthSorting.OnAttachPre += seating.Reserve;
        DepthSorting.OnAttachPost += AttachThing;
        DepthSorting.OnDetachPost += DetachThing;
        Lists.Add(SurfaceCollider);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        DepthSorting.OnAttachPre -= seating.Reserve;
        DepthSorting.OnAttachPost -= AttachThing;
        DepthSorting.OnDetachPost -= DetachThing;
        Lists.Remove(SurfaceCollider);
    }

    protected override void Removed()
    {
        OwnerItem?.MyWorldSurfaces.Remove(this);
        base.Removed();
    }

    bool WaitsForLandings =>
        OnObjectLandedOnThis is not null || PlayParticlesOnHitSurface || OnHitSurfaceSound.Enabled || seating.PosesLimbs;
}
