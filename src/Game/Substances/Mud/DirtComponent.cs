namespace Quarn.Substances;

/// <summary>
/// The mud on a pet: a pattern over its body that shows as strongly as the pet is dirty.
/// It comes from what is tagged Mud, and goes in water.
/// </summary>
public sealed class DirtComponent : VornComponent
{
    const float SecondsOfFace = 2f;
    const float SmallestScale = 0.25f;
    const float LeastDirt = 0.0001f; // What rounding leaves after the last stroke of a brush.

    /// <summary>Lifts the pattern, which is thickest at the pet's foot.</summary>
    [Authored] public float Offset;

    /// <summary>Drawings that never get muddy: the one under the face, which would be hard to read, and the dream.</summary>
    [Authored] public Renderer[] StayClean = [];

    readonly Wetness wetness = new();

    public DirtComponent() => wetness.OnWet += () => MakeClean(silently: OwnerPet.IsSettling);

    public static ListView<DirtComponent> AllDirtComponents => new(Live);

    /// <summary>From 0, clean, to 1, fully muddy.</summary>
    [Authored, Reported] public float Progress { get; private set; }

    [Reported] public bool IsDirty => Progress > 0f;

    public Pet OwnerPet => (Pet)Owner;

    static List<DirtComponent> Live => Game.State<List<DirtComponent>>();

    public void Enable()
    {
        Live.Add(this);
        OwnerPet.OnAttachedTo += OnAttached;
        OwnerPet.OnObjectLandedOnSurface += OnLanded;
    }

    public void Disable()
    {
        Live.Remove(this);
        OwnerPet.OnAttachedTo -= OnAttached;
        OwnerPet.OnObjectLandedOnSurface -= OnLanded;
    }

    public void Start()
    {
        var box = OwnerPet.WorldCollisionDetector.GroundCollisionBox!.LocalRect;
        var scale = Math.Clamp((box.Width + box.Height) / 2f - 1f, SmallestScale, 1f);
        var dirt = OwnerPet.Skin.Dirt;
        dirt.Pattern = ResourcePackageGeneral.Find()?.MudMask;
        dirt.Scale = scale;
        dirt.StartOffset = Offset + box.Min.Y * (2f - scale);
        foreach (var drawing in StayClean) drawing.Coating = null;
        Show(IsInMud(Node) ? 1f : Progress);
    }

    /// <summary>In the rain, a pet in its puddle stays muddy until it is lifted out.</summary>
    public void Update() => wetness.Update(IsDirty && !IsInMud(Node) ? OwnerPet.WorldCollisionDetector.GroundCollisionBox : null);

    public void MakeDirty(bool silently, float overrideProgress = 1f)
    {
        Show(overrideProgress);
        if (silently) return;

        AudioManager.Play(ResourcePackageGeneral.Instance?.Sfx_Stain);
        OwnerPet.FaceAnimator?.SetExpressionTemporarily(FaceExpressionEnum.Happy, SecondsOfFace);
    }

    public void MakeClean(bool silently)
    {
        if (!IsDirty) return;

        Show(0f);
        if (!silently) Sparkle();
    }

    public void Scrub(float amount)
    {
        if (Progress - amount < LeastDirt) MakeClean(silently: false);
        else Show(Progress - amount);
    }

    static bool IsInMud(Node? node) =>
        node is not null && (node.Get<ComponentContainer>().HasTag(Tag.Mud) || IsInMud(node.Parent));

    // A loaded pet brings its mud along.
    void OnAttached(ComponentContainer holder)
    {
        if (holder is Container && !OwnerPet.IsSettling) OnLanded(holder);
    }

    void OnLanded(ComponentContainer ground)
    {
        if (ground.HasTag(Tag.Mud)) MakeDirty(silently: false);
    }

    void Show(float progress) => OwnerPet.Skin.Dirt.Alpha = Progress = progress;

    void Sparkle()
    {
        var package = ResourcePackageGeneral.Instance;
        package?.Pfx_SimpleSparklesOnce?.BurstAt(OwnerPet.Footprint.Center);
        AudioManager.Play(package?.Sfx_Sparkle);
        var face = Game.Random.Value > 0.5f ? FaceExpressionEnum.Blink : FaceExpressionEnum.Surprised;
        OwnerPet.FaceAnimator?.SetExpressionTemporarily(face, SecondsOfFace);
    }
}

/// <param name="Progress">-1 for a clean pet.</param>
public readonly record struct SerializableDirtComponent(float Progress)
{
    public static SerializableDirtComponent Clean => new(-1f);

    public static SerializableDirtComponent Of(DirtComponent dirt) => dirt.Progress > 0f ? new(dirt.Progress) : Clean;

    public SerializableDirtComponent Exchange(SaveData file) => new(file.Float(Progress));

    public void Load(DirtComponent dirt)
    {
        if (Progress > Clean.Progress) dirt.MakeDirty(silently: true, Progress);
        else dirt.MakeClean(silently: true);
    }
}
