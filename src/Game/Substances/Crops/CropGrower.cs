/*
 * Takes a plant from sowing to harvest, with its state in CropCacheIndex, CurrentGrowthStage and
 * HasProduce. A landed seed only makes the soil thirsty; OnWatered then takes the crop from it,
 * raises the stage and starts GrowOneStep, which ends in SpawnProduce at the last stage. Plucking
 * the last produce leads through ClearIfAllPicked back to bare soil. CatchUp rebuilds the look
 * from the same fields after a start or a later turn-on. AllowWhatFits must run after a change to
 * this state, because it decides whether water and taps are accepted.
 */
namespace Quarn.Substances;

/// <summary>
/// The soil of a pot or patch. A seed goes into its hole, each watering grows the plant by one stage, and the last stage bears
/// produce. When all is picked, the soil can be sown again. A stage counts from its watering on; the animation is only show.
/// </summary>
public sealed class CropGrower : ComponentContainer, IDiggable
{
    /// <summary>
    /// As an index it finds no crop, and as a stage it makes the first watering's + 1 land on stage
    /// 0.
    /// </summary>
    const int None = -1;

    /// <summary>On while the hole is open.</summary>
    [Authored] public TappableObject Tappable = new();

    [Authored] public LiquidContainer LiquidHolder = new();
    [Authored] public GrowHole GrowContainer = null!;
    [Authored] public TouchInputParser? TouchParser;
    [Authored] public MeshAnimator CropAnimator = null!;

    /// <summary>Seen while a seed or a toy lies in the closed soil.</summary>
    [Authored] public Node? SownMark;

    /// <summary>The slots that produce hangs on: as many as the richest crop needs.</summary>
    [Authored] public ComponentContainer[] ProduceTransforms = [];

    [Authored] public int CropCacheIndex = None;
    [Authored, Reported] public int CurrentGrowthStage = None;

    Routine? growing;

    public static ListView<CropGrower> AllGrowers => new(Live);

    /// <summary>The next watering grows the plant to its end.</summary>
    public bool HasBeenFertilized { get; set; }

    /// <summary>The plant has borne its produce, of which some still hangs on it.</summary>
    [Reported] public bool HasProduce { get; set; }

    public Crop? Crop => CropCache.Find(CropCacheIndex);

    /// <summary>The seed in the hole, buried or not.</summary>
    public Item? Seed => GrowContainer.Contents.FirstOrDefault(item => item.Seed is { Enabled: true, IsFertilizer: false });

    TappableObject IDiggable.Toggle => Tappable;

    static List<CropGrower> Live => Game.State<List<CropGrower>>();

    static ResourcePackageGeneral? Package => ResourcePackageGeneral.Instance;

    public static Item? ProduceOn(ComponentContainer slot) => slot.Node.GetInChildren<Item>();

    /// <summary>
    /// The index is checked too, because the seed is destroyed when the produce appears, while the
    /// plant still stands.
    /// </summary>
    public bool CanBeSeeded() => !GrowContainer.HasContent && CropCacheIndex == None;

    /// <summary>
    /// Goes by the produce and not by the stage, which already equals LastStage while the final
    /// frames still play.
    /// </summary>
    public bool IsFullyGrown() => HasProduce;

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableCropGrower();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (DepthSorting.SortingType != DepthSort.SortType.Internal)
            complain($"{Node.Name} must be set to sorting type Internal!");
        if (GrowContainer is null || CropAnimator is null) complain("A CropGrower needs a GrowContainer and a CropAnimator.");
        // Zip and Take stop at the shorter list, so without this check the surplus places would
        // silently bear nothing.
        if (CropCache.Instance.AllCrops.Any(crop => crop.ProduceTransforms.Length > ProduceTransforms.Length))
            complain("A crop had more produce than CropGrowers support! "
                + "CropGrowers must have the highest possible amount of SpawnTransforms!");
    }

    protected override void Created()
    {
        base.Created();
        Tappable.OnTurnedOn += (_, _) => ShowHoleContent();
        Tappable.OnTurnedOff += (_, _) => ShowHoleContent();
        LiquidHolder.OnFilled += OnWatered;
        GrowContainer.OnObjectLandedOnThis += thing => OnLandedInHole((Item)thing);
        GrowContainer.OnRemoveContent += _ => AllowWhatFits();
        foreach (var slot in ProduceTransforms)
        {
            slot.DepthSorting.OnAttachPost += thing => OnHungUp((Item)thing);
            slot.DepthSorting.OnDetachPost += OnPluck;
        }
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Live.Add(this);
        IDiggable.All.Add(this);
        TouchParser?.OnRelease += OnRelease;
        Tappable.Enable(TouchParser);
        LiquidHolder.Enable();
        // Before the first Start this is skipped, as Start runs the same routine itself.
        if (HasStarted) Run(CatchUp());
    }

    protected override void Start()
    {
        base.Start();
        Tappable.Start();
        LiquidHolder.Start();
        Run(CatchUp());
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Live.Remove(this);
        IDiggable.All.Remove(this);
        TouchParser?.OnRelease -= OnRelease;
        // Pairs with the registration in CatchUp.
        ScrollingBackground.ReleaseFallthrough(TouchParser);
        Tappable.Disable();
        LiquidHolder.Disable();
    }

    void OnRelease(Touch touch, bool insideTouchArea)
    {
        if (touch.IsTap) Tappable.SwitchState();
    }

    // Shows what was authored or loaded, and finishes what a save came in the middle of.
    IEnumerator<Wait> CatchUp()
    {
        ScrollingBackground.RegisterFallthrough(TouchParser);
        // A planted crop has at least stage 0, so an authored index with stage None becomes 0, and
        // a stage beyond the crop's last is brought down to it.
        if (Crop is not null) CurrentGrowthStage = Math.Clamp(CurrentGrowthStage, 0, Crop.LastStage);
        if (Crop is { } crop) ShowPlant(crop, crop.FrameOf(CurrentGrowthStage));
        else ClearPlant();

        yield return Wait.NextStep; // By then the hole and the slots know what they hold.
        // Copied to a list first, since Fertilize destroys items of the very collection that is
        // being walked.
        foreach (var item in GrowContainer.Contents.Where(item => item.Seed.IsFertilizer).ToList()) Fertilize(item);
        // The stage is counted before its animation, so a last stage without produce means that
        // growth was cut short. The produce is made up for here, without effects.
        if (Crop is not null && CurrentGrowthStage == Crop.LastStage && !HasProduce) SpawnProduce(withEffects: false);
        ClearIfAllPicked();
        ShowHoleContent();
        AllowWhatFits();
    }

    void OnLandedInHole(Item item)
    {
        // Fertiliser is used up at once, even in bare soil: the flag waits for the next watering.
        if (item.Seed.IsFertilizer) Fertilize(item);
        else if (!Tappable.IsOn) Package?.Pfx_DirtUpPoof?.BurstAt(Node.Position2D);
        ShowHoleContent();
        AllowWhatFits();
    }

    void Fertilize(Item fertilizer)
    {
        HasBeenFertilized = true;
        Package?.Pfx_PoopyPoof?.BurstAt(Node.Position2D);
        AudioManager.Play(AudioParams.Create(Package?.Sfx_Poof, Node));
        OvraDestroyer.Destroy(fertilizer);
    }

    void ShowHoleContent()
    {
        foreach (var item in GrowContainer.Contents)
            if (!item.Seed.IsFertilizer) item.Node.Active = Tappable.IsOn;
        SownMark?.Active = Crop is null && !Tappable.IsOn && GrowContainer.Contents.Any(static item => !item.Seed.IsFertilizer);
    }

    void AllowWhatFits()
    {
        // Bare soil takes water only with a seed in it, a plant only between two steps and before
        // it bears. Without the check on growing, a second watering during the final step could
        // push the stage past LastStage.
        var isThirsty = Crop is null ? Seed is not null : !HasProduce && growing is not { IsRunning: true };
        LiquidHolder.Unfillable = !isThirsty;
        Tappable.MyEnabled = Crop is null;
    }

    void OnWatered()
    {
        LiquidHolder.Empty();
        // The seed stays in the hole while the plant grows, because SpawnProduce still needs its
        // Id.
        if (Crop is null) CropCacheIndex = Seed?.Seed.CropCacheIndex ?? None;
        if (Crop is not { } crop) return;

        if (Tappable.IsOn) Tappable.TurnOff(silently: true);
        // Holds the last frame of the stage before, so it must come before the stage is raised.
        // With 6 frames a step, stage 1 gives frame 11; a new seed gives FrameOf(-1) = -1, which
        // is lifted to 0.
        ShowPlant(crop, Math.Max(0, crop.FrameOf(CurrentGrowthStage)));
        // With 24 frames in steps of 6, LastStage is 3: fertilised soil goes from None straight to
        // 3, and the animation runs through to frame 23.
        CurrentGrowthStage = HasBeenFertilized ? crop.LastStage : CurrentGrowthStage + 1;
        growing = StartCountedRoutine(GrowOneStep(crop));
        AllowWhatFits();
    }

    IEnumerator<Wait> GrowOneStep(Crop crop)
    {
        // The last sound serves for all later stages: with 3 sounds, stage 5 plays index 2.
        if (Package?.Sfx_CropGrows is [_, ..] sounds)
            AudioManager.Play(AudioParams.Create(sounds[Math.Min(CurrentGrowthStage, sounds.Length - 1)], Node));

        var targetFrame = crop.FrameOf(CurrentGrowthStage);
        CropAnimator.Play();
        // The animator may pass the target between two checks, hence "at least" here and the exact
        // frame in the stop that follows.
        yield return Wait.Until(() => CropAnimator.CurrentFrame >= targetFrame);
        CropAnimator.Stop(targetFrame);
        if (CurrentGrowthStage == crop.LastStage) SpawnProduce(withEffects: true);
        // This routine has not ended yet, so AllowWhatFits would still take the plant for growing
        // and refuse water.
        growing = null;
        AllowWhatFits();
    }

    void ShowPlant(Crop crop, int frame)
    {
        CropAnimator.Node.Active = true;
        SownMark?.Active = false;
        CropAnimator.Hold(crop.Animation!, frame);
        // SpawnProduce reads its positions from the slots, so they must be in place before the
        // plant bears.
        foreach (var (slot, place) in ProduceTransforms.Zip(crop.ProduceTransforms))
            (slot.Node.LocalXY, slot.Node.LocalAngle) = (place.LocalPosition, place.LocalRotation);
        Restack();
    }

    void SpawnProduce(bool withEffects)
    {
        var crop = Crop!;
        // Null for a crop that was authored without a seed; its produce then gets no seed Id.
        var seed = Seed;
        HasProduce = true;
        foreach (var slot in ProduceTransforms.Take(crop.ProduceTransforms.Length))
        {
            var produce = crop.ProduceTemplateReference!.SpawnUnique(slot.Node.Position2D, slot.Node.Angle).Need<Item>();
            produce.AttachTo(slot.Node);
            if (withEffects) Package?.Pfx_SpawnProduce?.BurstAt(slot.Node.Position2D);
            if (seed is not { IsSpawnedFromOther: true }) continue;

            // The seed goes back to its bag with the last of its produce.
            produce.GrownFromSeedID = seed.Id;
            seed.Seed.ProduceHashes = [.. seed.Seed.ProduceHashes, produce.Id];
        }

        if (seed is not null) OvraDestroyer.Destroy(seed);
        if (withEffects) AudioManager.Play(AudioParams.Create(Package?.Sfx_Sparkle, Node));
    }

    void OnHungUp(Item produce)
    {
        if (Crop is { } crop)
        {
            produce.SetRenderersEnabled(!crop.InvisibleProduce);
            return;
        }

        // The last produce was lifted and put back, but its plant has gone meanwhile.
        produce.Detach();
        produce.BoxCastDown();
    }

    /// <summary>
    /// Undoes the hiding by OnHungUp. The Detach there can lead here too, but with the plant gone
    /// HasProduce is false and nothing is cleared again.
    /// </summary>
    void OnPluck(ComponentContainer produce)
    {
        ((Item)produce).SetRenderersEnabled(true);
        ClearIfAllPicked();
    }

    void ClearIfAllPicked()
    {
        // A plant that is still growing has empty slots as well; without the test of HasProduce it
        // would be cleared as if picked.
        if (!HasProduce || ProduceTransforms.Any(slot => ProduceOn(slot) is not null)) return;

        Package?.Pfx_DirtUpPoof?.BurstAt(Node.Position2D);
        // Reset here and not in ClearPlant, because CatchUp also calls that for bare soil, where a
        // loaded flag must last until the next watering.
        HasBeenFertilized = false;
        ClearPlant();
        AllowWhatFits();
    }

    void ClearPlant()
    {
        CropCacheIndex = CurrentGrowthStage = None;
        HasProduce = false;
        CropAnimator.Node.Active = false;
        Restack();
    }
}
