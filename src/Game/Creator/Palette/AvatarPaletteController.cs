/*
 * Fills the grid with one list of palette items at a time, and slides the panel in and out
 * sideways. TransitionToCategory picks the items and keeps its arguments in listed, from which a
 * new screen size or a change of the draft builds the list again. Listing, and a change while
 * something is listed, both end in UpdateColorSlider, which divides the height between grid and
 * slider. Initialize has to come before Show, which returns the panel to the position recorded
 * there.
 */
namespace Quarn.Creator;

/// <summary>The panel of choices: the ages, the features of a category, or its colours with a slider under them.</summary>
public sealed class AvatarPaletteController : Component
{
    const float SideMargins = 0.28f, Rim = 0.4f, MostWidth = 10.4f;
    const float SliderSeconds = 0.2f;

    /// <summary>A cell's height divided by its width. Cells for whole bodies are taller.</summary>
    const float FeatureShape = 1f, BodyShape = 1.3f;

    /// <summary>
    /// Paired by position with AgeSigns, so both must keep the same order. Zip stops at the shorter
    /// list: with three signs, Old would get no cell.
    /// </summary>
    static readonly AgeSetting[] Ages = [AgeSetting.Baby, AgeSetting.Kid, AgeSetting.Adult, AgeSetting.Old];

    [Authored] public VornView View = null!;
    [Authored] public AvatarPaletteGrid Grid = null!;
    [Authored] public AvatarColorSliderController ColorSlider = null!;
    [Authored] public Drawing ResetSign = null!;

    /// <summary>One for each age, from the youngest.</summary>
    [Authored] public List<Drawing> AgeSigns = [];

    (AvatarFeatureCategory Category, AvatarMenuGroup Group, bool IsColorPicker, bool IsForBaby)? listed;
    float shownX;
    bool isColorSliderShown;

    public float Width => View.Size.X;

    static AvatarDraft Draft => AvatarInterfaceManager.Instance.Draft;

    float HiddenX => Width + 1f;

    public void Initialize()
    {
        // Read before the view is moved away, or the hidden position would be taken for the
        // resting one.
        shownX = View.GetUIPosition().X;
        View.SetUIPositionX(HiddenX);
        Draft.OnChanged += OnMannequinChanged;
        ColorSlider.Node.Active = false;
        Node.Active = false;
    }

    public void AdaptToScreenSize()
    {
        // Half the screen less the margin, up to a limit: a screen 20 wide gives 9.72, one 24 wide
        // gives 10.4 instead of 11.72.
        View.Size = View.Size with { X = MathF.Min(AvatarInterfaceManager.ScreenWorldRect.Width / 2f - SideMargins, MostWidth) };
        Grid.AdaptToScreenSize(View.Size - new Vector2(Rim));
        isColorSliderShown = false; // The list has its whole height again.
        if (listed is var (category, group, isColorPicker, _)) TransitionToCategory(category, group, isColorPicker);
    }

    public void Show(float seconds)
    {
        Node.Active = true;
        View.DOMoveX(shownX, seconds).With(Ease.BackOut);
    }

    public void Hide(float seconds) => View.DOMoveX(HiddenX, seconds).Then(() =>
    {
        // Clearing waits for the end of the slide, so the cells keep their pictures while the
        // panel is still moving out.
        Grid.Clear();
        Node.Active = false;
    });

    public void TransitionToCategory(AvatarFeatureCategory category, AvatarMenuGroup group, bool isColorPicker)
    {
        // Set before UpdateColorSlider, which reads it. The last value records whether this list
        // was made for a baby, for OnMannequinChanged to compare.
        listed = (category, group, isColorPicker, Draft.FrontFeatureSet.Age == AgeSetting.Baby);
        if (isColorPicker) Grid.ShowColors(ListColors(category), group);
        else if (category.IsBodyType) Grid.ShowPreviews(ListBodyTypes(), group, BodyShape);
        else Grid.ShowPreviews(ListFeatures(category), group, category.IsClothes ? BodyShape : FeatureShape);
        UpdateColorSlider();
    }

    static List<AvatarPaletteItem> ListColors(AvatarFeatureCategory category) =>
    [
        .. AvatarColorSwatchHub.GetSharedInstance().Items
            .Where(swatch => swatch.Category == category.ColorCategory)
            .Select(swatch => new AvatarPaletteColorItem(Draft, swatch)),
    ];

    List<AvatarPaletteItem> ListBodyTypes() =>
        [.. Ages.Zip(AgeSigns, (age, sign) => new AvatarPaletteBodyTypeItem(Draft, age, sign))];

    List<AvatarPaletteItem> ListFeatures(AvatarFeatureCategory category)
    {
        List<AvatarPaletteItem> items = [];
        if (category.CanReset) items.Add(new AvatarPaletteResetItem(Draft, category.FeatureCategories, ResetSign));
        foreach (var feature in category.GetFeatures(Draft.FrontFeatureSet.Age))
            items.Add(feature.Category switch
            {
                var part when part.IsLimb() => new AvatarPaletteLimbsFeatureItem(Draft, feature),
                var part when part.IsAccessory() => new AvatarPaletteAccessoryItem(Draft, feature),
                _ => new AvatarPaletteFeatureItem(Draft, feature),
            });
        return items;
    }

    void OnMannequinChanged(AvatarFeatureSet avatar)
    {
        if (listed is not var (category, group, isColorPicker, isForBaby)) return;

        // Only a step into or out of Baby builds the list again: Baby to Kid does, Kid to Old just
        // refreshes the cells. The list of ages is the same for everyone.
        if (!category.IsBodyType && isForBaby != (avatar.Age == AgeSetting.Baby))
            TransitionToCategory(category, group, isColorPicker);
        Grid.OnMannequinChanged();
        UpdateColorSlider();
    }

    // The slider is there while a chosen swatch is, and the list makes room for it.
    void UpdateColorSlider()
    {
        var selection = listed is { IsColorPicker: true, Category.ColorCategory: var colors }
            ? Draft.FrontFeatureSet.GetSelectedColorByCategory(colors)
            : null;
        // Runs on every change, so the slider follows another swatch or shade. The resizing below
        // runs only when the slider appears or goes.
        if (selection is { } chosen) ColorSlider.Show(chosen);
        if (isColorSliderShown == selection.HasValue) return;

        if (selection.HasValue) ShowColorSlider();
        else HideColorSlider();
    }

    void ShowColorSlider()
    {
        isColorSliderShown = true;
        ColorSlider.Node.Active = true;
        // Only the scroll view shrinks. The grid still counts its cells for the full height, so
        // there are enough when the slider goes.
        Grid.PaletteScrollView.DOResizeY(View.Size.Y - Rim - ColorSlider.Height, SliderSeconds).With(Ease.BackOut);
    }

    void HideColorSlider()
    {
        isColorSliderShown = false;
        ColorSlider.Node.Active = false;
        Grid.PaletteScrollView.DOResizeY(View.Size.Y - Rim, SliderSeconds).With(Ease.QuadOut);
    }
}
