namespace Quarn.Locations;

/// <summary>Hooks that each want a thing of one kind, and light a candle for it. All candles together open the reward.</summary>
public sealed class HauntedHouseCandlePuzzle : ComponentContainer, IUpdate
{
    [Authored] public CandleHookPair[] CandleHookPairs = [];

    /// <summary>The reward: on while the puzzle is complete.</summary>
    [Authored] public EffectObject ObjectToTapOnSuccess = null!;

    [Authored] public ParticleSystem ParticlesOnSuccess = null!;
    [Authored] public Node SmokePuffTransform = null!;
    [Authored] public float OnSuccessScrollPosX;

    /// <summary>While it is on, the reward comes at once. Otherwise the camera goes there first.</summary>
    [Authored] public EffectObject ActivationSwitch = null!;

    [Reported] public bool IsPuzzleComplete { get; private set; }

    TappableObject Reward => ObjectToTapOnSuccess.Tappable;

    public void Update(float dt)
    {
        var wasPuzzleComplete = IsPuzzleComplete;
        IsPuzzleComplete = Array.TrueForAll(CandleHookPairs, static pair => pair.HasMatchingHungObject);
        if (IsPuzzleComplete == wasPuzzleComplete) return;

        if (IsPuzzleComplete) Succeed();
        else Withdraw();
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        foreach (var pair in CandleHookPairs) pair.Listen();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        foreach (var pair in CandleHookPairs) pair.StopListening();
    }

    void Succeed()
    {
        if (Reward.IsOn) return;

        if (Place.IsSettling) Reward.TurnOn(silently: true); // It was saved while the camera moved.
        else if (ActivationSwitch.Tappable.IsOn || ScrollingBackground.GetInstance() is not { } scrolling) Reveal();
        else
        {
            scrolling.StartForceMoveCamera(OnSuccessScrollPosX);
            scrolling.OnCurrentForceMoveCameraComplete += Reveal;
        }
    }

    // A painting may have been taken down while the camera moved.
    void Reveal()
    {
        if (!IsPuzzleComplete || Reward.IsOn) return;

        Reward.TurnOn();
        ParticlesOnSuccess.Play();
        ResourcePackageGeneral.Instance?.Pfx_PoofOnce?.BurstAt(SmokePuffTransform.Position2D);
        AudioManager.Play(ResourcePackageGeneral.Instance?.Sfx_Sparkle);
    }

    void Withdraw()
    {
        if (Reward.IsOn) Reward.TurnOff();
        ParticlesOnSuccess.Stop();
    }
}
