/*
 * Keeps a pet's sleeping and toilet states and passes them on to its parts: face, blinking,
 * snoring, pose, dirt and health. Created wires the parts up, after which Update drives blinking,
 * walking and dirt, and LateUpdate drives health and the pose, which reads IsAsleep. BedReact puts
 * the pet to sleep, also when SleepReact asks for it, and WakeUp undoes that when the pet is
 * picked up or AwakeReact is called. Both tell the pet's own WearSpots, so that what it wears
 * sleeps and wakes with it.
 */
namespace Quarn.Characters;

/// <summary>An animal that is carried about like an item, but blinks, eats, gets sick and muddy, and sleeps.</summary>
public class Pet : Item, IPatient
{
    const float SecondsPleased = 1f;
    const float LowestToiletPitch = 1.4f, HighestToiletPitch = 1.8f;
    const float BobFrequencyOnStartScreen = 6f;

    [Authored] public FaceAnimator? FaceAnimator;
    [Authored] public Blinking BlinkBehaviour = new();
    [Authored] public Walking WalkingComponent = new();
    [Authored] public DirtComponent Dirtiness = new();
    [Authored] public PetPose Pose = new();
    [Authored] public Snoring Snoring = new();

    /// <summary>The angle at which the pet lies in a bed.</summary>
    [Authored] public float SleepRotation;

    /// <summary>The colours of the shapes of type Skin, Hair and Paint, which are drawn white.</summary>
    [Authored] public Color Coat = Color.White, Markings = Color.White, Trim = Color.White;

    AudioParams? toiletSound;

    public HealthComponent Health { get; } = new();

    public Mouth? MyMouth { get; private set; }

    /// <summary>
    /// Null until Created has run.
    /// </summary>
    public SkinHelper Skin { get; private set; } = null!;

    [Reported] public bool IsAsleep { get; private set; }

    public bool SittingOnToilet { get; private set; }

    /// <summary>Units a second, for a fish that swims across the start screen.</summary>
    public float SwimSpeed { get; set; }

    public override bool IsPet => true;

    bool IFaceOwner.IsSick => Health.IsSick;

    FaceAnimator? IPatient.Face => FaceAnimator;

    public override bool IsSavedState(string field) =>
        base.IsSavedState(field) || field is $"{nameof(Dirtiness)}.{nameof(DirtComponent.Progress)}";

    public void SetupForStartScreen() => Water.Floating.Frequency = BobFrequencyOnStartScreen;

    /// <summary>
    /// Attaching to something else never clears the flag; only OnRelease does.
    /// </summary>
    public void SitReact(Node seat) => SittingOnToilet |= seat.Tag == "Toilet";

    public override bool MayRestOn(WorldSurface surface) => MayBringItsAnimals(surface);

    public override Vector2 GetBedPos(Collider collider, Vector2 newPos, DirectionX bedDirection)
    {
        using var trial = new Trial(Node);
        // The pet must be turned before the clamping, which is then worked out for the angle at
        // which it will lie. With a SleepRotation of 90, a bed facing left gives 90 and any other
        // gives -90.
        Node.LocalAngle = bedDirection == DirectionX.Left ? SleepRotation : -SleepRotation;
        return WorldCollisionDetector.GetClampedPosition(collider, newPos with { Y = collider.Bounds.Max.Y });
    }

    public override void BedReact(
        DirectionX bedDirection, bool animateFace, bool rotate, bool animateArms, bool playSoundAndParticles)
    {
        if (rotate) Motions.LerpAngle(SleepRotation, RotateLerpTime);
        // WearSpot calls SleepReact and then BedReact, so the second call has to stop here, or the
        // snoring would begin twice. Without animateFace the pet may turn, but does not fall
        // asleep.
        if (IsAsleep || !animateFace) return;

        IsAsleep = true;
        BlinkBehaviour.Active = false;
        FaceAnimator?.SetExpressionAndStay(FaceExpressionEnum.Sleepy);
        if (playSoundAndParticles) Snoring.Begin();
        TellWhatIsWorn(bedDirection);
    }

    public void WakeUp()
    {
        // Each pick calls this, and a pet that is already awake must keep the face it is making.
        if (!IsAsleep) return;

        IsAsleep = false;
        BlinkBehaviour.Active = true;
        FaceAnimator?.SetExpressionAndStay(FaceExpressionEnum.Neutral);
        Snoring.End();
        TellWhatIsWorn(DirectionX.None);
    }

    public override void SleepReact()
    {
        base.SleepReact();
        BedReact(DirectionX.Left, animateFace: true, rotate: false, animateArms: true, playSoundAndParticles: true);
    }

    public override void AwakeReact()
    {
        base.AwakeReact();
        WakeUp();
    }

    public override void OnAttachTo(ComponentContainer parent)
    {
        base.OnAttachTo(parent);
        SitReact(parent.Node);
        // Being taken into a hand ends only the dream bubble; the snoring goes on until WakeUp.
        if (parent is Hand) Snoring.EndDream();
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializablePet();

    public override void Update(float dt)
    {
        base.Update(dt);
        // A blink would cut a face short.
        if (FaceAnimator?.Expression == FaceAnimator?.DefaultExpression) BlinkBehaviour.Update();
        WalkingComponent.Update(dt);
        Dirtiness.Update();
    }

    public override void LateUpdate(float dt)
    {
        base.LateUpdate(dt);
        Health.LateUpdate(dt);
        // The pose comes after Update, so a Flop set during Update shows in the same frame.
        Pose.LateUpdate(dt);
    }

    protected override void OnPick(Touch touch, bool insideTouchArea)
    {
        base.OnPick(touch, insideTouchArea);
        if (SittingOnToilet)
        {
            // Stops the sound of the previous pick, so that quick picks do not pile up.
            AudioManager.Stop(toiletSound);
            toiletSound = ToiletSounds.Play(Node, Game.Random.Range(LowestToiletPitch, HighestToiletPitch));
        }
        WakeUp();
    }

    protected override void OnRelease(Touch touch, bool insideTouchArea)
    {
        // A release without HoldStart leaves the pet on the toilet, and the next pick sounds
        // again.
        if (HoldStart) SittingOnToilet = false;
        base.OnRelease(touch, insideTouchArea);
    }

    /// <summary>
    /// A bed is tried only if the base method found no place for the pet.
    /// </summary>
    protected override bool MiddleOnRelease(Touch touch) => base.MiddleOnRelease(touch) || TakeBed();

    protected override void Created()
    {
        Skin = new(Node, isPet: true);
        Skin.SetBodyColor(Coat, UserType.Skin);
        Skin.SetBodyColor(Markings, UserType.Hair);
        Skin.SetBodyColor(Trim, UserType.Paint);
        base.Created();
        AddPart(Health);
        FaceAnimator?.SetupOwner(this);
        // May be null, in which case Snoring lets its particles rise from its own node.
        MyMouth = Node.GetInChildren<Mouth>();
        MyMouth?.SetupOwner(this);
        StatelessTappable.OnTapped += Rejoice;
    }

    protected override void TurnedOn()
    {
        Dirtiness.Enable();
        base.TurnedOn();
        Snoring.Resume();
    }

    protected override void Start()
    {
        base.Start();
        BlinkBehaviour.Start();
        Dirtiness.Start();
    }

    protected override void TurnedOff()
    {
        Dirtiness.Disable();
        base.TurnedOff();
        // Pause keeps the snore, so Resume in TurnedOn can play it again; only End forgets it.
        Snoring.Pause();
    }

    void Rejoice()
    {
        FaceAnimator?.SetExpressionTemporarily(FaceExpressionEnum.Happy, SecondsPleased);
        Pose.Rejoice();
    }

    bool TakeBed()
    {
        // The first bed in the list that is open, touched and willing wins, even if another is
        // nearer. A bed without a WorldSurface is passed over.
        foreach (var bed in WorldSurface.BedColliders)
        {
            if (bed.IsShutAway || !Attachable.Touches(bed.OverlapDetectionArea)) continue;
            if (bed.WorldSurface?.IsAllowedToAttach(this) != true) continue;

            MoveToCollider(Node.Position2D, bed);
            return true;
        }
        return false;
    }

    void TellWhatIsWorn(DirectionX bedDirection)
    {
        foreach (var spot in Node.GetAllInChildren<WearSpot>())
            if (spot.Owner == this) spot.SleepTowards(bedDirection);
    }
}
