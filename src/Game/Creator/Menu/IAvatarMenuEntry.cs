namespace Quarn.Creator;

/// <summary>What stands in the bar of categories: a button, or a drawer of further entries.</summary>
public interface IAvatarMenuEntry
{
    AvatarMenuNode? MenuNode { get; }

    /// <summary>As it is now, while it opens or closes.</summary>
    float Width { get; }

    bool Holds(AvatarFeatureCategory category);

    /// <returns>Whether a closed drawer begins to open.</returns>
    bool OnFeatureCategorySelected(AvatarFeatureCategory category, bool colorPicker);

    /// <summary>Puts its left edge at an x of the bar, or hides it.</summary>
    void Place(float left, bool isShown);
}
