/*
 * Holds the authored starting features and builds a CharacterFeatureSet from them for a given age.
 * For picks the baby or the older group, then adds the age and, for the old, wrinkles.
 * AvatarFeatureSet also asks it for replacements when a saved feature is no longer in the content.
 */
namespace Quarn.Characters;

/// <summary>The features with which a new character of the child's begins.</summary>
public sealed class AvatarDefaults : Asset
{
    /// <summary>
    /// One leg and one arm are authored; the sets below use them for both left and right.
    /// </summary>
    [Authored] public FeatureId DefaultHeadID, DefaultEarsID, DefaultTorsoID, DefaultLegID, DefaultArmID;
    [Authored] public FeatureId DefaultEyebrowsID, DefaultEyesID, DefaultMouthID, DefaultNoseID, DefaultHairID, DefaultClothingID;

    [Authored] public FeatureId DefaultBabyHeadID, DefaultBabyEarsID, DefaultBabyTorsoID, DefaultBabyLegID, DefaultBabyArmID;
    [Authored] public FeatureId DefaultBabyEyebrowsID, DefaultBabyEyesID, DefaultBabyMouthID, DefaultBabyNoseID;
    [Authored] public FeatureId DefaultBabyHairID, DefaultBabyClothingID;

    /// <summary>What turning old adds.</summary>
    [Authored] public FeatureId DefaultWrinklesID;

    public static AvatarDefaults GetSharedInstance() => Game.Content.Settings<AvatarDefaults>("Creator/Defaults");

    /// <summary>
    /// Made anew at each call, from the baby fields. Features not named here, such as the hat, keep
    /// what a new set holds.
    /// </summary>
    CharacterFeatureSet Baby => new()
    {
        HeadID = DefaultBabyHeadID,
        EarsID = DefaultBabyEarsID,
        TorsoID = DefaultBabyTorsoID,
        LegLeftID = DefaultBabyLegID,
        LegRightID = DefaultBabyLegID,
        ArmLeftID = DefaultBabyArmID,
        ArmRightID = DefaultBabyArmID,
        EyebrowsID = DefaultBabyEyebrowsID,
        EyesID = DefaultBabyEyesID,
        MouthID = DefaultBabyMouthID,
        NoseID = DefaultBabyNoseID,
        HairID = DefaultBabyHairID,
        ClothingID = DefaultBabyClothingID,
    };

    CharacterFeatureSet Older => new()
    {
        HeadID = DefaultHeadID,
        EarsID = DefaultEarsID,
        TorsoID = DefaultTorsoID,
        LegLeftID = DefaultLegID,
        LegRightID = DefaultLegID,
        ArmLeftID = DefaultArmID,
        ArmRightID = DefaultArmID,
        EyebrowsID = DefaultEyebrowsID,
        EyesID = DefaultEyesID,
        MouthID = DefaultMouthID,
        NoseID = DefaultNoseID,
        HairID = DefaultHairID,
        ClothingID = DefaultClothingID,
    };

    /// <summary>
    /// The groups carry no age, so each case must add it. Baby has its own group; every value other
    /// than Baby and Old gets the older group without wrinkles.
    /// </summary>
    public CharacterFeatureSet For(AgeSetting age) => age switch
    {
        AgeSetting.Baby => Baby with { Age = age },
        AgeSetting.Old => Older with { Age = age, WrinklesID = DefaultWrinklesID },
        _ => Older with { Age = age },
    };
}
