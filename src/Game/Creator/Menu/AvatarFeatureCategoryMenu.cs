namespace Quarn.Creator;

/// <summary>The categories as the bar shows them. Every character opens on the first.</summary>
public sealed class AvatarFeatureCategoryMenu : Asset, IChecksContent
{
    [Authored] public List<AvatarMenuGroup> Groups = [];

    public void CheckContent(Action<string> complain)
    {
        foreach (var node in Groups.SelectMany(group => group.Nodes).SelectMany(top => top.Children.Prepend(top)))
        {
            AgeSetting[] ages = node.AvailableForBabies ? [AgeSetting.Baby, AgeSetting.Adult] : [AgeSetting.Adult];
            foreach (var age in ages.Where(age => !node.Category.IsBodyType && !node.Category.GetFeatures(age).Any()))
                complain($"The category {node.Category.Name} has nothing for the age {age}.");
        }
    }
}

public sealed class AvatarMenuGroup
{
    /// <summary>Of its buttons in the bar, and of the cells in the palette.</summary>
    [Authored] public Color ItemColor = Color.White, CellColor = Color.White;

    /// <summary>Of the chosen button and the chosen cell.</summary>
    [Authored] public Color SelectedItemColor = Color.White;

    /// <summary>Of the pill behind the group, and of those of its drawers.</summary>
    [Authored] public Color BackgroundColor = Color.White, DrawerColor = Color.White;

    [Authored] public List<AvatarMenuTopNode> Nodes = [];
}

public class AvatarMenuNode
{
    [Authored] public AvatarFeatureCategory Category = null!;
    [Authored] public bool AvailableForBabies = true;
}

/// <summary>Stands in its group. With children it is a drawer.</summary>
public sealed class AvatarMenuTopNode : AvatarMenuNode
{
    [Authored] public List<AvatarMenuNode> Children = [];
}
