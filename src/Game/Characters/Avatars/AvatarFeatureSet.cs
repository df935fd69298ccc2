using static Quarn.Characters.AvatarColorCategory;

namespace Quarn.Characters;

/// <summary>The record of a character that the child made: the designed look, and what play has changed of it since.</summary>
public record struct AvatarFeatureSet
{
    /// <summary>In the order of the saved form.</summary>
    static readonly AvatarColorCategory[] ColorCategories = [Skin, Eyebrows, Nose, Freckles, Wrinkles, Blush, Hair, FacialHair];

    public IDcomponent CharacterID;

    /// <summary>The things that were made for the character to wear; null before it was first in play.</summary>
    public IDcomponent? InstantiatedClothesID, InstantiatedHatID, InstantiatedMaskID;

    public CharacterFeatureSet CharacterFeatureSet;

    public AvatarColorSelection? SkinColorSelection, EyebrowsColorSelection, NoseColorSelection, FrecklesColorSelection;
    public AvatarColorSelection? WrinklesColorSelection, BlushColorSelection, HairColorSelection, FacialHairColorSelection;

    // What play has changed. None means "as designed", and Clear "taken off".
    FeatureId currentHairID, currentFacialHairID, currentClothesID, currentHatID, currentMaskID;
    OptionalColor currentHairColor;

    public AvatarFeatureSet(CharacterFeatureSet look) => (CharacterID, CharacterFeatureSet) = (IDcomponent.Empty, look);

    public readonly AgeSetting Age => CharacterFeatureSet.Age;

    public readonly FeatureId CurrentHairID => Or(currentHairID, CharacterFeatureSet.HairID);

    public readonly FeatureId CurrentFacialHairID => Or(currentFacialHairID, CharacterFeatureSet.FacialHairID);

    public readonly IEnumerable<IDcomponent> InstantiatedIDs =>
        ((IDcomponent?[])[InstantiatedClothesID, InstantiatedHatID, InstantiatedMaskID]).OfType<IDcomponent>();

    /// <summary>A set that changes one feature, to be laid over a whole one.</summary>
    public static AvatarFeatureSet Of(CharacterFeatureCategoryEnum category, FeatureId feature)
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
        ref var look = ref CharacterFeatureSet;
        var was = inPlay.CharacterFeatureSet;
        if (IsKept(was.ClothingID, inPlay.currentClothesID, look.ClothingID))
            (look.ClothingID, currentClothesID, InstantiatedClothesID) =
                (was.ClothingID, inPlay.currentClothesID, inPlay.InstantiatedClothesID);
        if (IsKept(was.HatID, inPlay.currentHatID, look.HatID))
            (look.HatID, currentHatID, InstantiatedHatID) = (was.HatID, inPlay.currentHatID, inPlay.InstantiatedHatID);
        if (IsKept(was.MaskID, inPlay.currentMaskID, look.MaskID))
            (look.MaskID, currentMaskID, InstantiatedMaskID) = (was.MaskID, inPlay.currentMaskID, inPlay.InstantiatedMaskID);
        return takenOff;

        bool IsKept(FeatureId designed, FeatureId current, FeatureId edited)
        {
            var worn = designed.OverriddenBy(current);
            if (worn != edited) takenOff.Add(worn);
            return worn == edited;
        }
    }

    /// <summary>Notes the haircut, beard, hair colour, clothes, hat or mask that the change names.</summary>
    public void SetCurrentOverrides(CharacterFeatureSet change)
    {
        currentHairID = Or(change.HairID, currentHairID);
        currentFacialHairID = Or(change.FacialHairID, currentFacialHairID);
        currentClothesID = Or(change.ClothingID, currentClothesID);
        currentHatID = Or(change.HatID, currentHatID);
        currentMaskID = Or(change.MaskID, currentMaskID);
        if (change.HairColor.HasValue) currentHairColor = change.HairColor;
    }

    /// <summary>Makes what play has changed a part of the designed look.</summary>
    public void ApplyCurrentOverrides()
    {
        ref var look = ref CharacterFeatureSet;
        look.HairID = Or(currentHairID, look.HairID);
        look.FacialHairID = Or(currentFacialHairID, look.FacialHairID);
        look.ClothingID = Or(currentClothesID, look.ClothingID);
        look.HatID = Or(currentHatID, look.HatID);
        look.MaskID = Or(currentMaskID, look.MaskID);
        if (currentHairColor.HasValue)
        {
            look.HairColor = currentHairColor;
            HairColorSelection = null;
        }
        ResetCurrentOverrides();
    }

    public void ResetCurrentOverrides()
    {
        currentHairID = currentFacialHairID = currentClothesID = currentHatID = currentMaskID = FeatureId.None;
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
        foreach (var id in (FeatureId[])[currentHairID, currentFacialHairID, currentClothesID, currentHatID, currentMaskID])
            writer.Write(id.Value);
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
        set.currentHairID = new(reader.ReadInt32());
        set.currentFacialHairID = new(reader.ReadInt32());
        set.currentClothesID = new(reader.ReadInt32());
        set.currentHatID = new(reader.ReadInt32());
        set.currentMaskID = new(reader.ReadInt32());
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
        foreach (var category in Enum.GetValues<CharacterFeatureCategoryEnum>())
            if (IsLost(CharacterFeatureSet.GetFeatureByCategory(category)))
                CharacterFeatureSet.SetFeatureByCategory(category, usual.GetFeatureByCategory(category));
        ForgetIfLost(ref currentHairID);
        ForgetIfLost(ref currentFacialHairID);
        ForgetIfLost(ref currentClothesID);
        ForgetIfLost(ref currentHatID);
        ForgetIfLost(ref currentMaskID);

        bool IsLost(FeatureId id) =>
            id != FeatureId.None && id != FeatureId.Clear && hub.GetCharacterFeature(id) is null;

        void ForgetIfLost(ref FeatureId id)
        {
            if (IsLost(id)) id = FeatureId.None;
        }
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
