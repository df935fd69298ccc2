namespace Quarn.Locations;

/// <summary>
/// A food fight in the scenery: every half second a picture of some food flies in an arc and leaves a stain. No finger can catch
/// it, and nothing of it is saved.
/// </summary>
public sealed class FoodLauncher : ComponentContainer, IUpdate
{
    const float SecondsBetweenThrows = 0.5f;
    const int MostInTheAir = 8;
    const int MostStains = 50;
    const int DropsPerSplash = 9;
    const float StainAlpha = 0.8f;
    const float StainWidthPerFoodWidth = 1.2f, StainHeightPerFoodHeight = 0.6f, HighestStain = 0.4f;

    /// <summary>The seconds of a short throw; longer ones take more.</summary>
    [Authored] public float ThrowingVelocity = 0.2f;

    /// <summary>An arc rises by half of a height between these.</summary>
    [Authored] public float ThrowingHeightMin = 10f, ThrowingHeightMax = 20f;

    [Authored] public Template[] FoodToThrow = [];
    [Authored] public CollisionArea LeftThrowingArea = null!, RightThrowingArea = null!;
    [Authored] public CollisionArea LandingAreaInFront = null!, LandingAreaBehind = null!;

    /// <summary>Food flies at the depth of one of these.</summary>
    [Authored] public Node InFrontTransform = null!, BehindTransform = null!;

    /// <summary>Played at each throw from their side.</summary>
    [Authored] public MeshAnimator? LeftThrower, RightThrower;

    /// <summary>If set, food is thrown only while this is on. It goes off after so many <see cref="Portions"/>.</summary>
    [Authored] public ISwitchable? Switch;

    [Authored] public int Portions = 20;

    [Authored] public AudioParams SplatSound = null!;

    /// <summary>Emits where food lands, in the food's colour.</summary>
    [Authored] public ParticleSystem Splash = null!;

    [Authored] public StainReceiver StainReceiver = new() { MaxStains = MostStains };

    readonly List<FlyingFood> flyers = [];
    float launchedFoodAt;
    int portionsThrown;

    [Reported] public int FoodInTheAir => flyers.Count(flyer => flyer.IsFlying);

    public void Update(float dt)
    {
        foreach (var flyer in flyers)
            if (flyer.IsFlying && flyer.FlyOn(dt)) CreateStain(flyer.Food, flyer.Node.Position2D);

        if (Game.Time.Now - launchedFoodAt <= SecondsBetweenThrows || FoodToThrow.Length == 0) return;
        if (Switch is { Toggle.IsOn: false }) portionsThrown = 0;
        else if (flyers.Find(static flyer => !flyer.IsFlying) is { } idle) Throw(idle);
    }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        foreach (var food in FoodToThrow.Where(food => food.Root.Get<Item>() is not { IsEdible: true }))
            complain($"A FoodLauncher throws food, and {food} is none.");
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        StainReceiver.Enable();
    }

    protected override void Start()
    {
        base.Start();
        StainReceiver.Start();
        launchedFoodAt = Game.Time.Now;
        for (var i = 0; i < MostInTheAir; i++) flyers.Add(new(Node.CreateChild("Flying food")));
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        StainReceiver.Disable();
    }

    static bool TossCoin() => Game.Random.Range(0, 2) == 1;

    void Throw(FlyingFood flyer)
    {
        var height = Game.Random.Range(ThrowingHeightMin, ThrowingHeightMax);
        var (from, thrower) = TossCoin() ? (RightThrowingArea, RightThrower) : (LeftThrowingArea, LeftThrower);
        var (to, depth) = TossCoin() ? (LandingAreaBehind, BehindTransform) : (LandingAreaInFront, InFrontTransform);
        var food = Game.Random.Pick(FoodToThrow).Root.Need<Item>();

        var (start, goal) = (Game.Random.PointIn(from.WorldRect).WithZ(depth.Z), Game.Random.PointIn(to.WorldRect));
        flyer.Throw(food, start, goal, height, ThrowingVelocity);
        thrower?.Play(frame: 0, speedMultiplier: 1f);
        launchedFoodAt = Game.Time.Now;
        if (++portionsThrown == Portions) Switch?.Toggle.TurnOff();
    }

    void CreateStain(Item food, Vector2 point)
    {
        var color = food.Trashable.FoodPrimary;
        var box = food.WorldCollisionDetector.GroundCollisionBox!.GetLocalSize();
        var size = new Vector2(box.X * StainWidthPerFoodWidth, MathF.Min(HighestStain, box.Y * StainHeightPerFoodHeight));
        var quarterTurns = Game.Random.Range(0, 4);
        StainReceiver.AddStain(new(
            Node.PointToLocal(point).WithZ(StainReceiver.Depth), quarterTurns % 2 == 0 ? size : new(size.Y, size.X),
            color with { A = color.A * StainAlpha }, Game.Random.Range(0, StainSettings.Instance.DefaultSprites.Length),
            quarterTurns));

        Splash.Node.Position2D = point;
        Splash.Birth.Tint = color;
        Splash.Emit(DropsPerSplash);
        if (MathF.Abs(Game.MainCamera!.Node.X - Node.X) < SplatSound.Parameters.MaxDistance) AudioManager.Play(SplatSound);
    }
}
