/*
 * Turns a HairSpot's Hairdo into ids, colours and dye types, and back. Save fills the properties
 * from the spot, ExchangeOwn passes them through the file, and Load builds a new Hairdo from them.
 * Files older than version 13 name hair by style and index, which are translated to ids while
 * reading, so that Load treats both formats alike.
 */
using static Quarn.Characters.HairSpot;

namespace Quarn.Characters;

/// <summary>The record of somebody's haircut, beard and dye.</summary>
public sealed class SerializableHairSpot : PartRecordOf<HairSpot>
{
    const int FirstVersionWithIds = 13;

    public FeatureId HairAssetID { get; set; }

    public FeatureId BeardAssetID { get; set; }

    public Dye Dye { get; private set; }

    public Dye PreviousDye { get; private set; }

    public override int GetUniqueID() => 9;

    protected override void ExchangeOwn(SaveData file)
    {
        if (file.IsOlderThan(FirstVersionWithIds)) ReadByStyleAndIndex(file);
        else ExchangeByIds(file);
    }

    protected override void Save(HairSpot spot)
    {
        var hairdo = spot.Hairdo;
        // No hair is stored as None, which Load turns back into null, so a bald head stays bald.
        HairAssetID = hairdo.Hair?.FeatureId ?? FeatureId.None;
        BeardAssetID = hairdo.Beard?.FeatureId ?? FeatureId.None;
        // For undyed hair, CurrentColor is the look's own colour, whatever the Dye holds.
        Dye = hairdo.Dye with { Color = spot.CurrentColor };
        PreviousDye = hairdo.PreviousDye;
    }

    protected override void Load(HairSpot spot)
    {
        var natural = spot.Hairdo;
        spot.Hairdo = new(Find(HairAssetID, natural.Hair), Find(BeardAssetID, natural.Beard), Dye, PreviousDye);
    }

    // A shaved beard stays off. Only an id that the content no longer has falls back to the natural hair.
    static CharacterFeatureHairAsset? Find(FeatureId id, CharacterFeatureHairAsset? natural) =>
        id == FeatureId.None ? null : Hairdo.Find(id) ?? natural;

    static FeatureId IdOf(CharacterHairCategoryEnum style, int index) =>
        CharacterFeatureHub.GetSharedInstance().GetCharacterFeatureHair(style, index)?.FeatureId ?? FeatureId.None;

    void ExchangeByIds(SaveData file)
    {
        // The order of these calls is the file format: both ids, both colours, then both types.
        // Swapping any two would misread existing saves.
        HairAssetID = new(file.Int(HairAssetID.Value));
        BeardAssetID = new(file.Int(BeardAssetID.Value));
        Dye = Dye with { Color = file.Color32(Dye.Color) };
        PreviousDye = PreviousDye with { Color = file.Color32(PreviousDye.Color) };
        Dye = Dye with { Type = (DyeTypeEnum)file.Byte((byte)Dye.Type) };
        PreviousDye = PreviousDye with { Type = (DyeTypeEnum)file.Byte((byte)PreviousDye.Type) };
    }

    void ReadByStyleAndIndex(SaveData file)
    {
        HairAssetID = IdOf(file.Enum(default(CharacterHairCategoryEnum)), file.Int(default));
        BeardAssetID = IdOf(CharacterHairCategoryEnum.Beard, file.Int(default));
        // This format yields no dye type, so both colours load as Real.
        Dye = new(file.Color32(default), DyeTypeEnum.Real);
        PreviousDye = new(file.Color32(default), DyeTypeEnum.Real);
        // The value is dropped; the call only moves the reader past it.
        file.Bool(default);
    }
}
