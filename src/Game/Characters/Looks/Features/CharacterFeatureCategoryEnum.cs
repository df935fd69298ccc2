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

    /// <summary>Something small that is worn on a part of the body, over any clothes.</summary>
    public static bool IsAccessory(this CharacterFeatureCategoryEnum category) => category
        is CharacterFeatureCategoryEnum.EyebrowsAccessory or CharacterFeatureCategoryEnum.NoseAccessory
        or CharacterFeatureCategoryEnum.EarsAccessory or CharacterFeatureCategoryEnum.TorsoAccessory
        or CharacterFeatureCategoryEnum.ArmLeftAccessory or CharacterFeatureCategoryEnum.ArmRightAccessory
        or CharacterFeatureCategoryEnum.LegLeftAccessory or CharacterFeatureCategoryEnum.LegRightAccessory;

    /// <summary>The same limb, or what is worn on it, on the other side. Any other part is its own other side.</summary>
    public static CharacterFeatureCategoryEnum TryGetOtherSideOfCharacterFeature(
        this CharacterFeatureCategoryEnum category) => category switch
        {
            CharacterFeatureCategoryEnum.ArmLeft => CharacterFeatureCategoryEnum.ArmRight,
            CharacterFeatureCategoryEnum.ArmRight => CharacterFeatureCategoryEnum.ArmLeft,
            CharacterFeatureCategoryEnum.LegLeft => CharacterFeatureCategoryEnum.LegRight,
            CharacterFeatureCategoryEnum.LegRight => CharacterFeatureCategoryEnum.LegLeft,
            CharacterFeatureCategoryEnum.ArmLeftAccessory => CharacterFeatureCategoryEnum.ArmRightAccessory,
            CharacterFeatureCategoryEnum.ArmRightAccessory => CharacterFeatureCategoryEnum.ArmLeftAccessory,
            CharacterFeatureCategoryEnum.LegLeftAccessory => CharacterFeatureCategoryEnum.LegRightAccessory,
            CharacterFeatureCategoryEnum.LegRightAccessory => CharacterFeatureCategoryEnum.LegLeftAccessory,
            _ => category,
        };

    /// <summary>A feature of the one can be worn as the other.</summary>
    public static bool AreCharacterFeatureCategoriesCompatible(
        this CharacterFeatureCategoryEnum a, CharacterFeatureCategoryEnum b) =>
        a == b || a == b.TryGetOtherSideOfCharacterFeature();

    /// <summary>Of a limb or what is worn on it; None for any other part.</summary>
    public static DirectionX Side(this CharacterFeatureCategoryEnum category) => category switch
    {
        CharacterFeatureCategoryEnum.ArmLeft or CharacterFeatureCategoryEnum.LegLeft => DirectionX.Left,
        CharacterFeatureCategoryEnum.ArmRight or CharacterFeatureCategoryEnum.LegRight => DirectionX.Right,
        CharacterFeatureCategoryEnum.ArmLeftAccessory or CharacterFeatureCategoryEnum.LegLeftAccessory => DirectionX.Left,
        CharacterFeatureCategoryEnum.ArmRightAccessory or CharacterFeatureCategoryEnum.LegRightAccessory => DirectionX.Right,
        _ => DirectionX.None,
    };
}
