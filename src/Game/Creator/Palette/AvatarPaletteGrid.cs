namespace Quarn.Creator;

/// <summary>The cells of the palette: only as many as its window shows. They go round the list as it scrolls.</summary>
public sealed class AvatarPaletteGrid : Component, ILateUpdate
{
    const float ColumnPadding = 0.19f, RowPadding = 0.24f, ContainerPadding = 0.18f;

    const int LeastColumns = 2, MostColumns = 4, ColorColumns = 5;

    /// <summary>The least height of a cell, in widths, and how far one is stretched to fill the panel.</summary>
    const float LeastShape = 0.68f, MostStretched = 1.12f;

    /// <summary>To dress a whole page of figures, or to make a page of hats, takes longer than a step has.</summary>
    const int MostShownInAStep = 2;

    [Authored] public VornScrollView PaletteScrollView = null!;
    [Authored] public Template PalettePreviewButtonTemplate = null!, PaletteColorButtonTemplate = null!;

    readonly List<AvatarPaletteButton> previewButtons = [], colorButtons = [];
    List<AvatarPaletteButton> cells = [];
    AvatarMenuGroup group = null!;
    Vector2 window, cellSize;
    int itemsPerRow = 1, cellCount;

    public List<AvatarPaletteItem> Items { get; private set; } = [];

    // After the list has moved, and before views are laid out and masked.
    protected override int StepOrder => StepOrders.UiLayout - 1;

    VornView PaletteItemsContainer => PaletteScrollView.GetContentView();

    float RowHeight => cellSize.Y + RowPadding;

    float ColumnWidth => (PaletteItemsContainer.Size.X - ContainerPadding) / itemsPerRow;

    float CellWidth => ColumnWidth - ColumnPadding;

    public void AdaptToScreenSize(Vector2 size)
    {
        PaletteScrollView.Size = size;
        PaletteItemsContainer.Node.LocalScaleXY = new(size.X / PaletteItemsContainer.Size.X);
        window = size / PaletteItemsContainer.Node.LocalScaleXY;
    }

    /// <param name="shape">The height of a cell, in widths. Where all fit, it is changed to fill the panel.</param>
    public void ShowPreviews(List<AvatarPaletteItem> items, AvatarMenuGroup ofGroup, float shape)
    {
        // The fewer columns, the larger the cells.
        itemsPerRow = LeastColumns;
        while (itemsPerRow < MostColumns && HeightToFill(items.Count) < CellWidth * LeastShape) itemsPerRow++;

        var (usual, toFill) = (CellWidth * shape, HeightToFill(items.Count));
        var height = itemsPerRow == MostColumns ? MathF.Max(usual, toFill) : toFill;
        Show(items, ofGroup, previewButtons, new(CellWidth, MathF.Min(height, usual * MostStretched)));
    }

    public void ShowColors(List<AvatarPaletteItem> items, AvatarMenuGroup ofGroup)
    {
        itemsPerRow = ColorColumns;
        Show(items, ofGroup, colorButtons, PaletteColorButtonTemplate.Root.Need<CollisionArea>().GetLocalSize());
    }

    public void Clear()
    {
        foreach (var cell in cells) cell.CleanUp();
    }

    /// <summary>The character has changed.</summary>
    public void OnMannequinChanged()
    {
        foreach (var cell in cells)
            if (cell.Index is not null) cell.OnMannequinChanged();
    }

    public void LateUpdate(float dt)
    {
        var top = PaletteItemsContainer.GetUIPosition().Y / PaletteItemsContainer.Node.LocalScaleXY.Y - ContainerPadding;
        var first = Math.Max(0, (int)MathF.Floor(top / RowHeight)) * itemsPerRow;
        var last = Math.Min(first + cellCount, Items.Count);
        for (var (index, shown) = (first, 0); index < last && shown < MostShownInAStep; index++)
        {
            var cell = CellOf(index);
            if (cell.Index == index) continue;

            ShowIn(cell, index);
            shown++;
        }
    }

    void Show(List<AvatarPaletteItem> items, AvatarMenuGroup ofGroup, List<AvatarPaletteButton> buttons, Vector2 size)
    {
        Clear();
        Items = items;
        group = ofGroup;
        cells = buttons;
        cellSize = size;
        cellCount = ((int)MathF.Ceiling(window.Y / RowHeight) + 1) * itemsPerRow;
        var height = RowHeight * RowsFor(items.Count) + 2f * ContainerPadding;
        PaletteItemsContainer.Size = PaletteItemsContainer.Size with { Y = height };
        PaletteScrollView.ResetScroll();
    }

    float HeightToFill(int count) => (window.Y - 2f * ContainerPadding) / RowsFor(count) - RowPadding;

    int RowsFor(int count) => (count + itemsPerRow - 1) / itemsPerRow;

    AvatarPaletteButton CellOf(int index)
    {
        var place = index % cellCount;
        var template = cells == colorButtons ? PaletteColorButtonTemplate : PalettePreviewButtonTemplate;
        while (cells.Count <= place) cells.Add(template.Instantiate(PaletteItemsContainer.Node).Need<AvatarPaletteButton>());
        return cells[place];
    }

    void ShowIn(AvatarPaletteButton cell, int index)
    {
        var column = index % itemsPerRow - (itemsPerRow - 1) / 2f;
        cell.SetSize(cellSize);
        cell.SetUIPosition(new(column * ColumnWidth, -ContainerPadding - index / itemsPerRow * RowHeight));
        cell.SetItem(Items[index], index, group);
    }
}
