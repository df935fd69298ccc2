using static Quarn.Characters.AvatarColorCategory;
using Category = Quarn.Characters.CharacterFeatureCategoryEnum;

namespace Quarn.Characters;

/// <summary>The record of a character that the child made: the designed look, and what play has changed of it since.</summary>
public record struct AvatarFeatureSet
{
    /// <summary>In the order of the saved form.</summary>
    static readonly AvatarColorCategory[] ColorCategories = [Skin, Eyebrows, Nose, Freckles, Wrinkles, Blush, Hair, FacialHair];

    /// <summary>What play can change of the designed look, in the order of the saved form.</summary>
    static readonly (Category Category, Override Of)[] Overrides =
    [
        (Category.Hair, (ref set) => ref set.currentHairID),
        (Category.Beard, (ref set) => ref set.currentFacialHairID),
        (Category.Clothes, (ref set) => ref set.currentClothesID),
        (Category.Hat, (ref set) => ref set.currentHatID),
        (Category.Mask, (ref set) => ref set.currentMaskID),
    ];

    public IDcomponent CharacterID;

    /// <summary>The things that were made for the character to wear; null before it was first in play.</summary>
    public IDcomponent? InstantiatedClothesID, InstantiatedHatID, InstantiatedMaskID;

    public CharacterFeatureSet CharacterFeatureSet;

    public AvatarColorSelection? SkinColorSelection, EyebrowsColorSelection, NoseColorSelection, FrecklesColorSelection;
    public AvatarColorSelection? WrinklesColorSelection, BlushColorSelection, HairColorSelection, FacialHairColorSelection;

    // None means "as designed", and Clear "taken off".
    FeatureId currentHairID, currentFacialHairID, currentClothesID, currentHatID, currentMaskID;
    OptionalColor currentHairColor;

    public AvatarFeatureSet(CharacterFeatureSet look) => (CharacterID, CharacterFeatureSet) = (IDcomponent.Empty, look);

    delegate ref FeatureId Override(ref AvatarFeatureSet set);

    public readonly AgeSetting Age => CharacterFeatureSet.Age;

    public readonly FeatureId CurrentHairID => Or(currentHairID, CharacterFeatureSet.HairID);

    public readonly FeatureId CurrentFacialHairID => Or(currentFacialHairID, CharacterFeatureSet.FacialHairID);

    public readonly IEnumerable<IDcomponent> InstantiatedIDs =>
        ((IDcomponent?[])[InstantiatedClothesID, InstantiatedHatID, InstantiatedMaskID]).OfType<IDcomponent>();

    /// <summary>A set that changes one feature, to be laid over a whole one.</summary>
    public static AvatarFeatureSet Of(Category category, FeatureId feature)
    {
        var set = default(AvatarFeatureSet);
        set.CharacterFeatureSet.SetFeatureByCategory(category, feature);
        return set;
    }

    public AvatarColorSelection? GetSelectedColorByCategory(AvatarColorCategory category) =>
        category is >= Skin and <= FacialHair ? SelectionOf(ref this, category) : null;

    /// <summary>Files the selection by its swatch's category, and gives the look that colour.</summary>
    public void SelectColor(AvatarColorSelection? selection)
    {
        if (selection is not { ColorSwatch.Category: not None and var category } chosen) return;

        SelectionOf(ref this, category) = chosen;
        ColorOf(ref CharacterFeatureSet, category) = chosen.GetColor().Rounded();
    }

    /// <summary>Takes over what the other sets or clears of the look. Ids and the changes of play stay.</summary>
    public void OverrideWithFeatureSet(AvatarFeatureSet other)
    {
        CharacterFeatureSet.OverrideWithFeatureSet(other.CharacterFeatureSet);
        foreach (var category in ColorCategories) SelectColor(SelectionOf(ref other, category));
    }

    /// <summary>Takes hair, hat, mask and all colours exactly as the other has them.</summary>
    public void TransferAgeIndependentFeatures(AvatarFeatureSet from)
    {
        ref var look = ref CharacterFeatureSet;
        look.HairID = from.CharacterFeatureSet.HairID;
        look.HatID = from.CharacterFeatureSet.HatID;
        look.MaskID = from.CharacterFeatureSet.MaskID;
        look.ScarColor = from.CharacterFeatureSet.ScarColor;
        look.ArmHairColor = from.CharacterFeatureSet.ArmHairColor;
        look.BodyHairColor = from.CharacterFeatureSet.BodyHairColor;
        foreach (var category in ColorCategories)
        {
            SelectionOf(ref this, category) = SelectionOf(ref from, category);
            ColorOf(ref look, category) = ColorOf(ref from.CharacterFeatureSet, category);
        }
    }

    /// <summary>
    /// After an edit: clothes, hat and mask that are still those of play stay as they are there. The others are to be made.
    /// </summary>
    /// <returns>What the character has taken off.</returns>
    public List<FeatureId> KeepWhatIsWorn(AvatarFeatureSet inPlay)
    {
        List<FeatureId> takenOff = [];
        if (TryKeep(Category.Clothes, inPlay, takenOff)) InstantiatedClothesID = inPlay.InstantiatedClothesID;
        if (TryKeep(Category.Hat, inPlay, takenOff)) InstantiatedHatID = inPlay.InstantiatedHatID;
        if (TryKeep(Category.Mask, inPlay, takenOff)) InstantiatedMaskID = inPlay.InstantiatedMaskID;
        return takenOff;
    }

    /// <summary>Notes the haircut, beard, hair colour, clothes, hat or mask that the change names.</summary>
    public void SetCurrentOverrides(CharacterFeatureSet change)
    {
        foreach (var (category, current) in Overrides)
            current(ref this) = Or(change.GetFeatureByCategory(category), current(ref this));
        if (change.HairColor.HasValue) currentHairColor = change.HairColor;
    }

    /// <summary>Makes what play has changed a part of the designed look.</summary>
    public void ApplyCurrentOverrides()
    {
        ref var look = ref CharacterFeatureSet;
        foreach (var (category, current) in Overrides)
            look.SetFeatureByCategory(category, Or(current(ref this), look.GetFeatureByCategory(category)));
        if (currentHairColor.HasValue)
        {
            look.HairColor = currentHairColor;
            HairColorSelection = null;
        }
        ResetCurrentOverrides();
    }

    public void ResetCurrentOverrides()
    {
        foreach (var (_, current) in Overrides) current(ref this) = FeatureId.None;
        currentHairColor = default;
    }

    public void ResetInstantiatedIDs() => InstantiatedClothesID = InstantiatedHatID = InstantiatedMaskID = null;

    /// <summary>Writes 226 bytes, and 8 more for each selected colour.</summary>
    public void Save(BinaryWriter writer)
    {
        writer.Write(CharacterID.SceneID);
        foreach (var id in (IDcomponent?[])[InstantiatedClothesID, InstantiatedHatID, InstantiatedMaskID])
            writer.Write(id?.SceneID ?? 0u);
        CharacterFeatureSet.Save(writer);
        foreach (var category in ColorCategories)
        {
            var selection = SelectionOf(ref this, category);
            writer.Write(selection is not null);
            if (selection is not var (swatch, lerpAmount)) continue;

            writer.Write(swatch.ID);
            writer.Write(lerpAmount);
        }
        foreach (var (_, current) in Overrides) writer.Write(current(ref this).Value);
        currentHairColor.Write(writer);
    }

    /// <summary>
    /// The selection of a swatch that the content has lost is dropped; the look keeps its colour. A lost feature gives way to the
    /// usual one of the age.
    /// </summary>
    public static AvatarFeatureSet Load(BinaryReader reader)
    {
        var set = new AvatarFeatureSet
        {
            CharacterID = new(UserCreatedCharacterReferences.SceneTitle, reader.ReadUInt32()),
            InstantiatedClothesID = ReadThing(),
            InstantiatedHatID = ReadThing(),
            InstantiatedMaskID = ReadThing(),
        };
        set.CharacterFeatureSet.Load(reader);
        foreach (var category in ColorCategories)
        {
            if (!reader.ReadBoolean()) continue;

            var swatch = AvatarColorSwatchHub.GetSharedInstance().FindByID(reader.ReadInt32());
            var lerpAmount = reader.ReadSingle();
            if (swatch is not null) SelectionOf(ref set, category) = new(swatch, lerpAmount);
        }
        foreach (var (_, current) in Overrides) current(ref set) = new(reader.ReadInt32());
        set.currentHairColor = OptionalColor.Read(reader);
        set.ReplaceLostFeatures();
        return set;

        IDcomponent? ReadThing() => reader.ReadUInt32() is not 0 and var number ? new(IDcomponent.Instantiated, number) : null;
    }

    void ReplaceLostFeatures()
    {
        if (Age is < AgeSetting.Baby or > AgeSetting.Old) return;

        var hub = CharacterFeatureHub.GetSharedInstance();
        var usual = AvatarDefaults.GetSharedInstance().For(Age);
        foreach (var category in Enum.GetValues<Category>())
            if (IsLost(CharacterFeatureSet.GetFeatureByCategory(category)))
                CharacterFeatureSet.SetFeatureByCategory(category, usual.GetFeatureByCategory(category));
        foreach (var (_, current) in Overrides)
            if (IsLost(current(ref this))) current(ref this) = FeatureId.None;

        bool IsLost(FeatureId id) =>
            id != FeatureId.None && id != FeatureId.Clear && hub.GetCharacterFeature(id) is null;
    }

    // Takes over what is worn in play, unless the edit has changed it.
    bool TryKeep(Category category, AvatarFeatureSet inPlay, List<FeatureId> takenOff)
    {
        var current = Array.Find(Overrides, each => each.Category == category).Of;
        var designed = inPlay.CharacterFeatureSet.GetFeatureByCategory(category);
        var worn = designed.OverriddenBy(current(ref inPlay));
        if (worn != CharacterFeatureSet.GetFeatureByCategory(category))
        {
            takenOff.Add(worn);
            return false;
        }

        CharacterFeatureSet.SetFeatureByCategory(category, designed);
        current(ref this) = current(ref inPlay);
        return true;
    }

    static FeatureId Or(FeatureId first, FeatureId second) => first != FeatureId.None ? first : second;

    static ref AvatarColorSelection? SelectionOf(ref AvatarFeatureSet set, AvatarColorCategory category)
    {
        switch (category)
        {
            case Skin: return ref set.SkinColorSelection;
            case Eyebrows: return ref set.EyebrowsColorSelection;
            case Nose: return ref set.NoseColorSelection;
            case Freckles: return ref set.FrecklesColorSelection;
            case Wrinkles: return ref set.WrinklesColorSelection;
            case Blush: return ref set.BlushColorSelection;
            case Hair: return ref set.HairColorSelection;
            default: return ref set.FacialHairColorSelection;
        }
    }

    static ref OptionalColor ColorOf(ref CharacterFeatureSet look, AvatarColorCategory category)
    {
        switch (category)
        {
            case Skin: return ref look.SkinColor;
            case Eyebrows: return ref look.EyebrowsColor;
            case Nose: return ref look.NoseColor;
            case Freckles: return ref look.FrecklesColor;
            case Wrinkles: return ref look.WrinklesColor;
            case Blush: return ref look.BlushColor;
            case Hair: return ref look.HairColor;
            default: return ref look.FacialHairColor;
        }
    }
}
