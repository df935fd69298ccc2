namespace Quarn.Characters;

/// <summary>All that is remembered of somebody's hair. Haircut and beard may be null.</summary>
/// <param name="PreviousDye">What comes back when washable dye is rinsed out.</param>
public readonly record struct Hairdo(CharacterFeatureHairAsset? Hair, CharacterFeatureHairAsset? Beard, Dye Dye, Dye PreviousDye)
{
    public static Hairdo Of(in CharacterFeatureSet look)
    {
        var natural = new Dye(look.HairColor.Color, HairSpot.DyeTypeEnum.None);
        return new(Find(look.HairID), Find(look.FacialHairID), natural, natural);
    }

    public static CharacterFeatureHairAsset? Find(FeatureId id) =>
        CharacterFeatureHub.GetSharedInstance().GetCharacterFeature(id) as CharacterFeatureHairAsset;
}

public readonly record struct Dye(Color32 Color, HairSpot.DyeTypeEnum Type);
