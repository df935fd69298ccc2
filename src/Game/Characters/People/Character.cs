using static Quarn.Characters.LegAnimator;

namespace Quarn.Characters;

/// <summary>
/// A person or creature. Passes what fingers and surfaces do to it on to its <see cref="Characters.Arms"/>, <see
/// cref="Characters.Legs"/>, <see cref="Characters.Sleep"/>, <see cref="Characters.Reactions"/> and face.
/// </summary>
public sealed partial class Character : PlaysetObject, IPerson, IPatient, IComparable<Character>
{
    const float SecondsPleasedWithSeat = 3f;

    static readonly DateTime StampsBegin = new(2015, 10, 15, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>For a member of the cast: the title of the location in which it is first found.</summary>
    [Authored] public string? Place;

    /// <summary>For a member of the cast: the diseases with which it is first found.</summary>
    [Authored] public HealthState[] FirstDiseases = [];

    /// <summary>The character's row on the sidewalk shelf.</summary>
    [Authored] public CategoryID Category;

    /// <summary>The area that must touch a seat or bed. Its top edge comes to rest on a seat, its side on a mattress.</summary>
    [Authored] public CollisionArea SitDetectionArea = null!;

    [Authored] public FaceAnimator FaceAnimator = null!;
    [Authored] public Mouth MyMouth = null!;
    [Authored] public HairSpot FrontHairSpot = null!;
    [Authored] public HatSpot HatSpot = null!;
    [Authored] public MaskSpot MaskSpot = null!;
    [Authored] public ClothingSpot MyClothingSpot = null!;
    [Authored] public Blinking BlinkBehaviour = new();
    [Authored] public AttachableComponent Attachable = new();
    [Authored] public Walking WalkingComponent = new();
    [Authored] public Arms Arms = new();
    [Authored] public Legs Legs = new();
    [Authored] public Sleep Sleep = new();
    [Authored] public Reactions Reactions = new();
    [Authored] public bool LowersHeadWhenSick = true;

    float ownHeadTilt;
    bool isOnStartMenu;

    /// <summary>
    /// Its haircut, beard, real dye, clothes, hat or mask is another now. The set names only that, to be laid over its look.
    /// </summary>
    public event Action<CharacterFeatureSet>? OnRestyled;

    public static ListView<Character> AllInScene => CharacterPool.Instance.InPlay;

    /// <summary>Later than that of anybody, although the clock may have been set back since.</summary>
    public static double TimeStampOfNow
    {
        get
        {
            var people = OvraSerialization.Instance.Records.Sidewalk.Records.OfType<SerializableCharacter>();
            var latest = people.Select(person => person.InteractedWithTimeStamp)
                .Concat(AllInScene.Select(person => person.InteractedWithTimeStamp)).DefaultIfEmpty().Max();
            return Math.Max((Game.Time.Utc - StampsBegin).TotalSeconds, Math.BitIncrement(latest));
        }
    }

    public CharacterPartHelper PartHelper => field ??= Node.Need<CharacterPartHelper>();

    public HealthComponent Health { get; } = new();

    public CharacterFeatureSet FeatureSet => PartHelper.FeatureSet;

    public Node Head => FaceAnimator.Node.Parent!;

    public AgeSetting Age => PartHelper.FeatureSet.Age;

    public bool IsBaby => Age == AgeSetting.Baby;

    public float PitchOfFeet => Age switch
    {
        AgeSetting.Baby => 1.25f,
        AgeSetting.Kid => 1.1f,
        AgeSetting.Old => 0.9f,
        _ => 1f,
    };

    public bool IsFantasy => Category == CategoryID.FantasyCharacters;

    public bool IsUserCreated => Category == CategoryID.UserCreated;

    [Reported] public LegStateEnum Pose => Legs.State;

    public bool SittingOnToilet { get; private set; }

    /// <summary>When it was last played with, in seconds since 15 October 2015; 0 for never.</summary>
    public double InteractedWithTimeStamp { get; set; }

    public override AttachableComponent Attachment => Attachable;

    public override bool IsMadeFromRecord => true;

    bool IFaceOwner.IsSick => Health.IsSick;

    Node IPerson.Face => FaceAnimator.Node;

    FaceAnimator IPatient.Face => FaceAnimator;

    SkinHelper IPatient.Skin => PartHelper.Skin;

    bool IPatient.IsAsleep => Sleep.IsAsleep;

    public void SetLastPlayedWithNow() => InteractedWithTimeStamp = TimeStampOfNow;

    /// <summary>The one played with last comes first.</summary>
    public int CompareTo(Character? other) => (other?.InteractedWithTimeStamp ?? 0).CompareTo(InteractedWithTimeStamp);

    /// <summary>Degrees by which the head is propped up.</summary>
    public float HeadTilt => Maths.DeltaAngle(ownHeadTilt, Head.LocalAngle);

    /// <summary>Tilts the head, for lying on a pillow or an arm. None gives it back its own tilt.</summary>
    public void PropHeadUp(float? angle)
    {
        Head.LocalAngle = angle ?? ownHeadTilt;
        Arms.Pose();
    }

    public void HandsUp() => Arms.SetHandsUp(true);

    public void HandsDown() => Arms.SetHandsUp(false);

    /// <summary>Makes the character awake, upright and neutral of face. It stays attached where it is.</summary>
    public void WakeUpRemotely()
    {
        SittingOnToilet = false;
        StopAllRoutinesAndCleanDelegates();
        WalkingComponent.Stop();
        Sleep.End();
        HandsDown();
        Legs.Animate(LegStateEnum.Standing);
        FaceAnimator.SetExpressionAndStay(FaceExpressionEnum.Neutral);
        Motions.LerpAngle(SurfaceRotation, RotateLerpTime);
    }

    /// <summary>Makes the character a passer-by that takes small steps, flaps its limbs and cannot be dragged.</summary>
    /// <param name="swimming">The character bobs briskly and rocks from side to side. Put it into its water first.</param>
    public void SetupForStartMenu(bool swimming = false)
    {
        isOnStartMenu = true;
        WalkingComponent.IsSwimming = swimming;
        if (swimming) Water.Floating.Frequency = Game.Random.Range(3f, 5f);
        foreach (var limb in Node.GetAllInChildren<FollowLimb>()) limb.IsOnStartMenu = true;
        WalkingComponent.StepSeconds = new(0.25f, 0.35f);
        TouchParser?.SetTouchBusy(this, true);
    }

    public void SitReact(WorldSurface seat, bool react)
    {
        var isOpen = seat.Node.GetInChildren<SceneObject>() is null or { Tappable: { Enabled: true, IsOn: true } };
        SittingOnToilet = seat.Node.Tag == "Toilet" && isOpen;
        Legs.Animate(LegStateEnum.Sitting);
        if (react && !IsSettling)
            FaceAnimator.SetExpressionTemporarily(FaceExpressionEnum.Happy, SecondsPleasedWithSeat);
    }

    public override void BedReact(
        DirectionX bedDirection, bool animateFace, bool rotate, bool animateArms, bool playSoundAndParticles)
    {
        Legs.Animate(LegStateEnum.Sleeping, bedDirection);
        if (animateArms) Arms.SleepTowards(bedDirection);
        else Arms.Lull(asleep: true);
        Sleep.Begin(bedDirection, animateFace, playSoundAndParticles, isUpright: !rotate);
        if (rotate) GoToBed(bedDirection);
    }

    public override void GoToBed(DirectionX bedDirection) => Motions.LerpAngle(Sleep.AngleFor(bedDirection), RotateLerpTime);

    public override Vector2 GetSitPos(Collider collider, Vector2 newPos, SurfaceType surfaceType) =>
        RestingPlaces.OnSeat(this, collider, surfaceType);

    public override Vector2 GetBedPos(Collider collider, Vector2 newPos, DirectionX bedDirection) =>
        RestingPlaces.InBed(this, collider, bedDirection);

    public void RaiseArms(DirectionX arms) => Arms.Raise(arms);

    public void HideLegs(DirectionX legs)
    {
        PartHelper.TrySetLegRenderersEnabled(DirectionX.Both, true, LegHidePurpose.ParentSurfaceHidesLegs);
        PartHelper.TrySetLegRenderersEnabled(legs, false, LegHidePurpose.ParentSurfaceHidesLegs);
        PartHelper.Rig.TuckInSkirt(legs == DirectionX.Both);
    }

    public void SortBehind(Node? part)
    {
        SortUnder(PartHelper.Rig[BodyPart.HairBack]?.Node, part);
        SortUnder(PartHelper.Rig[BodyPart.ShirtBack]?.Node, part);
        Arms.ReachBehind(part);

        static void SortUnder(Node? own, Node? adopter)
        {
            var sorter = own?.Get<ComponentContainer>()?.DepthSorting;
            if (adopter is null) sorter?.DetachOverrideSortParent();
            else sorter?.AttachToOverrideSortParent(adopter);
        }
    }

    public override void OnAttachTo(ComponentContainer parent)
    {
        base.OnAttachTo(parent);
        Attachable.OnAttachTo(parent);
        Legs.StepOnto(parent);
    }

    public override void OnDetachFrom(ComponentContainer parent)
    {
        base.OnDetachFrom(parent);
        Attachable.OnDetachedFrom(parent);
        Legs.StepOff(parent);
        if (parent is Hand && HeldBy is null && !Sleep.IsAsleep) PropHeadUp(null);
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableCharacter();

    public override bool IsSavedState(string field) =>
        base.IsSavedState(field) || field is nameof(Place) or nameof(FirstDiseases);

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Node.LocalScale.X < 0f) complain($"{Node.Name} is mirrored, and would lie in bed the wrong way round.");

        var isCarried = Node.Parent?.GetInParents<Character>() is not null;
        if (isCarried || MySaveState.OriginalScene != PlaysetPlugin.SideWalkTitle) return;

        if (Place is null || !World.Content.SceneTitles.Contains(Place))
            complain($"{Node.Name} needs the title of a scene as its Place, and has \"{Place}\".");
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (FaceAnimator.Expression == FaceAnimator.DefaultExpression) BlinkBehaviour.Update(); // A blink would end a laugh.
        FrontHairSpot.TryCleanHair();
        WalkingComponent.Update(dt);
        SwingLimbs(IsOnSideWalk || isOnStartMenu ? WalkingComponent.Foot : null);
    }

    public override void LateUpdate(float dt)
    {
        // Undoes the scale that an enlarged or mirrored parent may have left on the node.
        if (Node.LocalScale != GetOriginalRootObjectScale()) Node.LocalScale = GetOriginalRootObjectScale();
        if (PartHelper.FeatureSet.IsFloating) Bob(FeatureSet);
        base.LateUpdate(dt);
        Health.LateUpdate(dt);
    }

    protected internal override void OnHitSurface()
    {
        if (Holder is WorldSurface { SurfaceCollider.IsSeat: true } seat) Lap.TakeFrom(seat, this);
    }

    internal void NoteRestyled(CharacterFeatureSet change)
    {
        if (IsLoading) return;

        SetLastPlayedWithNow();
        OnRestyled?.Invoke(change);
    }

    protected override void Created()
    {
        Attachable.AttachToHand = IsBaby;
        ownHeadTilt = Head.LocalAngle;
        PartHelper.OnAgeChanged += OnGrown;
        base.Created();
        AddPart(Health);
        FaceAnimator.SetupOwner(this);
        MyMouth.SetupOwner(this);
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        CharacterPool.Instance.Enter(this);
        Onlookers.Instance.Moved += Reactions.OnSeen;
    }

    protected override void Start()
    {
        base.Start();
        BlinkBehaviour.Start();
        WorldCollisionDetector.ModifyLayermask(true, true, LayerFlags.CharacterFloor);
        if (IsOnShelf(Node)) return;

        Settle();
        CheckForEventAreas(forceExit: false);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        CharacterPool.Instance.Leave(this);
        Onlookers.Instance.Moved -= Reactions.OnSeen;
        Attachable.OnRelease();
    }

    void OnGrown()
    {
        Attachable.AttachToHand = IsBaby;
        Arms.Pose();
        Health.SetupCharacterSpecifics();
    }

    // Puts a character onto the seat, bed or floor at which it was authored. Only on its first load: later, a chair behind a
    // standing character is one that the child pushed there.
    void Settle()
    {
        var isAsAuthored = IsLoading && !Touched && !DepthSorting.IsAttached;
        Touched = true;
        var mustFall = isAsAuthored ? !TakeSeatOrBed() : FallOnStart;
        if (mustFall) BoxCastDown();
    }

    // Only the drawing bobs, so that the character is sorted and saved by where it stands.
    void Bob(in CharacterFeatureSet look) => ScaleComponent.ScaleTransform?.LocalY =
        Pose == LegStateEnum.Standing ? MathF.Sin(Game.Time.Now * look.FloatingBobSpeed) * look.FloatingBobHeight : 0f;
}
