using static Quarn.Characters.CharacterFeatureCategoryEnum;

namespace Quarn.Creator;

/// <summary>One page of the palette: which features it offers, and whether they have colours.</summary>
public sealed class AvatarFeatureCategory : Asset
{
    [Authored] public Drawing IconSVG = null!;

    /// <summary>What it offers, and what its reset entry clears. With none it offers the four ages.</summary>
    [Authored] public List<CharacterFeatureCategoryEnum> FeatureCategories = [];

    /// <summary>Any but None gives it a colour picker.</summary>
    [Authored] public AvatarColorCategory ColorCategory;

    [Authored] public bool CanReset;
    [Authored] public bool ShouldShowRandomizationButton;

    /// <summary>Each narrows the features of its own kind; left empty, it lets all of them through.</summary>
    [Authored] public List<CharacterHairCategoryEnum> HairCategories = [];

    [Authored] public List<CharacterClothesCategoryEnum> ClothesCategories = [];
    [Authored] public List<CharacterItemCategoryEnum> ItemCategories = [];

    public bool IsBodyType => FeatureCategories.Count == 0;

    public bool IsClothes => FeatureCategories is [Clothes];

    /// <summary>All features that the creator has for this age, in the order in which they were written.</summary>
    public static IEnumerable<CharacterFeatureAsset> OfferedTo(AgeSetting age) => CharacterFeatureHub.GetSharedInstance()
        .GetAllCharacterFeatures().Where(feature => feature.Metadata.IsAvailableInCharacterCreator && feature.Fits(age));

    /// <summary>Kind by kind, in the order in which the page names them.</summary>
    public IEnumerable<CharacterFeatureAsset> GetFeatures(AgeSetting age) =>
        OfferedTo(age).Where(feature => Offers(feature.Category) && ConsiderFeature(feature, age)).OrderBy(PlaceOfKind);

    public override string ToString() => Name;

    static bool Lets<T>(List<T> kinds, T kind) => kinds.Count == 0 || kinds.Contains(kind);

    // A page of only hats, or of only masks, offers both; ItemCategories says which.
    bool Offers(CharacterFeatureCategoryEnum category) => FeatureCategories is [Hat or Mask]
        ? category is Hat or Mask
        : FeatureCategories.Contains(category);

    int PlaceOfKind(CharacterFeatureAsset feature) => feature switch
    {
        CharacterFeatureClothesAsset clothes => ClothesCategories.IndexOf(clothes.ClothesCategory),
        CharacterFeatureItemAsset item => ItemCategories.IndexOf(item.ItemCategory),
        _ => 0,
    };

    // Babies have so few clothes that one page shows them all.
    bool ConsiderFeature(CharacterFeatureAsset feature, AgeSetting age) => feature switch
    {
        CharacterFeatureHairAsset hair => Lets(HairCategories, hair.HairCategory),
        CharacterFeatureClothesAsset clothes => age == AgeSetting.Baby || Lets(ClothesCategories, clothes.ClothesCategory),
        CharacterFeatureItemAsset item => Lets(ItemCategories, item.ItemCategory),
        _ => true,
    };
}
