/*
 * The style chosen here also settles the feature's category, which Rig.PartsOf maps to the hair
 * parts or the facial hair parts.
 */
namespace Quarn.Characters;

public enum CharacterHairCategoryEnum { Short, Long, Crazy, Beard }

/// <summary>A haircut or a beard.</summary>
public sealed class CharacterFeatureHairAsset : CharacterFeatureAsset
{
    [Authored] public bool CanDye = true;
    [Authored] public bool HidesEars;

    /// <summary>No hairdresser takes it off.</summary>
    [Authored] public bool IsHeadscarf;

    /// <summary>
    /// The style starts as Short without its setter running, so the category, whose own default is
    /// Blush, has to be set here.
    /// </summary>
    public CharacterFeatureHairAsset() => Category = CharacterFeatureCategoryEnum.Hair;

    [Authored]
    public CharacterHairCategoryEnum HairCategory
    {
        get;
        set
        {
            field = value;
            Category = value == CharacterHairCategoryEnum.Beard
                ? CharacterFeatureCategoryEnum.Beard
                : CharacterFeatureCategoryEnum.Hair;
        }
    }

    public override string GetSubcategoryString() => HairCategory.ToString();
}
