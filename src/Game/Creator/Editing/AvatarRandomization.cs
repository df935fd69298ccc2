using static Quarn.Characters.CharacterFeatureCategoryEnum;

namespace Quarn.Creator;

/// <summary>Draws whole characters, and colours for new ones.</summary>
public sealed class AvatarRandomization(AvatarDefaults defaults)
{
    const float ChanceOfAnExtra = 0.1f;

    static readonly CharacterFeatureCategoryEnum[] AlwaysDrawn =
        [Eyebrows, Eyes, CharacterFeatureCategoryEnum.Mouth, Nose, Hair, Clothes];
    static readonly CharacterFeatureCategoryEnum[] Extras =
        [Blush, Freckles, Wrinkles, Hat, Mask, ArmLeft, ArmRight, LegLeft, LegRight];
    static readonly AvatarColorCategory[] HairColors =
        [AvatarColorCategory.Hair, AvatarColorCategory.Eyebrows, AvatarColorCategory.FacialHair];

    // By name, so that the same place in each list of hair colours is the same colour.
    readonly ILookup<AvatarColorCategory, AvatarColorSwatch> swatchesByCategory = AvatarColorSwatchHub.GetSharedInstance().Items
        .OrderBy(swatch => swatch.Name, StringComparer.Ordinal).ToLookup(swatch => swatch.Category);

    /// <summary>Never old.</summary>
    public static AgeSetting RandomAge() => Game.Random.Pick([AgeSetting.Baby, AgeSetting.Kid, AgeSetting.Adult]);

    /// <summary>A whole look without a beard. It clears what it does not have, so it can be laid over any other.</summary>
    public AvatarFeatureSet RandomizeFeatureSet(AgeSetting age)
    {
        var look = defaults.For(age);
        look.BlushID = look.FrecklesID = look.WrinklesID = look.ScarID = FeatureId.Clear;
        look.FacialHairID = look.HatID = look.MaskID = FeatureId.Clear;
        foreach (var category in AlwaysDrawn) Draw(category);
        foreach (var category in Extras)
            if (Game.Random.Value <= ChanceOfAnExtra) Draw(category);
        return RandomizeColors(new(look));

        void Draw(CharacterFeatureCategoryEnum category)
        {
            var choices = AvatarFeatureCategory.OfferedTo(age)
                .Where(feature => feature.Category.AreCharacterFeatureCategoriesCompatible(category)).ToList();
            if (choices.Count > 0) look.SetFeatureByCategory(category, Game.Random.Pick(choices).FeatureId);
        }
    }

    /// <summary>Hair, brows and beard match. Nose, freckles and wrinkles get no colour, so that they follow the skin.</summary>
    public AvatarFeatureSet RandomizeColors(AvatarFeatureSet set)
    {
        var hairIndex = Game.Random.Range(0, HairColors.Min(category => swatchesByCategory[category].Count()));
        foreach (var category in HairColors) Select(category, hairIndex);
        foreach (var category in (AvatarColorCategory[])[AvatarColorCategory.Skin, AvatarColorCategory.Blush])
            Select(category, Game.Random.Range(0, swatchesByCategory[category].Count()));
        return set;

        void Select(AvatarColorCategory category, int index) =>
            set.SelectColor(new(swatchesByCategory[category].ElementAt(index), Game.Random.Value));
    }
}
