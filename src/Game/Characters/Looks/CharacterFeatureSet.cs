/*
 * Holds a character's look as a value, and lets code reach its fields by category, lay one look
 * over another, and write or read it as bytes. Two static tables of ref-returning lambdas drive
 * this: the category methods search Features through FieldOf, while Save, Load and
 * OverrideWithFeatureSet walk both tables from top to bottom. The tables' order is therefore the
 * byte order, and Load must follow the same order as Save. CharacterPartHelper keeps one set as
 * its current look and draws from it; changing a set does not redraw anything by itself.
 */
using Category = Quarn.Characters.CharacterFeatureCategoryEnum;

namespace Quarn.Characters;

/// <summary>A character's look as data: an age, a feature for each part, and colours. It is always copied whole.</summary>
public record struct CharacterFeatureSet
{
    // Features and Colors are listed in the order in which Save writes them.
    static readonly (Category? Category, Field<FeatureId> Of)[] Features =
    [
        (Category.Hair, (ref set) => ref set.HairID),
        (Category.Beard, (ref set) => ref set.FacialHairID),
        (Category.Eyes, (ref set) => ref set.EyesID),
        (Category.Mouth, (ref set) => ref set.MouthID),
        (Category.Blush, (ref set) => ref set.BlushID),
        (Category.Wrinkles, (ref set) => ref set.WrinklesID),
        (Category.Freckles, (ref set) => ref set.FrecklesID),
        (Category.Scar, (ref set) => ref set.ScarID),
        (Category.Head, (ref set) => ref set.HeadID),
        (Category.Eyebrows, (ref set) => ref set.EyebrowsID),
        (Category.EyebrowsAccessory, (ref set) => ref set.EyebrowsAccessoryID),
        (Category.Nose, (ref set) => ref set.NoseID),
        (Category.NoseAccessory, (ref set) => ref set.NoseAccessoryID),
        (Category.Ears, (ref set) => ref set.EarsID),
        (Category.EarsAccessory, (ref set) => ref set.EarsAccessoryID),
        (Category.Torso, (ref set) => ref set.TorsoID),
        (null, (ref set) => ref set.TorsoBackID),
        (Category.TorsoAccessory, (ref set) => ref set.TorsoAccessoryID),
        (Category.ArmLeft, (ref set) => ref set.ArmLeftID),
        (Category.ArmLeftAccessory, (ref set) => ref set.ArmLeftAccessoryID),
        (Category.ArmRight, (ref set) => ref set.ArmRightID),
        (Category.ArmRightAccessory, (ref set) => ref set.ArmRightAccessoryID),
        (Category.LegLeft, (ref set) => ref set.LegLeftID),
        (Category.LegLeftAccessory, (ref set) => ref set.LegLeftAccessoryID),
        (Category.LegRight, (ref set) => ref set.LegRightID),
        (Category.LegRightAccessory, (ref set) => ref set.LegRightAccessoryID),
        (Category.Clothes, (ref set) => ref set.ClothingID),
        (Category.Hat, (ref set) => ref set.HatID),
        (Category.Mask, (ref set) => ref set.MaskID),
    ];

    /// <summary>
    /// Position alone tells Load which colour it is reading, so moving, adding or removing an entry
    /// changes the meaning of the bytes after it.
    /// </summary>
    static readonly Field<OptionalColor>[] Colors =
    [
        (ref set) => ref set.SkinColor,
        (ref set) => ref set.SkinColor, // The saved form holds the skin colour twice; Load keeps the second.
        (ref set) => ref set.BlushColor,
        (ref set) => ref set.NoseColor,
        (ref set) => ref set.FrecklesColor,
        (ref set) => ref set.WrinklesColor,
        (ref set) => ref set.ScarColor,
        (ref set) => ref set.HairColor,
        (ref set) => ref set.EyebrowsColor,
        (ref set) => ref set.ArmHairColor,
        (ref set) => ref set.BodyHairColor,
        (ref set) => ref set.FacialHairColor,
    ];

    [Authored] public AgeSetting Age;

    /// <summary>
    /// A feature field takes part in saving, loading and overriding only through its entry in
    /// Features; a field without one would be skipped silently by all three.
    /// </summary>
    [Authored] public FeatureId HairID, FacialHairID, EyesID, MouthID, BlushID, WrinklesID, FrecklesID, ScarID, HeadID;
    [Authored] public FeatureId EyebrowsID, EyebrowsAccessoryID, NoseID, NoseAccessoryID, EarsID, EarsAccessoryID;
    [Authored] public FeatureId TorsoID, TorsoBackID, TorsoAccessoryID;
    [Authored] public FeatureId ArmLeftID, ArmLeftAccessoryID, ArmRightID, ArmRightAccessoryID;
    [Authored] public FeatureId LegLeftID, LegLeftAccessoryID, LegRightID, LegRightAccessoryID;
    [Authored] public FeatureId ClothingID, HatID, MaskID;

    [Authored] public OptionalColor SkinColor, BlushColor, NoseColor, FrecklesColor, WrinklesColor, ScarColor;
    /// <summary>
    /// Arm and body hair colours have no case in GetColorByCategory, which answers null for them,
    /// so they are read from these fields directly.
    /// </summary>
    [Authored] public OptionalColor HairColor, EyebrowsColor, ArmHairColor, BodyHairColor, FacialHairColor;

    /// <summary>The character bobs up and down.</summary>
    [Authored] public bool IsFloating;

    /// <summary>Radians a second.</summary>
    [Authored] public float FloatingBobSpeed;

    [Authored] public float FloatingBobHeight;

    /// <summary>
    /// Returns a reference into the set that is passed in, so one lambda serves for both reading
    /// and assigning. It needs a variable to point into, hence the "ref this" in the methods.
    /// </summary>
    delegate ref T Field<T>(ref CharacterFeatureSet set);

    /// <summary>
    /// An unknown category gives a null delegate, which ends as None after FieldOf has logged the
    /// error.
    /// </summary>
    public FeatureId GetFeatureByCategory(Category category) => FieldOf(category)?.Invoke(ref this) ?? FeatureId.None;

    /// <summary>
    /// Changes only the copy it is called on, as this is a struct. An unknown category is logged
    /// and changes nothing.
    /// </summary>
    public void SetFeatureByCategory(Category category, FeatureId feature)
    {
        if (FieldOf(category) is { } field) field(ref this) = feature;
    }

    /// <summary>Null for a skin colour that is not set. Other colours are returned whether set or not.</summary>
    public readonly Color32? GetColorByCategory(AvatarColorCategory category) => category switch
    {
        AvatarColorCategory.Skin when SkinColor.HasValue => SkinColor.Color,
        AvatarColorCategory.Eyebrows => EyebrowsColor.Color,
        AvatarColorCategory.Nose => NoseColor.Color,
        AvatarColorCategory.Freckles => FrecklesColor.Color,
        AvatarColorCategory.Wrinkles => WrinklesColor.Color,
        AvatarColorCategory.Blush => BlushColor.Color,
        AvatarColorCategory.Hair => HairColor.Color,
        AvatarColorCategory.FacialHair => FacialHairColor.Color,
        _ => null,
    };

    /// <summary>Takes over the age, features and colours that the other set sets or clears. Floating stays as it is.</summary>
    public void OverrideWithFeatureSet(CharacterFeatureSet other)
    {
        // None stands for "no age given" here, so a partial look can change features without
        // changing the age.
        if (other.Age != AgeSetting.None) Age = other.Age;
        foreach (var (_, feature) in Features) feature(ref this) = feature(ref this).OverriddenBy(feature(ref other));
        // An unset colour in the other set leaves the present one, so overriding can replace a
        // colour but not clear it.
        foreach (var color in Colors)
            if (color(ref other).HasValue) color(ref this) = color(ref other);
    }

    /// <summary>Writes exactly 177 bytes. The floating settings are not saved.</summary>
    public void Save(BinaryWriter writer)
    {
        // One byte for the age, 29 features of 4 bytes and 12 colours of 5 make 1 + 116 + 60 =
        // 177.
        writer.Write((byte)Age);
        foreach (var (_, feature) in Features) writer.Write(feature(ref this).Value);
        foreach (var color in Colors) color(ref this).Write(writer);
    }

    public void Load(BinaryReader reader)
    {
        // Fields are overwritten as they are read: if the stream ends early, the reader throws and
        // the set is left part new, part old. Floating settings keep their values.
        Age = (AgeSetting)reader.ReadByte();
        foreach (var (_, feature) in Features) feature(ref this) = new(reader.ReadInt32());
        foreach (var color in Colors) color(ref this) = OptionalColor.Read(reader);
    }

    static Field<FeatureId>? FieldOf(Category wanted)
    {
        // The entry for TorsoBackID has a null category, which equals no wanted value, so that
        // field is reached only by the loops over the whole table.
        foreach (var (category, field) in Features)
            if (category == wanted) return field;

        Log.Error($"{wanted} hasn't been properly implemented yet!");
        return null;
    }
}
