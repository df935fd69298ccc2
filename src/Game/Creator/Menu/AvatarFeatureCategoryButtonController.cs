/*
 * Serves one menu node, either as the button for its category or as the one for that category's
 * colours. A lifted finger only asks the manager for the transition; the highlight changes when
 * OnFeatureCategorySelected is called. Setup must come first, since the other methods read the
 * node and group it stores.
 */
namespace Quarn.Creator;

/// <summary>A button in the bar, which opens a category or its colours.</summary>
public sealed class AvatarFeatureCategoryButtonController : VornButton, IAvatarMenuEntry
{
    [Authored] public SvgMeshInterface Icon = null!;
    [Authored] public List<Renderer> Cushion = [];

    AvatarMenuGroup group = null!;
    bool isColorPicker;

    public AvatarMenuNode MenuNode { get; private set; } = null!;

    public float Width => Size.X;

    [Reported] public bool IsHighlighted { get; private set; }

    static AvatarInterfaceManager Creator => AvatarInterfaceManager.Instance;

    /// <param name="colorPickerIcon">Given for the button that opens the category's colours.</param>
    public void Setup(AvatarMenuNode node, AvatarMenuGroup menuGroup, Drawing? colorPickerIcon)
    {
        MenuNode = node;
        group = menuGroup;
        isColorPicker = colorPickerIcon is not null;
        Node.Name = PlaysetScene.PathToTitle(node.Category.Name) + (isColorPicker ? " colour" : "");
        Icon.SetMesh(colorPickerIcon ?? node.Category.IconSVG);
        // Only a colour button listens to the draft, because its icon is tinted with the
        // character's present colour.
        if (isColorPicker) Creator.Draft.OnChanged += OnMannequinChanged;
    }

    // Counts wherever the finger is lifted, because an opening drawer may push the button away from under it.
    public override void TouchEnded(VornInternalTouch touch)
    {
        base.TouchEnded(touch);
        if (Creator.State == InterfaceState.Customization)
            Creator.TransitionToCategory(MenuNode.Category, group, isColorPicker, silent: false);
    }

    /// <summary>
    /// True for both buttons of a category, so their drawer stays open whichever is chosen.
    /// </summary>
    public bool Holds(AvatarFeatureCategory category) => category == MenuNode.Category;

    public bool OnFeatureCategorySelected(AvatarFeatureCategory category, bool colorPicker)
    {
        // The flag tells the two buttons of one category apart, so just one lights up. The result
        // is false because a button has nothing to open, and the drawer around it combines the
        // answers.
        SetHighlight(Holds(category) && colorPicker == isColorPicker);
        return false;
    }

    public void Place(float left, bool isShown)
    {
        Node.Active = isShown;
        SetUIPositionX(left + Width / 2f);
    }

    void SetHighlight(bool isSelected)
    {
        IsHighlighted = isSelected;
        foreach (var part in Cushion) part.Color = isSelected ? group.SelectedItemColor : group.ItemColor;
    }

    void OnMannequinChanged(AvatarFeatureSet avatar)
    {
        // Without a colour for this category the icon keeps the tint it has.
        if (avatar.CharacterFeatureSet.GetColorByCategory(MenuNode.Category.ColorCategory) is { } color)
            Icon.SetAlternateColor(color, UserType.Background);
    }
}
