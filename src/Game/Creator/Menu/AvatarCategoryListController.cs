/*
 * Builds the bar as a tree of entries, with one drawer for each menu group and buttons or further
 * drawers inside. PopulateCategoryList has to run once before Show, which glides to the height
 * recorded there. Select tells every group about the choice, even after one has answered, because
 * the others must close and lose their highlight. Update lays the whole bar out anew in each step,
 * so an opening drawer only has to change its Width.
 */
namespace Quarn.Creator;

/// <summary>The bar of categories along the lower edge, built from the menu.</summary>
public sealed class AvatarCategoryListController : Component, IUpdate
{
    const float GroupSpacing = 0.2f;
    const float HiddenY = -2.5f;
    const float FirstButtonZ = -15f, DepthOfButton = 0.3f;

    [Authored] public VornView View = null!;
    [Authored] public AvatarFeatureCategoryMenu CategoryMenu = null!;
    [Authored] public Template CategoryGroupTemplate = null!, CategoryDrawerTemplate = null!, ColorDrawerTemplate = null!;
    [Authored] public Template CategoryButtonTemplate = null!;
    [Authored] public Drawing ColorPickerIcon = null!;

    readonly List<IAvatarMenuEntry> groups = [];
    float shownY;
    int buttonCount;

    public void PopulateCategoryList()
    {
        foreach (var group in CategoryMenu.Groups)
        {
            var entries = group.Nodes.ConvertAll(node => MakeMultiCategoryMenuItem(node, group));
            groups.Add(MakeDrawer(CategoryGroupTemplate, null, group.BackgroundColor, entries));
        }

        // Read before the view moves, since the authored height is the one that Show returns to.
        shownY = View.GetUIPosition().Y;
        View.SetUIPositionY(HiddenY);
    }

    // The view is authored as wide as the bar gets with its longest drawer open.
    public void AdaptToScreenSize() =>
        Node.LocalScaleXY = new(MathF.Min(1f, AvatarInterfaceManager.ScreenWorldRect.Width / View.Size.X));

    public void Show(float seconds) => View.DOMoveY(shownY, seconds).With(Ease.BackOut);

    public void Hide(float seconds) => View.DOMoveY(HiddenY, seconds);

    /// <returns>Whether a closed drawer begins to open.</returns>
    public bool Select(AvatarFeatureCategory category, bool colorPicker) =>
        groups.Count(group => group.OnFeatureCategorySelected(category, colorPicker)) > 0;

    public void Update(float dt)
    {
        // Starts one gap below zero because the loop adds a gap for each group. Widths of 3 and 2
        // give 5.2, so the groups start at -2.6 and 0.6 and the bar stays centred.
        var width = -GroupSpacing;
        foreach (var group in groups) width += group.Width + GroupSpacing;

        var left = -width / 2f;
        foreach (var group in groups)
        {
            group.Place(left, isShown: true);
            left += group.Width + GroupSpacing;
        }
    }

    /// <summary>
    /// The node itself comes first among its children, because a closed drawer shows only its first
    /// entry. A node without children needs no drawer around it and is returned as its single
    /// entry, which may itself be a colour drawer.
    /// </summary>
    IAvatarMenuEntry MakeMultiCategoryMenuItem(AvatarMenuTopNode node, AvatarMenuGroup group)
    {
        var entries = node.Children.Prepend(node).Select(each => MakeSingleCategoryMenuItem(each, group)).ToList();
        return entries is [var only] ? only : MakeDrawer(CategoryDrawerTemplate, node, group.DrawerColor, entries);
    }

    IAvatarMenuEntry MakeSingleCategoryMenuItem(AvatarMenuNode node, AvatarMenuGroup group) =>
        node.Category.ColorCategory == AvatarColorCategory.None
            ? MakeCategoryButton(node, group)
            : MakeColorPickerMenuItem(node, group);

    AvatarSubcategoryDrawerController MakeColorPickerMenuItem(AvatarMenuNode node, AvatarMenuGroup group) => MakeDrawer(
        ColorDrawerTemplate, node, group.SelectedItemColor, [MakeCategoryButton(node, group), MakeColorButton(node, group)]);

    AvatarFeatureCategoryButtonController MakeColorButton(AvatarMenuNode node, AvatarMenuGroup group) =>
        MakeCategoryButton(node, group, ColorPickerIcon);

    AvatarSubcategoryDrawerController MakeDrawer(
        Template template, AvatarMenuNode? node, Color color, List<IAvatarMenuEntry> entries)
    {
        // Drawers and buttons alike are made directly under the bar, so each left edge passed to
        // Place counts from the same origin. The entries must not be empty, for a drawer's Width
        // reads the first.
        var drawer = template.Instantiate(Node).Need<AvatarSubcategoryDrawerController>();
        drawer.Setup(node, color, entries);
        return drawer;
    }

    // Each button lies behind the one before, so that it can slide away under that.
    AvatarFeatureCategoryButtonController MakeCategoryButton(
        AvatarMenuNode node, AvatarMenuGroup group, Drawing? colorPickerIcon = null)
    {
        var button = CategoryButtonTemplate.Instantiate(Node).Need<AvatarFeatureCategoryButtonController>();
        // The count runs on through all groups, giving depths of -15, -14.7, -14.4 and so on in
        // the order of making.
        button.Node.LocalPosition = new(0f, 0f, FirstButtonZ + DepthOfButton * buttonCount++);
        button.Setup(node, group, colorPickerIcon);
        return button;
    }
}
