namespace Quarn.Locations;

/// <summary>A fishing tool that one tap lowers into the water and the next one raises, with whatever has bitten.</summary>
public abstract class FishingBehaviour : ComponentContainer
{
    public enum FishingState { None = 0, Up = 1, Down = 2, Bite = 3 }

    /// <summary>Plays from the bite until the catch is raised.</summary>
    [Authored] public ParticleSystem ActiveParticle = null!;

    [Authored] public MeshAnimator RippleAnimator = null!;

    /// <summary>Seconds until a bite, on top of the time that lowering takes.</summary>
    [Authored] public RangeFloat BiteDelayRange = new(1f, 2f);

    [Authored] public PlayRandomClip DownSound = new();
    [Authored] public PlayRandomClip UpSound = new();

    TouchInputParser touchParser = null!;
    float secondsToBite;

    [Reported] public FishingState State { get; internal set; }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableFishingBehaviour();

    protected override void Created()
    {
        base.Created();
        touchParser = Node.Need<TouchInputParser>();
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        touchParser.OnRelease += OnReleased;
        if (HasStarted) ScrollingBackground.RegisterFallthrough(touchParser);
    }

    protected override void Start()
    {
        base.Start();
        ScrollingBackground.RegisterFallthrough(touchParser);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        touchParser.OnRelease -= OnReleased;
        ScrollingBackground.ReleaseFallthrough(touchParser);
    }

    protected abstract void Tapped();

    protected void SetBusy(bool isBusy) => touchParser.SetTouchBusy(this, isBusy);

    protected void DrawBiteDelay(MeshAnimationAsset lowering) =>
        secondsToBite = BiteDelayRange.GetRandomValueInRange() + lowering.Duration;

    /// <summary>Counts the bite's delay down, and says whether it is over.</summary>
    protected bool WaitForBite(float dt)
    {
        secondsToBite -= dt;
        return secondsToBite < 0f;
    }

    protected void BeginBite()
    {
        State = FishingState.Bite;
        SetBusy(false);
        ActiveParticle.Play();
    }

    protected void Raise()
    {
        State = FishingState.Up;
        UpSound.Play();
        RippleAnimator.Stop(0);
        ActiveParticle.Stop();
    }

    void OnReleased(Touch touch, bool insideTouchArea)
    {
        if (touch.IsTap) Tapped();
    }
}
