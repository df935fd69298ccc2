namespace Quarn.Objects;

// The item's authored fields. Every item has every part; a part does nothing until content enables it.
public partial class Item
{
    /// <summary>The angle that the item turns to while it is dragged.</summary>
    [Authored] public float TouchRotation;

    /// <summary>The angle at which the item stands on a shelf, as a plate does; 0 for none.</summary>
    [Authored] public float OnShelfRotation;

    /// <summary>False for chairs and tables, which on a wall shelf would reach through the ceiling.</summary>
    [Authored] public bool GoesOntoShelves = true;

    /// <summary>The item is turned upside down when it is loaded.</summary>
    [Authored] public bool GoUpsideDown;

    /// <summary>The item can leave its place even though no character can hold, wear or pack it.</summary>
    [Authored] public bool ForceTransferableBetweenLocations;

    [Authored] public bool Wrappable = true;

    /// <summary>An animal, tame or wild. It is no rubbish, and stays out of the heat, the cold and the wash.</summary>
    [Authored] public bool IsAlive;

    /// <summary>The present that the item starts wrapped in.</summary>
    [Authored] public Template? StartWrappedTemplateReference;

    // Whether the item's parts also work when the character that holds it is moved, held or let go.
    [Authored] public bool DoOnMoveInCharacterHands;
    [Authored] public bool DoOnHoldInCharacterHands;
    [Authored] public bool DoOnReleaseInCharacterHands;

    [Authored] public AttachableComponent Attachable = new();
    [Authored] public TappableObject Tappable = new();
    [Authored] public StatelessTappableObject StatelessTappable = new();
    [Authored] public StepTappableObject StepTappable = new();
    [Authored] public RandomizeFrame RandomizeFrameComponent = new();

    /// <summary>Shines while <see cref="Tappable"/> is on.</summary>
    [Authored] public LightSource? LightComponent;

    /// <summary>Played when the item is lifted, instead of its material's sound.</summary>
    [Authored] public PlayRandomClip OnTouchSound = new();

    [Authored] public PlaySoundLoop OnHoldSound = new();
    [Authored] public PlayRandomClip OnReleaseSound = new();
    [Authored] public PlayRandomClip OnHitSurfaceSound = new();

    [Authored] public TrashableComponent Trashable = new();
    [Authored] public Combineable Combine = new();
    [Authored] public Cookable CookableComponent = new();
    [Authored] public LiquidContainer LiquidHolder = new();
    [Authored] public ObjectSpawner SpawnerComponent = new();
    [Authored] public Clothing ClothingComponent = new();
    [Authored] public HairDyer HairDyeComponent = new();
    [Authored] public Wrapping WrappingComponent = new();
    [Authored] public WrappingTrashCounter TrashCounter = new();
    [Authored] public StainProducer StainProducer = new();
    [Authored] public StainRemover StainRemover = new();
    [Authored] public MassTapper DiggerComponent = new();
    [Authored] public SeedComponent Seed = new();

    public override bool IsSavedState(string field) =>
        base.IsSavedState(field) || field is nameof(GoUpsideDown) || ItemPartRecords.Keeps(field);
}
