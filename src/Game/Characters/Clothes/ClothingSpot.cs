using static Quarn.Characters.Clothing;

namespace Quarn.Characters;

/// <summary>Keeps the clothes that a character wears. The item waits here switched off, and the body is drawn in it.</summary>
public sealed class ClothingSpot : ComponentContainer
{
    const float SkateHeight = 0.11f;
    const float DropBelowFeet = 0.45f;
    const float JustInside = 0.01f;
    const float SecondsPleased = 2f;

    // Outfits fall at these distances from the wearer in turn, or one would hide the other.
    static readonly float[] DropPlaces = [-0.5f, 0.5f, -1f, 1f];

    /// <summary>Clothes that are let go here are put on.</summary>
    [Authored] public CollisionArea? ClothingArea;

    [Authored] public bool CanRecieveClothes = true;
    [Authored] public bool HasArms = true;

    /// <summary>Clothes of this kind are worn, but not drawn.</summary>
    [Authored] public ClothesTagEnum DontRenderTag;

    [Authored] public Template? OnChangeParticles;

    Rect groundBoxWithoutSkates;
    bool isOnSkates;
    int drops;

    public static ListView<ClothingSpot> AllClothingSpots => new(Live);

    [Reported] public Item? CurrentClothingObject { get => field.OrNull(); private set; }

    static List<ClothingSpot> Live => Game.State<List<ClothingSpot>>();

    Character Wearer => field ??= Node.GetInParents<Character>()!;

    CollisionArea GroundBox => Wearer.WorldCollisionDetector.GroundCollisionBox!;

    /// <summary>What does not fit a sleeper stays on the blanket.</summary>
    public bool Notices(Clothing clothes) => !Wearer.Sleep.IsAsleep || Accepts(clothes);

    public bool Accepts(Clothing clothes) => CanRecieveClothes && Fits(clothes);

    public bool ShouldApplyClothingAnimations(Clothing clothes) =>
        DontRenderTag == ClothesTagEnum.None || DontRenderTag != clothes.ClothesTag;

    /// <summary>Changes into these clothes with a puff and, unless asleep, a smile. The old ones fall to the ground.</summary>
    public void PutOn(Item clothes)
    {
        if (CurrentClothingObject is null)
            ErrorHandlingUtils.SendDiagnosticsEvent("Naked character",
                $"{Node.Path} has no CurrentClothingObject\nCharacter scene: {Wearer.MySaveState.CurrentScene}");

        var solesWere = GroundBox.BoxTestRect.Min.Y;
        clothes.AttachTo(Node);
        Wear(clothes);
        if (Wearer is { Pose: LegAnimator.LegStateEnum.Standing, IsInTheAir: false, HeldBy: null })
            Wearer.Node.Y += solesWere - GroundBox.BoxTestRect.Min.Y;

        Wearer.Reactions.Feel(FaceExpressionEnum.Happy, SecondsPleased);
        Makeover.Show(OnChangeParticles, Node);
        Makeover.PlayChangeSound(Node);
    }

    /// <summary>Turns the worn clothes into another outfit. Only for passers-by, since a save would not know of it.</summary>
    public void ShowOutfit(CharacterFeatureClothesAsset outfit)
    {
        CurrentClothingObject?.ClothingComponent.Outfit = outfit;
        Show();
    }

    /// <summary>Puts on new clothes without any show: those of the look if they fit, else the usual ones.</summary>
    public Item? SpawnDefaultClothes()
    {
        if (!CanRecieveClothes) return null;

        var clothes = Wearer.PartHelper.ClothesOfTheLook?.TemplateReference.SpawnUnique(Node.Position2D).Need<Item>();
        if (clothes is null) return null;

        clothes.StartWrappedTemplateReference = null;
        clothes.ClothingComponent.IsWorn = true;
        clothes.AttachTo(Node);
        return clothes;
    }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Node.GetInParents<Character>() is null) complain($"{Node.Name} must be a part of a character.");
        if (CanRecieveClothes && ClothingArea is null) complain($"{Node.Path} clothing spot is missing it's clothing area!");
    }

    protected override void Created()
    {
        base.Created();
        groundBoxWithoutSkates = GroundBox.BoxTestRect;
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        if (CanRecieveClothes) Live.Add(this);
        DepthSorting.OnAttachPost += OnAttached;
        DepthSorting.OnDetachPre += OnLeaving;
        Wearer.PartHelper.OnAgeChanged += OnGrown;
        Wearer.PartHelper.OnApplied += Show;
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Live.Remove(this);
        DepthSorting.OnAttachPost -= OnAttached;
        DepthSorting.OnDetachPre -= OnLeaving;
        Wearer.PartHelper.OnAgeChanged -= OnGrown;
        Wearer.PartHelper.OnApplied -= Show;
    }

    bool Fits(Clothing clothes) => clothes.Outfit?.Fits(Wearer.Age) == true;

    void OnAttached(ComponentContainer thing)
    {
        if (thing is Item { ClothingComponent.Enabled: true } clothes && clothes != CurrentClothingObject) Wear(clothes);
    }

    void OnLeaving(ComponentContainer thing)
    {
        if (thing is not Item clothes) return;

        clothes.ClothingComponent.IsWorn = false;
        if (clothes == CurrentClothingObject) CurrentClothingObject = null;
    }

    void OnGrown()
    {
        groundBoxWithoutSkates = GroundBox.BoxTestRect;
        isOnSkates = false;
        if (CurrentClothingObject is not { } clothes || Fits(clothes.ClothingComponent)) return;

        DropClothes(clothes);
        SpawnDefaultClothes();
    }

    void Wear(Item clothes)
    {
        if (CurrentClothingObject is { } old) DropClothes(old);

        CurrentClothingObject = clothes;
        clothes.ClothingComponent.IsWorn = true;
        clothes.SetContainerEnabled(false);
        clothes.Node.Active = false;
        clothes.Node.LocalXY = Vector2.Zero;
        clothes.Node.LocalAngle = 0f;
        Show();
        if (clothes.ClothingComponent.Outfit is { } outfit) Wearer.NoteRestyled(new() { ClothingID = outfit.FeatureId });
    }

    void Show()
    {
        if (CurrentClothingObject?.ClothingComponent is not { } clothes) return;

        Wearer.PartHelper.SetClothes(ShouldApplyClothingAnimations(clothes) ? clothes.Outfit : null, HasArms);
        PutOnSkates(clothes.ClothesTag == ClothesTagEnum.IceSkates);
        Restack();
    }

    // The ground box follows from what is worn, so that a load gives the same height as dressing did.
    void PutOnSkates(bool on)
    {
        if (isOnSkates == on) return;

        isOnSkates = on;
        var shift = new Vector2(0f, on ? -SkateHeight : 0f);
        GroundBox.BoxTestRect = groundBoxWithoutSkates.MovedBy(shift);
        DepthSorting.Sort(); // By the soles of the skates.
    }

    void DropClothes(Item clothes)
    {
        clothes.Node.Active = true;
        clothes.PublicStart();
        clothes.SetContainerEnabled(true);
        clothes.Detach();
        clothes.Node.Angle = 0f;
        DropAtFeet(clothes);
    }

    /// <summary>Lets clothes fall beside the wearer.</summary>
    public void DropAtFeet(Item clothes)
    {
        var x = Node.X + DropPlaces[drops++ % DropPlaces.Length];
        clothes.Node.Position2D = new(x, HeightBeforeFeet());
        clothes.LetFall();
    }

    // Not beyond the front of what the wearer stands on, or an actor's clothes would fall off the stage.
    float HeightBeforeFeet()
    {
        var height = GroundBox.GetBottomWorldPoint().Y - DropBelowFeet;
        foreach (var ground in WorldSurface.WorldColliders)
            if (ground.Bears(Wearer)) height = MathF.Max(height, ground.Collider.Bounds.Min.Y + JustInside);
        return height;
    }
}
