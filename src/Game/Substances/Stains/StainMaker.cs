namespace Quarn.Substances;

/// <summary>Lets a floor, table or plate be stained: by the food that lands on it, or in its own colours by anything.</summary>
public sealed class StainMaker : ComponentContainer
{
    [Flags]
    public enum SpawnForAttachFlag { Pets = 1, Items = 2 }

    const float WidthPerThingWidth = 1.2f;
    const float Alpha = 0.8f;
    const float LowerAfterFall = 0.15f;

    /// <summary>The surface or container that things land on.</summary>
    [Authored] public ComponentContainer? StainSurface;

    /// <summary>Of each stain. On a table top or a plate it must be as thin as that.</summary>
    [Authored] public float Height = 0.4f;

    [Authored] public StainReceiver StainReceiver = new();
    [Authored] public bool SaveStains = true;
    [Authored] public SpawnForAttachFlag SpawnFlags = SpawnForAttachFlag.Pets | SpawnForAttachFlag.Items;

    /// <summary>Every item that lands leaves a stain, in one of <see cref="Colors"/>: a paint mat.</summary>
    [Authored] public bool UseTheseStains;

    [Authored] public Color[] Colors = [];

    /// <summary>Every second landing makes this item's spawner give something, in place of a stain: a litter tray.</summary>
    [Authored] public Item? ItemSpawner;

    [Authored] public PlayRandomClip OnStainSound = new();
    [Authored] public bool SetPitchBasedOnSize;

    bool lastTimeWasStain;

    Rect? Ground => StainSurface switch
    {
        WorldSurface surface => surface.SurfaceCollider.Collider.Bounds,
        Container container => container.Floor.Bounds,
        _ => null,
    };

    /// <param name="didFall">False for an item that was set down, and has bounced.</param>
    public void CreateStain(Item creator, bool didFall, SoundClip? sfx)
    {
        if (!IsStainedBy(creator) || creator.WorldCollisionDetector.GroundCollisionBox is not { } box) return;

        if (sfx is not null) AudioManager.Play(AudioParams.Create(sfx, creator.Node));
        var color = UseTheseStains ? Game.Random.Pick(Colors) : creator.Trashable.FoodPrimary;
        var width = MathF.Min(WidthPerThingWidth * box.GetWorldWidth(), Ground?.Width ?? float.PositiveInfinity);
        var foot = box.GetBottomCenterWorldPoint() - new Vector2(0f, didFall ? LowerAfterFall : 0f);
        var place = Node.PointToLocal(Ground is { } ground ? Within(ground, foot, width) : foot);
        var rotation = Game.Random.Range(0, 4);
        StainReceiver.AddStain(new(
            place.WithZ(StainReceiver.Depth), rotation % 2 == 0 ? new(width, Height) : new(Height, width),
            color with { A = color.A * Alpha }, Game.Random.Range(0, StainSettings.Instance.DefaultSprites.Length), rotation));

        Splash(Node.PointToWorld(place).WithZ(creator.Node.Z - 0.1f), color);
        if (SetPitchBasedOnSize) OnStainSound.Parameters.Pitch = GetPitchBasedOnSize(creator);
        OnStainSound.Play();
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableStainMaker();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (StainSurface is null) complain("A StainMaker needs the StainSurface that things land on.");
        if (UseTheseStains && Colors.Length == 0) complain("UseTheseStains needs some Colors.");
    }

    protected override void Created()
    {
        StainSurface?.MyStainMaker = this;
        base.Created();
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        if (UseTheseStains) StainSurface?.OnObjectLandedOnThis += OnShouldCreateStain;
        StainReceiver.Enable();
    }

    protected override void Start()
    {
        base.Start();
        StainReceiver.Start();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        StainSurface?.OnObjectLandedOnThis -= OnShouldCreateStain;
        StainReceiver.Disable();
    }

    static float GetPitchBasedOnSize(PlaysetObject thing) =>
        MathF.Max(0.5f, 2.25f - 0.5f * (thing.WorldCollisionDetector.GroundCollisionBox?.GetWidth() ?? 0f));

    static void Splash(Vector3 place, Color color)
    {
        var splash = StainSettings.Instance.Particles?.Instantiate(prepare: node => node.Position = place);
        splash?.Need<ParticleSystem>().SetColor(color);
    }

    // A stain keeps off the edge of the picture's ground, hangs down from the edge of a table, and lies in the middle of a plate.
    Vector2 Within(Rect ground, Vector2 spot, float width)
    {
        var reach = MathF.Max(0f, (ground.Width - width * StainReceiver.StainSize) / 2f);
        return new(
            ground.Center.X + Math.Clamp(spot.X - ground.Center.X, -reach, reach),
            StainSurface is Container ? ground.Max.Y
            : ground.Height > Height ? MathF.Max(spot.Y, ground.Min.Y + Height / 2f)
            : ground.Max.Y - Height / 2f);
    }

    // What settles behind the loading screen has made its stain before.
    bool IsStainedBy(Item item) =>
        HasStarted && StainReceiver.Enabled && !LoadingManager.ScreenIsFading
        && SpawnFlags.HasFlag(item.IsPet ? SpawnForAttachFlag.Pets : SpawnForAttachFlag.Items);

    void OnShouldCreateStain(ComponentContainer thing)
    {
        if (thing is not Item item || !IsStainedBy(item)) return;

        lastTimeWasStain = ItemSpawner is null || !lastTimeWasStain;
        if (lastTimeWasStain) CreateStain(item, didFall: false, sfx: null);
        else SpawnUnder(item, ItemSpawner!.SpawnerComponent);
    }

    void SpawnUnder(Item item, ObjectSpawner spawner)
    {
        if (SetPitchBasedOnSize) spawner.SpawnAudio.Parameters.Pitch = GetPitchBasedOnSize(item);
        spawner.SpawnTransform?.Position2D = item.WorldCollisionDetector.GroundCollisionBox!.GetBottomCenterWorldPoint();
        spawner.SpawnObject();
    }
}
