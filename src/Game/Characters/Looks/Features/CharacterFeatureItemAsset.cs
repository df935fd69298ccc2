namespace Quarn.Characters;

public enum CharacterItemCategoryEnum
{
    None, Trucker, Classic, Work, Beanies, Randomparty, Light, Helmets, Babiespets, Glasses, Shades, Facemasks,
    Facemaskstransparent, Various, Hoods,
}

/// <summary>A hat or a mask, as its <see cref="CharacterFeatureAsset.Category"/> says.</summary>
public sealed class CharacterFeatureItemAsset : WornFeatureAsset
{
    [Authored] public CharacterItemCategoryEnum ItemCategory;

    public override string GetSubcategoryString() => ItemCategory.ToString();
}
