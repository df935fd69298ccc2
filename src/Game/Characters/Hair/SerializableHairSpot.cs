using static Quarn.Characters.HairSpot;

namespace Quarn.Characters;

/// <summary>The record of somebody's haircut, beard and dye.</summary>
public sealed class SerializableHairSpot : SerializableInternalCC
{
    const int FirstVersionWithIds = 13;

    public FeatureId HairAssetID { get; set; }

    public FeatureId BeardAssetID { get; set; }

    public Dye Dye { get; private set; }

    public Dye PreviousDye { get; private set; }

    HairSpot Spot => (HairSpot)Live;

    public override RecordType GetUniqueID() => RecordType.HairSpot;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteInt(HairAssetID.Value);
        writer.WriteInt(BeardAssetID.Value);
        writer.WriteColor32(Dye.Color);
        writer.WriteColor32(PreviousDye.Color);
        writer.WriteByte((byte)Dye.Type);
        writer.WriteByte((byte)PreviousDye.Type);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        reader.RequireKnownVersion();
        if (reader.Version < FirstVersionWithIds) ReadByStyleAndIndex(reader);
        else ReadByIds(reader);
        base.Read(reader);
    }

    public override void Save()
    {
        var hairdo = Spot.Hairdo;
        HairAssetID = hairdo.Hair?.FeatureId ?? FeatureId.None;
        BeardAssetID = hairdo.Beard?.FeatureId ?? FeatureId.None;
        Dye = hairdo.Dye with { Color = Spot.CurrentColor };
        PreviousDye = hairdo.PreviousDye;
        base.Save();
    }

    public override void Load()
    {
        var natural = Spot.Hairdo;
        Spot.Hairdo = new(Find(HairAssetID, natural.Hair), Find(BeardAssetID, natural.Beard), Dye, PreviousDye);
        base.Load();
    }

    // A shaved beard stays off. Only an id that the content no longer has falls back to the natural hair.
    static CharacterFeatureHairAsset? Find(FeatureId id, CharacterFeatureHairAsset? natural) =>
        id == FeatureId.None ? null : Hairdo.Find(id) ?? natural;

    static FeatureId IdOf(CharacterHairCategoryEnum style, int index) =>
        CharacterFeatureHub.GetSharedInstance().GetCharacterFeatureHair(style, index)?.FeatureId ?? FeatureId.None;

    void ReadByIds(SaveDataReader reader)
    {
        HairAssetID = new(reader.ReadInt());
        BeardAssetID = new(reader.ReadInt());
        var (color, previous) = (reader.ReadColor32(), reader.ReadColor32());
        Dye = new(color, (DyeTypeEnum)reader.ReadByte());
        PreviousDye = new(previous, (DyeTypeEnum)reader.ReadByte());
    }

    void ReadByStyleAndIndex(SaveDataReader reader)
    {
        HairAssetID = IdOf((CharacterHairCategoryEnum)reader.ReadInt(), reader.ReadInt());
        BeardAssetID = IdOf(CharacterHairCategoryEnum.Beard, reader.ReadInt());
        Dye = new(reader.ReadColor32(), DyeTypeEnum.Real);
        PreviousDye = new(reader.ReadColor32(), DyeTypeEnum.Real);
        reader.ReadBool();
    }
}
