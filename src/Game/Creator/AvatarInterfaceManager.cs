/*
 * Runs the character creator as two states: opening a slot loads its character into the draft and
 * shows the customization screen, and going back stores the draft and returns to the slots, or
 * leaves the scene if the slots are showing. Start sets up the palette, stage, category list and
 * slots before it may open a character. IsTransitioning holds off going back and resizing while
 * the screens change. SaveChanges is shared by the way back, deletion and the app coming to rest.
 */
namespace Quarn.Creator;

public enum InterfaceState { Slots = 0, Customization = 1 }

/// <summary>The root of the character creator: its two screens, the way between them, and saving.</summary>
public sealed class AvatarInterfaceManager : Component, IUpdate, IVornButtonListener
{
    [Authored] public AvatarDefaults Defaults = null!;
    [Authored] public ResourcePackageCharacterCreatorUI Sounds = null!;
    [Authored] public VornView RootView = null!;
    [Authored] public MannequinPool MannequinPool = null!;
    [Authored] public AvatarItemCache ItemCache = null!;
    [Authored] public AvatarStage Stage = null!;
    [Authored] public AvatarPaletteController PaletteController = null!;
    [Authored] public AvatarCategoryListController CategoryListController = null!;
    [Authored] public AvatarSlotsView SlotsView = null!;
    [Authored] public AvatarFloopleField FloopleBackground = null!;
    [Authored] public AvatarRandomizationButton RandomizationButton = null!;

    /// <summary>Each leads from the figure to the slots, and from the slots to the studio.</summary>
    [Authored] public List<VornButton> BackButtons = [];

    /// <summary>
    /// The width that the layout was last fitted to; 0 until Start calls AdaptToScreenSize.
    /// </summary>
    float screenWidth;

    public static AvatarInterfaceManager Instance => OnePerScene<AvatarInterfaceManager>.Find()!;

    /// <summary>A character was opened during the latest visit to the creator.</summary>
    public static bool HasMadeChangesToCharacters => Game.State<LatestVisit>().HasOpenedCharacter;

    /// <summary>The whole screen, in the world.</summary>
    public static Rect ScreenWorldRect => Game.MainCamera!.WorldRect;

    public AvatarDraft Draft => field ??= new(Defaults);

    public AvatarSlotsController SlotsController => field ??= new();

    public AvatarMannequin Mannequin => Stage.Mannequin;

    [Reported] public InterfaceState State { get; private set; }

    /// <summary>The screens are changing, and take no touches.</summary>
    [Reported]
    public bool IsTransitioning
    {
        get => RootView.RejectsAllTouches;
        set => RootView.RejectsAllTouches = value;
    }

    [Reported] public AvatarFeatureCategory? CurrentCategory { get; private set; }

    [Reported] public bool IsCurrentlyInColorPicker { get; private set; }

    static AvatarSerializationManager Avatars => AvatarSerializationManager.GetSharedInstance();

    CreatorToolsEventTracker Tracker => Node.Need<CreatorToolsEventTracker>();

    public void TransitionToCustomizationScreen(int slot, bool mayPuff = true)
    {
        // A second request while the screens change, or from the customization screen, stops here
        // before it can replace the draft.
        if (State != InterfaceState.Slots || IsTransitioning) return;

        State = InterfaceState.Customization;
        Game.State<LatestVisit>().HasOpenedCharacter = true;
        Draft.LoadCharacterForEditing(SlotsController.CharacterID(slot));

        var first = CategoryListController.CategoryMenu.Groups[0];
        TransitionToCategory(first.Nodes[0].Category, first, goToColorPicker: false, silent: true);
        // Loading marks the draft as changed only when nothing was stored for the slot, so the
        // puff is for a new character.
        Run(AvatarInterfaceTransitionDriver.TransitionToCustomization(this, slot, puffs: mayPuff && Draft.IsFeatureSetChanged));
    }

    public void TransitionToCategory(AvatarFeatureCategory category, AvatarMenuGroup group, bool goToColorPicker, bool silent)
    {
        // CurrentCategory starts as null, so the first call gets through; a later one for what is
        // already open changes nothing and makes no sound.
        if (category == CurrentCategory && goToColorPicker == IsCurrentlyInColorPicker) return;

        CurrentCategory = category;
        IsCurrentlyInColorPicker = goToColorPicker;
        PaletteController.TransitionToCategory(category, group, goToColorPicker);
        var opensDrawer = CategoryListController.Select(category, goToColorPicker);
        // The palette and the list have switched by now; a silent call skips just the dice and the
        // sound.
        if (silent) return;

        ShowDiceIfOffered();
        AudioManager.Play(opensDrawer ? Sounds.SFX_SubCategoryOpen : Sounds.SFX_ButtonCategoryPress);
    }

    /// <summary>
    /// The state is tested first, because CurrentCategory is null until a character has been
    /// opened.
    /// </summary>
    public void ShowDiceIfOffered() => RandomizationButton.SetShown(
        State == InterfaceState.Customization && !IsCurrentlyInColorPicker && CurrentCategory!.ShouldShowRandomizationButton);

    public void DeleteAvatar(IDcomponent characterID)
    {
        if (!Avatars.HasSaveDataForCharacter(characterID)) return;

        Avatars.ClearAvatarData(characterID);
        Tracker.TrackDeleteCharacterEvent(characterID);
        SaveChanges();
    }

    public void ButtonTapped(VornButton button) => GoBack();

    public void Update(float dt)
    {
        if (World.Input.WentDown(Key.Escape)) GoBack();
        // A resize during a transition is not lost: screenWidth keeps the old value, so the first
        // Update after the transition still sees the difference.
        if (World.Screen.Width != screenWidth && !IsTransitioning) AdaptToScreenSize();
    }

    protected override void Start()
    {
        // Must come before the automatic opening at the end of Start, which sets the flag to true
        // again.
        Game.State<LatestVisit>().HasOpenedCharacter = false;
        RootView.RelayoutRecursively();
        PaletteController.Initialize();
        Stage.Initialize();
        CategoryListController.PopulateCategoryList();
        SlotsView.Initialize(SlotsController);
        AdaptToScreenSize();
        foreach (var button in BackButtons) button.AddListener(this);

        if (SlotsController.AreAllEmpty) TransitionToCustomizationScreen(slot: 0, mayPuff: false);
    }

    protected override void TurnedOn() => World.App.CameToRest += SaveChanges;

    protected override void TurnedOff() => World.App.CameToRest -= SaveChanges;

    void AdaptToScreenSize()
    {
        screenWidth = World.Screen.Width;
        PaletteController.AdaptToScreenSize();
        // The stage gets the width that the palette leaves, so the palette has to adapt first.
        Stage.AdaptToScreenSize(ScreenWorldRect.Width - PaletteController.Width, isOpen: State == InterfaceState.Customization);
        CategoryListController.AdaptToScreenSize();
        SlotsView.AdaptToScreenSize();
    }

    void GoBack()
    {
        if (IsTransitioning || LoadingManager.LockGuiInteractions) return;

        AudioManager.Play(Sounds.SFX_ButtonBack);
        if (State == InterfaceState.Slots) ExitCharacterCreator();
        else TransitionToCharacterSlots();
    }

    static void ExitCharacterCreator() => SceneExit.LeaveFor(UserCreatedCharacterReferences.SceneTitle);

    void TransitionToCharacterSlots()
    {
        State = InterfaceState.Slots;
        SaveChanges();
        Run(AvatarInterfaceTransitionDriver.TransitionToSlots(this, SlotsController.SlotOf(Draft.FrontFeatureSet.CharacterID)));
    }

    void SaveChanges()
    {
        // Has to precede SaveCustomizationChanges, which clears IsFeatureSetChanged; in the other
        // order no save would be reported.
        if (Draft.IsFeatureSetChanged) Tracker.TrackSaveCharacterEvent(Draft.FrontFeatureSet);
        Draft.SaveCustomizationChanges();
        OvraSerialization.Instance.SaveOutsidePlaces();
    }

    /// <summary>
    /// Kept in the game's state and not in the component, so HasMadeChangesToCharacters can be read
    /// without an Instance.
    /// </summary>
    sealed class LatestVisit
    {
        public bool HasOpenedCharacter;
    }
}
