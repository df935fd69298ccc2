namespace Quarn.Locations;

/// <summary>A chair under a dome. Tapped or pulled down, the dome gives the sitter the style that the wheel shows.</summary>
public sealed class HaircutMachine : ComponentContainer, IUpdate
{
    /// <summary>The world y of the raised dome's pivot.</summary>
    public const float RaisedY = -0.4f;

    const float DomeSpeed = 8f;
    const int RestingFrame = 0, WorkingFrame = 1;

    /// <summary>Its drag must be locked in x. Its blocker's area is what has to touch the hair.</summary>
    [Authored] public SceneObject HairDome = null!;

    [Authored] public TouchInputParser DomeTouchParser = null!;

    /// <summary>How far below the sitter's hair spot the lowered dome's pivot lies.</summary>
    [Authored] public float DomeOffsetY;

    [Authored] public float DomeMaxExtension;
    [Authored] public WorldSurface Chair = null!;
    [Authored] public ImageWheel SelectionWheel = new();

    /// <summary>A haircut or beard for each picture of the wheel but the last, which brings back the sitter's own.</summary>
    [Authored] public CharacterFeatureHairAsset[] HairAssets = [];

    /// <summary>The seconds for which the dome stays down.</summary>
    [Authored] public float ChangeTime;

    [Authored] public ParticleSystem? OnChangeParticles;

    /// <summary>Plays while the dome is down.</summary>
    [Authored] public MeshAnimator? Tools;

    [Authored] public PlayRandomClip LowerSound = new(), StylingSound = new(), RaiseSound = new();

    float originalMinY;
    Character? currentCharacter;
    Routine? show;

    [Reported] public bool IsBusy => show is { IsRunning: true };

    Draggable DomeDrag => HairDome.Drag;

    HairSpot? SittersHair => currentCharacter.OrNull()?.FrontHairSpot;

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableHaircutMachine();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Chair is null || DomeTouchParser is null || HairDome is not { Drag.LockedX: true, Blocker.BlockerArea: not null })
            complain("A HaircutMachine needs a Chair, a DomeTouchParser, and a HairDome with LockedX and a BlockerArea.");
        else if (MathF.Abs(HairDome.Node.Y - RaisedY) > DomeDrag.LerpThreshold)
            complain($"The dome's pivot must be at y {RaisedY} in the world, where it rises to.");
        if (HairAssets.Length + 1 != SelectionWheel.AllImages?.Frames.Count)
            complain("Each of the wheel's images but the last needs one of the HairAssets.");
    }

    // The dome can be pulled down just far enough to reach the hair.
    public void Update(float dt)
    {
        DomeDrag.MinY = SittersHair is { } hair
            ? Math.Clamp(RaisedY - hair.Node.Y + DomeOffsetY, DomeDrag.LerpThreshold, DomeMaxExtension)
            : originalMinY;
    }

    protected override void Created()
    {
        originalMinY = DomeDrag.MinY;
        DomeDrag.LerpSpeed = DomeSpeed;
        DomeDrag.LerpTarget = new(0f, RaisedY);
        base.Created();
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        SelectionWheel.Enable();
        DomeTouchParser.OnRelease += OnDomeDropped;
        DomeTouchParser.OnForceRelease += OnDomeDropped;
        Chair.DepthSorting.OnAttachPost += OnAttachedToChair;
        Chair.DepthSorting.OnDetachPost += OnDetachedFromChair;
    }

    protected override void Start()
    {
        base.Start();
        SelectionWheel.Start();
        HairDome.Node.Y = RaisedY; // It may have been saved on its way.
        currentCharacter = Chair.Node.GetInChildren<Character>();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        SelectionWheel.Disable();
        DomeTouchParser.OnRelease -= OnDomeDropped;
        DomeTouchParser.OnForceRelease -= OnDomeDropped;
        Chair.DepthSorting.OnAttachPost -= OnAttachedToChair;
        Chair.DepthSorting.OnDetachPost -= OnDetachedFromChair;
    }

    void OnAttachedToChair(ComponentContainer thing)
    {
        if (thing is not Character character) return;

        currentCharacter = character;
        if (DomeTouchParser.IsTouching()) DomeTouchParser.ForceRelease();
    }

    void OnDetachedFromChair(ComponentContainer thing)
    {
        if (thing == currentCharacter) currentCharacter = null;
    }

    void OnDomeDropped(Touch touch, bool insideTouchArea)
    {
        if (IsBusy || !IsLive) return;

        var isMeant = SittersHair is { } hair && (touch.IsTap || HairDome.Blocker.BlockerArea!.Touches(hair.Hairea));
        show = StartCountedRoutine(Perform(isMeant ? currentCharacter : null));
    }

    /// <param name="customer">With nobody, the dome only floats back up.</param>
    IEnumerator<Wait> Perform(Character? customer)
    {
        yield return Wait.NextStep; // The finger that let go is still being handed round, and locking would release it again.
        try
        {
            DomeTouchParser.SetTouchBusy(this, true);
            if (customer.OrNull() is { IsBeingTouched: false } && customer == currentCharacter)
            {
                customer!.TouchParser?.SetTouchBusy(this, true);
                LowerSound.Play();
                MoveDome(RaisedY - DomeDrag.MinY, WorkingFrame);
                while (!DomeDrag.HasLerpedToTarget(Draggable.Axis.Y)) yield return Wait.NextStep;

                Restyle();
                yield return Wait.Seconds(ChangeTime);
            }

            RaiseSound.Play();
            LetGoOf(customer);
            while (!DomeDrag.HasLerpedToTarget(Draggable.Axis.Y)) yield return Wait.NextStep;
        }
        finally
        {
            if (HairDome.Exists()) LetGoOf(customer);
            DomeTouchParser.SetTouchBusy(this, false);
        }
    }

    void Restyle()
    {
        var hair = SittersHair;
        var style = HairAssets.ElementAtOrDefault(SelectionWheel.Center);
        if (style is null) hair?.BringBackOwnStyle();
        else if (style.HairCategory == CharacterHairCategoryEnum.Beard) hair?.ChangeBeard(style, react: true);
        else if (hair?.Hairdo.Hair is { IsHeadscarf: true }) hair.ReactToNewHair(); // The dome only polishes the scarf.
        else hair?.ChangeHair(style, react: true);

        OnChangeParticles?.Play();
        StylingSound.Play();
        Tools?.PlayForever(0);
    }

    void LetGoOf(Character? customer)
    {
        customer.OrNull()?.TouchParser?.SetTouchBusy(this, false);
        Tools?.Stop(0);
        MoveDome(RaisedY, RestingFrame);
    }

    void MoveDome(float y, int frame)
    {
        DomeDrag.OnTouchAnimator?.Jump(frame);
        DomeDrag.LerpTo(true, new(HairDome.Node.X, y));
    }
}
