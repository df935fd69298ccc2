namespace Quarn.Characters;

/// <summary>Left and right are the viewer's: the left arm is the near one.</summary>
public enum CharacterFeatureCategoryEnum
{
    Blush, Eyebrows, Eyes, Freckles, Mouth, Nose, Wrinkles, Scar, Hair, Beard, EyebrowsAccessory, NoseAccessory,
    LegLeft, LegLeftAccessory, LegRight, LegRightAccessory, ArmLeft, ArmLeftAccessory, ArmRight, ArmRightAccessory,
    Torso, TorsoAccessory, Head, Ears, EarsAccessory, Clothes, Hat, Mask,
}

public static class CharacterFeatureCategoryEnumExtension
{
    public static bool IsArm(this CharacterFeatureCategoryEnum category) =>
        category is CharacterFeatureCategoryEnum.ArmLeft or CharacterFeatureCategoryEnum.ArmRight;

    public static bool IsLeg(this CharacterFeatureCategoryEnum category) =>
        category is CharacterFeatureCategoryEnum.LegLeft or CharacterFeatureCategoryEnum.LegRight;

    public static bool IsLimb(this CharacterFeatureCategoryEnum category) => category.IsArm() || category.IsLeg();

    /// <summary>The same limb on the other side. Any other part is its own other side.</summary>
    public static CharacterFeatureCategoryEnum TryGetOtherSideOfCharacterFeature(
        this CharacterFeatureCategoryEnum category) => category switch
        {
            CharacterFeatureCategoryEnum.ArmLeft => CharacterFeatureCategoryEnum.ArmRight,
            CharacterFeatureCategoryEnum.ArmRight => CharacterFeatureCategoryEnum.ArmLeft,
            CharacterFeatureCategoryEnum.LegLeft => CharacterFeatureCategoryEnum.LegRight,
            CharacterFeatureCategoryEnum.LegRight => CharacterFeatureCategoryEnum.LegLeft,
            _ => category,
        };

    /// <summary>A feature of the one can be worn as the other.</summary>
    public static bool AreCharacterFeatureCategoriesCompatible(
        this CharacterFeatureCategoryEnum a, CharacterFeatureCategoryEnum b) =>
        a == b || a == b.TryGetOtherSideOfCharacterFeature();

    /// <summary>Of a limb; None for any other part.</summary>
    public static DirectionX Side(this CharacterFeatureCategoryEnum category) => category switch
    {
        CharacterFeatureCategoryEnum.ArmLeft or CharacterFeatureCategoryEnum.LegLeft => DirectionX.Left,
        CharacterFeatureCategoryEnum.ArmRight or CharacterFeatureCategoryEnum.LegRight => DirectionX.Right,
        _ => DirectionX.None,
    };
}
