namespace Quarn.Substances;

/// <summary>
/// Makes its owner a cup, jug or pot that keeps and shows a liquid. <see cref="Pouring"/>, <see cref="Boiling"/> and
/// <see cref="FishingJar"/> do the rest.
/// </summary>
public sealed partial class LiquidContainer : VornComponent
{
    LiquidParticles particles = null!;
    Boiling boiling = null!;
    Pouring? pouring;
    FishingJar? jar;
    AudioParams? pourSound;
    float lastTimeFilled = float.NegativeInfinity;
    bool hasStarted;

    /// <summary>Raised after every fill, also one that changed nothing: a plant counts each as a watering.</summary>
    public event Action? OnFilled;

    public static ListView<LiquidContainer> LiquidContainers => new(Live);

    /// <summary>Its <see cref="DefaultLiquidAttachment"/> is gone for good.</summary>
    public bool HasBeenDrunkFrom { get; set; }

    [Reported] public bool Filled => LiquidComponent.AllAmount > 0;

    /// <summary>From <see cref="Boil"/> until <see cref="StopBoil"/>, also when the liquid has boiled away meanwhile.</summary>
    public bool IsBoiling { get; private set; }

    internal bool TakesLiquid =>
        Enabled && !Unfillable && pouring is not { IsAtMouth: true } && Owner is not Item { DispensedComponent.IsWaiting: true };

    internal float SecondsSinceFill => Game.Time.Now - lastTimeFilled;

    [Reported] public bool HasCatch => jar is { HasCatch: true };

    bool RunsDry => !Infinite && !HasCatch;

    static List<LiquidContainer> Live => Game.State<List<LiquidContainer>>();

    public override void Awake(ComponentContainer owner)
    {
        if (!Enabled) return;

        base.Awake(owner);
        particles = new(LiquidComponent);
        boiling = new(this, particles);
        if (owner is Item item) pouring = new(this, item);
        if (CanFish) jar = new(this);
    }

    public void Enable()
    {
        if (!Enabled) return;

        Live.Add(this);
        if (hasStarted) Show();
    }

    public void Start()
    {
        if (!Enabled) return;

        hasStarted = true;
        if (HasBeenDrunkFrom) DefaultLiquidAttachment?.Active = false;
        if (!Filled) Empty();
        jar?.Start();
        Show();
    }

    public void Disable()
    {
        if (!Enabled) return;

        Live.Remove(this);
        pouring?.RightAtOnce();
    }

    public void OnDestroy()
    {
        if (!Enabled) return;

        boiling.Stop();
        boiling.StopReaction();
        pouring?.OnDestroy();
    }

    public void OnHold() => pouring?.OnHold();

    public void OnMove()
    {
        if (Enabled && Owner is Item item) CookingArea.OnItemMoved(item);
    }

    public void OnRelease() => pouring?.OnRelease();

    /// <returns>Whether the holder took the liquid.</returns>
    public bool AddLiquid(Liquid liquid)
    {
        if (!TakesLiquid || liquid.IsReacting) return false;

        Fill(liquid);
        if (!boiling.IsUnderWay) TellHeat();
        return true;
    }

    /// <summary>Called when the holder is dipped into water in which these creatures live.</summary>
    public void FillAndFish(Liquid water, IReadOnlyList<Template> creatures)
    {
        if (!TakesLiquid || creatures.Count == 0) return;

        if (jar is { HasCatch: true })
        {
            jar.LetCatchGo();
            Empty();
            return;
        }

        jar?.Catch(Game.Random.Pick(creatures));
        Fill(water);
    }

    public void Empty(bool despiteInfinite = false)
    {
        if (!Enabled || !(RunsDry || despiteInfinite)) return;

        HasBeenDrunkFrom = true;
        DefaultLiquidAttachment?.Active = false;
        LiquidComponent.Clear();
        boiling.Stop();
        Show();
        if (IsBoiling) TellHeat();
    }

    public void ColorLiquid(Color color) => MeshComponent?.Color = color;

    /// <summary>Does nothing while the liquid boils already: further heat or liquid does not begin the wait anew.</summary>
    public void Boil()
    {
        if (!Enabled || !Filled || !RunsDry || Unfillable) return;
        if (ComesBackFull && LoadingManager.ScreenIsFading) return; // Over a flame left on, it would be empty before it is seen.

        IsBoiling = true;
        boiling.Start();
    }

    public void StopBoil()
    {
        IsBoiling = false;
        if (Enabled) boiling.Stop();
    }

    internal void OnPouredOut()
    {
        lastTimeFilled = Game.Time.Now;
        Empty();
    }

    void Fill(Liquid liquid)
    {
        boiling.StopReaction();
        LiquidComponent.Add(liquid);
        Show();
        if (pourSound is not { IsPlaying: true } && !LoadingManager.ScreenIsFading)
            AudioManager.Play(pourSound ??= AudioParams.Create(ResourcePackageGeneral.Instance?.Sfx_PourLiquid, Node));
        lastTimeFilled = Game.Time.Now;
        OnFilled?.Invoke();
    }

    void Show()
    {
        MeshComponent?.On = Filled;
        ColorLiquid(LiquidComponent.LiquidColor);
        if (!Filled) particles.OnEmptied();
        else if (ShowParticles) particles.UpdateAllParticles();
    }

    /// <summary>Lets the lit hob or hot pot below the holder start or stop the boiling and its sound.</summary>
    void TellHeat()
    {
        var (surface, container) = (Node.GetInParents<WorldSurface>(), Node.GetInParents<Container>());
        if (surface is { Type: SurfaceType.CookingSurface, CookingOn: true }) surface.TurnOnCooking(true);
        else if (container is { IsCookingContainer: true, CookingOn: true }) container.TurnOnCooking(true);
        else if (IsBoiling) Boil();
    }
}
