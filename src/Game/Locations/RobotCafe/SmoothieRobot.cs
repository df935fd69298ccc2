namespace Quarn.Locations;

/// <summary>Mixes a smoothie of the chosen flavour, pulls faces meanwhile, and hands it out through a door.</summary>
public sealed class SmoothieRobot : Component, IUpdate
{
    const float UsualMixSeconds = 1f;
    const float DoorOpensBeforeEnd = 0.25f, DoorStaysOpen = 1f;
    const float GlanceSeconds = 0.5f;

    /// <summary>Has one template for each flavour. Its touch sound is the sound of mixing.</summary>
    [Authored] public Item Spawner = null!;

    /// <summary>Its step is the flavour, and its stepper's first extra animator shows that.</summary>
    [Authored] public EffectObject SelectionButton = null!;

    /// <summary>The drawing on its node is hidden while it is pressed, and while nothing is left.</summary>
    [Authored] public TouchInputParser SpawnButton = null!;

    /// <summary>The jugs' contents. A mix lasts as long as the first one's animation.</summary>
    [Authored] public MeshAnimator[] BlenderAnimators = [];

    [Authored] public Color[] SmoothieColors = [];
    [Authored] public FaceAnimator? FaceAnimator;
    [Authored] public ShakeBehaviour[] ShakeBehaviours = [];
    [Authored] public MeshAnimator? DoorAnimator;

    /// <summary>Shown while nothing is left.</summary>
    [Authored] public Renderer EmptyScreen = null!;

    readonly Blinking blinking = new();
    Renderer buttonLook = null!;
    Routine? closingDoor;

    [Reported] public bool IsMixing { get; private set; }

    [Reported] public bool IsEmpty => Spawner.SpawnerComponent.RemainingSpawnCount <= 0;

    bool IsReady => !IsMixing && !IsEmpty;

    StepTappableObject Selector => SelectionButton.StepTappable;

    public void Update(float dt)
    {
        blinking.Active = FaceAnimator?.Expression == FaceExpressionEnum.Neutral;
        blinking.Update();

        EmptyScreen.On = IsEmpty;
        buttonLook.On = !IsEmpty && (IsMixing || !SpawnButton.IsTouching());
        SelectionButton.TouchParser?.SetTouchBusy(this, !IsReady);
        if (Selector.ExtraAnimators is [var indicator, ..]) indicator.SvgMeshInterface.On = !IsEmpty;
    }

    // Never unsubscribed: the buttons are parts of the robot.
    protected override void Created()
    {
        buttonLook = SpawnButton.Node.Need<Renderer>();
        blinking.Animator = FaceAnimator;
        SpawnButton.OnRelease += OnSpawnButtonReleased;
        SelectionButton.StatelessTappable.OnTapped += LookUp;
        Selector.OnTapped += ColorBlenders;
    }

    protected override void Start()
    {
        blinking.Start();
        ColorBlenders();
    }

    void LookUp() => FaceAnimator?.SetExpressionTemporarily(FaceExpressionEnum.Sleepy, GlanceSeconds);

    void ColorBlenders()
    {
        if (Selector.CurrentFrame >= SmoothieColors.Length) return;

        foreach (var blender in BlenderAnimators) blender.SetColor(SmoothieColors[Selector.CurrentFrame]);
    }

    void OnSpawnButtonReleased(Touch touch, bool insideTouchArea)
    {
        if (IsReady) Run(Mix());
        else if (!IsMixing) Spawner.SpawnerComponent.SpawnObject(); // Shows that none is left.
    }

    IEnumerator<Wait> Mix()
    {
        var seconds = BlenderAnimators is [{ Animation: { } whirl }, ..] ? whirl.Duration : UsualMixSeconds;
        IsMixing = true;
        FaceAnimator?.SetExpressionTemporarily(FaceExpressionEnum.Surprised, seconds);
        foreach (var blender in BlenderAnimators) blender.Play(0, 1f);
        foreach (var shake in ShakeBehaviours) shake.Shake();
        Spawner.OnTouchSound.Stop();
        Spawner.OnTouchSound.Play();
        try
        {
            yield return Wait.Seconds(seconds - DoorOpensBeforeEnd);
            closingDoor?.Stop();
            DoorAnimator?.Play();
            yield return Wait.Seconds(DoorOpensBeforeEnd);

            FaceAnimator?.SetExpressionTemporarily(FaceExpressionEnum.Happy, GlanceSeconds);
            Spawner.SpawnerComponent.SetForcedSpawnIndex(Selector.CurrentFrame);
            Spawner.SpawnerComponent.DoInstantiation();
            closingDoor = Run(CloseDoor());
        }
        finally
        {
            IsMixing = false;
            foreach (var shake in ShakeBehaviours) shake.StopShaking(silently: true);
        }
    }

    IEnumerator<Wait> CloseDoor()
    {
        yield return Wait.Seconds(DoorStaysOpen);
        DoorAnimator?.PlayReversed();
    }
}
