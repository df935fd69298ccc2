/*
 * Carries out one production, from taking the ingredients to laying the product on the belt. Begin
 * spawns the product hidden, sends each ingredient flying towards the pipe and plays the clip,
 * whose operations drive the sounds, the shaking, the delivery and the end. IsRunning holds from
 * Begin to SetMachineReady, which raises Ended. A save in between finishes the flights and
 * delivers early, and isDelivered keeps the clip from delivering a second time.
 */
namespace Quarn.Locations;

/// <summary>
/// The show of a <see cref="FoodProductMachine"/>. Its clip calls the operations: <see cref="MachineFinishedProduct"/> after the
/// ingredients have reached the pipe (0.8 s), and <see cref="SetMachineReady"/> last.
/// </summary>
public sealed class ProductionRun : CountedBehaviour, IChecksContent, INeedsRest
{
    const float SinksIntoBelt = 0.02f;
    const float SparkleSeconds = 5f;
    const int StepsBeforeSmoke = 3;

    [Authored] public ClipAnimation Show = null!;
    [Authored] public Node OutputPositionTransform = null!, SuckingDestination = null!;
    [Authored] public WorldSurface ConveyorBeltSurface = null!;
    [Authored] public MeshAnimator PipeAnimator = null!;
    [Authored] public ShakeBehaviour ShakableParts = null!;

    /// <summary>White drawings that take the product's colour.</summary>
    [Authored] public SvgMeshInterface[] Mixture = [];

    [Authored] public ParticleSystem SteamWhileShaking = null!, SmokeParticles = null!, Sparkles = null!;
    [Authored] public PlayRandomClip AudioClip_SuckingPipe = new(), AudioClip_TopLight = new(), AudioClip_EndLight = new();
    [Authored] public PlayRandomClip AudioClip_FinalLight = new(), AudioClip_Sparkle = new(), AudioClip_SmokePuff = new();
    [Authored] public PlaySoundLoop AudioClip_MachineEngineLoop = new(), AudioClip_MidMeterLoop = new();

    /// <summary>
    /// Kept until SetMachineReady, so that a save can finish those still in the air.
    /// </summary>
    readonly List<IngredientFlight> flights = [];
    /// <summary>
    /// Needed beside ProducedItem, which stays set after delivery until the run ends.
    /// </summary>
    bool isDelivered;
    Routine? sparkling;

    public event Action? Ended;

    [Reported] public bool IsRunning { get; private set; }

    public Item? ProducedItem { get; private set; }

    bool INeedsRest.IsAtRest => !IsRunning;

    public void CheckContent(Action<string> complain)
    {
        if (Show is null || ConveyorBeltSurface is null) complain("A ProductionRun needs a Show and a ConveyorBeltSurface.");
    }

    /// <summary>
    /// The caller must make sure that the match is full and that no run is going on; neither is
    /// checked here. The product is spawned first because each flight ends by hiding its ingredient
    /// in it.
    /// </summary>
    public void Begin(FoodProductRecipeMatch match)
    {
        IsRunning = true;
        isDelivered = false;
        var product = SpawnHidden(match.Recipe.EndProductTemplateReference);
        ProducedItem = product;
        // A product that is not edible is coloured by the liquid it holds.
        var colour = product.IsEdible ? product.Trashable.FoodPrimary : product.LiquidHolder.LiquidComponent.LiquidColor;
        foreach (var drawing in Mixture) drawing.SetColor(colour);

        // An item that serves for both ingredients is listed twice but may fly only once. Turns
        // are counted after Distinct, so two items get 0 and 1, and the second arrives after 0.1 +
        // 0.2 + 0.5 = 0.8 s.
        foreach (var (turn, item) in match.ItemsToSuck.Distinct().Index())
        {
            flights.Add(new(item, match, product));
            StartCountedRoutine(flights[^1].Suck(SuckingDestination.Position2D, turn));
        }
        Show.Play();

        // On a standing belt the product would come out on top of the last one.
        if (ConveyorBeltSurface.Node.GetInParents<ConveyorBelt>() is { Gear: 0 } belt) belt.SpeedUp();
    }

    [Operation]
    public void TriggerSuckingPipeAnimation()
    {
        // A call that comes while the pipe is still moving is dropped, so the movement is not cut
        // short.
        if (!PipeAnimator.IsPlaying) PipeAnimator.Play(0, 1f);
    }

    [Operation]
    public void TriggerSuckingPipeSound() => AudioClip_SuckingPipe.PlayAt(Node);

    [Operation]
    public void PlayAudioClip_TopLight(float pitch) => Replay(AudioClip_TopLight, pitch);

    [Operation]
    public void PlayAudioClip_EndLight(float pitch) => Replay(AudioClip_EndLight, pitch);

    [Operation]
    public void PlayAudioClip_FinalLight() => AudioClip_FinalLight.PlayAt(Node);

    [Operation]
    public void PlayAudioClip_Sparkle() => AudioClip_Sparkle.PlayAt(Node);

    [Operation]
    public void PlayAudioClip_SmokePuff() => AudioClip_SmokePuff.PlayAt(Node);

    [Operation]
    public void SetShakingOfMachineEnabled(bool isShaking)
    {
        if (isShaking)
        {
            ShakableParts.Shake();
            SteamWhileShaking.Play();
            AudioClip_MachineEngineLoop.Play();
            AudioClip_MidMeterLoop.Play();
        }
        else
        {
            ShakableParts.StopShaking();
            SteamWhileShaking.Stop();
            AudioClip_MachineEngineLoop.Stop();
            AudioClip_MidMeterLoop.Stop();
        }
    }

    /// <summary>Puts the product on the belt, unless a save has done so: the child may have taken it since.</summary>
    [Operation]
    public void MachineFinishedProduct()
    {
        // Also makes the call harmless outside a run, when ProducedItem is null, and after the
        // product has been destroyed. OnWillSaveWorld counts on this, as it calls without asking
        // whether a run is on.
        if (isDelivered || ProducedItem.OrNull() is not { } product) return;

        isDelivered = true;
        product.AttachTo(ConveyorBeltSurface.Node);
        product.Node.Active = true;
        product.Restack();
        // The sparkle of the last product can outlast the start of this one. Both routines would
        // move the same Sparkles node, and the older would stop the particles too early.
        sparkling?.Stop();
        sparkling = Run(DelayedConveyorbeltVFX(product));
    }

    [Operation]
    public void SetMachineReady()
    {
        // Must be cleared before Ended is raised: the machine's handler returns at once while
        // IsRunning is true, and the zone would not be matched anew.
        IsRunning = false;
        ProducedItem = null;
        flights.Clear();
        Ended?.Invoke();
    }

    protected override void Created()
    {
        base.Created();
        var machine = Node.Need<ComponentContainer>();
        AudioClip_MachineEngineLoop.Awake(machine);
        AudioClip_MidMeterLoop.Awake(machine);
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        // Paired with TurnedOff, so that a save does not call on a run that is turned off.
        OvraSerialization.Instance.GoingToSaveWorld += OnWillSaveWorld;
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        OvraSerialization.Instance.GoingToSaveWorld -= OnWillSaveWorld;
        AudioClip_MachineEngineLoop.Stop();
        AudioClip_MidMeterLoop.Stop();
    }

    // The records must hold a finished product, and no ingredient in the air.
    void OnWillSaveWorld(bool isPause)
    {
        // Flights come first, so that the ingredients are inside the product before it is shown on
        // the belt.
        foreach (var flight in flights) flight.Finish();
        MachineFinishedProduct();
    }

    Item SpawnHidden(Template template)
    {
        var outlet = OutputPositionTransform.Position2D;
        var tilt = template.Root.Need<Item>().OnShelfRotation;
        var product = template.SpawnUnique(outlet, tilt).Need<Item>();
        product.SurfaceRotation = tilt;
        product.PublicStart();
        // Sets the lower edge 0.02 below the outlet, measured with the tilt already applied. With
        // the outlet at 1.00 and the edge at 0.70, the product rises by 0.28 and its edge ends at
        // 0.98.
        product.Node.Y += outlet.Y - product.Footprint.Min.Y - SinksIntoBelt;
        product.Node.Active = false;
        return product;
    }

    void Replay(PlayRandomClip clip, float pitch)
    {
        // The pitch is set before the clip starts, and the stop lets quick repeats of one light
        // each sound from the beginning.
        clip.Parameters.Pitch = pitch;
        clip.Stop();
        clip.PlayAt(Node);
    }

    IEnumerator<Wait> DelayedConveyorbeltVFX(Item product)
    {
        yield return Wait.Steps(StepsBeforeSmoke);
        SmokeParticles.Play();
        Sparkles.Play();
        // Ends after five seconds, or sooner if the product is destroyed or no longer live. Exists
        // is asked first, so that a destroyed item is not asked for more. The particles are
        // stopped in each of these cases.
        for (var end = Game.Time.Now + SparkleSeconds; Game.Time.Now < end && product.Exists() && product.IsLive;)
        {
            Sparkles.Node.Position2D = product.Node.Position2D;
            yield return Wait.NextStep;
        }
        Sparkles.Stop();
    }
}
