namespace Quarn.Substances;

/// <summary>
/// A tap, shower or fountain. A tap of the finger switches it, and fills what stands below; a cup held under it runs it for a
/// moment.
/// </summary>
public sealed class LiquidSource : ComponentContainer
{
    const float SecondsAhead = 5f; // A stream that was on when the child left is in full flow at once.
    const float ShortestWait = 0.5f, LongestWait = 2f;

    [Authored] public Liquid LiquidComponent = new();
    [Authored] public TouchInputParser? TouchParser;

    /// <summary>The stream: a holder's opening must touch it.</summary>
    [Authored] public CollisionArea? ContainerArea;

    [Authored, Reported] public bool IsTurnedOn;

    /// <summary>The source goes on to fill whatever comes under it while it is on, and no held cup turns it on.</summary>
    [Authored] public bool DispensesIndependently;

    [Authored] public bool RandomizeDispenseTimeWhenMany;
    [Authored] public float TempDispenseDuration = 1.5f;
    [Authored] public PlaySoundLoop WhileOnAudio = new();
    [Authored] public PlayRandomClip TurnOffAudio = new();
    [Authored] public ParticleSystem? WhileOnParticles, WhileOffParticles;

    /// <summary>Surfaces and containers that the source wets wholly, also where the stream itself does not fall.</summary>
    [Authored] public List<ComponentContainer> MudRemoveTransforms = [];

    Routine? delayedTurnOff;
    Routine? filling;

    public event StateSwitchDelegate? OnTurnedOn, OnTurnedOff;

    public static ListView<LiquidSource> AllLiquidSources => new(Live);

    /// <summary>The source was switched on to stay on, so taking a cup away does not turn it off.</summary>
    public bool ForcedTurnedOn => IsTurnedOn && delayedTurnOff is not { IsRunning: true };

    static List<LiquidSource> Live => Game.State<List<LiquidSource>>();

    public bool Reaches(LiquidContainer holder) => ContainerArea?.Touches(holder.MouthDetectionArea) == true;

    /// <summary>Whether water runs over the body, or over the place where it is. Cocoa doesn't count.</summary>
    public bool RunsOver(CollisionArea body) =>
        IsTurnedOn && LiquidComponent.IsWater && WhileOnParticles is not { Count: 0 }
        && (body.Touches(ContainerArea) || IsInWettedPlace(body.Node));

    public void TurnOn(bool temporarily = false, bool silently = false, bool remotely = false)
    {
        var staysOn = !temporarily || ForcedTurnedOn;
        IsTurnedOn = true;
        StopCountedRoutine(delayedTurnOff);
        if (!WhileOnAudio.IsPlaying) WhileOnAudio.Play();
        WhileOffParticles?.Stop();
        Play(WhileOnParticles, silently);
        if (!staysOn) delayedTurnOff = StartCountedRoutine(TurnOffDelayed());
        var fills = DispensesIndependently || !(temporarily || silently);
        if (fills && filling is not { IsRunning: true }) filling = Run(FillAllInRange());
        OnTurnedOn?.Invoke(silently, remotely);
    }

    public void TurnOff(bool silently = false, bool remotely = false)
    {
        IsTurnedOn = false;
        delayedTurnOff?.Stop();
        filling?.Stop();
        if (!silently && !LoadingManager.ScreenIsFading) TurnOffAudio.Play();
        WhileOnAudio.Stop();
        WhileOnParticles?.Stop();
        Play(WhileOffParticles, silently);
        OnTurnedOff?.Invoke(silently, remotely);
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableLiquidSource();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (ContainerArea is null) complain($"{Node.Name} is missing it's container detection area!");
        if (LiquidComponent is { GoCrazy: false, AllAmount: <= 0 })
            complain($"{Node.Name}'s LiquidSource's Liquid's content has a content ratio of zero!");
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        TouchParser?.OnRelease += TapToggle;
        Live.Add(this);
        if (HasStarted) ShowState();
    }

    protected override void Start()
    {
        base.Start();
        ShowState();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        TouchParser?.OnRelease -= TapToggle;
        ScrollingBackground.ReleaseFallthrough(TouchParser);
        Live.Remove(this);
        WhileOnAudio.Stop();
    }

    static void Play(ParticleSystem? particles, bool inFullFlow)
    {
        if (particles is not { IsPlaying: false }) return;

        particles.Play();
        if (inFullFlow) particles.Simulate(SecondsAhead);
    }

    bool IsInWettedPlace(Node body)
    {
        foreach (var place in MudRemoveTransforms)
            if (body.IsWithin(place.Node)) return true;
        return false;
    }

    void ShowState()
    {
        ScrollingBackground.RegisterFallthrough(TouchParser);
        if (IsTurnedOn) TurnOn(silently: true);
        else TurnOff(silently: true);
    }

    void TapToggle(Touch touch, bool insideTouchArea)
    {
        if (!touch.IsTap) return;

        if (IsTurnedOn) TurnOff();
        else TurnOn();
    }

    IEnumerator<Wait> TurnOffDelayed()
    {
        yield return Wait.Seconds(TempDispenseDuration);
        TurnOff();
    }

    // One pour fills a cup. With more, its drink would turn to water or mud, and a basin would gurgle for ever.
    IEnumerator<Wait> FillAllInRange()
    {
        var served = new HashSet<LiquidContainer>();
        do
        {
            yield return Wait.NextStep;

            // By index, for holders come and go during the waits.
            for (var i = 0; i < LiquidContainer.LiquidContainers.Count; i++)
            {
                var holder = LiquidContainer.LiquidContainers[i];
                if (!holder.TakesLiquid) continue;

                if (!Reaches(holder)) served.Remove(holder);
                else if (!IsFull(holder))
                {
                    if (RandomizeDispenseTimeWhenMany) yield return Wait.Seconds(Game.Random.Range(ShortestWait, LongestWait));
                    if (holder.Owner.Exists() && holder.AddLiquid(LiquidComponent)) served.Add(holder);
                }
            }
        } while (DispensesIndependently);

        bool IsFull(LiquidContainer holder) =>
            holder.LiquidComponent.IsEqualTo(LiquidComponent) || (holder.Filled && served.Contains(holder));
    }
}
