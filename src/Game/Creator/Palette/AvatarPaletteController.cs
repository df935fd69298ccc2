namespace Quarn.Creator;

/// <summary>The panel of choices. Only the rows in its window have buttons, which are used again as it scrolls.</summary>
public sealed class AvatarPaletteController : Component, ILateUpdate
{
    const float SideMargins = 0.28f, Rim = 0.4f, MostWidth = 10.4f;
    const float RowPadding = 0.24f, ContainerPadding = 0.18f;
    const float SliderSeconds = 0.2f;
    const int BodyTypeColumns = 2, FeatureColumns = 3, ColorColumns = 5;

    static readonly AgeSetting[] Ages = [AgeSetting.Baby, AgeSetting.Kid, AgeSetting.Adult, AgeSetting.Old];

    [Authored] public VornView View = null!;
    [Authored] public VornScrollView PaletteScrollView = null!;
    [Authored] public AvatarColorSliderController ColorSlider = null!;
    [Authored] public Template PaletteBodyTypeButtonTemplate = null!, PalettePreviewButtonTemplate = null!;
    [Authored] public Template PaletteClothesButtonTemplate = null!, PaletteColorButtonTemplate = null!;
    [Authored] public Drawing ResetSign = null!;

    /// <summary>One for each age, from the youngest.</summary>
    [Authored] public List<Drawing> AgeSigns = [];

    /// <summary>They keep their distance from the panel's left edge, whatever its width.</summary>
    [Authored] public List<VornView> AuxillaryButtons = [];

    readonly Dictionary<Template, Stack<AvatarPaletteButton>> idleButtons = [];
    readonly List<AvatarPaletteButton?> buttons = []; // For each item; null outside the window.
    List<AvatarPaletteItem> paletteItems = [];
    (AvatarFeatureCategory Category, AvatarMenuGroup Group, bool IsColorPicker, bool IsForBaby)? listed;
    Template buttonTemplate = null!;
    int itemsPerRow;
    float rowHeight;
    float shownX;
    bool isColorSliderShown;

    public float Width => View.Size.X;

    public IReadOnlyList<AvatarPaletteItem> Items => paletteItems;

    // After the list has moved, and before views are laid out and masked.
    protected override int StepOrder => StepOrders.UiLayout - 1;

    static AvatarDraft Draft => AvatarInterfaceManager.Instance.Draft;

    VornView PaletteItemsContainer => PaletteScrollView.GetContentView();

    float HiddenX => Width + 1f;

    public void AdaptToScreenSize()
    {
        View.Size = View.Size with { X = MathF.Min(AvatarInterfaceManager.ScreenWorldRect.Width / 2f - SideMargins, MostWidth) };
        PaletteScrollView.Size = View.Size - new Vector2(Rim);
        PaletteItemsContainer.Node.LocalScaleXY = new(PaletteScrollView.Size.X / PaletteItemsContainer.Size.X);
        foreach (var button in AuxillaryButtons) button.SetUIPositionX(button.GetUIPosition().X - Width);
        shownX = View.GetUIPosition().X;
        View.SetUIPositionX(HiddenX);
        Draft.OnChanged += OnMannequinChanged;
        ColorSlider.Node.Active = false;
        Node.Active = false;
    }

    public void Show(float seconds)
    {
        Node.Active = true;
        View.DOMoveX(shownX, seconds).With(Ease.BackOut);
    }

    public void Hide(float seconds) => View.DOMoveX(HiddenX, seconds).Then(() =>
    {
        PutAllButtonsAway();
        Node.Active = false;
    });

    public void TransitionToCategory(AvatarFeatureCategory category, AvatarMenuGroup group, bool isColorPicker)
    {
        PutAllButtonsAway();
        listed = (category, group, isColorPicker, Draft.FrontFeatureSet.Age == AgeSetting.Baby);
        (paletteItems, buttonTemplate, itemsPerRow) =
            isColorPicker ? (ListColors(category), PaletteColorButtonTemplate, ColorColumns)
            : category.IsBodyType ? (ListBodyTypes(), PaletteBodyTypeButtonTemplate, BodyTypeColumns)
            : category.IsClothes ? (ListFeatures(category), PaletteClothesButtonTemplate, FeatureColumns)
            : (ListFeatures(category), PalettePreviewButtonTemplate, FeatureColumns);
        buttons.Clear();
        buttons.AddRange(new AvatarPaletteButton?[paletteItems.Count]);

        // The four ages fill the panel, whatever its shape.
        var rowCount = (paletteItems.Count + itemsPerRow - 1) / itemsPerRow;
        rowHeight = buttonTemplate == PaletteBodyTypeButtonTemplate
            ? ((View.Size.Y - Rim) / PaletteItemsContainer.Node.LocalScaleXY.Y - 2f * ContainerPadding) / rowCount
            : buttonTemplate.Root.Need<CollisionArea>().GetHeight() + RowPadding;
        PaletteItemsContainer.Size = PaletteItemsContainer.Size with { Y = rowHeight * rowCount + 2f * ContainerPadding };
        PaletteScrollView.ResetScroll();
        UpdateColorSlider();
    }

    public void LateUpdate(float dt)
    {
        var rows = DetermineRowVisibility();
        for (var index = 0; index < buttons.Count; index++)
            if (!IsInWindow(index)) PutButtonAway(index);

        // One row in a step, for a whole page of hats takes longer to make than a frame lasts.
        for (var (index, brought) = (0, 0); index < buttons.Count && brought < itemsPerRow; index++)
        {
            if (!IsInWindow(index) || buttons[index] is not null) continue;

            buttons[index] = BringButton(index);
            brought++;
        }

        bool IsInWindow(int index) => rows.Contains(index / itemsPerRow);
    }

    IndexRange DetermineRowVisibility()
    {
        var scale = PaletteItemsContainer.Node.LocalScaleXY.Y;
        var top = PaletteItemsContainer.GetUIPosition().Y / scale - ContainerPadding;
        return new((int)MathF.Floor(top / rowHeight), (int)MathF.Floor((top + PaletteScrollView.Size.Y / scale) / rowHeight));
    }

    List<AvatarPaletteItem> ListBodyTypes() =>
        [.. Ages.Zip(AgeSigns, (age, sign) => new AvatarPaletteBodyTypeItem(Draft, age, sign))];

    static List<AvatarPaletteItem> ListColors(AvatarFeatureCategory category) => [.. AvatarColorSwatchHub.GetSharedInstance().Items
        .Where(swatch => swatch.Category == category.ColorCategory).Select(swatch => new AvatarPaletteColorItem(Draft, swatch))];

    List<AvatarPaletteItem> ListFeatures(AvatarFeatureCategory category)
    {
        List<AvatarPaletteItem> items = [];
        if (category.CanReset) items.Add(new AvatarPaletteResetItem(Draft, category.FeatureCategories, ResetSign));
        foreach (var feature in category.GetFeatures(Draft.FrontFeatureSet.Age))
            items.Add(feature.Category.IsLimb()
                ? new AvatarPaletteLimbsFeatureItem(Draft, feature)
                : new AvatarPaletteFeatureItem(Draft, feature));
        return items;
    }

    void OnMannequinChanged(AvatarFeatureSet avatar)
    {
        if (listed is not var (category, group, isColorPicker, isForBaby)) return;

        if (!category.IsBodyType && isForBaby != (avatar.Age == AgeSetting.Baby))
            TransitionToCategory(category, group, isColorPicker);
        foreach (var button in buttons) button?.OnMannequinChanged();
        UpdateColorSlider();
    }

    // The slider is there while a chosen swatch is, and the list makes room for it.
    void UpdateColorSlider()
    {
        var selection = listed is { IsColorPicker: true, Category.ColorCategory: var colors }
            ? Draft.FrontFeatureSet.GetSelectedColorByCategory(colors)
            : null;
        if (selection is { } chosen) ColorSlider.Show(chosen);
        if (isColorSliderShown == selection.HasValue) return;

        if (selection.HasValue) ShowColorSlider();
        else HideColorSlider();
    }

    void ShowColorSlider()
    {
        isColorSliderShown = ColorSlider.Node.Active = true;
        PaletteScrollView.DOResizeY(View.Size.Y - Rim - ColorSlider.Height, SliderSeconds).With(Ease.BackOut);
    }

    void HideColorSlider()
    {
        isColorSliderShown = ColorSlider.Node.Active = false;
        PaletteScrollView.DOResizeY(View.Size.Y - Rim, SliderSeconds).With(Ease.QuadOut);
    }

    AvatarPaletteButton BringButton(int index)
    {
        var idle = idleButtons.GetValueOrDefault(buttonTemplate) ?? (idleButtons[buttonTemplate] = []);
        if (!idle.TryPop(out var button))
            button = buttonTemplate.Instantiate(PaletteItemsContainer.Node).Need<AvatarPaletteButton>();
        button.Node.Active = true;
        button.SetHeight(rowHeight - RowPadding);

        var columnWidth = (PaletteItemsContainer.Size.X - ContainerPadding) / itemsPerRow;
        var column = index % itemsPerRow - (itemsPerRow - 1) / 2f;
        button.SetUIPosition(new(column * columnWidth, -ContainerPadding - index / itemsPerRow * rowHeight));
        button.SetItem(paletteItems[index], index, listed!.Value.Group);
        return button;
    }

    void PutButtonAway(int index)
    {
        if (buttons[index] is not { } button) return;

        button.CleanUp();
        button.Node.Active = false;
        idleButtons[buttonTemplate].Push(button);
        buttons[index] = null;
    }

    void PutAllButtonsAway()
    {
        for (var index = 0; index < buttons.Count; index++) PutButtonAway(index);
    }

    readonly record struct IndexRange(int Start, int End)
    {
        public bool Contains(int index) => index >= Start && index <= End;
    }
}
